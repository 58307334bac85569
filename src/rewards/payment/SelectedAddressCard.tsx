/*
 * Draws a delivery address as a band: an icon, the name, the address lines, the phone number and,
 * if the caller passes a handler, a link to change it. The address parts are first gathered into a
 * list of lines, and empty ones are left out while drawing.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

interface SelectedAddressCardProps {
  address_name: string;
  address_number: string;
  cart_house_no?: string;
  cart_address_details: string;
  cart_address_landmark?: string;
  cart_address_city?: string;
  cart_address_state?: string;
  cart_address_zipcode?: string;
  /** Without it, the address stays as it is. */
  onChange?: () => void;
}

/** Where a product is brought. */
export function SelectedAddressCard(props: SelectedAddressCardProps) {
  // City, state and zipcode share one line. With 'Pune', no state and '411001' it reads 'Pune,
  // 411001', without a stray comma.
  const place = [props.cart_address_city, props.cart_address_state, props.cart_address_zipcode];
  // The order here is the order on the card. A missing part keeps its slot in the list, so the
  // index keys of the other lines don't shift when a landmark comes or goes.
  const lines = [
    props.cart_house_no,
    props.cart_address_details,
    props.cart_address_landmark,
    place.filter(Boolean).join(', '),
  ];
  return (
    <WRow style={styles.band}>
      {Images.RewardMapIcon}
      <WView flex style={styles.texts}>
        <WText type="name">Delivery Address:</WText>
        <WText type="name" lines={0}>
          {props.address_name}
        </WText>
        {lines.map(
          (line, index) =>
            !!line && (
              <WText key={index} type="body" lines={0}>
                {line}
              </WText>
            ),
        )}
        <WText type="name" lines={0}>
          Mobile No. :{' '}
          <WText type="body" color={Colors.gray}>
            {props.address_number}
          </WText>
        </WText>
      </WView>
      {props.onChange && (
        <WTouchable accessibilityRole="link" onPress={props.onChange}>
          <WText type="name" color={Colors.primary}>
            Change
          </WText>
        </WTouchable>
      )}
    </WRow>
  );
}

const styles = StyleSheet.create({
  band: {
    gap: Utils.scaleSize(10),
    padding: Utils.scaleSize(14),
    borderRadius: Utils.scaleSize(12),
    backgroundColor: Colors.purpleBorder,
  },
  texts: { gap: Utils.scaleSize(2) },
});
