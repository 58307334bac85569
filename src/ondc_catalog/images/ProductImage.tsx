/*
 * Shows one product picture together with the state of its upload: a spinner while it is being
 * sent, or a red border, the problem and a way to send it again. That state comes from the helpers
 * in productImages, asked anew at each render, so the component keeps none of its own. The place
 * number and the remove button appear only if the parent passes them.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import type { FileField } from '@/model/records/files';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import type { AppDispatch } from '@/state/store';
import { uriOf } from '@/state/uploads';
import { Colors, Images } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { circle, WSpinner, WText, WTouchable, WView } from '@/ui/widgets';

import { isUploading, sendAgain, uploadIssue } from '../productImages';

/**
 * Also the default size of the tile for adding, so both change together.
 */
export const TILE = Utils.scaleSizeNew(90);
export const SMALL_TILE = Utils.scaleSizeNew(80);

interface ProductImageProps {
  /** The placeholder picture stands for a missing one. */
  image?: FileField;
  /**
   * Names the group for screen readers and is repeated in the name of the remove button, which
   * tells several such buttons apart.
   */
  label: string;
  size?: number;
  /** Its place among the pictures, counted from 1. */
  number?: number;
  onRemove?: () => void;
}

/** A picture of a product. One that has not reached the server says so. */
export function ProductImage({
  image = '',
  label,
  size = TILE,
  number,
  onRemove,
}: ProductImageProps) {
  const dispatch = useDispatch<AppDispatch>();
  // One value drives the border, the message and the retry, so they appear and vanish together.
  const issue = uploadIssue(image);
  // An image without an address falls back to the configured placeholder. The remove button comes
  // after the spinner's cover and is therefore drawn above it, so it can be pressed during an
  // upload. The number is turned into a boolean first, because React Native can't render a bare 0
  // outside a text.
  return (
    <WView role="group" accessibilityLabel={label} style={{ width: size }}>
      <Photo
        uri={uriOf(image) || EnvironmentConfig.dummyImgUrl}
        style={[styles.picture, { width: size, height: size }, !!issue && styles.failed]}
      />
      {isUploading(image) && (
        <WView dial={5} style={[styles.cover, { height: size }]}>
          <WSpinner />
        </WView>
      )}
      {!!number && (
        <WView dial={5} style={styles.number}>
          <WText type="tag" color={Colors.white}>
            {number}
          </WText>
        </WView>
      )}
      {onRemove && (
        <WTouchable
          removes
          onPress={onRemove}
          accessibilityLabel={`Remove: ${label}`}
          style={styles.remove}
        >
          {Images.RewardDeleteIcon}
        </WTouchable>
      )}
      {!!issue && (
        <WTouchable onPress={() => dispatch(sendAgain(image))}>
          <WText type="tag" center lines={2} accessibilityRole="alert" color={Colors.darkRed}>
            {issue}
          </WText>
          <WText type="tag" center color={Colors.primary}>
            Send again
          </WText>
        </WTouchable>
      )}
    </WView>
  );
}

/**
 * The cover gets its height from the component, since the group also holds the message below the
 * picture, which must stay readable.
 */
const styles = StyleSheet.create({
  picture: { borderRadius: 10 },
  failed: { borderWidth: 2, borderColor: Colors.darkRed },
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  number: {
    position: 'absolute',
    top: 4,
    left: 4,
    ...circle(20),
    backgroundColor: Colors.primary,
  },
  remove: { position: 'absolute', top: 2, right: 2 },
});
