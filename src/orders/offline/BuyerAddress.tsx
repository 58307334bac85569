/*
 * Shows the delivery address a seller has chosen for the buyer, or the ways to choose one. With a
 * usable address there is one box with its text and a CHANGE button; without one, a button for the
 * map, a link to the saved addresses and, if the check failed, the problem below.
 */
import { StyleSheet } from 'react-native';

import type { DeliveryAddress } from '@/model/records/locations';
import { Utils } from '@/services/utils';
import { Colors, Images, textSize } from '@/ui/assets';
import { Problem } from '@/ui/forms';
import { WButton, WRow, WText, WTouchable, WView, type FieldError } from '@/ui/widgets';

import { addressText } from '../rules';
import { hasAddress } from './offlineForm';

interface BuyerAddressProps {
  /**
   * May be an object that is present but not filled in; hasAddress decides whether it counts.
   */
  address: DeliveryAddress | undefined;
  /**
   * Its message shows just in the state without an address, since a usable address replaces that
   * whole branch.
   */
  isError: FieldError;
  /** Opens the map. */
  onLocate: () => void;
  /**
   * Offered as long as no address is there; afterwards CHANGE leads to the map.
   */
  onShowSaved: () => void;
}

/**
 * Shared by both states, so adding and changing an address look the same and run the same
 * onLocate.
 */
const LocateButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <WButton
    label={label}
    onPress={onPress}
    color={Colors.primary}
    fontSize={textSize(12)}
    containerStyle={styles.button}
  />
);

/** The address that the seller enters for the buyer. */
export function BuyerAddress({ address, isError, onLocate, onShowSaved }: BuyerAddressProps) {
  // The first test narrows the type and guards hasAddress against undefined. An incomplete address
  // falls through to the entry box.
  if (address && hasAddress(address)) {
    return (
      <WRow dial={4} style={[styles.box, styles.row]}>
        {Images.LocationPinGrayIcon}
        <WText type="body" lines={0} style={styles.fill}>
          {addressText(address, ' ')}
        </WText>
        <LocateButton label="CHANGE" onPress={onLocate} />
      </WRow>
    );
  }
  // The problem stands outside the coloured box, as a sibling below it.
  return (
    <WView>
      <WView style={styles.box}>
        <WRow dial={4} style={styles.row}>
          {Images.LocationPinGrayIcon}
          <WText type="label">{"Buyer's Address"}</WText>
        </WRow>
        <WRow dial={4} spaceBetween>
          <LocateButton label="+ ADD LOCATION" onPress={onLocate} />
          <WTouchable
            accessibilityRole="link"
            accessibilityLabel="View all saved addresses"
            onPress={onShowSaved}
            style={styles.saved}
          >
            <WText type="tag" right lines={2} style={styles.link}>
              {'View all\nSaved address'}
            </WText>
          </WTouchable>
        </WRow>
      </WView>
      {isError?.status && <Problem text={isError.message} />}
    </WView>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: Utils.scaleSize(8),
    padding: Utils.scaleSize(10),
    borderRadius: Utils.scaleSize(8),
    backgroundColor: Colors.lightPurple,
  },
  row: { gap: Utils.scaleSize(8) },
  fill: { flex: 1 },
  button: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: Utils.scaleSize(8),
    borderWidth: 1,
    borderColor: Colors.primary,
    borderRadius: Utils.scaleSize(8),
    backgroundColor: Colors.white,
  },
  saved: { minHeight: 40, justifyContent: 'center' },
  link: { color: Colors.primary, textDecorationLine: 'underline' },
});
