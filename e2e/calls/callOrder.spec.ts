/*
 * Takes orders during calls and compares what the shop, the buyer and the server hold afterwards.
 * An order passes through a fixed path: the buyer chooses an address, the shop fills in and
 * confirms the form, the buyer gets a question, and on YES the shop's page sends the order to the
 * server. The tests disturb this path by changed goods or addresses, repeated messages and lost
 * requests, and two of them put an older release on one side. The helpers leave the pages where
 * the next step expects them, so their order matters.
 */
import type { Page, Route } from '@playwright/test';

import type { OrderItem } from '@/model/records/orders';

import type { Town } from '../../sandbox/town';
import { faults } from '../../sandbox/traffic';
import { answer, ASHA, end, startCall, test } from '../helpers/devices';
import { deliver, expect, press } from '../helpers/fixtures';
import { OlderPhone } from '../helpers/olderPhone';
import { openRoute } from '../helpers/openRoute';

/** Resolves with a way to let each question about an order arrive once more. */
async function keepQuestions(page: Page) {
  const questions: (() => void)[] = [];
  // Messages from the server are passed on unchanged, and those that mention orderconfirmation are
  // kept as well.
  await page.routeWebSocket(/tovi-/, (socket) => {
    socket.connectToServer().onMessage((message) => {
      socket.send(message);
      if (message.includes('orderconfirmation')) questions.push(() => socket.send(message));
    });
  });
  // A socket that is already open isn't routed, so the page has to open its sockets anew. For the
  // same reason this helper must run before the call starts.
  await page.reload();
  // The list is never emptied, so a second use would repeat the older questions too.
  return () => questions.forEach((ask) => ask());
}

/**
 * Unlike the helper of this name that other specs import, this one also moves the buyer's clock
 * past the first moments of the call, so that an address chosen next is told to the shop.
 */
async function talk(buyer: Page, shop: Page) {
  await startCall(buyer);
  await answer(shop).click();
  // Right after dialling, a device tells of nothing but the end of the call.
  await expect(buyer.getByText('CHOOSE ADDRESS')).toBeVisible();
  await buyer.clock.fastForward(2000);
}

async function chooseHome(buyer: Page) {
  await press(buyer, 'CHOOSE ADDRESS');
  await buyer.getByText('Flat 4, Neem House').click();
}

async function fillOrder(shop: Page, goods: Record<string, string>) {
  // Nothing is left of an earlier order.
  await expect(shop.getByPlaceholder('Price')).toHaveValue('');
  // The form starts with one row, so a row is added from the second product on. With two products,
  // position 0 fills the row that is there, and position 1 presses + ADD PRODUCT and then fills
  // the second field of each kind.
  for (const [position, [name, price]] of Object.entries(goods).entries()) {
    if (position) await press(shop, '+ ADD PRODUCT');
    await shop.getByPlaceholder('Enter Product Name').nth(position).fill(name);
    await shop.getByPlaceholder('Price').nth(position).fill(price);
  }
  await chooseWeight(shop);
}

async function chooseWeight(shop: Page) {
  await press(shop, 'Select weight');
  await shop.getByText('2 kg', { exact: true }).click();
}

/**
 * YES is the shop's own confirmation. It puts the question to the buyer; nothing is recorded until
 * the buyer agrees. An edit takes the same way under another label.
 */
async function place(shop: Page, label = 'Place Order') {
  await press(shop, label);
  await press(shop, 'YES');
}

async function takeOrder(shop: Page, goods: Record<string, string>) {
  await press(shop, 'ORDER');
  await fillOrder(shop, goods);
  await place(shop);
}

/**
 * The sums used below: 10.5 + 20.25 = 30.75 for both, 20.25 once the fudge is removed, and 12 +
 * 20.25 = 32.25 after the fudge's price is edited.
 */
const goods = { 'Milk fudge': '10.5', 'Saffron laddoo': '20.25' };
const question = (buyer: Page) => buyer.getByRole('dialog', { name: 'Order Details' });
const placed = (shop: Page) => shop.getByText('Order placed successfully.');
const ordersOfCall = ({ orders }: Town) => orders.filter(({ orderRoomId }) => orderRoomId);

/** One order stands on the server, and both sides see it. */
async function expectOneOrder(town: Town, amount: number, ...pages: Page[]) {
  // The pages are awaited first, since the look at the town isn't retried. toMatchObject compares
  // the length of an array too, so a second order would fail here. The weight of 2 is the 2 kg
  // from chooseWeight.
  for (const page of pages) await expect(page.getByText(`Total Amount : ₹${amount}`)).toBeVisible();
  expect(ordersOfCall(town)).toMatchObject([{ orderAmount: amount, totalWeight: 2 }]);
}

test('a buyer finds a shop, calls it, orders, and follows the courier', async ({
  device,
  sandbox: { town },
}) => {
  const shop = await device(town.seller);
  const buyer = await device(town.buyer);
  await buyer.frameLocator('iframe').getByText('Asha Sweets').click();
  await startCall(buyer);
  await answer(shop).click();
  await chooseHome(buyer);
  await takeOrder(shop, goods);
  await press(buyer, 'YES');
  await press(shop, 'Ok');
  await end(buyer).click();

  // The shop's Ok was pressed before, so the order stands by now. filter hands out the town's own
  // object, not a copy, which the change of its time below relies on.
  const [order] = ordersOfCall(town);
  const row = (page: Page) => page.getByRole('button', { name: order!.orderId });
  await press(shop, 'Menu');
  await press(shop, 'TOVI ORDERS');
  await row(shop).click();
  await press(shop, 'PICK UP NOW');
  await press(shop, 'YES');
  await expect(shop.getByText('You have successfully updated order status.')).toBeVisible();

  // Puts the pickup an hour (3,600,000 ms) into the past instead of waiting for the courier. The
  // time must have been set by PICK UP NOW before; subtracting from undefined would give NaN.
  order!.pickUpAskedAt! -= 3_600_000;
  await row(buyer).click();
  await expect(buyer.getByText('Kiran Dhole has delivered your order successfully')).toBeVisible();
});

test('a shop takes an order while it talks with a buyer, changes it and deletes it', async ({
  shop,
  buyer,
  sandbox: { town },
}) => {
  await talk(buyer, shop);
  await press(shop, 'ORDER');
  // The shop has opened the order too early and sees this notice. Once the address arrives the
  // form takes its place, which is why ORDER isn't pressed again.
  await expect(shop.getByText('No Delivery Address selected.')).toBeVisible();
  await chooseHome(buyer);
  await fillOrder(shop, goods);
  await place(shop);
  await expect(question(buyer).getByText('₹30.75')).toBeVisible();
  await press(buyer, 'YES');
  await expect(placed(shop)).toBeVisible();
  await press(shop, 'Ok');
  await expectOneOrder(town, 30.75, shop, buyer);

  await press(shop, 'ORDER');
  await expect(shop.getByText('For order add, delete your current order')).toBeVisible();
  // While an order stands, the buyer can't move it to another address and is sent to the seller.
  await buyer.getByText('Change', { exact: true }).click();
  await expect(buyer.getByText(/^For address change, ask the seller/)).toBeVisible();

  await press(shop, 'EDIT');
  await shop.getByPlaceholder('Price').first().fill('12');
  await chooseWeight(shop);
  await place(shop, 'Edit Order');
  await press(buyer, 'NO');
  // A refused edit leaves the recorded order at 30.75. The shop's form keeps the new price, so the
  // edit can be sent again without filling it in.
  await expectOneOrder(town, 30.75, buyer);
  await place(shop, 'Edit Order');
  await press(buyer, 'YES');
  await expect(shop.getByText('Order updated successfully.')).toBeVisible();
  await press(shop, 'Ok');
  await expectOneOrder(town, 32.25, shop, buyer);

  await press(shop, 'DELETE');
  await press(shop, 'Yes');
  for (const page of [shop, buyer]) await expect(page.getByText('ORDER DETAILS')).toHaveCount(0);
  expect(ordersOfCall(town)).toEqual([]);
});

test('what the buyer accepts is recorded, also when the form is not up to date', async ({
  shop,
  buyer,
  sandbox: { town },
}) => {
  await talk(buyer, shop);
  await chooseHome(buyer);
  await takeOrder(shop, goods);
  // The buyer strikes a product out of the question, so 20.25 has to be recorded, although the
  // shop filled in goods for 30.75.
  await press(buyer, 'Remove Milk fudge');
  await press(buyer, 'YES');
  await expect(placed(shop)).toBeVisible();
  await press(shop, 'Ok');
  await expectOneOrder(town, 20.25, shop, buyer);

  await press(shop, 'DELETE');
  await press(shop, 'Yes');
  await expect(shop.getByText('ORDER DETAILS')).toHaveCount(0);
  await takeOrder(shop, goods);
  await expect(question(buyer)).toBeVisible();
  // The shop closes its form before the buyer agrees. The order must be recorded all the same,
  // with both products.
  await press(shop, 'Close');
  await press(buyer, 'YES');
  await expectOneOrder(town, 30.75, shop, buyer);
});

test('an order leads the shop to its orders after the call, but not away from a half-filled form', async ({
  shop,
  buyer,
}) => {
  const orderInCall = async () => {
    await talk(buyer, shop);
    await chooseHome(buyer);
    await takeOrder(shop, { 'Milk fudge': '10.5' });
    await press(buyer, 'YES');
    await expect(placed(shop)).toBeVisible();
    await press(shop, 'Ok');
    await end(shop).click();
    // Waits until the call has left the shop's screen, so that what follows is judged after the
    // call and not during it.
    await expect(end(shop)).toBeHidden();
  };
  await openRoute(shop, 'AddMoney');
  const amount = shop.getByRole('textbox');
  await amount.fill('750');
  await orderInCall();
  // A click needs the field to be visible and uncovered, so it also shows that the shop is still
  // on the form it had begun.
  await amount.click();
  await expect(amount).toHaveValue('750');

  await press(shop, 'Back');
  await buyer.reload();
  await orderInCall();
  await expect(shop.getByRole('tab', { name: 'Orders', selected: true })).toBeVisible();
});

test('who is called is the shop, also on a phone that takes its account for a buyer', async ({
  device,
  sandbox: { town },
}) => {
  const { role, storeName } = town.seller;
  // The seller poses as a buyer just while the phone signs in. The fields are put back before
  // anyone calls, so the town knows a shop while the phone holds on to what it was told.
  Object.assign(town.seller, { role: 'user', storeName: undefined });
  const shop = await device(town.seller);
  Object.assign(town.seller, { role, storeName });
  const buyer = await device(town.buyer, ASHA);
  await talk(buyer, shop);
  await chooseHome(buyer);
  await takeOrder(shop, goods);
  await press(buyer, 'YES');
  await expect(placed(shop)).toBeVisible();
  await press(shop, 'Ok');
  await expectOneOrder(town, 30.75, shop, buyer);
});

test('a question is answered once, and the answer leaves a newer order alone', async ({
  shop,
  buyer,
  sandbox: { town },
}) => {
  const repeatQuestions = await keepQuestions(buyer);
  await talk(buyer, shop);
  await chooseHome(buyer);
  await takeOrder(shop, { 'Milk fudge': '10.5' });
  await press(buyer, 'NO');
  await expect(question(buyer)).toHaveCount(0);
  repeatQuestions();
  // toHaveCount(0) passes at once if nothing is there yet, so the page first gets a second in
  // which a repeated question could appear.
  await buyer.clock.runFor(1000);
  await expect(question(buyer)).toHaveCount(0);

  // The refused goods are still in the form and are asked about again. The shop then starts on
  // Ghee for 99 while that question is open, so the buyer's YES belongs to the older order: 10.5
  // is recorded, and the new form keeps its 99.
  await place(shop);
  await expect(question(buyer)).toBeVisible();
  await press(shop, 'Close');
  await press(shop, 'ORDER');
  await fillOrder(shop, { Ghee: '99' });
  await press(buyer, 'YES');
  await expect(placed(shop)).toBeVisible();
  await expectOneOrder(town, 10.5, buyer);
  await expect(shop.getByPlaceholder('Price')).toHaveValue('99');
});

/**
 * The route is spent after one request, so a repeated attempt gets through. The pattern has to
 * match the whole address: /order/ meets the placing of an order, while an edit or a deletion,
 * which goes on after the slash, needs a pattern with a star.
 */
const once = (page: Page, path: string, fail: (route: Route) => Promise<void>) =>
  page.route(`**${path}`, fail, { times: 1 });
/**
 * The request never reaches the server.
 */
const lose = (route: Route) => route.abort('connectionreset');
/**
 * The server handles the request and the page sees a broken connection, so the page can't tell
 * this from a request that was lost on its way.
 */
const loseReply = async (route: Route) => {
  await route.fetch();
  await lose(route);
};

test('an order is placed although the buyer has hung up and the first attempt is lost', async ({
  shop,
  buyer,
  sandbox: { town },
}) => {
  await talk(buyer, shop);
  await chooseHome(buyer);
  await takeOrder(shop, goods);
  // Set on the shop's page, because that page sends the order once the buyer has agreed.
  await once(shop, '/order/', lose);
  await press(buyer, 'YES');
  await end(buyer).click();
  await expect(buyer.getByRole('heading', { name: 'ORDERS' })).toBeVisible();
  await expect(placed(shop)).toBeVisible();
  expect(ordersOfCall(town)).toHaveLength(1);
});

test('the shop has the address as it was corrected last, and none instead of an order', async ({
  shop,
  buyer,
  sandbox: { town },
}) => {
  await talk(buyer, shop);
  await chooseHome(buyer);
  await takeOrder(shop, goods);
  // Refusing closes the question, so that the buyer can get at the address; the shop's form stays
  // filled in for the second attempt.
  await press(buyer, 'NO');
  await buyer.getByText('Change', { exact: true }).click();
  await press(buyer, 'Edit HOME');
  await buyer.getByPlaceholder(/^Flat No/).fill('Flat 9');
  await press(buyer, 'CONFIRM ADDRESS');
  await expect(shop.getByText(/Flat 9/)).toBeVisible();

  // The question comes while the list of addresses is open.
  await place(shop);
  await press(buyer, 'YES');
  await expect(placed(shop)).toBeVisible();
  await expect(buyer.getByText('ORDER DETAILS')).toHaveCount(1);
  // Choosing another address from the list that was left open must not move the order that now
  // stands: the recorded line stays Flat 9.
  await buyer.getByText('WORK', { exact: true }).click();
  await expect(buyer.getByText(/^For address change, ask the seller/)).toBeVisible();
  expect(ordersOfCall(town)[0]!.userAddress?.address_line1).toBe('Flat 9');
});

test('an order goes where its buyer agreed to have it, whatever he chooses before it stands', async ({
  shop,
  buyer,
  sandbox: { town, traffic },
}) => {
  const goesTo = (label: string) =>
    expect(buyer.getByRole('button', { name: `${label} Change` })).toBeVisible();
  // Reads the town afresh at each use and gives undefined as long as there is no order.
  const line = () => ordersOfCall(town)[0]?.userAddress?.address_line1;
  await talk(buyer, shop);
  await chooseHome(buyer);
  await takeOrder(shop, goods);
  // Holds the order between the buyer's YES and its recording, the gap in which he picks another
  // address.
  const recorded = traffic.hold('POST /api/v1/order/', {});
  await press(buyer, 'YES');
  await expect(question(buyer)).toHaveCount(0);
  await buyer.getByText('Change', { exact: true }).click();
  await buyer.getByText('Second floor, Clock Tower Chambers').click();
  await goesTo('WORK');
  await deliver(shop, recorded);
  await press(shop, 'Ok');
  await expect(buyer.getByText(/^For address change, ask the seller/)).toBeVisible();
  // He agreed while HOME was chosen, so the screen returns to HOME once the order stands, though
  // WORK was picked in between.
  await goesTo('HOME');

  await press(shop, 'EDIT');
  await shop.getByPlaceholder('Price').first().fill('12');
  await chooseWeight(shop);
  await place(shop, 'Edit Order');
  await press(buyer, 'YES');
  await expectOneOrder(town, 32.25, buyer);
  expect(line()).toBe('Flat 4, Neem House');
  await press(shop, 'Ok');

  await press(shop, 'DELETE');
  await press(shop, 'Yes');
  // With the order gone, the later choice counts again, and the next order goes to WORK.
  await goesTo('WORK');
  await takeOrder(shop, goods);
  await press(buyer, 'YES');
  await expectOneOrder(town, 30.75, shop, buyer);
  expect(line()).toBe('Second floor, Clock Tower Chambers');
});

test('a connection that breaks never makes two orders out of one, nor none', async ({
  shop,
  buyer,
  sandbox: { town },
}) => {
  await talk(buyer, shop);
  await chooseHome(buyer);
  await press(shop, 'ORDER');
  await fillOrder(shop, goods);

  // The faults follow the path of an order: first the shop's question is lost, then the buyer's
  // answer, then the placing itself. Each time an alert appears and the step is taken again by
  // hand.
  await once(shop, '/call', lose);
  await place(shop);
  await expect(shop.getByRole('alert')).toHaveText('Please try again');

  await place(shop);
  await once(buyer, '/call', lose);
  await press(buyer, 'YES');
  await expect(question(buyer).getByRole('alert')).toHaveText('Please try again');
  await once(shop, '/order/', lose);
  await press(buyer, 'YES');
  await expect(shop.getByRole('alert')).toBeVisible();
  // The buyer has agreed, but the order never reached the server. The shop has to put the question
  // anew, which the next place does.
  expect(ordersOfCall(town)).toEqual([]);

  await place(shop);
  // Now the server has the order and the shop doesn't know it. Trying again must find that order
  // rather than add a second one.
  await once(shop, '/order/', loseReply);
  await press(buyer, 'YES');
  await expect(placed(shop)).toBeVisible();
  await expectOneOrder(town, 30.75, shop, buyer);
  await press(shop, 'Ok');

  await press(shop, 'EDIT');
  await shop.getByPlaceholder('Price').first().fill('12');
  await chooseWeight(shop);
  await place(shop, 'Edit Order');
  await once(shop, '/order/updateorder/*', loseReply);
  await press(buyer, 'YES');
  await expectOneOrder(town, 32.25, buyer);
  await press(shop, 'Close');

  await press(shop, 'DELETE');
  // The order is deleted although the reply is lost, so the shop has to treat a repeated deletion
  // as done.
  await once(shop, '/order/*', loseReply);
  await press(shop, 'Yes');
  for (const page of [shop, buyer]) await expect(page.getByText('ORDER DETAILS')).toHaveCount(0);
  expect(ordersOfCall(town)).toEqual([]);
});

const fudge: OrderItem = { name: 'Milk fudge', price: '10.5' };
const laddoo: OrderItem = { name: 'Saffron laddoo', price: '20.25' };

test('a shop with an older release records an order once, as the buyer has left it', async ({
  buyer,
  sandbox,
}) => {
  // What the older shop has in its form. On acceptance it records these rows, not the list in the
  // message, so they must match the buyer's changes by then.
  let rows: OrderItem[] = [];
  const recorded: OrderItem[][] = [];
  const shop = new OlderPhone(sandbox, sandbox.town.seller, (message) => {
    if (message.event === 'calling') void shop.send({ event: 'connected' });
    if (message.event !== 'orderconfirmation') return;
    if (message.orderConfirmationStatus === 'order_confirmation_accepted') recorded.push(rows);
    else rows = [];
    // The rows follow a message a second late, and any message but an acceptance empties them at
    // first. After the fudge is removed they go from both products to none and then to the laddoo;
    // an acceptance within that second would record an empty order.
    setTimeout(() => (rows = message.order?.productItemList ?? []), 1000);
  });
  await startCall(buyer);
  await expect(buyer.getByText('CHOOSE ADDRESS')).toBeVisible();
  await buyer.clock.fastForward(2000);

  rows = [fudge, laddoo];
  await shop.send({
    event: 'orderconfirmation',
    order: { productItemList: rows },
    orderConfirmationStatus: 'order_confirmation_pending',
  });
  await press(buyer, 'Remove Milk fudge');
  await expect(question(buyer).getByText('Milk fudge')).toHaveCount(0);
  // The acceptance arrives but its reply is lost. If the buyer's page sends it again and the shop
  // heard it twice, recorded would hold two lists instead of one.
  sandbox.traffic.next('/calls/call', faults.replyLost);
  await press(buyer, 'YES');
  await expect(question(buyer)).toHaveCount(0);
  await expect.poll(() => recorded).toEqual([[laddoo]]);
});

test('a buyer with an older release calls, orders and hangs up', async ({ shop, sandbox }) => {
  const { town } = sandbox;
  const { buyer: caller, seller } = town;
  const home = town.addressBooks[caller._id]![0]!;
  // The shop is the last to have signed in, and the call must not start before its deviceToken is
  // known.
  await expect.poll(() => [...town.sessions.values()].at(-1)?.deviceToken).toBeTruthy();
  const buyer = new OlderPhone(sandbox, caller, ({ event, order, orderConfirmationStatus }) => {
    if (event !== 'orderconfirmation') return;
    // Drops the first product: of the fudge and the laddoo the laddoo stays, hence the 20.25 at
    // the end.
    const left = { ...order, productItemList: order?.productItemList?.slice(1) };
    // The changed list is sent first and the acceptance after it has gone through, so the two
    // can't change places.
    void buyer.send({ event, order: left, orderConfirmationStatus }).then(() =>
      buyer.send({
        event,
        order: left,
        orderConfirmationStatus: 'order_confirmation_accepted',
      }),
    );
  });
  await buyer.send({
    event: 'calling',
    type: 'user',
    room: `tovi_${Date.now()}`,
    vendorId: seller._id,
    agentId: seller._id,
    agentName: seller.name,
    userId: caller._id,
    userName: caller.name,
  });
  await answer(shop).click();
  // Lifts the fields of the region to the top of the address; where both have a field of the same
  // name, the region's wins.
  await buyer.send({ event: 'address', type: 'user', address: { ...home, ...home.region } });
  await takeOrder(shop, goods);
  await expect(placed(shop)).toBeVisible();
  await press(shop, 'Ok');
  await expectOneOrder(town, 20.25, shop);
  await buyer.send({ event: 'disconnect', type: 'user' });
  await expect(end(shop)).toHaveCount(0);
});
