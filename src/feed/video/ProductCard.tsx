/*
 * Shows the product that belongs to a video and opens its page through the caller. hasProduct
 * tells the caller whether a card is due, and the card itself does not check it again. The link
 * goes through webAddress first, and the outcome decides whether there is a button.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import type { FeedVideo } from '@/model/records/feed';
import { webAddress } from '@/services/links/webAddress';
import { Utils } from '@/services/utils';
import { Colors, textSize } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { WButton, WRow, WText, WView } from '@/ui/widgets';

/**
 * The picture is optional, the other three are not: a title and a description without a link make
 * no product.
 */
export const hasProduct = ({ buttonTitle, buttonDescription, buttonLink }: FeedVideo) =>
  Boolean(buttonTitle && buttonDescription && buttonLink);

interface ProductCardProps {
  video: FeedVideo;
  /**
   * Receives the address that webAddress returned, not the raw buttonLink.
   */
  onOpen: (link: string) => void;
}

/** What a video sells. */
export const ProductCard = memo(function ProductCard({ video, onOpen }: ProductCardProps) {
  const { buttonTitle, buttonDescription, buttonImage, buttonName, buttonLink } = video;
  // If nothing usable comes back, the card keeps its texts and picture but has no button.
  const page = webAddress(buttonLink);
  return (
    <WRow style={styles.card}>
      {!!buttonImage && <Photo uri={buttonImage} style={styles.photo} />}
      <WView flex style={[styles.texts, !buttonImage && styles.alone]}>
        <WText type="name" fontSize={textSize(12)} lines={2} color={Colors.white}>
          {buttonTitle}
        </WText>
        <WText type="name" fontSize={textSize(12)} lines={2} color={Colors.white}>
          {buttonDescription}
        </WText>
        {!!page && (
          <WButton
            label={buttonName}
            onPress={() => onOpen(page)}
            fontSize={textSize(13)}
            containerStyle={styles.button}
          />
        )}
      </WView>
    </WRow>
  );
});

/**
 * The automatic margin takes up any spare height in the column and so moves the button to its
 * foot. The side padding of alone applies only when no picture stands beside the texts.
 */
const styles = StyleSheet.create({
  card: {
    width: '92%',
    alignSelf: 'center',
    gap: Utils.scaleSize(10),
    padding: Utils.scaleSize(5),
    borderRadius: Utils.scaleSize(10),
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  photo: {
    width: Utils.scaleSize(100),
    height: Utils.scaleSize(100),
    borderRadius: Utils.scaleSize(8),
  },
  texts: { gap: Utils.scaleSize(4) },
  alone: { paddingHorizontal: Utils.scaleSize(5) },
  button: {
    width: Utils.scaleSize(110),
    height: Utils.scaleSize(30),
    marginTop: 'auto',
    alignSelf: 'flex-end',
    borderRadius: Utils.scaleSize(15),
    backgroundColor: Colors.primary,
  },
});
