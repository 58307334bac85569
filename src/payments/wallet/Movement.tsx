/*
 * Renders one wallet transaction as an icon with texts beside it. `Movement` joins the status and
 * the payment type into a key, looks up the entry with the icon and the text component, and hands
 * its own props on to that component. The text components share the small parts above them for
 * facts, amounts and times. No state is kept here: whether a charge is open comes in as a prop,
 * and a press on its arrow only reports the wanted order id.
 */
import { memo, type ReactElement, type ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';

import type { Amount } from '@/model/records/money';
import type { WalletTransaction } from '@/model/records/payments';
import { formatDate } from '@/services/dates';
import { Utils } from '@/services/utils';
import { Colors, Images, inkOn } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { orderOf, walletAmount } from './history';
import type { WalletFilter } from './WalletActions';

interface MovementProps {
  movement: WalletTransaction;
  /** The current tab, which says some things already. */
  filter: WalletFilter;
  /** A courier's charge shows all of its order. */
  isExpanded: boolean;
  /**
   * Gets the id of the order to open, or "-1" to close the open one.
   */
  onExpand: (orderId: string) => void;
}

const Fact = ({ children }: { children: ReactNode }) => (
  <WText type="body" lines={0}>
    {children}
  </WText>
);

/** A text, and what it adds to the wallet or takes from it. */
const Amounted = ({
  amount,
  color = Colors.greenType2,
  children,
}: {
  amount: string;
  /**
   * Fills the tag behind the amount. The ink is derived from the same colour, so a caller passes
   * just this one; a hold passes yellow and the others keep the green.
   */
  color?: string;
  children: ReactNode;
}) => (
  <WRow style={styles.amounted}>
    <WView flex>{children}</WView>
    <WText type="tag" color={inkOn(color)} style={[styles.amount, { backgroundColor: color }]}>
      {amount}
    </WText>
  </WRow>
);

/**
 * The sign comes from the choice of function, not from the amount. An amount of 45 becomes
 * "+₹45.00", and a missing one "+₹0", since `walletAmount` leaves out the paise for nothing.
 */
const plus = (amount?: Amount) => `+₹${walletAmount(amount)}`;
const minus = (amount?: Amount) => `-₹${walletAmount(amount)}`;
/**
 * The format has only the hour and the minute, because the day stands in the heading of the
 * section.
 */
const timeOf = ({ createdAt }: WalletTransaction) => formatDate(createdAt, 'h:mm A');

/** When it was, and what the wallet held after it. */
const Foot = ({ movement, isShort }: { movement: WalletTransaction; isShort: boolean }) => (
  <WRow spaceBetween style={styles.foot}>
    <WText type="note">{timeOf(movement)}</WText>
    {!isShort && (
      <WText type="note">Closing balance : {walletAmount(movement.closingBalance)}</WText>
    )}
  </WRow>
);

/**
 * Takes the place of `Foot` under a charge where the closing balance is left out.
 */
const PaidAt = ({ movement }: { movement: WalletTransaction }) => (
  <WText type="note">{timeOf(movement)} • Paid by wallet</WText>
);

/**
 * One transaction gives two amounts, the money paid and the bonus on it, under the same
 * transaction ID. The closing balance is left out on the "credit" tab.
 */
function TopUp({ movement, filter }: MovementProps) {
  const { amount, bonusAmount, transactionId } = movement;
  return (
    <>
      <WText type="name" lines={0}>
        Money added to wallet from online payment
      </WText>
      <Amounted amount={plus(amount)}>
        <Fact>Transaction ID : {transactionId}</Fact>
        <WText type="note">{timeOf(movement)}</WText>
      </Amounted>
      <Amounted amount={plus(bonusAmount)}>
        <WRow dial={4} style={styles.bonus}>
          <Image source={Images.ToviBonusImage} resizeMode="contain" style={styles.badge} />
          <WText type="note" lines={0} style={styles.shrinking}>
            Bonus added for transaction ID
          </WText>
        </WRow>
        <Fact>{transactionId}</Fact>
      </Amounted>
      <Foot movement={movement} isShort={filter === 'credit'} />
    </>
  );
}

/**
 * If the movement carries a bare id instead of an order record, `orderOf` gives an empty record
 * and the line ends after its colon.
 */
const Refund = ({ movement, filter }: MovementProps) => (
  <>
    <WText type="name" lines={0}>
      Money refunded in wallet for cancelled delivery
    </WText>
    <Amounted amount={plus(movement.amount)}>
      <Fact>order ID : {orderOf(movement).orderId}</Fact>
    </Amounted>
    <Foot movement={movement} isShort={filter === 'credit'} />
  </>
);

/**
 * Shortens its foot on the "debit" tab, the one that a hold belongs to, as top-ups and refunds do
 * on "credit".
 */
const Hold = ({ movement, filter }: MovementProps) => (
  <>
    <Amounted amount={minus(movement.amount)} color={Colors.yellowText}>
      <WText type="name" lines={0}>
        Money on hold for Tovi delivery
      </WText>
    </Amounted>
    <Fact>Order Id : {orderOf(movement).orderId}</Fact>
    <Foot movement={movement} isShort={filter === 'debit'} />
  </>
);

/**
 * Has three forms. Closed under "all" it ends with the time and the closing balance; closed under
 * "debit" it ends with the single line of `PaidAt`; open, it adds the customer and the address and
 * ends with `PaidAt` on either tab.
 */
function Charge({ movement, filter, isExpanded, onExpand }: MovementProps) {
  // An order that is not known leaves `orderId` empty and the other two undefined. The arrow is
  // then left out, as there would be no id to report.
  const { orderId = '', userId, userAddress } = orderOf(movement);
  // A press sends the order's own id to open it, or "-1" if it is open already. The screen holds a
  // single id, so opening one order closes another.
  const arrow = (
    <WTouchable
      accessibilityLabel={`Details of order ${orderId}`}
      aria-expanded={isExpanded}
      onPress={() => onExpand(isExpanded ? '-1' : orderId)}
    >
      <Image
        source={isExpanded ? Images.UpArrowImage : Images.DownArrowImage}
        style={styles.arrow}
      />
    </WTouchable>
  );
  return (
    <>
      <Amounted amount={minus(movement.amount)}>
        <WText type="name">Tovi Delivery</WText>
      </Amounted>
      <WRow dial={4} spaceBetween>
        <WView flex>
          <Fact>Order Id : {orderId}</Fact>
        </WView>
        {!!orderId && arrow}
      </WRow>
      {isExpanded && (
        <>
          <Fact>Customer Name : {userId?.name}</Fact>
          <Fact>Customer Phone No. : {userId?.mobile}</Fact>
          <Fact>Delivery Address : {userAddress?.address_line2}</Fact>
        </>
      )}
      {isExpanded || filter === 'debit' ? (
        <PaidAt movement={movement} />
      ) : (
        <>
          <WText type="note">Paid by wallet</WText>
          <Foot movement={movement} isShort={false} />
        </>
      )}
    </>
  );
}

interface Entry {
  icon: ReactElement;
  /**
   * Has to accept the whole of `MovementProps`, since `Movement` spreads its props into it,
   * although only `Charge` reads the last two.
   */
  Texts: (props: MovementProps) => ReactElement;
}

/**
 * Stands outside the table because it has no key of its own: it serves each credit that the table
 * does not list.
 */
const refund: Entry = { icon: Images.ToviDeliveryRefundIcon, Texts: Refund };

/**
 * The keys are the status, a space and the payment type. `Partial` makes a lookup possibly
 * undefined for the type checker, so the fallback cannot be forgotten.
 */
const entries: Partial<Record<string, Entry>> = {
  'credit addwallet': { icon: Images.ByOnlinePayment, Texts: TopUp },
  'debit onhold': { icon: Images.ToviDeliveryOnHoldIcon, Texts: Hold },
  'debit deliverycharge': { icon: Images.ByToviDelivery, Texts: Charge },
};

/** An entry of the wallet's history. */
export const Movement = memo(function Movement(props: MovementProps) {
  const { status, paymentType } = props.movement;
  // "credit addwallet" gives `TopUp`. A credit with another payment type is shown as a refund,
  // while a debit with an unlisted one has no entry and draws nothing.
  const entry = entries[`${status} ${paymentType}`] ?? (status === 'credit' ? refund : undefined);
  if (!entry) return null;
  const { icon, Texts } = entry;
  return (
    <WRow style={styles.entry}>
      {icon}
      <WView flex style={styles.texts}>
        <Texts {...props} />
      </WView>
    </WRow>
  );
});

/**
 * `overflow: 'hidden'` belongs to the rounded corners of the amount: on iOS the background of a
 * text is not clipped to its radius without it.
 */
const styles = StyleSheet.create({
  entry: {
    gap: Utils.scaleSize(10),
    paddingHorizontal: Utils.scaleSize(14),
    paddingVertical: Utils.scaleSize(12),
    backgroundColor: Colors.white,
  },
  texts: { gap: Utils.scaleSize(4) },
  amounted: { gap: Utils.scaleSize(8), alignItems: 'flex-start' },
  amount: {
    overflow: 'hidden',
    paddingHorizontal: Utils.scaleSize(7),
    paddingVertical: 3,
    borderRadius: 10,
  },
  bonus: { gap: Utils.scaleSize(6) },
  badge: { width: 54, height: 16 },
  shrinking: { flexShrink: 1 },
  foot: { gap: Utils.scaleSize(8) },
  arrow: { width: 24, height: 24 },
});
