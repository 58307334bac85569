/*
 * Shows an offer in capitals on a tinted strip with a ribbon over its upper left corner. A missing
 * or empty offer draws nothing.
 */
import { Image, StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

/** What sellers get on top of a top-up, if there is an offer. */
export const OfferStrip = ({ offer }: { offer?: string }) =>
  offer ? (
    <WView style={styles.strip}>
      <Image
        source={Images.TodaysOfferImage}
        resizeMode="contain"
        accessibilityLabel="Today's offer"
        style={styles.ribbon}
      />
      <WText type="name" center lines={0} color={Colors.primary}>
        {offer.toUpperCase()}
      </WText>
    </WView>
  ) : null;

/**
 * The ribbon is 28 high and starts 10 above the strip, where `marginTop` makes room for it. It
 * reaches 18 into the strip, so the top padding is larger than the others to keep the text below
 * it.
 */
const styles = StyleSheet.create({
  strip: {
    marginTop: 10,
    padding: Utils.scaleSize(12),
    paddingTop: Utils.scaleSize(22),
    borderRadius: 10,
    backgroundColor: Colors.purpleLight,
  },
  ribbon: { position: 'absolute', top: -10, left: -6, width: 99, height: 28 },
});
