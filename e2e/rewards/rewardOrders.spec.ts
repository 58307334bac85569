import { askForPayment } from '../../sandbox/api/payments/gateway';
import type { Town } from '../../sandbox/town';
import { faults } from '../../sandbox/traffic';
import { closeAlert, expect, press, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

const refusal = { status: 500, body: { message: 'Please come back later.' } };

test.beforeEach(async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
});

test('a coupon that takes the last coins is unlocked once, and its code copied', async ({
  context,
  page,
  sandbox,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const { buyer, orders, rewards } = sandbox.town;
  const [coupon] = rewards;
  const count = orders.length;
  buyer.coins.balance = coupon!.coinPrice;
  await page.goto('/rproducts/product-1');
  await expect(page.getByRole('button', { name: 'REDEEM' })).toBeDisabled();

  await openRoute(page, 'CouponDetails', { productDetails: coupon });
  await press(page, 'REDEEM');
  sandbox.traffic.next('/placeOrder', faults.replyLost);
  await page.getByRole('button', { name: 'YES' }).dblclick();
  await closeAlert(page, 'Order has been placed successfully.');
  await press(page, 'COPY');
  await expect(page.getByText('COPIED')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(orders[0]!.couponCode);
  expect([orders.length, buyer.coins.balance]).toEqual([count + 1, 0]);
});

test('a product is ordered and paid once, after a change of mind and a refused report', async ({
  page,
  sandbox,
}) => {
  const { buyer, gatewayOrders, orders } = sandbox.town;
  await page.goto('/rproducts/product-1');
  await press(page, 'REDEEM');
  await press(page, 'PAY NOW');
  await expect(page.getByText('Please Select Address')).toBeVisible();

  await press(page, 'ADD ADDRESS');
  await page.getByLabel('NAME', { exact: true }).fill('  ');
  await page.getByLabel('HOUSE NO./HOUSE NAME').fill('Neem House');
  await page.getByLabel('ROAD/STREET NAME').fill('Lake Road');
  await page.getByLabel('FULL ADDRESS').fill('Second gate, Lake Colony');
  await page.getByLabel('LANDMARK').fill('Water tower');
  await page.getByLabel('PINCODE').fill('38200');
  await page.getByLabel('CITY').fill('Gandhinagar');
  await page.getByLabel('STATE', { exact: true }).fill('Gujarat');
  await press(page, 'SAVE');
  await expect(page.getByText('*required')).toHaveCount(2);
  await page.getByLabel('NAME', { exact: true }).fill('Meera');
  await page.getByLabel('PINCODE').fill('382001');
  await press(page, 'SAVE');

  await press(page, 'PAY NOW');
  await press(page, 'YES');
  await press(page, 'Cancel');
  await closeAlert(page, 'You have cancelled the payment');
  const [order] = orders;
  expect(order).toMatchObject({
    orderStatus: 'order-place',
    userAddress: {
      contactPhone: buyer.mobile,
      address_line1: 'Neem House, Lake Road, Second gate',
      zipcode: '382001',
    },
  });

  await press(page, 'PAY NOW');
  await expect(page.getByRole('button', { name: 'Pay', exact: true })).toBeVisible();
  sandbox.traffic.next(`/order/user/${order!._id}`, refusal);
  await press(page, 'Pay');
  await closeAlert(page, 'Please come back later.');
  await closeAlert(page, 'Payment successfully completed.');
  await expect(page.getByRole('heading', { name: 'REWARDS' })).toBeVisible();

  const { paymentId } = gatewayOrders.at(-1)!;
  expect(order).toMatchObject({
    orderStatus: 'payment-completed',
    razorPayTransactionId: paymentId,
  });
  expect(sandbox.traffic.to('/placeOrder')).toHaveLength(1);
  expect(sandbox.traffic.to('/payments')).toHaveLength(1);
  expect(buyer.coins.balance).toBe(900);
});

/** Was ordered ten minutes ago. */
function unpaidProduct(town: Town) {
  const order = town.orders.find(({ rewardType }) => rewardType === 'product')!;
  Object.assign(order, {
    orderStatus: 'order-place',
    updatedAt: new Date(Date.now() - 600_300).toISOString(),
    razorPayOrderId: askForPayment(town, {
      account: 'old-account',
      rupees: 49,
      reference: order._id,
      onPaid: () => undefined,
    }),
  });
  return order;
}

test('an unpaid order can be paid or cancelled for half an hour', async ({ page, sandbox }) => {
  const order = unpaidProduct(sandbox.town);
  await page.goto('/');
  await openRoute(page, 'Orders', { tabIndex: 1 });
  await page.getByText(order.productDetails!.name!).click();
  await expect(page.getByText('UNPAID').last()).toBeVisible();
  await expect(page.getByText(/^Order expires in 00:1\d:\d\d$/)).toBeVisible();

  await press(page, 'Pay Now');
  await press(page, 'Cancel');
  await closeAlert(page, 'You have cancelled the payment.');
  await page.getByText(order.productDetails!.name!).click();
  await page.getByRole('link', { name: 'Cancel Order' }).click();
  await press(page, 'NO');
  await page.getByRole('link', { name: 'Cancel Order' }).click();
  await press(page, 'YES');
  await closeAlert(page, 'Orders has been cancelled successfully!');
  await expect(page.getByText('CANCELLED').first()).toBeVisible();
  expect(order.orderStatus).toBe('order-cancelled');
});

test('the next start reports a payment that the app closed upon', async ({ page, sandbox }) => {
  const order = unpaidProduct(sandbox.town);
  await page.goto('/');
  await openRoute(page, 'RewardOrderDetails', { productDetails: order });
  await press(page, 'Pay Now');
  await expect(page.getByRole('button', { name: 'Pay', exact: true })).toBeVisible();
  sandbox.traffic.next(`/order/user/${order._id}`, refusal);
  await press(page, 'Pay');
  await expect(page.getByText('Please come back later.')).toBeVisible();
  expect(order.orderStatus).toBe('payment-initiated');

  await page.reload();
  await expect.poll(() => order.orderStatus).toBe('payment-completed');
  expect(order.razorPayTransactionId).toBe(sandbox.town.gatewayOrders.at(-1)!.paymentId);
});
