/*
 * Supplies the content that the request dialogs place between their text and their buttons: a
 * table of charges, a sentence ending in a link, and the question before a pick-up. The table
 * reads its amounts from the store by itself, while the other parts get everything through props
 * and leave closing the dialog to the handlers passed in.
 */
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import type { StoreRecord } from '@/model/records/shops';
import { FactLine } from '@/orders/parts/FactLine';
import { priceText } from '@/orders/rules';
import { dialPhoneCall } from '@/services/contact';
import { Utils } from '@/services/utils';
import type { RootState } from '@/state/store';
import { AlertButton } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { pickUpPrice } from '../pickUpPrice';
import { writeToShop } from '../shop/waysToShop';

const pricesOf = connect((state: RootState) => {
  // The amounts are in rupees and leave coins aside. For an address outside the radius, a price of
  // 85 with a credit of 30 gives 85, 30 and 55. The discount is what was really taken off, so
  // price less discount equals payable.
  const { price, discount, payable } = pickUpPrice(state);
  return { price, discount, payable };
});

/** What a delivery outside a shop's free radius costs. */
export const ChargeTable = pricesOf((props: ConnectedProps<typeof pricesOf>) => (
  <WView style={styles.table}>
    <FactLine label="Actual Delivery Charge" value={priceText(props.price)} />
    <FactLine label="Free Delivery Credit" value={priceText(props.discount)} />
    <FactLine type="label" label="Balance Payable" value={priceText(props.payable)} />
  </WView>
));

interface LinkTextProps {
  /**
   * Must bring its own trailing space, since the link follows directly.
   */
  before: string;
  link: string;
  onPress: () => void;
}

/**
 * The link is a text nested in a text, so both wrap together as one paragraph and only the inner
 * part reacts to a press.
 */
export const LinkText = ({ before, link, onPress }: LinkTextProps) => (
  <WText type="label" center lines={0}>
    {before}
    <WText type="label" accessibilityRole="link" onPress={onPress} style={styles.link}>
      {link}
    </WText>
  </WText>
);

interface PickUpQuestionProps {
  shop: StoreRecord;
  /**
   * Runs for the confirming button only; phoning or writing to the shop leaves the question
   * unanswered.
   */
  onConfirm: () => void;
}

/** Lets the buyer ask the shop before he sends the courier. */
export const PickUpQuestion = ({ shop, onConfirm }: PickUpQuestionProps) => (
  <WView style={styles.question}>
    <WRow dial={5} style={styles.contact}>
      <WText type="label" lines={2} style={styles.contactText}>
        CONFIRM WITH SELLER :
      </WText>
      <WTouchable onPress={() => void dialPhoneCall(shop.phone)} accessibilityLabel="Call the shop">
        {Images.StoreProfilePhoneIcon}
      </WTouchable>
      <WTouchable onPress={() => writeToShop(shop)} accessibilityLabel="Write to the shop">
        {Images.WhatsappLargeIcon}
      </WTouchable>
    </WRow>
    <AlertButton label="CONFIRM PICK UP" width="95%" onPress={onConfirm} />
  </WView>
);

const styles = StyleSheet.create({
  table: {
    gap: Utils.scaleSize(6),
    paddingVertical: Utils.scaleSize(10),
    borderBottomWidth: 2,
    borderBottomColor: Colors.greenReal,
  },
  link: { color: Colors.primary, textDecorationLine: 'underline' },
  question: { gap: Utils.scaleSize(16) },
  contact: { gap: Utils.scaleSize(14) },
  contactText: { flexShrink: 1 },
});
