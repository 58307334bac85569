/*
 * Answers the order requests with three sample orders, depending on the state that the page's
 * address asks for. The list and the single order share `addOrderSlice` but use different
 * constants for loading and status, so one does not show the other's progress.
 */
import { AppConstants } from '@/model/constants';
import type { OrderRecord } from '@/model/records/orders';
import { pagedList, request } from '@/state/requests';
import { addOrderSlice } from '@/state/slices';

import { samplePicture } from '../samples';
import { answer } from './standIn';

/**
 * The amount is split evenly over the goods: 540 for two makes 270 each. Without goods the
 * callback never runs, so nothing is divided by zero.
 */
const order = (
  _id: string,
  storeName: string,
  orderAmount: number,
  goods: string[],
): OrderRecord => ({
  _id,
  orderId: `tovi_${_id}`,
  orderAmount,
  createdAt: '2027-03-05T18:30:00',
  userAddress: { address_line1: '12, Mint Lane, Old Bazaar', city: 'Sundarpur' },
  vendorId: { _id, storeName, photo: samplePicture() },
  productItemList: goods.map((name) => ({ name, price: orderAmount / goods.length })),
});

const someOrders = [
  order('1041', 'Asha Sweets', 540, ['Kaju katli, 500 g', 'Besan laddu, 1 kg']),
  order('1037', 'Gopal Book Depot and Stationery', 1250, ['School atlas']),
  order('1022', 'Shree Ganesh Kirana', 86, ['Tea, 250 g', 'Sugar, 1 kg']),
];

export const orders = pagedList(addOrderSlice, {
  rows: AppConstants.ORDER_DATA,
  page: AppConstants.ORDER_PAGE_NUMBER,
  loading: AppConstants.ORDER_REQUEST_LOADING,
  status: AppConstants.ORDER_REQUEST_STATUS,
  query: () => ({}),
  send: () => answer({ data: someOrders }, { data: [] }),
  // An empty array is truthy, so having no orders counts as a success; a reply without `data` does
  // not.
  success: ({ data }) => Boolean(data),
  read: ({ data }) => ({ rows: data }),
});

export const getOrder = () =>
  request(addOrderSlice, {
    loading: AppConstants.ORDER_DETAIL_REQUEST_LOADING,
    status: AppConstants.ORDER_DETAIL_REQUEST_STATUS,
    fills: AppConstants.ORDER_DETAIL_DATA,
    // The empty reply is an order without goods, not a missing order.
    send: () => answer({ data: someOrders[0] }, { data: order('1041', 'Asha Sweets', 540, []) }),
    success: ({ data }) => Boolean(data),
    write: ({ data }) => ({ [AppConstants.ORDER_DETAIL_DATA]: data }),
  });
