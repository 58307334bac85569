/*
 * Fills the place of a list that has no rows with a heading, a grey line of explanation and, on
 * demand, a button. The caller supplies the wording and the action, and the block keeps no state.
 * The button needs both a text and an unset `isSkip`, so a caller can pass the same text
 * throughout and switch the button off with the flag.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WButton, WText, WView } from '@/ui/widgets';

/**
 * The heading and the explanation are rendered whether or not they are given; only the button is
 * conditional.
 */
interface ListComponentProps {
  label?: string;
  placeText?: string;
  /** Without a text there is no button. */
  ButtonText?: string;
  /**
   * Read at the moment of the press. A button with a text but without this handler still shows,
   * and pressing it does nothing.
   */
  onPress?: () => void;
  /** Leaves out the button. */
  isSkip?: boolean;
}

/** Stands in for the rows of an empty list. */
export const ListComponent = (props: ListComponentProps) => (
  <WView flex dial={5} style={styles.block}>
    <WText type="heading" center lines={0}>
      {props.label}
    </WText>
    <WText type="body" center lines={0} color={Colors.gray}>
      {props.placeText}
    </WText>
    {!props.isSkip && !!props.ButtonText && (
      <WButton
        label={props.ButtonText}
        onPress={() => props.onPress?.()}
        containerStyle={styles.button}
      />
    )}
  </WView>
);

/**
 * The height of 44 isn't scaled, unlike the other measures, so a small screen doesn't shrink it.
 * The radius of 22 is half of that, which gives the button fully round ends where the scale is 1.
 */
const styles = StyleSheet.create({
  block: { gap: Utils.scaleSize(8), padding: Utils.scaleSize(24) },
  button: {
    minHeight: 44,
    marginTop: Utils.scaleSize(10),
    paddingHorizontal: Utils.scaleSize(28),
    borderRadius: Utils.scaleSize(22),
    backgroundColor: Colors.red,
  },
});
