/*
 * Lets a seller accept, pack, dispatch, deliver and cancel orders, and builds that set of routes
 * twice, for protocol version 1.2.0 and for the others. The shared routes go through forOrder,
 * which lets the couriers catch up, finds the seller's order and hands it to the route's answer,
 * which reads it or changes it in place. Dispatching runs through sendWith, which holds the charge
 * and can start the courier's clock in pickUpAskedAt; telling a new delivery status or cancelling
 * stops that clock. The newer service adds logistics partners, looked up by the order's area.
 */
import { Router } from 'express';

import type {
  ONDCCancelItem,
  ONDCDeliveryMode,
  ONDCFulfilmentCode,
} from '@/model/records/ondcOrders';

import type { Account, Town } from '../../town';
import {
  both,
  fulfilment,
  groupOf,
  networkCourier,
  partners,
  priced,
  type StoredONDCOrder,
} from '../../town/ondc/orders';
import { handlersFor, Refusal } from '../handlers';
import { holdCharge, refundCharge } from '../payments/wallets';
import { followCouriers } from './couriers';

type Update = { _id: string; isPacked?: boolean; ondcOrderStatus?: string; orderStatus?: string };

/** What a seller can tell next of an order, by what he told last. */
const nextCodes: Partial<Record<ONDCFulfilmentCode, ONDCFulfilmentCode[]>> = {
  Packed: ['Order-picked-up'],
  'Order-picked-up': ['Out-for-delivery'],
  'Out-for-delivery': ['Order-delivered', 'RTO-Initiated'],
  'RTO-Initiated': ['RTO-Delivered', 'RTO-Disposed'],
};

/** What else changes with it. */
const effects: Partial<Record<ONDCFulfilmentCode, (order: StoredONDCOrder) => object>> = {
  'Order-picked-up': ({ toviDeliveryStatusTracker: steps = [] }) => ({
    toviDeliveryStatusTracker: [...steps, { status: 'parcel_picked_up' }],
  }),
  'Order-delivered': () => both('Completed'),
  'RTO-Initiated': () => ({ deliveryVendorStatus: 'rto_initiated' }),
  'RTO-Delivered': () => ({ ...both('Cancelled'), deliveryVendorStatus: 'rto_delivered' }),
  'RTO-Disposed': () => both('Cancelled'),
};

const codeOf = ({ fulfillments }: StoredONDCOrder) => fulfillments?.[0]?.state?.descriptor?.code;

/**
 * Moves the order one step along nextCodes. From Packed, Order-picked-up passes while
 * Order-delivered gets a 409; a code without an entry of its own, such as Order-delivered, has no
 * way on. pickUpAskedAt is cleared at the end, as the next followCouriers would otherwise write
 * the timed step over the one told.
 */
function bring(order: StoredONDCOrder, code: ONDCFulfilmentCode, reason?: string) {
  const current = codeOf(order);
  // Telling the same step twice succeeds without running its effects again, so the tracker gets no
  // second parcel_picked_up.
  if (code === current) return;
  if (!current || !nextCodes[current]?.includes(code)) {
    throw new Refusal('This order is further already.', 409);
  }
  if (code === 'Order-delivered' && !order.productDeliveryImage) {
    throw new Refusal('Please upload a proof of the delivery first.', 422);
  }
  if (code === 'RTO-Initiated' && !reason) throw new Refusal('Please select a reason.', 422);
  // From here on the courier does as he is told.
  Object.assign(order, fulfilment(code), effects[code]?.(order), { pickUpAskedAt: undefined });
}

/** Leaves what is cancelled on the order, as a line of its own. */
function cancelItem(order: StoredONDCOrder, { id, quantity: { count } }: ONDCCancelItem) {
  const line = order.lines.find(({ itemId, tags }) => itemId === id && !tags);
  // Without a line or a quantity this is NaN, which the negated comparisons below turn into a
  // refusal; a plain left < 0 would let it through.
  const left = Number(line?.quantity?.count) - count;
  if (!line || !(count > 0) || !(left >= 0)) {
    throw new Refusal('This product is not part of the order any more.', 409);
  }
  const cancelled = { ...line, quantity: { count }, tags: 'Cancelled' };
  const rest = left ? [{ ...line, quantity: { count: left } }] : [];
  // Cancelling 2 of 5 puts a line of 3 and a line of 2 tagged Cancelled in the place of the old
  // one; cancelling all 5 leaves just the tagged line.
  order.lines.splice(order.lines.indexOf(line), 1, ...rest, cancelled);
}

function sendWith(
  town: Town,
  seller: Account,
  order: StoredONDCOrder,
  mode: ONDCDeliveryMode,
  charge: number,
) {
  // orderDeliveryMode is set below, so a second request for the same order stops here before
  // another charge is held.
  if (groupOf(order) !== 'Accepted' || order.orderDeliveryMode) {
    throw new Refusal('This order is not waiting to be picked up.', 409);
  }
  if (Number(seller.walletBalance ?? 0) < charge) {
    throw new Refusal('Your wallet balance is too low.', 409, { insufficientWalletBalance: true });
  }
  holdCharge(town, order, charge);
  // pickUpAskedAt hands the order to followCouriers. With SelfDelivery it stays unset, and the
  // seller tells each step through /update-delivery-status.
  Object.assign(order, both('In-progress'), fulfilment('Packed'), {
    orderDeliveryMode: mode,
    ...(mode !== 'SelfDelivery' && { pickUpAskedAt: Date.now() }),
    ...(mode === 'OnNetworkDelivery' && networkCourier(order.area)),
  });
}

/** The actions on orders of some versions of the network's protocol. */
function ordersOf(town: Town, isOurs: (version: string) => boolean): Router {
  const { signedIn } = handlersFor(town);
  const api = Router();

  /** Answers what is asked of one order of the seller's. */
  const forOrder = <Body extends object>(
    answer: (order: StoredONDCOrder, body: Body, seller: Account) => object,
  ) =>
    signedIn<Body & { orderId?: string; _id?: string }>((seller, { body }) => {
      followCouriers(town);
      // Either id will do, as the search below accepts the record's _id and the ondcOrderId. An
      // order of another seller or of the other service's versions counts as not found.
      const id = body.orderId ?? body._id;
      const order = town.ondcOrders.find(
        ({ _id, ondcOrderId, vendorId, context }) =>
          (_id === id || ondcOrderId === id) &&
          vendorId._id === seller._id &&
          isOurs(context.core_version),
      );
      if (!order) throw new Refusal('Order not found.', 404);
      return { success: true, ...answer(order, body, seller) };
    });

  api.post(
    '/get-single-order-detail',
    forOrder(({ lines: itemRes, ...otherData }) => ({ data: { itemRes, otherData } })),
  );

  api.post(
    '/update-order',
    forOrder<Update>((order, { isPacked, ondcOrderStatus }) => {
      const group = groupOf(order);
      if (group === 'Completed' || group === 'Cancelled') {
        throw new Refusal(`This order is ${group.toLowerCase()}.`, 409);
      }
      // isPacked wins over a status sent along. Without it only an order in Created changes, to
      // Accepted unless another status is named; for one further on the request succeeds and
      // changes nothing.
      if (isPacked) order.isPacked = true;
      else if (group === 'Created') Object.assign(order, both(ondcOrderStatus ?? 'Accepted'));
      return { message: 'Order updated successfully.' };
    }),
  );

  api.post(
    '/pickup-ondc-order',
    forOrder<{ orderDeliveryMode: ONDCDeliveryMode }>((order, { orderDeliveryMode }, seller) => {
      const charge = orderDeliveryMode === 'ToviDelivery' ? order.actualShippingAmount : 0;
      sendWith(town, seller, order, orderDeliveryMode, charge);
      return { message: 'Your pickup has been initiated.' };
    }),
  );

  api.post(
    '/update-delivery-status',
    forOrder<{ deliveryStatus: ONDCFulfilmentCode; rtoInitiatedReason?: string }>(
      (order, { deliveryStatus, rtoInitiatedReason }) => {
        bring(order, deliveryStatus, rtoInitiatedReason);
        return { message: 'Delivery status updated successfully.' };
      },
    ),
  );

  api.post(
    '/cancel-order',
    forOrder((order) => {
      const group = groupOf(order);
      if (group === 'Completed' || group === 'Cancelled') {
        throw new Refusal(`This order is ${group.toLowerCase()} already.`, 409);
      }
      refundCharge(town, order);
      Object.assign(order, both('Cancelled'), fulfilment('Cancelled'));
      // Left in place, this would make the next followCouriers put a courier's step over the
      // cancellation and in time mark the order completed.
      order.pickUpAskedAt = undefined;
      return { message: 'Order has been cancelled successfully.' };
    }),
  );

  api.post(
    '/partial-cancel-seller',
    forOrder<{ items: ONDCCancelItem[] }>((order, { items }) => {
      if (groupOf(order) !== 'Created') throw new Refusal('This order is accepted already.', 409);
      // Each item works on the lines that the one before it left: of 5 pieces, 2 and then 3 of the
      // same id can go, and after that nothing is left to cancel.
      items.forEach((item) => cancelItem(order, item));
      Object.assign(order, priced(order.lines));
      // Checked after the split, when an order with nothing but tagged lines is cancelled as a
      // whole.
      if (order.lines.every(({ tags }) => tags)) Object.assign(order, both('Cancelled'));
      return { message: 'The products have been cancelled.' };
    }),
  );

  return api;
}

const isNew = (version: string) => version === '1.2.0';

export const ondcOrdersApi = (town: Town): Router =>
  Router().use(
    '/ondc-seller',
    ordersOf(town, (version) => !isNew(version)),
  );

/** Only this service knows the logistics partners of the network. */
export function ondcOrdersApiV2(town: Town): Router {
  const { signedIn } = handlersFor(town);
  const api = ordersOf(town, isNew);

  const withPartner = (seller: Account, id: string) => {
    const order = town.ondcOrders.find(({ ondcOrderId }) => ondcOrderId === id);
    if (order?.vendorId._id !== seller._id) throw new Refusal('Order not found.', 404);
    const partner = partners[order.area];
    if (!partner) throw new Refusal('No logistics partner delivers to this address.', 404);
    return { order, partner };
  };

  api.post(
    '/search-logistics-partner',
    signedIn<{ orderId: string }>((seller, { body }) => {
      const { partner } = withPartner(seller, body.orderId);
      // Asking holds no money, and a short balance is no refusal here: the partner's terms are
      // still sent, with status false. sendWith checks the balance again when the partner is
      // booked.
      const isShort = Number(seller.walletBalance ?? 0) < partner.deliveryCharges;
      return {
        status: !isShort,
        message: isShort ? 'Your wallet balance is too low.' : 'Logistics partner found.',
        insufficientBalance: isShort,
        ...partner,
      };
    }),
  );

  api.post(
    '/init-logistics-partner',
    signedIn<{ orderId: string }>((seller, { body }) => {
      const { order, partner } = withPartner(seller, body.orderId);
      sendWith(town, seller, order, 'OnNetworkDelivery', partner.deliveryCharges);
      return { status: true, message: `${partner.providerName} will pick up your order.` };
    }),
  );

  return api;
}
