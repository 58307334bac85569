import { AppConstants } from '@/state/constants';
import type { OrderItem } from '@/state/records/orders';
import { addOrderSlice, updateAddOrderUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

const REFILL_AFTER = 1000;

let waiting: ReturnType<typeof setTimeout>;

export const dropRefill = () => clearTimeout(waiting);

/** Fills the form, a moment later, with what the buyer has left of the order that he was asked. */
export const refillOrder =
  (items: OrderItem[], isAccepted: boolean): AppThunk =>
  (dispatch, getState) => {
    const form = addOrderSlice.read(getState());
    const rows = form[AppConstants.ADD_ORDERS];
    if (!form.askedOrder || !rows) return;
    // The seller can have counted several pieces of a row, which holds as long as the rows do.
    const isSame = items.length > 0 && items.length === rows.length;
    const filled = {
      [AppConstants.ADD_ORDERS]: items.map((item, index) => ({
        index,
        product_description: item.name,
        ...item,
      })),
      [AppConstants.ADD_ORDER_COUNT]: isSame
        ? form[AppConstants.ADD_ORDER_COUNT]
        : String(items.length),
    };
    if (!isAccepted) dispatch(updateAddOrderUIConstraints({ [AppConstants.ADD_ORDERS]: [] }));
    dropRefill();
    waiting = setTimeout(() => dispatch(updateAddOrderUIConstraints(filled)), REFILL_AFTER);
  };
