/*
 * Shows the shop, ways to reach it, the delivery charge and two options for paying it. The amounts
 * come from pickUpPrice and the chosen option from pickUpForm; a press writes the new paymentType
 * to the form, and the connector hands it back to move the mark. No payment is started here: the
 * page around this component places the order when its main button is pressed.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import type { StoreRecord } from '@/model/records/shops';
import { FactLine } from '@/orders/parts/FactLine';
import { priceText } from '@/orders/rules';
import { dialPhoneCall } from '@/services/contact';
import { Utils } from '@/services/utils';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { SideButton, WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { pickUpPrice } from './pickUpPrice';
import { pickUpForm } from './pickUpForm';
import { writeToShop } from './shop/waysToShop';
import { ShopHead } from './shop/ShopHead';

const connector = connect(
  (state: RootState) => ({
    ...pickUpPrice(state),
    paymentType: pickUpForm.read(state).paymentType,
  }),
  { write: pickUpForm.write },
);

/**
 * One entry of the radio group; the caller decides which is chosen, so an option never marks
 * itself.
 */
interface OptionProps {
  title: string;
  isChosen: boolean;
  /**
   * Blocks presses and dims the entry, while its amounts stay readable.
   */
  disabled?: boolean;
  onPress: () => void;
  /** What it comes to. */
  children: ReactNode;
}

/**
 * The checked flag tells screen readers what the icon and the border show to others. Later styles
 * win, so chosen replaces the border colour of option, and disabled can dim either look.
 */
const Option = ({ title, isChosen, disabled, onPress, children }: OptionProps) => (
  <WTouchable
    onPress={onPress}
    disabled={disabled}
    accessibilityRole="radio"
    checked={isChosen}
    style={[styles.option, isChosen && styles.chosen, disabled && styles.disabled]}
  >
    <WRow dial={4} style={styles.title}>
      {isChosen ? Images.RoundCheckedBoxIcon : Images.RoundUnCheckedBoxIcon}
      <WText type="name">{title}</WText>
    </WRow>
    {children}
  </WTouchable>
);

/**
 * The shop is handed in by the page, while the prices, the choice and write come from the
 * connector.
 */
interface PaymentChoiceProps extends ConnectedProps<typeof connector> {
  shop: StoreRecord;
}

/** Shows what the delivery costs, and asks how it is paid. */
export const PaymentChoice = connector(function PaymentChoice(props: PaymentChoiceProps) {
  const { shop, price, discount, isOutsideRadius, paymentType, write } = props;
  // Share of the price that the discount takes off: 20 off 80 gives '25.00'. The division needs a
  // price other than zero, and the page's onConfirm meets that by placing a free order directly
  // instead of opening this choice.
  const percentage = ((discount * 100) / price).toFixed(2);
  // Being outside the radius is the one thing that disables the coins option, and its payable line
  // then gives way to the reason. Holding fewer coins than required does not disable it; the buyer
  // sees both numbers and the amount that is still due in money. The gateway option has no such
  // condition, so there is a way to pay in either case.
  return (
    <WView style={styles.page}>
      <ShopHead shop={shop} />
      <WRow style={styles.contact}>
        <WView flex>
          <SideButton
            label="Call"
            icon={Images.PhoneBlueIcon}
            onPress={() => void dialPhoneCall(shop.phone)}
          />
        </WView>
        <WView flex>
          <SideButton
            label="Whatsapp"
            icon={Images.WhatsAppNearByStoreIcon}
            onPress={() => writeToShop(shop)}
          />
        </WView>
      </WRow>
      <FactLine type="heading" label="Total Delivery Charges" value={priceText(price)} />
      <WView accessibilityRole="radiogroup" style={styles.options}>
        <Option
          title="Payment gateway"
          isChosen={paymentType === 'razorpay'}
          onPress={() => write({ paymentType: 'razorpay' })}
        >
          <FactLine label="Delivery charges" value={priceText(price)} />
          <FactLine label={`Discount ( ${percentage}% off )`} value={priceText(discount)} />
          <FactLine type="label" label="Payable Amount" value={priceText(props.payable)} />
        </Option>
        <Option
          title="Pay with tovi coins"
          isChosen={paymentType === 'coins'}
          disabled={isOutsideRadius}
          onPress={() => write({ paymentType: 'coins' })}
        >
          <FactLine label="Available Coins" value={String(props.coins)} />
          <FactLine label="Required Coins" value={String(props.requiredCoins)} />
          {isOutsideRadius ? (
            <WText type="label">Unavailable for free deliveries</WText>
          ) : (
            <FactLine type="label" label="Payable Amount" value={priceText(props.dueAfterCoins)} />
          )}
        </Option>
      </WView>
      <WText type="note" lines={0}>
        NOTE: Please contact seller and make sure your order is ready for pickup before making
        payment for delivery below.
      </WText>
    </WView>
  );
});

const styles = StyleSheet.create({
  page: { gap: Utils.scaleSize(16), padding: Utils.scaleSize(16) },
  contact: { gap: Utils.scaleSize(10) },
  options: { gap: Utils.scaleSize(12) },
  option: {
    gap: Utils.scaleSize(6),
    padding: Utils.scaleSize(12),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 12,
  },
  chosen: { borderColor: Colors.primary, backgroundColor: Colors.lightPurple },
  disabled: { opacity: 0.5 },
  title: { gap: Utils.scaleSize(8) },
});
