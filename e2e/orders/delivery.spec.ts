/*
 * Browser tests that take orders through pickup and delivery as a shop and as a buyer, against a
 * sandbox server whose state lives in sandbox.town. The tests sign an account in before the first
 * page load, open a screen by its route and press through it by visible text. They change the
 * stored orders directly to play the courier's part, and the page shows this once a screen is
 * opened again or the faked clock moves on. A reply given to traffic.next has to be queued before
 * the press that sends the request.
 */
import { faults } from '../../sandbox/traffic';
import { closeAlert, expect, press, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

const ORDER = 'tovi_100102';
const PICK_UP = 'tovi_100006';

test('a shop brings an order itself and proves it, and the buyer sees it completed', async ({
  page,
  browser,
  sandbox,
}) => {
  const { buyer, seller } = sandbox.town;
  await signInBefore(page, sandbox, seller);
  await page.goto('/');
  const shopOrders = { fromScreen: 'SellerZone', customerOrders: false, tabIndex: 1 };
  await openRoute(page, 'DrawerOrders', shopOrders);
  await page.getByRole('button', { name: ORDER }).click();

  // The courier takes all that is left in the wallet, so he does not come.
  seller.walletBalance = 50;
  await press(page, 'Back');
  await page.getByRole('button', { name: ORDER }).click();
  await press(page, 'Initiate Pickup');
  await page.getByRole('radio', { name: 'Tovi Delivery' }).click();
  await press(page, 'Proceed');
  // The refusal leaves the order as it was: the same button is offered again, and Self Delivery
  // goes through with the same 50 in the wallet.
  await closeAlert(page, 'INSUFFICIENT WALLET BALANCE');
  await press(page, 'Initiate Pickup');
  await page.getByRole('radio', { name: 'Self Delivery' }).click();
  await press(page, 'Proceed');
  await press(page, 'Yes');
  await closeAlert(page, 'Order updated successfully!');

  const chooseStep = async (step: string) => {
    await page.getByRole('button', { name: /^Update Status/ }).click();
    await page.getByRole('button', { name: step, exact: true }).click();
  };
  // Only the first choice meets the 409, whose message becomes the alert. The same step is then
  // chosen again from the reopened order.
  sandbox.traffic.next('/order/updateorder', { status: 409, body: { message: 'Not now.' } });
  await chooseStep('Out For Delivery');
  await closeAlert(page, 'Not now.');
  await page.getByRole('button', { name: ORDER }).click();
  await chooseStep('Out For Delivery');

  // Not awaited yet, because the chooser opens only after the two presses below. Waiting here
  // would block them, and listening later could miss the event.
  const choosing = page.waitForEvent('filechooser');
  await press(page, 'Select Image');
  await press(page, 'Photo Gallery');
  await (await choosing).setFiles('docs/screens.png');
  await press(page, 'Choose');
  await press(page, 'Upload Image');
  sandbox.traffic.next('/order/updateorder', faults.replyLost);
  await chooseStep('Order Delivered');
  await expect(page.getByText('Order Completed', { exact: true })).toBeVisible();

  // A context of its own keeps the buyer's session apart from the seller's, which stays open in
  // page.
  const phone = await (await browser.newContext({ baseURL: sandbox.origins[0] })).newPage();
  await signInBefore(phone, sandbox, buyer);
  await phone.goto('/');
  await openRoute(phone, 'DrawerOrders', { tabIndex: 1 });
  await phone.getByRole('button', { name: ORDER }).click();
  await expect(phone.getByText('Order Completed', { exact: true })).toBeVisible();
  await phone.context().close();
});

test('a buyer sends for a parcel, waits for a courier in vain, and follows him at last', async ({
  page,
  sandbox,
}) => {
  const { buyer, orders } = sandbox.town;
  // Has to come before the page loads, so that its timers run on the faked clock.
  await page.clock.install();
  await signInBefore(page, sandbox, buyer);
  await page.goto('/');
  await openRoute(page, 'DrawerOrders', { tabIndex: 1 });
  await page.getByRole('button', { name: PICK_UP }).click();
  await page.getByRole('button', { name: 'Initiate Pickup' }).dblclick();
  await closeAlert(page, 'Order updated successfully!');
  const changes = sandbox.traffic.to('/order/order-6').filter(({ method }) => method === 'PUT');
  // The double click must send one change. Reads of the same order are filtered out by method.
  expect(changes).toHaveLength(1);
  await expect(page.getByText(/^00:0[45]:/)).toBeVisible();
  // 301 seconds is one more than the five minutes that the countdown started from.
  await page.clock.fastForward(301_000);
  await closeAlert(page, 'SORRY !');

  const order = orders.find(({ orderId }) => orderId === PICK_UP)!;
  // The courier gives it up.
  Object.assign(order, {
    orderStatus: 'payment-completed',
    deliveryVendorStatus: 'runner_cancelled',
    pickUpAskedAt: undefined,
  });
  await page.clock.fastForward(46_000);
  await press(page, 'Initiate Pickup');
  await closeAlert(page, 'Order updated successfully!');

  // The faked clock moves only the page, so the stored time is set back by 40 seconds as well. The
  // second pickup must have set it again, or the subtraction would give NaN.
  order.pickUpAskedAt! -= 40_000;
  await page.clock.fastForward(46_000);
  await press(page, ' TRACK NOW');
  await expect(page.getByRole('heading', { name: 'Track Order' })).toBeVisible();
});

test('a shop sends an order again that its courier gave up', async ({ page, sandbox }) => {
  const { orders, seller } = sandbox.town;
  const order = orders.find(({ totalWeight }) => totalWeight === 15)!;
  await page.clock.install();
  await signInBefore(page, sandbox, seller);
  await page.goto('/');
  const openOrder = () => openRoute(page, 'OrderPayment', { id: order._id });
  const sendOff = async () => {
    await press(page, 'PICK UP NOW');
    await press(page, 'YES');
    await closeAlert(page, 'You have successfully updated order status.');
  };
  await openOrder();
  await sendOff();
  await openOrder();
  await expect(page.getByText('Courier Assigned')).toBeVisible();
  await expect(page.getByRole('button', { name: 'PICK UP NOW' })).toBeHidden();
  // Makes the request 61 seconds older in the sandbox; the page then needs its own 31 seconds to
  // offer the button again.
  order.pickUpAskedAt! -= 61_000;
  await page.clock.fastForward(31_000);
  await expect(page.getByRole('button', { name: 'PICK UP NOW' })).toBeVisible();
  await sendOff();
  expect(order.orderStatus).toBe('order-ready-to-pickup');
});
