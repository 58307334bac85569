/*
 * Serves a web console where a seller sees his orders, stock, settlements and shop details as
 * two-column lists. A single GET route takes a user id, a session token and a path from the query.
 * The token leads to an account in the town's sessions, the path to an entry of the page table,
 * and that entry turns the town and the account into rows. The rows are worked out anew on each
 * request and then laid out as HTML inside the common web page.
 */
import { escape } from 'es-toolkit/string/escape';
import { lowerCase } from 'es-toolkit/string/lowerCase';
import { upperFirst } from 'es-toolkit/string/upperFirst';
import { Router } from 'express';

import { settlementAmount } from '@/ondc_orders/settlements/settlementAmounts';
import { isFromCatalogue, priceText } from '@/orders/rules';

import type { Account, Town } from '../town';
import { settlementOf } from '../town/ondc/settlements';
import { webPage } from '../webShop/page';

/**
 * Either half may be undefined, since records can lack a field. rowOf then leaves that cell blank.
 */
type Row = [name: string | undefined, value: string | number | undefined];

interface ConsolePage {
  title: string;
  rows: (town: Town, shop: Account) => Row[];
}

/** "payment-completed" as people write it. */
const inWords = (status = '') => upperFirst(lowerCase(status));

const ondcOrders = ({ ondcOrders: orders }: Town, shop: Account) =>
  orders.filter(({ vendorId }) => vendorId._id === shop._id);

/**
 * The town's orders also hold other kinds than those from a catalogue, so both tests are needed.
 * An order without a vendor matches no shop.
 */
const websiteOrders = ({ orders }: Town, shop: Account) =>
  orders.filter((order) => isFromCatalogue(order) && order.vendorId?._id === shop._id);

/**
 * The keys are compared with the path of the query exactly as written. Titles go into the HTML
 * unescaped, so a new one has to be valid markup.
 */
const pages: Record<string, ConsolePage> = {
  '/orders': {
    title: 'ONDC orders',
    rows: (town, shop) =>
      ondcOrders(town, shop).map(({ orderId, ondcOrderStatus }) => [
        orderId,
        inWords(ondcOrderStatus),
      ]),
  },
  '/tovi-orders': {
    title: 'Website orders',
    rows: (town, shop) =>
      websiteOrders(town, shop).map(({ orderId, orderStatus }) => [orderId, inWords(orderStatus)]),
  },
  '/inventory': {
    title: 'Inventory',
    rows: ({ catalogue }, shop) =>
      catalogue
        .filter(({ userId }) => userId === shop._id)
        .map(({ productName, availableQuantity }) => [productName, availableQuantity]),
  },
  '/ondc-settlement': {
    title: 'ONDC settlements',
    rows: (town, shop) =>
      ondcOrders(town, shop)
        .map(settlementOf)
        .map((row) => [row.orderId, priceText(settlementAmount(row))]),
  },
  '/return': {
    title: 'Returns',
    // An order without a delivery status drops out here, as undefined counts as false. The code is
    // reworded before it is shown: "rto-initiated" becomes "return-initiated" and reads "Return
    // initiated".
    rows: (town, shop) =>
      ondcOrders(town, shop)
        .filter(({ deliveryVendorStatus }) => deliveryVendorStatus?.startsWith('rto'))
        .map(({ orderId, deliveryVendorStatus }) => [
          orderId,
          inWords(deliveryVendorStatus?.replace('rto', 'return')),
        ]),
  },
  '/website-settlement': {
    title: 'Website settlements',
    rows: (town, shop) =>
      websiteOrders(town, shop).map(({ orderId, orderAmount }) => [
        orderId,
        priceText(orderAmount),
      ]),
  },
  '/support': {
    title: 'Questions and answers',
    rows: () => [
      ['How do I accept an order?', 'Open it under ONDC ORDERS, then choose who brings it.'],
      ['When am I paid?', 'Once the order has arrived. ONDC SETTLEMENT says how much you get.'],
      ['What has come back to me?', 'ONDC RETURN lists the orders that nobody took.'],
    ],
  },
  '/shopdetails': {
    title: 'Shop details',
    rows: (_town, { storeName, mainCategory, mobile, storeAddress }) => [
      ['Name', storeName],
      ['Category', mainCategory],
      ['Phone', mobile],
      ['Address', storeAddress?.address2],
    ],
  },
};

/**
 * The texts come from stored records, so they are escaped before they enter the markup. Because of
 * ?? a quantity of 0 is still shown as "0", while undefined gives an empty cell.
 */
const rowOf = ([name, value]: Row) =>
  `<div><dt>${escape(name ?? '')}</dt><dd>${escape(String(value ?? ''))}</dd></div>`;

const page = (title: string, rows: Row[], empty = 'There is nothing here yet.') => {
  const list = rows.length
    ? `<dl class="rows">${rows.map(rowOf).join('')}</dl>`
    : `<p>${empty}</p>`;
  return webPage(title, 'sellers', `<main><h2>${title}</h2>${list}</main>`);
};

/** The web console, to which the app signs its seller in by the address. */
export function sellerConsole(town: Town): Router {
  return Router().get('/', ({ query }, response) => {
    const { userId, token, path } = query as Record<string, string>;
    const account = town.sessions.get(token ?? '')?.account;
    const asked = pages[path ?? ''];
    // The token alone is not enough: its account must also be the user named in the address. This
    // test comes before the one for the page, so a visitor who is not signed in gets the login
    // notice even for an unknown path.
    if (!account || account._id !== userId) {
      response.send(page('Please login', [], 'The app signs you in.'));
    } else if (!asked) response.status(404).send(page('Not found', []));
    else response.send(page(asked.title, asked.rows(town, account)));
  });
}
