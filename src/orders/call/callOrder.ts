import { currentCall } from '@/calls/currentCall';
import { AppConstants } from '@/model/constants';
import type { DeliveryAddress } from '@/model/records/locations';
import type { CallOrderRequest, OrderChoice, OrderRecord } from '@/model/records/orders';
import { signedIn } from '@/state/signedIn';
import { addOrderSlice, shoppingSlice } from '@/state/slices';
import type { RootState } from '@/state/store';

import { firstLine, goodsAmount } from '../rules';

const { ADD_ORDERS, ADD_ORDER_COUNT, ADD_ORDER_EDIT_DATA, ADD_ORDER_WEIGHT } = AppConstants;

/** What the buyer was asked about, else what stands in the form. */
function orderIn(state: RootState) {
  const form = addOrderSlice.read(state);
  return form.askedOrder ?? form;
}

function contentOf(state: RootState) {
  const order = orderIn(state);
  const rows = order[ADD_ORDERS] ?? [];
  return {
    _id: order[ADD_ORDER_EDIT_DATA]?._id,
    totalWeight: order[ADD_ORDER_WEIGHT] ?? 0,
    orderAmount: goodsAmount(rows),
    orderQuantity: Number(order[ADD_ORDER_COUNT]) || 0,
    productItemList: rows.map(({ product_description: name, price }) => ({ name, price })),
  };
}

const modesOf = ({ deliveryType, paymentType }: OrderChoice) =>
  ({
    orderDeliveryMode: deliveryType === 'tovi' ? 'ToviDelivery' : 'SelfDelivery',
    orderPaymentMode: paymentType === 'self' ? 'SelfPayment' : 'ToviPayment',
  }) as const;

function placeOf(state: RootState) {
  const { room: orderRoomId = '', userId = '' } = currentCall(state) ?? {};
  return { orderMode: 'VideoCall', orderRoomId, userId } as const;
}

/**
 * Where the goods go: an order that is changed keeps the address that it was made for, a new one takes
 * what the buyer has shared last.
 */
export const addressFor = (state: RootState, changed?: OrderRecord): DeliveryAddress | undefined =>
  changed?.userAddress ??
  shoppingSlice.read(state)[AppConstants.SHOPPING_VENDOR_AGENTS_ADDRESS_DATA]?.address;

/** The same as orders take it. */
function addressIn(state: RootState): DeliveryAddress {
  const address = addressFor(state, orderIn(state)[ADD_ORDER_EDIT_DATA]) ?? {};
  return {
    latitude: address.latitude,
    longitude: address.longitude,
    contactName: address.contactName,
    contactPhone: address.contactPhone,
    city: address.city,
    state: address.state,
    zipcode: address.zipcode,
    address_line1: address.address_line1,
    address_line2: address.address_line2,
    landmark: address.landmark,
  };
}

/** For the order that the buyer has confirmed: always brought by Tovi, and paid to the seller. */
export function newOrder(state: RootState): CallOrderRequest {
  const content = contentOf(state);
  const address = addressIn(state);
  return {
    vendorId: signedIn(state)._id ?? '',
    orderAmount: content.orderAmount,
    orderDiscount: 0,
    orderDescription: ' ',
    orderDeliveryMode: 'ToviDelivery',
    orderPaymentMode: 'SelfPayment',
    ...placeOf(state),
    orderAddress: { ...address, address_line1: firstLine(address) },
    orderQuantity: content.orderQuantity,
    totalWeight: content.totalWeight,
    productItemList: content.productItemList,
  };
}

/** For an order of the call that has been changed, with its id. */
export function changedOrder(
  state: RootState,
  choice: OrderChoice,
): [id: string | undefined, changes: CallOrderRequest] {
  const { _id, orderAmount, orderQuantity, productItemList } = contentOf(state);
  const orderAddress = addressIn(state);
  return [_id, { orderAmount, ...modesOf(choice), orderAddress, orderQuantity, productItemList }];
}

/** For the question whether the buyer wants the order. */
export function proposedOrder(state: RootState, choice: OrderChoice): CallOrderRequest {
  const { orderAmount, productItemList } = contentOf(state);
  return {
    vendorId: signedIn(state).agentVendor ?? '',
    orderAmount,
    orderDiscount: 0,
    orderDescription: ' ',
    ...modesOf(choice),
    ...placeOf(state),
    orderAddress: addressIn(state),
    orderQuantity: productItemList.length,
    productItemList,
    questionId: addOrderSlice.read(state).askedOrder?.questionId,
  };
}
