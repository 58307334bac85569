import { isEqual } from 'es-toolkit/predicate/isEqual';
import { delay } from 'es-toolkit/promise/delay';

import { tellBuyer } from '@/calls/callEvents';
import { untilHeard } from '@/calls/callService';
import { currentCall } from '@/calls/currentCall';
import { AppConstants } from '@/model/constants';
import type { OrderChoice } from '@/model/records/orders';
import { ApiService, type ApiResult } from '@/services/api';
import { serverNow } from '@/services/serverClock';
import { answer, isAnswer, request } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import { addOrderSlice, shoppingSlice, updateAddOrderUIConstraints } from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';
import { alertAfterCalls } from '@/state/alertAfterCalls';
import { Strings } from '@/ui/assets';

import { findMade } from '../orderCreation';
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
  onFailed?: (reply: Partial<ApiResult>) => void;
  isToldByCaller?: boolean;
}

/** Adds, changes or deletes an order of the call. */
const changeOrders =
  ({
    send,
    message,
    onChanged,
    onFailed,
    ...names
  }: Change): AppThunk<Promise<ApiResult | undefined>> =>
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
        callback(outcome, reply) {
          if (outcome === SUCCESS) onChanged?.();
          else onFailed?.(reply);
        },
      }),
    );

interface Agreed extends Change {
  /** Looks for what would be there twice if it was sent again. */
  look?: (token: string | undefined) => Promise<ApiResult | undefined>;
  /** What the shop hears after the call. */
  done: string;
  failed: string;
}

/** For what the buyer has agreed to, though it could not be made yet. */
let unfinished: (() => Promise<void>) | undefined;

/** The buyer is asked anew. */
export const forgetAgreed = (): void => void (unfinished = undefined);

/** The call is over. */
export function finishAgreed(): void {
  void unfinished?.();
  forgetAgreed();
}

/**
 * Makes a change that the buyer has agreed to. When the call is over, he still counts on it, and the
 * shop can neither see how it went nor try again: what was lost is sent again by itself, and the shop
 * is told, also of a refusal that it can hardly have read before he hung up.
 */
const changeAsAgreed =
  ({ look, done, failed, ...change }: Agreed): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const room = currentCall(getState())?.room;
    const { token } = signedIn(getState());
    const finish = async (known?: Partial<ApiResult>) => {
      const again = async () => (await look?.(token)) ?? change.send(token);
      const reply = known ?? (await untilHeard(() => answer(again)));
      if (reply.message === change.message) alertAfterCalls({ title: done });
      else alertAfterCalls({ title: failed, message: isAnswer(reply) ? reply.message : '' });
    };
    forgetAgreed();
    let refusal: Partial<ApiResult> | undefined;
    const onFailed = (reply: Partial<ApiResult>) => {
      refusal = isAnswer(reply) ? reply : undefined;
      unfinished = () => finish(refusal);
    };
    const made = await dispatch(changeOrders({ ...change, onFailed, isToldByCaller: true }));
    if (room === currentCall(getState())?.room) return;
    forgetAgreed();
    await finish(made ?? refusal);
  };

/** One answer of the buyer counts for what he was asked. */
const forgetAsked = () => updateAddOrderUIConstraints({ askedOrder: undefined });

/** Records the order that the buyer has confirmed. */
export const addOrder =
  (_choice: OrderChoice, onAdded?: () => void): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const order = newOrder(getState());
    const since = serverNow();
    dispatch(forgetAsked());
    return dispatch(
      changeAsAgreed({
        once: `add to ${order.orderRoomId}`,
        status: ADD_ORDER_REQUEST_STATUS,
        send: (token) => ApiService.AddOrder({ ...order, token }),
        look: (token) =>
          findMade<ApiResult>(token, since, {
            list: 'seller-my-orders',
            isIt: ({ orderMode, userId }) =>
              orderMode === order.orderMode && userId?._id === order.userId,
            replyOf: () => ({ message: Successes.added }),
          }),
        message: Successes.added,
        onChanged: onAdded,
        done: Strings.order_placed,
        failed: 'The order from your call could not be placed.',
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
      changeAsAgreed({
        once: `change ${id}`,
        status: ADD_ORDER_REQUEST_STATUS,
        send: (token) => ApiService.EditOrder(id, { ...order, token }),
        message: Successes.updated,
        onChanged,
        done: Strings.order_updated,
        failed: 'The order from your call could not be changed.',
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
