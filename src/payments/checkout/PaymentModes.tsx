/*
 * Draws the choice between paying by UPI and paying by the other means, with the cost of each
 * beneath it. One table supplies both options; the parent holds the choice and learns of a press
 * through `onChoose`. The costs use the same `transactionFee` function for both modes and are
 * shown whether or not a mode is chosen, so they can be compared first.
 */
import { Fragment, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import type { Amount } from '@/model/records/money';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { Line } from '@/ui/lists';
import { circle, WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { transactionFee, type PaymentMode } from './fees';

/**
 * `name` is also the React key within its card and part of the spoken label, so it must be unique
 * there.
 */
interface Means {
  icon: ReactElement;
  name: string;
  examples: string;
}

/**
 * The order here is the order on the page. A press on any means picks the whole entry: Netbanking,
 * Wallet and Pay Later all report 'card'.
 */
const modes: { mode: PaymentMode; means: Means[] }[] = [
  {
    mode: 'upi',
    means: [{ icon: Images.UPIIconP, name: 'UPI', examples: 'Paytm, PhonePe, GPay & More' }],
  },
  {
    mode: 'card',
    means: [
      { icon: Images.CardIconP, name: 'Card', examples: 'Visa, Mastercards, RuPay and maestro ' },
      { icon: Images.NetBankingIconP, name: 'Netbanking', examples: 'All indian banks' },
      { icon: Images.WalletIconP, name: 'Wallet', examples: 'Mobikwik & More' },
      { icon: Images.PayLatterIconP, name: 'Pay Later', examples: 'Simpl & More' },
    ],
  },
];

/**
 * Takes a single string, so callers build the line as one template, which also keeps the runs of
 * spaces between label and amount.
 */
const Fact = ({ children }: { children: string }) => (
  <WRow dial={4} style={styles.fact}>
    <WView style={styles.dot} />
    <WText type="body" lines={0}>
      {children}
    </WText>
  </WRow>
);

/** What a mode costs. Amounts stand as the page was given them. */
function Fees({ mode, amount }: { mode: PaymentMode; amount: Amount }) {
  const isFree = mode === 'upi';
  // Rounded to text before it is added, so the lines shown agree with each other: a fee of 1.9998
  // reads 2.00, and with 99.99 the total reads 101.99.
  const fee = transactionFee(mode, amount).toFixed(2);
  const total = (Number(amount) + Number(fee)).toFixed(2);
  // The 2 in the percent line is written out here, apart from CARD_FEE_PERCENT in fees.ts, so a
  // new rate has to be set in both places. For UPI the amount is printed unformatted, as fee and
  // total need no sum.
  return (
    <WView style={styles.fees}>
      <WText type="label">{isFree ? 0 : 2}% transaction fees applicable</WText>
      <Fact>{`Amount entered     ₹${amount}`}</Fact>
      <Fact>{`Transaction fees    ₹${isFree ? 0 : fee}`}</Fact>
      <Fact>{`Final Amount     ₹${isFree ? amount : total}`}</Fact>
      <WText type="note" lines={0}>
        **Bonus applicable as per offer on Amount entered
      </WText>
    </WView>
  );
}

interface PaymentModesProps {
  chosen: PaymentMode;
  onChoose: (mode: PaymentMode) => void;
  amount: Amount;
}

/**
 * Keeps no state: the mark follows `chosen` alone, so a press shows only once the parent passes
 * the new mode back. The label joins the names, as in "Card, Netbanking, Wallet, Pay Later".
 */
export const PaymentModes = ({ chosen, onChoose, amount }: PaymentModesProps) => (
  <WView accessibilityRole="radiogroup" style={styles.modes}>
    {modes.map(({ mode, means }) => (
      <Fragment key={mode}>
        <WTouchable
          accessibilityRole="radio"
          accessibilityLabel={means.map(({ name }) => name).join(', ')}
          checked={mode === chosen}
          onPress={() => onChoose(mode)}
          style={styles.mode}
        >
          {mode === chosen ? Images.RoundCheckedBoxIcon : Images.RoundUnCheckedBoxIcon}
          <WView flex style={styles.card}>
            {means.map(({ icon, name, examples }, index) => (
              <Fragment key={name}>
                {index > 0 && <Line />}
                <WRow dial={4} style={styles.means}>
                  {icon}
                  <WView flex>
                    <WText type="name">{name}</WText>
                    <WText type="note" lines={0}>
                      {examples}
                    </WText>
                  </WView>
                </WRow>
              </Fragment>
            ))}
          </WView>
        </WTouchable>
        <Fees mode={mode} amount={amount} />
      </Fragment>
    ))}
  </WView>
);

const styles = StyleSheet.create({
  modes: { gap: Utils.scaleSize(12) },
  mode: { flexDirection: 'row', alignItems: 'center', gap: Utils.scaleSize(12) },
  card: {
    borderRadius: 12,
    backgroundColor: Colors.white,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.18)',
  },
  means: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(12) },
  fees: {
    gap: Utils.scaleSize(4),
    marginLeft: Utils.scaleSize(27),
    padding: Utils.scaleSize(12),
    borderRadius: 12,
    backgroundColor: Colors.lightPurple,
  },
  fact: { gap: Utils.scaleSize(8) },
  dot: { ...circle(5), backgroundColor: Colors.primary },
});
