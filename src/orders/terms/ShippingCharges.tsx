/*
 * Shows the courier's charges as two cards side by side, one for each weight table that
 * chargeTables cuts from the list in the store. ParametersPage does the fetching and decides
 * between loader, failure and these cards. A visit from "OfflineOrder" also gets the note on what
 * the wallet covers.
 */
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { DeliveryCost } from '@/model/records/orders';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { addOrderSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

import { WALLET_SHARE } from '../rules';
import { chargeTables, distanceText } from './charges';
import { ParametersPage } from './ParametersPage';

/**
 * This has to be a list even before the first fetch, as the first render already reads its length
 * and slices it.
 */
const connector = connect((state: RootState) => ({
  charges: addOrderSlice.read(state)[AppConstants.ADD_ORDER_SHIPPING_CHARGES_DATA],
}));

const Note = ({ text }: { text: string }) => (
  <WRow style={styles.note}>
    <WText type="label" color={Colors.darkRed}>
      **
    </WText>
    <WText type="label" lines={0} style={styles.fill}>
      {text}
    </WText>
  </WRow>
);

/**
 * Rows are keyed by minDistance, so no two rows of one table may start at the same distance; the
 * other table may repeat it. A row from 1000 to 2500 metres at 40 reads "1.01 to 2.5 km" and
 * "₹40". With 50 charges or fewer, the second card has a title and no rows.
 */
const ChargeCard = ({ title, rows }: { title: string; rows: DeliveryCost[] }) => (
  <WView style={styles.card}>
    <WText type="name" center color={Colors.white} accessibilityRole="header" style={styles.title}>
      {title}
    </WText>
    {rows.map((row) => (
      <WRow key={row.minDistance} spaceBetween style={styles.row}>
        <WText type="tag" lines={0} style={styles.fill}>
          {distanceText(row)}
        </WText>
        <WText type="tag">₹{row.deliveryCost}</WText>
      </WRow>
    ))}
  </WView>
);

type Props = ConnectedProps<typeof connector> & ScreenProps<'ShippingCharges'>;

/** What the courier takes, by distance and weight. */
const ShippingChargesView = ({ charges, route }: Props) => (
  <ParametersPage title="SHIPPING CHARGES" isEmpty={!charges.length}>
    <Note text="Charges are inclusive of all taxes" />
    {route.params?.from === 'OfflineOrder' && (
      <Note
        text={`Upto ₹${WALLET_SHARE} will be deducted from wallet, remaining is to be paid instantly through payment gateway`}
      />
    )}
    <WRow style={styles.cards}>
      {chargeTables(charges).map((table) => (
        <ChargeCard key={table.title} {...table} />
      ))}
    </WRow>
  </ParametersPage>
);

export const ShippingCharges = connector(ShippingChargesView);

/**
 * The cards align at the top, so the shorter table is not stretched to the height of the longer
 * one. Hiding the overflow clips the title's background to the card's round corners.
 */
const styles = StyleSheet.create({
  note: { gap: Utils.scaleSize(10) },
  fill: { flex: 1 },
  cards: { alignItems: 'flex-start', gap: Utils.scaleSize(10) },
  card: {
    flex: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: Utils.scaleSize(8),
  },
  title: { paddingVertical: Utils.scaleSize(8), backgroundColor: Colors.primary },
  row: {
    gap: Utils.scaleSize(6),
    paddingVertical: Utils.scaleSize(6),
    paddingHorizontal: Utils.scaleSize(5),
    borderTopWidth: 1,
    borderTopColor: Colors.lighterGray,
  },
});
