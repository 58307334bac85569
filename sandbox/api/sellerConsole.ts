import { escape } from 'es-toolkit/string/escape';
import { Router } from 'express';

import { settlementAmount } from '@/ondc_orders/settlements/settlementAmounts';
import { isFromCatalogue, priceText } from '@/orders/rules';

import type { Account, Town } from '../town';
import { settlementOf } from '../town/ondc/settlements';
import { settings } from '../town/settings';

type Row = [name: string | undefined, value: string | number | undefined];

interface ConsolePage {
  title: string;
  rows: (town: Town, shop: Account) => Row[];
}

const ondcOrders = ({ ondcOrders: orders }: Town, shop: Account) =>
  orders.filter(({ vendorId }) => vendorId._id === shop._id);

const websiteOrders = ({ orders }: Town, shop: Account) =>
  orders.filter((order) => isFromCatalogue(order) && order.vendorId?._id === shop._id);

const pages: Record<string, ConsolePage> = {
  '/orders': {
    title: 'ONDC orders',
    rows: (town, shop) =>
      ondcOrders(town, shop).map(({ orderId, ondcOrderStatus }) => [orderId, ondcOrderStatus]),
  },
  '/tovi-orders': {
    title: 'Website orders',
    rows: (town, shop) =>
      websiteOrders(town, shop).map(({ orderId, orderStatus }) => [orderId, orderStatus]),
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
    rows: (town, shop) =>
      ondcOrders(town, shop)
        .filter(({ deliveryVendorStatus }) => deliveryVendorStatus?.startsWith('rto'))
        .map(({ orderId, deliveryVendorStatus }) => [orderId, deliveryVendorStatus]),
  },
  '/website-settlement': {
    title: 'Website settlements',
    rows: (town, shop) =>
      websiteOrders(town, shop).map(({ orderId, orderAmount }) => [
        orderId,
        priceText(orderAmount),
      ]),
  },
  '/support': { title: 'Support', rows: () => [] },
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

const phone = settings.supportCenterNumber;

const FOOTER = `
<footer>
  <a href="tel:+91${phone}">Call us</a>
  <a href="https://wa.me/91${phone}">WhatsApp</a>
  <a href="mailto:sellers@tovi.example">Mail</a>
</footer>`;

const STYLE = `
body { margin: 16px; font: 15px sans-serif; color: #222 }
table { width: 100%; border-collapse: collapse }
td { padding: 12px 4px; border-bottom: 1px solid #ddd; overflow-wrap: break-word }
footer { display: flex; gap: 24px; padding: 24px 0 }`;

const page = (title: string, content: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>${STYLE}</style>
<h1>${title}</h1>
${content}
${FOOTER}
</html>`;

const tableOf = (rows: Row[]) =>
  `<table>${rows
    .map((cells) => cells.map((cell) => `<td>${escape(String(cell ?? ''))}</td>`).join(''))
    .map((row) => `<tr>${row}</tr>`)
    .join('')}</table>`;

/** The web console, to which the app signs its seller in by the address. */
export function sellerConsole(town: Town): Router {
  return Router().get('/', ({ query }, response) => {
    const { userId, token, path } = query as Record<string, string>;
    const account = town.sessions.get(token ?? '')?.account;
    const asked = pages[path ?? ''];
    if (!account || account._id !== userId) response.send(page('Please login', ''));
    else if (!asked) response.status(404).send(page('Not found', ''));
    else response.send(page(asked.title, tableOf(asked.rows(town, account))));
  });
}
