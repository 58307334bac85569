import { AppConstants } from '@/model/constants';
import type { OrderRecord } from '@/model/records/orders';
import { pageOf } from '@/orders/pageOf';
import { orderNumber } from '@/orders/rules';
import { isOver, isUnpaid } from '@/orders/vocabulary';
import { isConnected } from '@/platform/network/network';
import { takeUp, unlessTaken } from '@/platform/window/tabs';
import { isInUse } from '@/platform/window/inUse';
import { reportPayment } from '@/rewards/payment/reportPayment';
import { ApiService, type ReplyOf } from '@/services/api';
import { onNavigate } from '@/services/navigation';
import { serverNow } from '@/services/serverClock';
import { alertAfterCalls } from '@/state/alertAfterCalls';
import { answerSoon } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import type { AppThunk } from '@/state/store';

import { payingFor, paymentNotes, type PaidKind, type PaymentNote } from './paymentNotes';

/** Milliseconds. What isn't paid by then won't be. */
const DAY = 24 * 60 * 60_000;

/** How an order stands. Where nobody answers, people go on without a word. */
export const readPaidOrder =
  (order_id: string): AppThunk<Promise<OrderRecord | undefined>> =>
  async (_dispatch, getState) => {
    if (!(await isConnected())) return undefined;
    const { token } = signedIn(getState());
    return (await answerSoon(() => ApiService.singleOrderDetail({ token, order_id }))).data;
  };

/** A seller pays for the delivery of an order before its buyer gets it. */
const isAwaited = (kind: PaidKind, order: OrderRecord) =>
  kind === 'vendor' ? order.orderStatus === 'drafted' : isUnpaid(order);

const numberOf = ({ orderId }: Partial<OrderRecord>) => orderNumber(orderId);

/** Nobody can make up for that but the operator. */
export const lateText = (order: Partial<OrderRecord>, paymentId: string) =>
  `Your payment for order ${numberOf(order)} came too late. Please contact us about payment ${paymentId}.`;

const tell = (title: string, message: string) =>
  new Promise<void>((onPress) =>
    alertAfterCalls({ title, message, buttons: [{ text: 'OK', onPress }] }),
  );

/** Tells what became of a payment once it is known, and opens its order. */
const follow =
  (orderId: string, { id, kind, payer, at }: PaymentNote): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isPayerHere = () => signedIn(getState())._id === payer;
    const order = await dispatch(readPaidOrder(orderId));
    // Another tab can have told of it meanwhile.
    if (!isInUse() || !isPayerHere() || !(await paymentNotes.read())[orderId]) return;
    const isPaid =
      order && (!isAwaited(kind, order) || (id && (await dispatch(reportPayment(orderId)))));
    // Another device can have noted a failure over the payment.
    const isLate =
      order && (isOver(order) || (!isPaid && id && order.orderStatus === 'payment-failed'));
    if (isLate) {
      if (id) await tell(AppConstants.OOPS, lateText(order, id));
      return paymentNotes.remove(orderId);
    }
    if (!isPaid) {
      if (!id && serverNow() - at > DAY) await paymentNotes.remove(orderId);
      return;
    }
    await tell('Your payment has arrived', `It was for order ${numberOf(order)}.`);
    await paymentNotes.remove(orderId);
    if (isPayerHere()) onNavigate(...pageOf(order, payer));
  };

const ownNotes = (): AppThunk<Promise<[string, PaymentNote][]>> => async (_dispatch, getState) => {
  const payer = signedIn(getState())._id;
  const notes = Object.entries(await paymentNotes.read()) as [string, PaymentNote][];
  return notes.filter(([, note]) => note.payer === payer);
};

/** Looks after the payments that the app closed upon, but for those that somebody is at work on. */
export const followPayments = (): AppThunk<Promise<void>> => async (dispatch) => {
  const notes = await dispatch(ownNotes());
  await Promise.all(
    notes.map(([orderId, note]) =>
      unlessTaken(payingFor(orderId), () => dispatch(follow(orderId, note))),
    ),
  );
};

/** At one shop, a pick-up or catalogue order takes the place of an unpaid one of either kind. */
const ORDERED_BY_BUYER: PaidKind[] = ['User', 'microwebsite'];

/** The payments that the user was told of, and whether they were still under way then. */
const told = new Map<string, boolean>();

/**
 * Holds an order or a payment up when an earlier payment like it may still be under way, and says so.
 * A new order can end the one that is being paid, which takes the money all the same. The next press goes
 * on, and so does the payment of what it orders.
 */
export const isHeldUp =
  (kind: PaidKind, step: 'order' | 'pay' = 'pay'): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const isUnderWay = (order: OrderRecord) => isAwaited(kind, order) || isOver(order);
    const kinds = ORDERED_BY_BUYER.includes(kind) ? ORDERED_BY_BUYER : [kind];
    const notes = (await dispatch(ownNotes())).filter(
      ([, note]) => kinds.includes(note.kind) && !note.id,
    );
    const read = await Promise.all(notes.map(([orderId]) => dispatch(readPaidOrder(orderId))));
    const news = read
      .filter((order) => order !== undefined)
      .filter((order) => told.get(order._id) !== isUnderWay(order));
    if (!news.length) return false;
    news.forEach((order) => told.set(order._id, isUnderWay(order)));
    const awaited = news.filter(isUnderWay);
    if (awaited.length) {
      const numbers = awaited.map(numberOf).join(', ');
      const message = `Your payment for order ${numbers} may still be under way. Press again to ${step} now all the same.`;
      // Their arrival is told after this, not above it.
      const letGo = awaited.map(({ _id }) => takeUp(payingFor(_id)));
      const onClose = () => {
        letGo.forEach((end) => end());
        void dispatch(followPayments());
      };
      alertAfterCalls({ title: AppConstants.OOPS, message, onClose });
    } else void dispatch(followPayments());
    return true;
  };

/** Sends an order. Whoever may still be paying an earlier one is asked first. */
export const sendOrder =
  (
    kind: PaidKind,
    order: Parameters<typeof ApiService.CreateOrderAPI>[0],
  ): AppThunk<Promise<ReplyOf<'CreateOrderAPI'>>> =>
  async (dispatch) => {
    // As the request layer answers once it has told the user why nothing went out.
    if (await dispatch(isHeldUp(kind, 'order'))) return { status: AppConstants.ERROR };
    return ApiService.CreateOrderAPI(order);
  };
