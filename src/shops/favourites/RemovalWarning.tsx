/*
 * Asks the buyer to confirm a removal, after listing what will be lost. It keeps no state and
 * never hides itself: Cancel and dismissing the layer both call onCancel, and Remove calls
 * onRemove, after which the parent has to turn `visible` off. FavouriteSellerScreen does so in
 * both of its handlers.
 */
import { StyleSheet } from 'react-native';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { Colors, Strings, textSize } from '@/ui/assets';
import { circle, WButton, WRow, WText, WView } from '@/ui/widgets';

import { DismissibleLayer } from '../DismissibleLayer';

interface RemovalWarningProps {
  visible: boolean;
  onCancel: () => void;
  /**
   * Called without the shop, so the parent has to remember which one the warning is about.
   */
  onRemove: () => void;
}

/**
 * Each pair is one sentence, split into a plain and an emphasised part. The space between them
 * belongs to the strings, at the start of the second part in one pair and at the end of the first
 * part in the other; without it the words would run together. The emphasised part also serves as
 * the key, so it must differ from pair to pair.
 */
const consequences = [
  ['You will', ' lose free delivery'],
  ['To order from this shop, you will have to ', 'create the shop again'],
];

/** For a shop that the buyer listed, which brings free delivery as long as it is a favourite. */
export const RemovalWarning = ({ visible, onCancel, onRemove }: RemovalWarningProps) => (
  <DismissibleLayer visible={visible} label="Remove this shop from favourites" onClose={onCancel}>
    <WView style={styles.box}>
      <WText
        type="heading"
        fontSize={textSize(19)}
        center
        lines={0}
        accessibilityRole="header"
        color={Colors.darkRed}
      >
        If you remove this shop from favourites,
      </WText>
      {consequences.map(([text, emphasis]) => (
        <WRow key={emphasis} style={styles.consequence}>
          <WView style={styles.dot} />
          <WText type="label" fontSize={textSize(17)} lines={0} style={styles.text}>
            {text}
            <WText type="title" fontSize={textSize(17)} lines={0}>
              {emphasis}
            </WText>
          </WText>
        </WRow>
      ))}
      <WRow style={styles.buttons}>
        <WButton
          label={AppConstants.CANCEL}
          onPress={onCancel}
          color={Colors.darkRed}
          containerStyle={styles.button}
        />
        <WButton
          label={Strings.remove}
          onPress={onRemove}
          containerStyle={[styles.button, styles.filled]}
        />
      </WRow>
    </WView>
  </DismissibleLayer>
);

/**
 * Both buttons share the width equally and have the same dark red border. The filled style only
 * adds the background, so Remove is solid and Cancel an outline. The text may shrink, which lets a
 * long sentence wrap beside its dot instead of running out of the box.
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    gap: Utils.scaleSize(12),
    margin: Utils.scaleSize(12),
    padding: Utils.scaleSize(16),
    borderRadius: Utils.scaleSize(12),
    backgroundColor: Colors.white,
  },
  consequence: { gap: Utils.scaleSize(8) },
  dot: {
    ...circle(8),
    marginTop: Utils.scaleSize(8),
    backgroundColor: Colors.appleBlack,
  },
  text: { flexShrink: 1 },
  buttons: { gap: Utils.scaleSize(10), marginTop: Utils.scaleSize(6) },
  button: {
    flex: 1,
    height: Utils.scaleSize(42),
    borderWidth: 2,
    borderColor: Colors.darkRed,
    borderRadius: Utils.scaleSize(21),
  },
  filled: { backgroundColor: Colors.darkRed },
});
