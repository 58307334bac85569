import { pick } from 'es-toolkit/object/pick';
import { delay } from 'es-toolkit/promise/delay';

import { tellBuyer, tellCall } from '@/calls/callEvents';
import { AppConstants } from '@/model/constants';
import type { CallConfirmationMessage, OrderConfirmationStatus } from '@/model/records/calls';
import type { OrderChoice, OrderItem } from '@/model/records/orders';
import { emptyStatus } from '@/state/requestStatus';
import {
  addOrderSlice,
  shoppingSlice,
  updateAddOrderUIConstraints,
  updateShoppingUIConstraints,
  type AskedOrder,
  type CallOrderForm,
} from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';

import { proposedOrder } from './callOrder';
import { addOrder, editOrder, forgetAgreed } from './CallOrderActions';

/*
 * The talk about an order in a call: the shop asks, the buyer takes items out, refuses or accepts,
 * and the shop's device records what was accepted.
 */

const {
  ADD_ORDERS,
  ADD_ORDER_COUNT,
  ADD_ORDER_EDIT_DATA,
  ADD_ORDER_REQUEST_STATUS,
  ADD_ORDER_WEIGHT,
  ERROR,
  ORDER_CONFIRMATION_ACCEPTED,
  ORDER_CONFIRMATION_PENDING,
  SHOPPING_VENDOR_CALLING_ALERT_DATA,
  SHOPPING_VENDOR_CALLING_CONFIRM_ALERT,
} = AppConstants;

const REFILL_AFTER = 1000;

const formFields: (keyof CallOrderForm)[] = [
  ADD_ORDERS,
  ADD_ORDER_COUNT,
  ADD_ORDER_WEIGHT,
  ADD_ORDER_EDIT_DATA,
];

let refill: ReturnType<typeof setTimeout>;

const askedOrder = (state: RootState) => addOrderSlice.read(state).askedOrder;

/** On the shop's device the form waits for the answer, on the buyer's a question is open. */
export const isConfirming = (state: object) =>
  shoppingSlice.read(state)[SHOPPING_VENDOR_CALLING_CONFIRM_ALERT] === ORDER_CONFIRMATION_PENDING;

const setConfirmation = (
  status: OrderConfirmationStatus | undefined,
  message?: CallConfirmationMessage,
) =>
  updateShoppingUIConstraints({
    [SHOPPING_VENDOR_CALLING_ALERT_DATA]: message,
    [SHOPPING_VENDOR_CALLING_CONFIRM_ALERT]: status,
  });

/** Asks the buyer whether he wants the order that stands in the form. */
export const confirmOrder =
  (choice: OrderChoice): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    forgetAgreed();
    const form = pick(addOrderSlice.read(getState()), formFields);
    const asked = { ...form, choice, questionId: String(Date.now()) };
    dispatch(
      updateAddOrderUIConstraints({
        askedOrder: asked,
        [ADD_ORDER_REQUEST_STATUS]: emptyStatus(),
      }),
    );
    // Before it is sent: his answer can be here first.
    dispatch(setConfirmation(ORDER_CONFIRMATION_PENDING));
    const isSent = await dispatch(
      tellBuyer({
        event: 'orderconfirmation',
        order: proposedOrder(getState(), choice),
        orderConfirmationStatus: ORDER_CONFIRMATION_PENDING,
      }),
    );
    const isCurrent = askedOrder(getState())?.questionId === asked.questionId;
    if (isSent || !isCurrent || !isConfirming(getState())) return;
    dispatch(setConfirmation(undefined));
    const failure = { status: ERROR, message: 'Please try again' };
    dispatch(updateAddOrderUIConstraints({ [ADD_ORDER_REQUEST_STATUS]: failure }));
  };

/** What the buyer has left of the order that he was asked. */
function trim(asked: AskedOrder, items: OrderItem[] = []): AskedOrder {
  // The seller can have counted several pieces of a row, which holds as long as the rows do.
  const isSame = items.length > 0 && items.length === asked[ADD_ORDERS]?.length;
  return {
    ...asked,
    [ADD_ORDERS]: items.map((item, index) => ({ index, product_description: item.name, ...item })),
    [ADD_ORDER_COUNT]: isSame ? asked[ADD_ORDER_COUNT] : String(items.length),
  };
}

const refillForm =
  (order: CallOrderForm, isAccepted: boolean): AppThunk =>
  (dispatch) => {
    if (!isAccepted) dispatch(updateAddOrderUIConstraints({ [ADD_ORDERS]: [] }));
    const rows = pick(order, [ADD_ORDERS, ADD_ORDER_COUNT]);
    clearTimeout(refill);
    refill = setTimeout(() => dispatch(updateAddOrderUIConstraints(rows)), REFILL_AFTER);
  };

const onPlaceOrder =
  ({ choice, ...order }: AskedOrder): AppThunk =>
  (dispatch) =>
    void dispatch(order[ADD_ORDER_EDIT_DATA] ? editOrder(choice) : addOrder(choice));

/** What the other side says of an order: the shop's question, or the buyer's answer to it. */
export const hearConfirmation =
  (message: CallConfirmationMessage): AppThunk =>
  (dispatch, getState) => {
    const { order, orderConfirmationStatus: status } = message;
    let asked = askedOrder(getState());
    if (!asked) {
      dispatch(setConfirmation(status, message));
      return;
    }
    // The newest question counts: it has taken the place of the others on the buyer's screen.
    if (order?.questionId && order.questionId !== asked.questionId) return;

    const isAccepted = status === ORDER_CONFIRMATION_ACCEPTED;
    if (order?.productItemList) asked = trim(asked, order.productItemList);
    dispatch(updateAddOrderUIConstraints({ askedOrder: asked }));
    // The seller can have closed the form since, and begun another order.
    if (isConfirming(getState())) {
      if (order?.productItemList) dispatch(refillForm(asked, isAccepted));
      dispatch(setConfirmation(status, message));
    }
    if (isAccepted) dispatch(onPlaceOrder(asked));
  };

/** Settles once an older shop has what the buyer has left of its order. */
let refilled = Promise.resolve();

/**
 * Sends the buyer's answer, or the order without an item that he doesn't want. Resolves with
 * whether it was sent: otherwise nothing has changed, and he can repeat it.
 */
export const answerOrder =
  (status: OrderConfirmationStatus, removed?: OrderItem): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const question = () => shoppingSlice.read(getState())[SHOPPING_VENDOR_CALLING_ALERT_DATA];
    const asked = question();
    if (status === ORDER_CONFIRMATION_ACCEPTED) await refilled;
    if (!asked || asked !== question()) return true;
    const productItemList = asked.order?.productItemList?.filter((item) => item !== removed);
    const answer: CallConfirmationMessage = {
      ...asked,
      event: 'orderconfirmation',
      order: { ...asked.order, productItemList },
      orderConfirmationStatus: status,
    };
    const isOpen = status === ORDER_CONFIRMATION_PENDING;
    // Older releases don't number their questions, and take each YES for another order.
    const isOlder = !asked.order?.questionId;
    const isSent = (await dispatch(tellCall(answer))) ?? (isOlder && !isOpen);
    if (isOlder && isOpen) refilled = delay(REFILL_AFTER);
    // The shop can have sent another order meanwhile.
    if (isSent && question() === asked) {
      dispatch(isOpen ? setConfirmation(status, answer) : setConfirmation(undefined));
    }
    return isSent;
  };

/** Ends the talk about an order. What the buyer was asked stays: he can still accept it. */
export const leaveOrder = (): AppThunk => (dispatch) => {
  clearTimeout(refill);
  dispatch(updateAddOrderUIConstraints({ [ADD_ORDER_EDIT_DATA]: undefined }));
  dispatch(setConfirmation(undefined));
};

/** The same, and empties the form. */
export const resetAddOrdersData = (): AppThunk => (dispatch) => {
  dispatch(leaveOrder());
  dispatch(
    updateAddOrderUIConstraints({
      [ADD_ORDERS]: undefined,
      [ADD_ORDER_WEIGHT]: undefined,
      [ADD_ORDER_COUNT]: 0,
    }),
  );
};
