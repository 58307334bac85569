import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Fonts } from '@/ui/assets';
import { WButton, WText, WView } from '@/ui/widgets';

export interface ListComponentProps {
  label?: string;
  placeText?: string;
  /** Without a text there is no button. */
  ButtonText?: string;
  onPress?: () => void;
  /** Leaves out the button. */
  isSkip?: boolean;
}

/** Stands in for the rows of an empty list. */
export const ListComponent = (props: ListComponentProps) => (
  <WView flex dial={5} style={styles.block}>
    <WText center lines={0} style={styles.label}>
      {props.label}
    </WText>
    <WText center lines={0} style={styles.text}>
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

const styles = StyleSheet.create({
  block: { gap: Utils.scaleSize(8), padding: Utils.scaleSize(24) },
  label: { fontFamily: Fonts.Bold, fontSize: Utils.scaleSize(15), color: Colors.appleBlack },
  text: { fontFamily: Fonts.Regular, fontSize: Utils.scaleSize(12), color: Colors.gray },
  button: {
    minHeight: 44,
    marginTop: Utils.scaleSize(10),
    paddingHorizontal: Utils.scaleSize(28),
    borderRadius: Utils.scaleSize(8),
    backgroundColor: Colors.red,
  },
});
