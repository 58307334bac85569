/*
 * Offers the customer the link of a created order over WhatsApp. The thunk builds the message from
 * the store and opens WhatsApp with it; the component is just the checkbox, with its state and its
 * press left to the parent.
 */
import { StyleSheet } from 'react-native';

import { AppConstants } from '@/model/constants';
import { openWhatsApp } from '@/services/contact';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import { addOrderSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';
import { Images } from '@/ui/assets';
import { WText, WTouchable } from '@/ui/widgets';

import { orderMessage } from '../link/orderMessage';

/** Writes the link of the created order to its customer. Resolves with whether WhatsApp is there. */
export const sendOrderLink = (): AppThunk<Promise<boolean>> => (_dispatch, getState) => {
  // Reads the created order and not the form's fields. Resetting the form leaves this entry alone,
  // so the link can still be sent afterwards.
  const order = addOrderSlice.read(getState())[AppConstants.ADD_ORDER_DATA];
  const text = orderMessage(order, signedIn(getState()).storeName ?? '');
  // The prefix is put on here, so the order must hold the number without it: '5000000001' becomes
  // '+915000000001'.
  return openWhatsApp({ text, phone: `+91${order.buyerPhoneNumber ?? ''}` });
};

interface OrderLinkOfferProps {
  isWhatsAppChecked: boolean;
  onPress: () => void;
}

/** Offers to send the link by WhatsApp, beside the text message of the servers. */
export const OrderLinkOffer = ({ isWhatsAppChecked, onPress }: OrderLinkOfferProps) => (
  <WTouchable
    onPress={onPress}
    accessibilityRole="checkbox"
    checked={isWhatsAppChecked}
    accessibilityLabel="Send order link to customer on WhatsApp"
    style={styles.offer}
  >
    {isWhatsAppChecked ? Images.FilledCheckBoxIcon : Images.EmptyCheckBoxIcon}
    <WText type="body" lines={0} style={styles.text}>
      Send order link to customer on
    </WText>
    {Images.OrderCreatedWhatsAppIcon}
  </WTouchable>
);

const styles = StyleSheet.create({
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Utils.scaleSize(8),
    minHeight: 44,
  },
  text: { flexShrink: 1 },
});
