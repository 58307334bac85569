/*
 * Shows the bank account for payouts, or asks for one. The account number alone decides which:
 * with it the card lists the details and the head offers UPDATE, without it the card offers ADD.
 * Both buttons call the same `onOpen`.
 */
import { StyleSheet } from 'react-native';

import type { BankAccountRecord } from '@/model/records/earnings';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { SideButton, WRow, WText, WTouchable, WView } from '@/ui/widgets';

interface BankCardProps {
  /**
   * May be an empty object, which counts as having no account.
   */
  account: BankAccountRecord;
  /** Opens the form for the account. */
  onOpen: () => void;
}

/**
 * The keys are those of the account record, its spelling of `accountCancleCheque` included, since
 * they are used to look the values up. Their order is the order of the lines.
 */
const names = {
  accountName: 'Account holder name',
  accountNumber: 'Account Number',
  accountBankName: 'Bank Name',
  accountIfscCode: 'IFSC Code',
  accountCancleCheque: 'Proof of bank detail',
} as const;

/**
 * Object.keys is typed as string[], so the cast brings the key names back. The proof of bank
 * detail is left out when it is empty; the other lines keep their label even without a value.
 */
const fields = Object.keys(names) as (keyof typeof names)[];

/** Where a buddy's rewards are paid to. */
export const BankCard = ({ account, onOpen }: BankCardProps) => (
  <>
    <WRow spaceBetween dial={4} style={styles.head}>
      <WText type="heading">BANK DETAILS</WText>
      {!!account.accountNumber && (
        <WTouchable dial={6} onPress={onOpen} style={styles.update}>
          <WText type="label" color={Colors.primary} style={styles.underlined}>
            UPDATE
          </WText>
        </WTouchable>
      )}
    </WRow>
    <WView style={styles.card}>
      {account.accountNumber ? (
        fields.map(
          (field) =>
            (field !== 'accountCancleCheque' || !!account[field]) && (
              <WText key={field} type="body" lines={0}>
                {`${names[field]} : `}
                <WText type="name" lines={0}>
                  {account[field]}
                </WText>
              </WText>
            ),
        )
      ) : (
        <>
          <WText type="body" center lines={0}>
            {'Add your bank details to \nclaim your reward'}
          </WText>
          <SideButton label="ADD" onPress={onOpen} />
        </>
      )}
    </WView>
  </>
);

/**
 * The head is as high as the UPDATE button, so it does not jump when that appears.
 */
const styles = StyleSheet.create({
  head: { minHeight: 44 },
  update: { minWidth: 64, minHeight: 44 },
  underlined: { textDecorationLine: 'underline' },
  card: {
    gap: Utils.scaleSize(8),
    padding: Utils.scaleSize(14),
    borderRadius: 14,
    backgroundColor: Colors.lightPurple,
  },
});
