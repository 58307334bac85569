/*
 * Opens a WhatsApp chat with the support, with a text that already names the sender and the order.
 * The store supplies the user's name and the support's number, so a page passes only the order's
 * number and the side that asks.
 */
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { openWhatsApp } from '@/services/contact';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import { settingsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { WText, WTouchable } from '@/ui/widgets';

/**
 * The name falls back to an empty string here, a missing support number only in the view's
 * defaults.
 */
const connector = connect((state: RootState) => ({
  name: signedIn(state).name ?? '',
  phone: settingsSlice.read(state)[AppConstants.SETTINGS_DATA].supportCenterWhatsAppNumber,
}));

interface HelpLineProps extends ConnectedProps<typeof connector> {
  /** The readable number. */
  orderId: string | undefined;
  /** Whether the buyer asks or the shop. */
  isBuyer: boolean;
}

/** Writes to the support about an order. */
function HelpLineView({ orderId = '', isBuyer, name, phone = '' }: HelpLineProps) {
  const sender = `${isBuyer ? 'Buyer' : 'Seller'} ${name}`;
  const text = `Hello! I am Tovi ${sender}. I have a problem. Tovi Order ID is ${orderId}`;
  return (
    <WTouchable dial={5} onPress={() => void openWhatsApp({ text, phone })} style={styles.line}>
      {Images.WhatsAppCircleNew}
      <WText type="label" lines={2} style={styles.text}>
        Need HELP ? Contact Chat Support
      </WText>
    </WTouchable>
  );
}

/**
 * Pages use this connected form, which fills in name and phone.
 */
export const HelpLine = connector(HelpLineView);

/**
 * The text may shrink, so it wraps beside the icon instead of running out of the border.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    gap: Utils.scaleSize(8),
    minHeight: 44,
    paddingHorizontal: Utils.scaleSize(12),
    borderWidth: 1,
    borderRadius: 22,
    borderColor: Colors.purpleLightBorder,
  },
  text: { flexShrink: 1 },
});
