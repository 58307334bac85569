/*
 * Chooses between four views of an order's delivery: nothing, a spinner, the bare code, or a
 * drop-down of next steps. The rules come from the fulfilment module; a choice is only handed to
 * onValueChange, and nothing is changed here.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ONDCFulfilmentCode, ONDCSellerOrder } from '@/model/records/ondcOrders';
import { ondcOrdersSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { DropDownInput, FIELD_HEIGHT } from '@/ui/forms';
import { WSpinner, WText, WView } from '@/ui/widgets';

import { codeOf, fulfilmentOf, hasFulfilment } from './fulfilment';

interface FulfilmentControlProps {
  order: ONDCSellerOrder;
  onValueChange: (order: ONDCSellerOrder, code: ONDCFulfilmentCode) => void;
}

/** Shows how far the delivery is, and lets the seller report the next step. */
export function FulfilmentControl({ order, onValueChange }: FulfilmentControlProps) {
  // The loading flag is shared by all orders, so the id is compared too; otherwise every card
  // would spin during one update. The hook has to stay above the early returns, since React needs
  // the same hooks on each render.
  const isUpdating = useSelector((state: RootState) => {
    const fields = ondcOrdersSlice.read(state);
    return (
      fields[AppConstants.ORDERS_ONDC_DELIVERY_STATUS_LOADING] &&
      fields[AppConstants.ORDERS_ONDC_ORDER_ID] === order._id
    );
  });
  if (!hasFulfilment(order)) return null;
  if (isUpdating) return <WSpinner color={Colors.primary} />;

  const code = codeOf(order);
  if (order.orderDeliveryMode === 'OnNetworkDelivery') {
    return (
      <WView dial={5} style={styles.code}>
        <WText type="label">{code}</WText>
      </WView>
    );
  }

  // A code without a known label, such as Packed, gives a null value, so the placeholder shows
  // while its next steps can still be chosen. Choosing the current code again reports nothing.
  const { label, options, isEnd } = fulfilmentOf(order);
  return (
    <DropDownInput
      categories={options}
      placeholder="Update Status"
      value={label ? { label, value: code } : null}
      onChange={({ value }) => value && value !== code && onValueChange(order, value)}
      disabled={isEnd}
      rightIconComp={Images.SellerDashBoardDropDownIcon}
      dropdownPickerStyle={styles.box}
    />
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 8 },
  code: {
    minHeight: FIELD_HEIGHT,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: FIELD_HEIGHT / 2,
  },
});
