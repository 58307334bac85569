import { AppConstants } from '@/model/constants';
import type { InventoryItem } from '@/model/records/orders';
import { addOrderSlice, updateAddOrderUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** "0" is a price that was typed; the number 0 stands for none. */
export const isIncomplete = ({ product_description, price }: InventoryItem) =>
  !product_description || !price;

/** Writes a row over the one with its index. Without one it is new, and waits for complete rows. */
export const createInventoryList =
  (row: Omit<InventoryItem, 'index'> & { index?: number }): AppThunk =>
  (dispatch, getState) => {
    const rows = addOrderSlice.read(getState())[AppConstants.ADD_ORDERS] ?? [];
    const { index = (rows.at(-1)?.index ?? -1) + 1 } = row;
    const written = { ...row, index };
    if (rows.some((held) => held.index === row.index)) {
      const changed = rows.map((held) => (held.index === index ? written : held));
      dispatch(updateAddOrderUIConstraints({ [AppConstants.ADD_ORDERS]: changed }));
    } else if (!rows.some(isIncomplete)) {
      dispatch(writeRows([...rows, written]));
    }
  };

export const removeInventoryList =
  (index: number): AppThunk =>
  (dispatch, getState) => {
    const rows = addOrderSlice.read(getState())[AppConstants.ADD_ORDERS];
    if (rows?.length) dispatch(writeRows(rows.filter((row) => row.index !== index)));
  };

/** The count follows the rows, over what the seller has typed there. */
const writeRows = (rows: InventoryItem[]) =>
  updateAddOrderUIConstraints({
    [AppConstants.ADD_ORDERS]: rows,
    [AppConstants.ADD_ORDER_COUNT]: String(rows.length),
  });
