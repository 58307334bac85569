import { isEqual } from 'es-toolkit/predicate/isEqual';
import { delay } from 'es-toolkit/promise/delay';

import { tellBuyer } from '@/calls/callEvents';
import { currentCall } from '@/calls/currentCall';
import { AppConstants } from '@/model/constants';
import type { OrderChoice } from '@/model/records/orders';
import { ApiService, type ApiResult } from '@/services/api';
import { request } from '@/state/requests';
import { addOrderSlice, shoppingSlice, updateAddOrderUIConstraints } from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';

import { Successes } from '../vocabulary';
import { changedOrder, newOrder } from './callOrder';

const { ADD_ORDER_REQUEST_LOADING, ADD_ORDER_REQUEST_STATUS, ERROR, SUCCESS } = AppConstants;

const ASK_EVERY = 2000;

/** Asks the call service to tell both phones the orders of the call. */
export const tellOrders = () => tellBuyer({ event: 'orders' });

/** Each message brings a list of its own. */
const ordersOf = (state: RootState) =>
  shoppingSlice.read(state)[AppConstants.SHOPPING_VENDOR_AGENTS_ORDERS_LIST]?.order;

/** When a reply is lost, only the orders of the call tell what the server did. */
const findChange =
  (message: string): AppThunk<Promise<ApiResult>> =>
  async (dispatch, getState) => {
    const room = currentCall(getState())?.room;
    const before = ordersOf(getState());
    while (room && room === currentCall(getState())?.room) {
      await dispatch(tellOrders());
      const now = ordersOf(getState());
      if (now && now !== before) return isEqual(now, before ?? []) ? {} : { message };
      await delay(ASK_EVERY);
    }
    return {};
  };

interface Change {
  /** Names it, so that it is made once. */
  once: string;
  status: typeof ADD_ORDER_REQUEST_STATUS | typeof AppConstants.DELETE_ORDER_REQUEST_STATUS;
  send: (token: string | undefined) => Promise<ApiResult>;
  message: string;
  onChanged?: (() => void) | undefined;
}

/** Adds, changes or deletes an order of the call. */
const changeOrders =
  ({ send, message, onChanged, ...names }: Change): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    dispatch(
      request(addOrderSlice, {
        ...names,
        loading: ADD_ORDER_REQUEST_LOADING,
        send: ({ token }) => send(token),
        find: () => dispatch(findChange(message)),
        success: { message },
        announce: SUCCESS,
        write: () => ({
          [AppConstants.ADD_ORDER_AMOUNT]: '',
          [AppConstants.ADD_ORDER_DESCRIPTION]: '',
        }),
        callback: (outcome) => outcome === SUCCESS && onChanged?.(),
      }),
    );

/** One answer of the buyer counts for what he was asked. */
const forgetAsked = () => updateAddOrderUIConstraints({ askedOrder: undefined });

/** Records the order that the buyer has confirmed. */
export const addOrder =
  (_choice: OrderChoice, onAdded?: () => void): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const order = newOrder(getState());
    dispatch(forgetAsked());
    return dispatch(
      changeOrders({
        once: `add to ${order.orderRoomId}`,
        status: ADD_ORDER_REQUEST_STATUS,
        send: (token) => ApiService.AddOrder({ ...order, token }),
        message: Successes.added,
        onChanged: onAdded,
      }),
    );
  };

/** Changes the order of the call that was chosen for it, as the buyer has confirmed. */
export const editOrder =
  (choice: OrderChoice, onChanged?: () => void): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const [id, order] = changedOrder(getState(), choice);
    if (!id) {
      const status = { status: ERROR, message: 'Order ID is empty.' };
      dispatch(updateAddOrderUIConstraints({ [ADD_ORDER_REQUEST_STATUS]: status }));
      return;
    }
    dispatch(forgetAsked());
    await dispatch(
      changeOrders({
        once: `change ${id}`,
        status: ADD_ORDER_REQUEST_STATUS,
        send: (token) => ApiService.EditOrder(id, { ...order, token }),
        message: Successes.updated,
        onChanged,
      }),
    );
  };

/** Deletes an order of the current call. */
export const deleteOrder = (id: string) =>
  changeOrders({
    once: `delete ${id}`,
    status: AppConstants.DELETE_ORDER_REQUEST_STATUS,
    send: (token) => ApiService.DeleteOrderAPI(id, { id, token }),
    message: Successes.deleted,
  });
