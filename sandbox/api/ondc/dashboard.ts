/*
 * Answers the seller's dashboard with order counts per group for one range and a count per day for
 * a chart. Orders are first brought up to date by followCouriers and narrowed to the signed-in
 * seller, and then both ranges are applied to that list independently of each other.
 */
import dayjs from 'dayjs';
import { Router } from 'express';

import type { ONDCDashboardSummary } from '@/model/records/ondcOrders';

import type { Town } from '../../town';
import { groupOf, type ONDCGroup, type StoredONDCOrder } from '../../town/ondc/orders';
import { handlersFor } from '../handlers';
import { findEmployer } from '../shops/shops';
import { followCouriers } from './couriers';

interface Ranges {
  day: number;
  graphLimit: number;
}

/** The first and the last day of a range, counted back from today. */
type Span = readonly [first: number, last: number];

/**
 * The keys are the day values a request can send: 7 gives [6, 0], today and the six days before
 * it, while 1 gives yesterday alone. A key that isn't here falls back to TODAY.
 */
const countSpans: Record<number, Span> = { 0: [0, 0], 1: [1, 1], 7: [6, 0], 30: [29, 0] };
const chartSpans: Record<number, Span> = { 0: [6, 0], 7: [13, 7], 15: [14, 0] };

/**
 * Both times are cut to midnight, so an order from 23:50 is one day old at 00:10 and not zero.
 */
const daysAgo = ({ createdAt }: StoredONDCOrder) =>
  dayjs().startOf('day').diff(dayjs(createdAt).startOf('day'), 'day');

const TODAY: Span = [0, 0];

/** What sellers see first. */
export function ondcDashboardApi(town: Town): Router {
  const { signedIn } = handlersFor(town);
  return Router().post(
    '/ondc-seller/ondc-order-count',
    signedIn<Ranges>((seller, { body: { day, graphLimit } }) => {
      const shop = seller.agentVendor ? findEmployer(town, seller._id) : seller;
      if (!shop.storeName) return { success: true, data: {} };

      followCouriers(town);
      const orders = town.ondcOrders.filter(({ vendorId }) => vendorId._id === seller._id);
      const [oldest, newest] = countSpans[day] ?? TODAY;
      const counted = orders.filter((order) => {
        const age = daysAgo(order);
        return age <= oldest && age >= newest;
      });
      const inGroup = (group: ONDCGroup) =>
        counted.filter((order) => groupOf(order) === group).length;

      // For 7 the span [13, 7] makes 13 - 7 + 1 = 7 entries, from 13 days ago to 7 days ago,
      // oldest first. A day without orders keeps its entry, with a count of 0.
      const [first, last] = chartSpans[graphLimit] ?? TODAY;
      const data: ONDCDashboardSummary = {
        // Whoever takes calls for a shop has a switch of his own.
        shopDetails: { ...shop, callingStatus: seller.callingStatus },
        toggleCount: {
          totalCount: counted.length,
          createdCount: inGroup('Created'),
          inProgressCount: inGroup('Accepted'),
          completedCount: inGroup('Completed'),
        },
        orderDataByDay: Array.from({ length: first - last + 1 }, (_, index) => ({
          date: dayjs()
            .subtract(first - index, 'day')
            .format('YYYY-MM-DD'),
          count: orders.filter((order) => daysAgo(order) === first - index).length,
        })),
      };
      return { success: true, message: 'Order count fetched successfully.', data };
    }),
  );
}
