import { pick } from 'es-toolkit/object';

import { tellBuyer } from '@/calls/callEvents';
import { currentCall } from '@/calls/currentCall';
import { ApiService, type ApiResult } from '@/services/api';
import { AppConstants } from '@/state/constants';
import type { OrderChoice } from '@/state/records/orders';
import { isUnanswered, request } from '@/state/requests';
import { emptyStatus } from '@/state/requestStatus';
import {
  addOrderSlice,
  shoppingSlice,
  updateAddOrderUIConstraints,
  updateShoppingUIConstraints,
  type CallOrderForm,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { Successes } from '../vocabulary';
import { changedOrder, newOrder, proposedOrder } from './callOrder';
import { dropRefill } from './refill';

const {
  ADD_ORDER_REQUEST_STATUS,
  ERROR,
  ORDER_CONFIRMATION_PENDING,
  SHOPPING_VENDOR_CALLING_CONFIRM_ALERT,
  SUCCESS,
} = AppConstants;

const ASK_EVERY = 2000;

const formFields: (keyof CallOrderForm)[] = [
  AppConstants.ADD_ORDERS,
  AppConstants.ADD_ORDER_COUNT,
  AppConstants.ADD_ORDER_WEIGHT,
  AppConstants.ADD_ORDER_EDIT_DATA,
];

/** Asks the call service to tell both phones the orders of the call. */
export const tellOrders = () => tellBuyer({ event: 'orders' });

/** Unanswered, nobody knows what the server did, unless the orders of the call tell. */
const learnOrders =
  (reply: object): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!isUnanswered(reply)) return;
    const room = currentCall(getState())?.room;
    while (room && room === currentCall(getState())?.room && !(await dispatch(tellOrders()))) {
      await new Promise((resolve) => setTimeout(resolve, ASK_EVERY));
    }
  };

/** Ends the talk about an order. What the buyer was asked stays: he can still accept it. */
export const leaveOrder = (): AppThunk => (dispatch) => {
  dropRefill();
  dispatch(updateAddOrderUIConstraints({ [AppConstants.ADD_ORDER_EDIT_DATA]: undefined }));
  dispatch(
    updateShoppingUIConstraints({
      [AppConstants.SHOPPING_VENDOR_CALLING_ALERT_DATA]: undefined,
      [SHOPPING_VENDOR_CALLING_CONFIRM_ALERT]: undefined,
    }),
  );
};

/** The same, and empties the form. */
export const resetAddOrdersData = (): AppThunk => (dispatch) => {
  dispatch(leaveOrder());
  dispatch(
    updateAddOrderUIConstraints({
      [AppConstants.ADD_ORDERS]: undefined,
      [AppConstants.ADD_ORDER_WEIGHT]: undefined,
      [AppConstants.ADD_ORDER_COUNT]: 0,
    }),
  );
};

interface Recording {
  send: (token: string | undefined) => Promise<ApiResult>;
  message: string;
  onRecorded: () => void;
}

const record =
  ({ send, message, onRecorded }: Recording): AppThunk<Promise<unknown>> =>
  (dispatch) => {
    // One answer of the buyer counts for what he was asked; it can come twice.
    dispatch(updateAddOrderUIConstraints({ askedOrder: undefined }));
    return dispatch(
      request(addOrderSlice, {
        loading: AppConstants.ADD_ORDER_REQUEST_LOADING,
        status: ADD_ORDER_REQUEST_STATUS,
        send: ({ token }) => send(token),
        success: { message },
        announce: SUCCESS,
        write: () => ({
          [AppConstants.ADD_ORDER_AMOUNT]: '',
          [AppConstants.ADD_ORDER_DESCRIPTION]: '',
        }),
        callback: (outcome, reply) =>
          outcome === SUCCESS ? onRecorded() : void dispatch(learnOrders(reply)),
      }),
    );
  };

const ignore = () => undefined;

/** Records the order that the buyer has confirmed. */
export const addOrder =
  (_choice: OrderChoice, onAdded: () => void = ignore): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const order = newOrder(getState());
    return dispatch(
      record({
        send: (token) => ApiService.AddOrder({ ...order, token }),
        message: Successes.added,
        onRecorded: onAdded,
      }),
    );
  };

/** Changes the order of the call that was chosen for it, as the buyer has confirmed. */
export const editOrder =
  (choice: OrderChoice, onChanged: () => void = ignore): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const [id, order] = changedOrder(getState(), choice);
    if (!id) {
      const status = { status: ERROR, message: 'Order ID is empty.' };
      dispatch(updateAddOrderUIConstraints({ [ADD_ORDER_REQUEST_STATUS]: status }));
      return;
    }
    await dispatch(
      record({
        send: (token) => ApiService.EditOrder(id, { ...order, token }),
        message: Successes.updated,
        onRecorded: onChanged,
      }),
    );
  };

/** Deletes an order of the current call. */
export const deleteOrder =
  (id: string): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    dispatch(
      request(addOrderSlice, {
        loading: AppConstants.ADD_ORDER_REQUEST_LOADING,
        status: AppConstants.DELETE_ORDER_REQUEST_STATUS,
        once: `delete ${id}`,
        send: ({ token }) => ApiService.DeleteOrderAPI(id, { id, token }),
        success: { message: Successes.deleted },
        announce: SUCCESS,
        callback: (_outcome, reply) => void dispatch(learnOrders(reply)),
      }),
    );

/** Asks the buyer whether he wants the order that stands in the form. */
export const confirmOrder =
  (choice: OrderChoice): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const setStatus = (status: typeof ORDER_CONFIRMATION_PENDING | undefined) =>
      dispatch(updateShoppingUIConstraints({ [SHOPPING_VENDOR_CALLING_CONFIRM_ALERT]: status }));
    const form = pick(addOrderSlice.read(getState()), formFields);
    dispatch(
      updateAddOrderUIConstraints({
        askedOrder: { ...form, choice },
        [ADD_ORDER_REQUEST_STATUS]: emptyStatus(),
      }),
    );
    // Before it is sent: his answer can be here first.
    setStatus(ORDER_CONFIRMATION_PENDING);
    const isSent = await dispatch(
      tellBuyer({
        event: 'orderconfirmation',
        order: proposedOrder(getState(), choice),
        orderConfirmationStatus: ORDER_CONFIRMATION_PENDING,
      }),
    );
    const status = shoppingSlice.read(getState())[SHOPPING_VENDOR_CALLING_CONFIRM_ALERT];
    if (isSent || status !== ORDER_CONFIRMATION_PENDING) return;
    setStatus(undefined);
    const failure = { status: ERROR, message: 'Please try again' };
    dispatch(updateAddOrderUIConstraints({ [ADD_ORDER_REQUEST_STATUS]: failure }));
  };
