/*
 * Lists the delivery address line by line with the contact's name and, if there is one, a phone
 * number to press. A missing address is treated as an empty one, so the heading still appears.
 */
import { StyleSheet } from 'react-native';

import type { DeliveryAddress } from '@/model/records/locations';
import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

import { PhoneLine } from '../parts/PhoneLine';
import { placeLine } from './orderRules';

interface OrderAddressProps {
  address?: DeliveryAddress;
  phone: string | undefined;
  onCall: () => void;
}

/** Where an order goes, and who takes it there. */
export function OrderAddress({ address = {}, phone, onCall }: OrderAddressProps) {
  const { address_line1, address_line2, landmark } = address;
  // Empty and missing parts drop out before the comma is added: '', 'Lotus Avenue' and no landmark
  // give just 'Lotus Avenue,'. The place line follows without a comma of its own and is dropped
  // too if it is empty.
  const lines = [address_line1, address_line2, landmark].flatMap((line) =>
    line ? [`${line},`] : [],
  );
  return (
    <WRow style={styles.block}>
      {Images.MapPinPurpleIcon}
      <WView flex style={styles.lines}>
        <WText type="heading" accessibilityRole="header">
          Delivery Address
        </WText>
        {!!address.contactName && <WText type="name">{address.contactName}</WText>}
        {[...lines, placeLine(address)].filter(Boolean).map((line) => (
          <WText key={line} type="body" lines={0}>
            {line}
          </WText>
        ))}
        {!!phone && <PhoneLine label="Mobile Number.." phone={phone} onPress={onCall} />}
      </WView>
    </WRow>
  );
}

const styles = StyleSheet.create({
  block: { gap: Utils.scaleSize(8) },
  lines: { gap: Utils.scaleSize(2) },
});
