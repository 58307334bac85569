/*
 * Serves a seller's orders, the overdue ones and the settlements, each cut into pages, and stores
 * the photo of a delivery. The three list routes share ordersFor, which lets the couriers catch up
 * before it filters by seller, search and days, so groups are judged on current states. Counts and
 * sums are taken before paging.
 */
import { Router } from 'express';

import type { ONDCSettlementStatus } from '@/model/records/ondcOrders';
import { settlementAmount } from '@/ondc_orders/settlements/settlementAmounts';
import { goodsAmount } from '@/orders/rules';

import type { Account, Town } from '../../town';
import { groupOf, type ONDCGroup, type StoredONDCOrder } from '../../town/ondc/orders';
import { settlementOf } from '../../town/ondc/settlements';
import { handlersFor, Refusal } from '../handlers';
import { paged } from '../paging';
import { followCouriers } from './couriers';

interface Filters {
  search: string;
  startDate: string;
  endDate: string;
}

interface ListQuery extends Filters {
  limit: number;
  page: number;
  status?: ONDCGroup | '';
}

type SettlementQuery = Omit<ListQuery, 'status'> & { status: ONDCSettlementStatus | '' };

const DAY = 24 * 3_600_000;
const OVERDUE = 3 * DAY;

/** People choose days, and the app sends the time at which they did so. */
function isBetween({ createdAt }: { createdAt: string }, start: string, end: string) {
  const time = Date.parse(createdAt);
  // An empty start or end leaves that side open. Both are cut to local midnight and the end gets a
  // day on top, so choosing the 5th for both covers the whole 5th and stops just before the 6th.
  const from = start ? new Date(start).setHours(0, 0, 0, 0) : -Infinity;
  const to = end ? new Date(end).setHours(0, 0, 0, 0) + DAY : Infinity;
  return time >= from && time < to;
}

/**
 * The newline keeps a one-line search from matching across the end of the name and the start of
 * the id. An empty search is part of any text, so it lets every order through.
 */
const isFound = ({ customerName = '', orderId = '' }: StoredONDCOrder, search: string) =>
  `${customerName}\n${orderId}`.toLowerCase().includes(search.trim().toLowerCase());

/**
 * Only orders still in Created or Accepted count, once they are more than 72 hours old.
 */
const isOverdue = (order: StoredONDCOrder) =>
  ['Created', 'Accepted'].includes(groupOf(order)) &&
  Date.parse(order.createdAt) < Date.now() - OVERDUE;

/** The part of the catalogue's service that knows the orders of the network. */
export function ondcListsApi(town: Town): Router {
  const { signedIn } = handlersFor(town);
  const api = Router();

  function ordersFor(seller: Account, { search, startDate, endDate }: Filters) {
    followCouriers(town);
    return town.ondcOrders.filter(
      (order) =>
        order.vendorId._id === seller._id &&
        isFound(order, search) &&
        isBetween(order, startDate, endDate),
    );
  }

  const pageOf = (orders: StoredONDCOrder[], { page, limit }: ListQuery) => ({
    ondcOrderData: paged(orders, page, limit).docs,
    count: orders.length,
  });

  api.post(
    '/sellerOndc/get-ondc-orders-list',
    signedIn<ListQuery>((seller, { body }) => {
      const orders = ordersFor(seller, body);
      // Groups are counted over everything found, whichever status was asked for; body.status
      // narrows only the page and its count.
      const inGroup = (group: ONDCGroup) => orders.filter((order) => groupOf(order) === group);
      return {
        success: true,
        data: {
          ...pageOf(body.status ? inGroup(body.status) : orders, body),
          toggleCount: {
            totalCount: orders.length,
            zavuCount: inGroup('Accepted').length,
            pendingCount: inGroup('Created').length,
            CompletedCount: inGroup('Completed').length,
            CancelledCount: inGroup('Cancelled').length,
          },
        },
      };
    }),
  );

  api.post(
    '/sellerOndc/get-ondc-overdue-orders-list',
    signedIn<ListQuery>((seller, { body }) => ({
      success: true,
      data: pageOf(ordersFor(seller, body).filter(isOverdue), body),
    })),
  );

  api.post(
    '/sellerOndc/fetch-ondc-settlements',
    signedIn<SettlementQuery>((seller, { body }) => {
      const all = ordersFor(seller, body).map(settlementOf);
      const ofStatus = (status: ONDCSettlementStatus) =>
        all.filter(({ settlementData }) => settlementData?.status === status);
      // Sums come from all rows and not from those of the chosen status, so they stay the same
      // while the list is narrowed. Each amount goes to goodsAmount as the price of an item
      // without a quantity. Rows without settlementData enter none of the sums.
      const sumOf = (status: ONDCSettlementStatus) =>
        goodsAmount(ofStatus(status).map((row) => ({ price: settlementAmount(row) })));
      const rows = body.status ? ofStatus(body.status) : all;
      return {
        success: true,
        result: {
          totalData: { sample: paged(rows, body.page, body.limit).docs, count: rows.length },
          websiteOrderPayment: {
            websitePendingPayment: sumOf('pending'),
            websiteCompletePayment: sumOf('completed'),
            websitePendingRejected: sumOf('rejected'),
          },
        },
      };
    }),
  );

  api.post(
    '/sellerOndc/fetch-customer-by-id',
    signedIn<{ _id: string }>((seller, { body }) => {
      if (body._id !== seller._id) throw new Refusal('Seller not found.', 404);
      return { success: true, result: seller };
    }),
  );

  api.put(
    '/sellerOndc/update-order',
    signedIn<{ _id: string; productDeliveryImage: string }>((seller, { body }) => {
      const { _id, productDeliveryImage } = body;
      const order = town.ondcOrders.find((other) => other._id === _id);
      // An unknown id gives undefined here, which also differs from the seller's id, so a missing
      // order and somebody else's get the same 404.
      if (order?.vendorId._id !== seller._id) throw new Refusal('Order not found.', 404);
      if (!productDeliveryImage) throw new Refusal('Please upload a photo.', 422);
      // The order can't be told as Order-delivered by its seller until this is set; bring checks
      // it.
      order.productDeliveryImage = productDeliveryImage;
      return { success: true, message: 'Order updated successfully.' };
    }),
  );

  return api;
}
