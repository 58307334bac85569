/*
 * Shows the delivery address of a call in one of two forms: an invitation to choose while there is
 * none, or the tag and text of the chosen one with the word "Change". Both forms are pressable as
 * a whole and call the same onChooseAddress, so the owner decides whether the address may still
 * change.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images, Strings } from '@/ui/assets';
import { WRow, WText, WTouchable } from '@/ui/widgets';

interface CallAddressCardProps {
  addressSelected: boolean;
  /** The tag, such as "home". */
  addressType: string;
  address: string;
  onChooseAddress: () => void;
  disabled?: boolean;
}

/** Where the buyer wants what he orders in the call. */
export function CallAddressCard({ addressSelected, addressType, ...props }: CallAddressCardProps) {
  // The flag decides, not the text: without it, addressType and address are ignored, and
  // BuyerOrders passes an empty tag then.
  if (!addressSelected) {
    return (
      <WTouchable
        activeOpacity={0.8}
        disabled={props.disabled}
        onPress={props.onChooseAddress}
        style={styles.panel}
      >
        <WRow dial={5} style={styles.line}>
          {Images.AddressPinIcon}
          <WText type="label" style={styles.tag}>
            {Strings.choose_address}
          </WText>
        </WRow>
      </WTouchable>
    );
  }
  // A tag "home" reads "HOME". The label takes the free width, which keeps "Change" at the right
  // edge even when the tag is empty.
  return (
    <WTouchable disabled={props.disabled} onPress={props.onChooseAddress} style={styles.panel}>
      <WRow dial={4} style={styles.line}>
        {Images.SelectedAddressPinIcon}
        <WText type="label" style={[styles.tag, styles.flex]}>
          {addressType.toUpperCase()}
        </WText>
        <WText type="tag" color={Colors.green}>
          Change
        </WText>
      </WRow>
      <WText type="note" color={Colors.white}>
        {props.address}
      </WText>
    </WTouchable>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: '100%',
    minHeight: Utils.scaleSize(40),
    justifyContent: 'center',
    paddingHorizontal: Utils.scaleSize(10),
    paddingVertical: Utils.scaleSize(4),
    borderRadius: Utils.scaleSize(8),
    backgroundColor: 'rgba(64, 64, 64, 0.75)',
  },
  line: { gap: Utils.scaleSize(6) },
  flex: { flex: 1 },
  tag: { color: Colors.white },
});
