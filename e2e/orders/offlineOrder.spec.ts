/*
 * Browser tests of the form on which a shop writes an order for a buyer, from the first field to
 * the payment of the delivery, and of calls that come in between. The helpers below each fill one
 * part of the form and rely on openForm or a device having opened it. The tests replace, refuse or
 * hold back single replies of the sandbox, then read the requests sent to CREATE and the newest
 * order in sandbox.town to prove that nothing was ordered twice or lost. Held replies are let go
 * with deliver, at a moment when the page no longer expects them.
 */
import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import { faults } from '../../sandbox/traffic';
import { correctHome } from '../helpers/corrections';
import { ASHA, end, ring, answer, test } from '../helpers/devices';
import { closeAlert, deliver, expect, goBack, press, pressEscape } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

/**
 * Serves both to prepare the reply to an order and to read back which orders were asked for.
 */
const CREATE = '/order/create-order-offline-v2';

/**
 * Tests that need another role or store address change the seller before they call this, since the
 * account is signed in here.
 */
async function openForm(page: Page, sandbox: Sandbox) {
  await signInBefore(page, sandbox, sandbox.town.seller);
  await page.goto('/');
  await openRoute(page, 'DrawerCreateOrder');
}

async function fillGoods(page: Page) {
  // The weight is left at the form's own choice; a test that cares for it picks one itself.
  await page.getByLabel('Enter Product Name').fill('Saffron laddoo');
  await page.getByLabel('Price').fill('500');
}

/** Out of the addresses of the shop's customers. */
async function chooseMeera(page: Page) {
  // A part of the name is enough to bring up suggestions. Choosing one supplies the phone number
  // and the address too, so callers can proceed without filling them in.
  await page.getByLabel('Buyer Name').fill('Mee');
  await page.getByRole('button', { name: 'Neem House' }).click();
}

/** So far away that the seller pays a part of the delivery. */
async function findFarAddress(page: Page) {
  await press(page, '+ ADD LOCATION');
  await press(page, 'OK');
  await press(page, 'Change');
  await page.getByPlaceholder('Search a new address.').fill('Lock');
  await page.getByRole('button', { name: 'Lock Keepers Road' }).click();
  await press(page, 'CONFIRM LOCATION');
  await press(page, 'CONFIRM ADDRESS');
}

test('a shop without an address comes back to where it was', async ({ page, sandbox }) => {
  sandbox.town.seller.storeAddress = {};
  await openForm(page, sandbox);
  await expect(page.getByText('Your store address is incomplete.')).toBeVisible();
  // The warning is closed with Escape rather than by its button, and the form behind it has to go
  // as well.
  await pressEscape(page);
  await expect(page.getByText('NEW ORDER', { exact: true })).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test('a buyer gets an order as a link, and no second one meanwhile', async ({ page, sandbox }) => {
  const { orders, seller } = sandbox.town;
  await openForm(page, sandbox);
  // Used for both orders of this test. The phone number is one digit short on purpose, so each use
  // has to be followed by a full one.
  const fill = async () => {
    await page.getByText('Buyer will enter the delivery address').click();
    await page.getByLabel('Buyer Name').fill('Ila');
    await page.getByLabel('Phone No.').fill('500000007');
    await fillGoods(page);
  };
  await fill();
  await press(page, 'PROCEED');
  await expect(page.getByText('Number must be of 10 digits!')).toBeVisible();
  // The shop's own number has the right length but is refused as the buyer's.
  await page.getByLabel('Phone No.').fill(seller.mobile!);
  await press(page, 'PROCEED');
  await closeAlert(page, 'Kindly enter a different phone number.');
  await page.getByLabel('Phone No.').fill('5000000077');
  await page.getByText('Via TOVI Payment Gateway').click();
  // The button carries the present choice in its name. Two hours are sent as 120 minutes, which is
  // checked in the request below.
  await press(page, 'Select time: 3 hours');
  await page.getByText('2 hours').click();

  // What was typed is still there when nobody has answered.
  sandbox.traffic.next(CREATE, faults.refused);
  await press(page, 'PROCEED');
  await press(page, 'OK');
  await press(page, 'PROCEED');
  await expect(page.getByText('Order details sent to customer via SMS')).toBeVisible();
  // Takes the last request, the one that went through after the refused attempt.
  const sent = sandbox.traffic.to(CREATE).at(-1)?.body;
  expect(sent).toMatchObject({
    orderExpiresTime: 120,
    orderStatus: 'order-place',
    orderPaymentMode: 'ToviPayment',
  });
  // toMatchObject passes over extra properties, so the missing address needs a check of its own.
  expect(sent).not.toHaveProperty('userAddress');
  await press(page, 'OK');
  await expect(page.getByText(`Order Id : ${orders[0]?.orderId}`)).toBeVisible();

  await press(page, 'CREATE NEW ORDER');
  await fill();
  await page.getByLabel('Phone No.').fill('5000000077');
  // The shop may no longer take money through Tovi.
  const gateway = page.getByText('Via TOVI Payment Gateway');
  await gateway.click();
  // Replaces the permissions as a whole, which leaves delivery as the only one.
  seller.vendorPermissions = { toviDelivery: true };
  // Going to another page and back makes the form learn of the change. The gateway chosen before
  // disappears, and the order must fall back to direct payment.
  await page.getByText('TERMS & CONDITIONS').click();
  await goBack(page);
  await expect(gateway).toBeHidden();
  await press(page, 'PROCEED');
  // Polled, because the press returns before the request is sure to have arrived; until then the
  // last body may still be that of the first order.
  await expect
    .poll(() => sandbox.traffic.to(CREATE).at(-1)?.body)
    .toMatchObject({ orderPaymentMode: 'SelfPayment' });
  await page.getByText('click here').press('Enter');
  // The first five characters are the prefix: tovi_100102 would be shown as 100102.
  await expect(page.getByText(`Order Id : ${orders[0]?.orderId.slice(5)}`)).toBeVisible();
});

test('a shop that is approved takes money through Tovi, though its owner stays signed in', async ({
  page,
  sandbox,
}) => {
  const { seller } = sandbox.town;
  seller.role = 'semivendor';
  await openForm(page, sandbox);
  await page.getByText('Buyer will enter the delivery address').click();
  const gateway = page.getByText('Via TOVI Payment Gateway');
  await expect(page.getByText('I Will Collect Payment Directly')).toBeVisible();
  await expect(gateway).toBeHidden();

  // Changed only in the sandbox, while the page keeps its session. Opening the form again must be
  // enough to bring the gateway up.
  seller.role = 'vendor';
  await goBack(page);
  await openRoute(page, 'DrawerCreateOrder');
  await page.getByText('Buyer will enter the delivery address').click();
  await expect(gateway).toBeVisible();
});

test('the form has its address as it was corrected on another page, and no late suggestions', async ({
  page,
  sandbox,
}) => {
  const { addressBooks, seller, buyer } = sandbox.town;
  // Both accounts share one array from here on, so the seller has the buyer's saved addresses to
  // choose from and correct.
  addressBooks[seller._id] = addressBooks[buyer._id]!;
  await openForm(page, sandbox);
  await page.getByRole('link', { name: 'View all saved addresses' }).click();
  await page.getByText('Flat 4, Neem House').click();
  await expect(page.getByRole('heading', { name: 'NEW ORDER' })).toBeVisible();
  await correctHome(page);
  await expect(page.getByRole('heading', { name: 'NEW ORDER' })).toBeVisible();
  await expect(page.getByText(/^Flat 9/)).toBeVisible();

  const suggestions = sandbox.traffic.hold('/user/address');
  await page.getByLabel('Buyer Name').fill('Dev');
  // The request must have left before the buyer's address is given up, or there would be no late
  // reply to test.
  await expect.poll(() => sandbox.traffic.to('/user/address?search')).toHaveLength(1);
  await page.getByText('Buyer will enter the delivery address').click();
  await deliver(page, suggestions);
  // The suggestions arrive after the choice below the name has changed, and must not open any
  // more.
  await expect(page.getByRole('button', { name: 'Close suggestions' })).toHaveCount(0);
});

test('a seller pays what the courier takes above the share of the wallet', async ({
  page,
  sandbox,
}) => {
  const texts: string[] = [];
  // Collects the receivers of text messages in place of sending them. The void drops the number
  // that push returns.
  sandbox.town.sendText = ({ to }) => void texts.push(to);
  await openForm(page, sandbox);
  await page.getByLabel('Buyer Name').fill('Dev');
  await page.getByLabel('Phone No.').fill('5000000002');
  await fillGoods(page);
  await press(page, 'PROCEED');
  await expect(page.getByText('Required!')).toBeVisible();
  await findFarAddress(page);

  // No answer leads back to the form, and a price is needed for an order.
  sandbox.traffic.next('/order/delivery-estimation', faults.refused);
  await press(page, 'PROCEED');
  await press(page, 'OK');
  await expect(page.getByLabel('Buyer Name')).toHaveValue('Dev');
  await press(page, 'PROCEED');
  await press(page, 'CONFIRM ORDER');
  // The wallet's share is 60, so of a price of 100 the seller pays the other 40.
  for (const amount of ['Rs. 60.00', 'Rs. 40.00', 'Rs. 100.00']) {
    await expect(page.getByText(amount)).toBeVisible();
  }
  // A late reply opens no payment for a seller who has closed the question.
  const draft = sandbox.traffic.hold(CREATE);
  await press(page, 'CONFIRM');
  await press(page, 'CANCEL');
  await deliver(page, draft);
  // Waits until the page has finished with the late reply; only then does pressing again show that
  // the question can be answered anew.
  await expect(page.locator('[aria-busy=true]')).toHaveCount(0);
  await press(page, 'CONFIRM ORDER');
  await press(page, 'CONFIRM');
  await expect(page.getByRole('heading', { name: 'PAYMENTS' })).toBeVisible();

  // Coming back without a payment makes no second order.
  await goBack(page);
  await press(page, 'CONFIRM ORDER');
  await press(page, 'CONFIRM');
  await expect(page.getByRole('heading', { name: 'PAYMENTS' })).toBeVisible();
  // An array is matched by length too. CONFIRM has been pressed three times by now, yet a single
  // draft was asked for and the later presses went on with it.
  expect(sandbox.traffic.to(CREATE)).toMatchObject([
    { body: { orderStatus: 'drafted', shippingAmount: 100 } },
  ]);

  // The buyer hears of it once the way to him is paid.
  expect(texts).toEqual([]);
  await press(page, 'PROCEED');
  await press(page, 'Pay');
  await page.getByRole('checkbox', { name: 'Send order link' }).click();
  await closeAlert(page, 'ORDER PLACED SUCCESSFULLY');
  await expect(page.getByRole('heading', { name: 'SHOP ORDERS' })).toBeVisible();
  // Exactly one message, sent after the payment, with the country code put before the ten digits
  // that were typed.
  expect(texts).toEqual(['+915000000002']);
  expect(sandbox.town.orders[0]).toMatchObject({
    orderStatus: 'payment-completed',
    shippingDetails: { deductedFromWallet: 60, paidThroughRazorpay: 40 },
  });
});

/** Leads to where an order is confirmed whose courier takes this many rupees. */
async function fillOrder(page: Page, sandbox: Sandbox, price: number) {
  await openForm(page, sandbox);
  await chooseMeera(page);
  await fillGoods(page);
  const body = { success: true, data: { toviDelivery: true, price } };
  // Has to be queued before PROCEED, which asks for the price. It answers one estimate; a later
  // one gets the sandbox's own.
  sandbox.traffic.next('/order/delivery-estimation', { body });
  await press(page, 'PROCEED');
}

test('a seller pays a rupee where the courier takes a little more than the wallet does', async ({
  page,
  sandbox,
}) => {
  await fillOrder(page, sandbox, 60.5);
  // The price passes the wallet's share of 60 by half a rupee, but the seller is charged a whole
  // one. The wallet then gives 59.50 and the total stays at 60.50.
  await expect(page.getByText('₹1.00')).toBeVisible();
  await press(page, 'CONFIRM ORDER');
  for (const amount of ['Rs. 59.50', 'Rs. 1.00', 'Rs. 60.50']) {
    await expect(page.getByText(amount)).toBeVisible();
  }
  await press(page, 'CONFIRM');
  await press(page, 'PROCEED');
  await press(page, 'Pay');
  await closeAlert(page, 'ORDER PLACED SUCCESSFULLY');
  expect(sandbox.town.orders[0]).toMatchObject({
    orderStatus: 'payment-completed',
    shippingDetails: { deductedFromWallet: 59.5, paidThroughRazorpay: 1 },
  });
});

test('a seller who may still be paying for a delivery orders on where he was asked', async ({
  page,
  sandbox,
}) => {
  const order = async () => {
    // A price of 90 is more than the wallet's share, so the seller himself has to pay and the
    // gateway comes into play.
    await fillOrder(page, sandbox, 90);
    await press(page, 'CONFIRM ORDER');
    await press(page, 'CONFIRM');
  };
  await order();
  await press(page, 'PROCEED');
  await expect(page.getByRole('button', { name: 'Pay', exact: true })).toBeVisible();
  // The second order loads the page anew while the payment is still open. Should the page ask
  // before it is left, the listener must already be there to agree.
  page.once('dialog', (dialog) => void dialog.accept());
  await order();
  await closeAlert(page, /may still be under way. Press again to order/);
  await press(page, 'CONFIRM ORDER');
  await press(page, 'CONFIRM');
  await expect(page.getByRole('heading', { name: 'PAYMENTS' })).toBeVisible();
  // CONFIRM was pressed three times, but the warning stood between the last two, and only two
  // orders were asked for.
  expect(sandbox.traffic.to(CREATE)).toHaveLength(2);
});

test('a call leaves the order alone that is made meanwhile', async ({ device, sandbox }) => {
  const { seller, buyer } = sandbox.town;
  const shop = await device(seller);
  await openRoute(shop, 'DrawerCreateOrder');
  await shop.clock.fastForward(1000);
  await chooseMeera(shop);
  await fillGoods(shop);
  // The range is sent as its upper end, so the order at the close of the test must carry a weight
  // of 6.
  await shop.getByText('3.01 to 6 kgs').click();

  const customer = await device(buyer, ASHA);
  await ring(customer, shop);
  // The call has a courier's answer of its own.
  const body = { success: true, data: { insufficientBalance: true, minBalanceForDelivery: 100 } };
  // Meant for the check made during the call. The order form asks for its price under another
  // path, so this answer must not show up there.
  sandbox.traffic.next('/order/deliverystatus', { body });
  await answer(shop).click();
  await expect(customer.getByText('CHOOSE ADDRESS')).toBeVisible();
  await press(customer, 'CHOOSE ADDRESS');
  await customer.getByText('Flat 4, Neem House').click();
  const warning = shop.getByRole('heading', { name: 'BALANCE INSUFFICIENT' });
  // The warning comes up by itself once the customer has chosen an address, and once more when the
  // shop tries to order all the same.
  for (const isOrdering of [false, true]) {
    if (isOrdering) await press(shop, 'ORDER');
    await expect(warning).toBeVisible();
    await press(shop, 'OK');
    await expect(warning).toBeHidden();
  }
  await end(customer).click();

  await expect(shop.getByLabel('Enter Product Name')).toHaveValue('Saffron laddoo');
  await press(shop, 'PROCEED');
  await press(shop, 'CONFIRM ORDER');
  await expect(shop.getByText('Order Placed Successfully.')).toBeVisible();
  // One request with the weight chosen before the call: the call has neither sent an order nor
  // changed the one being written.
  expect(sandbox.traffic.to(CREATE)).toMatchObject([{ body: { totalWeight: 6 } }]);
});

test('the payment gateway doesn’t open over a call', async ({ device, sandbox }) => {
  const shop = await device(sandbox.town.seller);
  const customer = await device(sandbox.town.buyer, ASHA);
  await openRoute(shop, 'PaymentMethod', { amount: 333 });
  // Held so that the reply arrives in the middle of the call, when the gateway would otherwise
  // open over it.
  const asking = sandbox.traffic.hold('/wallet/add-wallet');
  await press(shop, 'PROCEED');
  await ring(customer, shop);
  await answer(shop).click();
  await expect(end(shop)).toBeVisible();
  await deliver(shop, asking);
  await end(customer).click();
  await expect(end(shop)).toBeHidden();
  // Matched exactly, as a part of a name would do otherwise, whatever its case, and "Pay" also
  // stands in names such as PAYMENTS.
  const pay = shop.getByRole('button', { name: 'Pay', exact: true });
  // The late reply must not open the gateway after the call either. Pressing PROCEED again does,
  // so the seller can still pay.
  await expect(pay).toBeHidden();
  await press(shop, 'PROCEED');
  await expect(pay).toBeVisible();
});
