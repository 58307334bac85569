/*
 * Takes wallet top-ups, orders paid by link and catalogue orders through the payment page,
 * including cancelled, declined, interrupted and late payments. The tests prepare failures in the
 * sandbox, act in the browser, and then compare what the user is told with the sandbox's orders,
 * gateway orders and requests. The counts of requests matter as much as the messages, since they
 * show that nobody pays twice.
 */
import { faults } from '../../sandbox/traffic';
import { openCheckout, openPayment, payAndLoseApp } from '../helpers/checkout';
import { closeAlert, expect, goBack, press, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

test('a seller adds money with a bonus, after a failure and a change of mind', async ({
  page,
  sandbox,
}) => {
  const { seller, settings, gatewayOrders } = sandbox.town;
  await signInBefore(page, sandbox, seller);
  await page.goto('/');
  // Begins at the route again, so it works from wherever the previous attempt ended. The three
  // runs end in a cancelled, a declined and a successful payment.
  const startTopUp = async () => {
    await openRoute(page, 'RuduRaduzu');
    await press(page, '+ADD MONEY');
    await page.getByLabel('Amount', { exact: true }).fill('333');
    await press(page, 'ADD MONEY');
    await page.getByRole('radio', { name: 'Card, Netbanking' }).click();
    await press(page, 'PROCEED');
  };

  await startTopUp();
  await press(page, 'Cancel');
  await closeAlert(page, 'You have cancelled the payment');
  await startTopUp();
  await press(page, 'Fail');
  await closeAlert(page, 'Your payment was declined by the bank.');
  // Neither the cancelled nor the declined attempt may have touched the balance.
  expect(seller.walletBalance).toBe(500);

  await startTopUp();
  // The payer is charged 2 percent more than the amount: 333 + 6.66 = 339.66, which the gateway
  // order below holds as 33966.
  await expect(page.getByText('Other Payment modes')).toContainText('₹339.66');
  await press(page, 'Pay');
  await closeAlert(page, 'Money has been successfully added to your wallet');
  // The last gateway order is the one that counts, because the earlier attempts may have left
  // orders of their own.
  expect(gatewayOrders.at(-1)).toMatchObject({ account: 'old-account', amount: 33966 });
  expect(sandbox.traffic.to('/payments').at(-1)?.path).toContain(settings.razor_key_id);

  sandbox.traffic.next('/wallet/get-wallet-details', faults.errorPage);
  await openRoute(page, 'RuduRaduzu');
  await press(page, 'TRY AGAIN');
  // The wallet gets the amount and a bonus of 5 percent, but not the surcharge: 500 + 333 + 16.65
  // = 849.65.
  await expect(page.getByText('₹849.65')).toBeVisible();
  await expect(page.getByText('Today').last()).toBeVisible();
  await expect(page.getByText('+₹16.65')).toBeVisible();
  await page.getByRole('tab', { name: 'PAID' }).click();
  await expect(page.getByText('+₹16.65')).toBeHidden();
  await page.getByRole('button', { name: 'Details of order tovi_100016' }).click();
  await expect(page.getByText('Customer Name : Meera Talvadi')).toBeVisible();
});

test('a buyer pays an order by link once, though the connection breaks after the payment', async ({
  page,
  sandbox,
}) => {
  const { buyer, orders, settings } = sandbox.town;
  const order = orders.find(({ orderId }) => orderId === 'tovi_100025')!;
  await signInBefore(page, sandbox, buyer);
  await page.goto('/oo?id=tovi_100025');
  await openPayment(page);
  await press(page, 'PROCEED');
  await press(page, 'Cancel');
  await closeAlert(page, 'You have cancelled the payment.');

  await press(page, 'PROCEED');
  // Set after the cancelled attempt and right before Pay, so that it meets the payment itself.
  sandbox.traffic.next('/payments', faults.replyLost);
  await press(page, 'Pay');
  await closeAlert(page, 'Payment Successfully completed.');
  await expect(page.getByRole('tab', { name: 'SELLER ORDERS', selected: true })).toBeVisible();
  expect(order.orderStatus).toBe('payment-completed');
  // Comparing the whole list proves that the payment was sent once, and with the key that belongs
  // to payments by link, a different setting from the one of the wallet.
  expect(sandbox.traffic.to('/payments').map(({ path }) => path)).toEqual([
    `/gateway/orders/${order.razorPayOrderId}/payments?key=${settings.razorpay_noddle_key}`,
  ]);
});

test('a catalogue order is paid once, though the payment is hard to record', async ({
  page,
  sandbox,
}) => {
  const { buyer, catalogue, gatewayOrders, orders } = sandbox.town;
  await signInBefore(page, sandbox, buyer);
  await openCheckout(page);
  // The price changes on the server while the checkout is already open, so the first tap reports
  // it and the second one accepts the new price.
  catalogue.find(({ productName }) => productName === 'Saffron laddoo')!.discountedPrice = '333';
  await press(page, 'Proceed to pay');
  await closeAlert(page, 'The price of Saffron laddoo has changed.');
  await expect(page.getByText('Saffron laddoo now costs ₹333.')).toBeVisible();
  await press(page, 'Proceed to pay');
  await press(page, 'PROCEED');

  const refusal = { status: 500, body: { message: 'Please come back later.' } };
  // Two refusals are queued, so the payment is recorded at the third attempt.
  sandbox.traffic.next('/order/update-offline-order', refusal);
  sandbox.traffic.next('/order/update-offline-order', refusal);
  await press(page, 'Pay');
  await expect(page.getByText('Please come back later.')).toBeVisible();
  await press(page, 'OK');
  // Both refusals have the same text. Without waiting for the second request, the check below
  // could be met by the first message, still on its way out.
  await expect.poll(() => sandbox.traffic.to('/order/update-offline-order')).toHaveLength(2);
  await expect(page.getByText('Please come back later.')).toBeVisible();
  await press(page, 'OK');
  await closeAlert(page, 'Order Placed Successfully!');

  await expect(page.getByRole('tab', { name: 'MY ORDERS', selected: true })).toBeVisible();
  expect(gatewayOrders).toHaveLength(1);
  // The order has to carry the payment of the single gateway order, which shows that the repeated
  // attempts recorded the same payment.
  expect(orders[0]?.razorPayTransactionId).toBe(gatewayOrders[0]?.paymentId);
  await goBack(page);
  await expect(page.getByRole('heading', { name: 'ASHA SWEETS' })).toBeVisible();
});

test('who has paid hears of it at the next start, once', async ({ page, sandbox }) => {
  const { buyer, orders } = sandbox.town;
  await signInBefore(page, sandbox, buyer);
  await openCheckout(page);
  await press(page, 'Proceed to pay');
  await press(page, 'PROCEED');
  await payAndLoseApp(page, sandbox);
  await closeAlert(page, /^It was for order \d+.$/);
  await expect(page.getByRole('button', { name: 'CART DETAILS' })).toBeVisible();
  expect(orders[0]?.orderStatus).toBe('payment-completed');
  await page.goto('/');
  // The tab shows that the app has started. Without this wait the check for a hidden message would
  // pass on an empty page.
  await expect(page.getByRole('tab').first()).toBeVisible();
  await expect(page.getByText('Your payment has arrived')).toBeHidden();
});

test('a payment that may still be under way holds the next order up, once', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await openCheckout(page);
  await press(page, 'Proceed to pay');
  await press(page, 'PROCEED');
  await expect(page.getByRole('button', { name: 'Pay', exact: true })).toBeVisible();
  // Registered before the page is left, because the dialog opens while openCheckout is running. It
  // answers one dialog and no more.
  page.once('dialog', (dialog) => void dialog.accept());
  await openCheckout(page);
  // The second tap answers no question that is still to come.
  await page.getByRole('button', { name: 'Proceed to pay' }).dblclick();
  await closeAlert(
    page,
    /^Your payment for order \d+ may still be under way. Press again to order/,
  );
  // The one request is from the first checkout, so the double tap has not created a second order.
  expect(sandbox.traffic.to('/order/create-order')).toHaveLength(1);
  await press(page, 'Proceed to pay');
  await press(page, 'PROCEED');
  await press(page, 'Pay');
  await closeAlert(page, 'Order Placed Successfully!');
  expect(sandbox.traffic.to('/payments')).toHaveLength(1);
});

test('a payment for an order that was cancelled meanwhile is told as too late', async ({
  page,
  sandbox,
}) => {
  const { buyer, orders } = sandbox.town;
  await signInBefore(page, sandbox, buyer);
  await openCheckout(page);
  await press(page, 'Proceed to pay');
  await press(page, 'PROCEED');
  // The order has to exist and its payment page has to be open before the cancellation is written
  // into the sandbox.
  await expect(page.getByRole('button', { name: 'Pay', exact: true })).toBeVisible();
  orders[0]!.orderStatus = 'order-cancelled';
  await press(page, 'Pay');
  await closeAlert(page, /^Your payment for order \d+ came too late./);
  await expect(page.getByRole('tab', { name: 'MY ORDERS', selected: true })).toBeVisible();
  // An order already cancelled must not be reported to the server as paid.
  expect(sandbox.traffic.to('/order/update-offline-order')).toEqual([]);
});
