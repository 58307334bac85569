import { openOrders } from './openOrders';

interface Move {
  payload: { routes: { key?: string; name: string }[] };
}

/** The pages once the order of the last one is placed. A number is the order's id. */
function leave(pages: string): string {
  const routes = pages.split(' ').map((page, index) => {
    const [name = '', id] = page.split(':');
    return { key: `${index}`, name, params: id ? { id } : undefined };
  });
  let shown: string[] = [];
  const dispatch = (move: (state: object) => Move) => {
    shown = move({ key: 'stack', routes }).payload.routes.map(({ name }) => name);
  };
  openOrders({ dispatch: dispatch as never }, { tabIndex: 0 });
  return shown.join(' ');
}

test.each([
  ['Shop DeepLinkOrderDetail:1 ChangeAddress PaymentMethod', 'Shop DrawerOrders'],
  // The list is opened anew, and what was looked at on it is over.
  ['Shop Orders OrderPayment:7 DrawerCreateOrder PaymentMethod', 'Shop DrawerOrders'],
  // Another order, below, waits for its payment.
  [
    'Shop DrawerOrders DeepLinkOrderDetail:1 PaymentMethod OtherUserProfile DeepLinkOrderDetail:2 PaymentMethod',
    'Shop DrawerOrders DeepLinkOrderDetail PaymentMethod OtherUserProfile DrawerOrders',
  ],
  // The same order was opened twice.
  [
    'Shop DeepLinkOrderDetail:1 PaymentMethod OtherUserProfile DeepLinkOrderDetail:1 PaymentMethod',
    'Shop OtherUserProfile DrawerOrders',
  ],
])('of %s there stays %s', (pages, expected) => {
  expect(leave(pages)).toBe(expected);
});
