/*
 * Runs the sandbox's servers in this process and talks to them over HTTP as the app would, then
 * checks both the replies and the town that the servers work on. Every test gets a sandbox and a
 * town of its own, so it may change records directly to set up its case. Most cases begin with
 * signing in, because the token from the reply's header has to go along with later requests.
 * Arrays taken out of the town at the start of a test show later changes only because the servers
 * change them in place.
 */
import type { OrderRecord } from '@/model/records/orders';
import type { CoinWallet } from '@/model/records/rewards';

import { startSandbox, type Sandbox } from './server';
import { CODE, type TextMessage } from './town';
import { spendCoins } from './town/payments/coins';
import { faults } from './traffic';

let sandbox: Sandbox;
let api: string;

beforeEach(async () => {
  // Without ports given, the sandbox asks for port 0 and the system picks a free one, so the
  // address is known only after the start.
  sandbox = await startSandbox();
  api = `${sandbox.origins[0]}/api/v1`;
});

// Returning the promise makes the runner wait until the servers have been told to close and their
// connections are cut.
afterEach(() => sandbox.close());

const post = (path: string, body: object, token = '') =>
  fetch(api + path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: token },
    body: JSON.stringify(body),
  });

/**
 * The code is the one that every phone gets unless a test passes another, as the one below does to
 * be refused.
 */
const signIn = (mobile: string, screenType: 'user' | 'semivendor', code = CODE) =>
  post('/accounts/login', { phone: `+91${mobile}`, mobile, countryCode: '+91', screenType, code });

it('signs in known and new numbers, each on its own side', async () => {
  const { buyer, seller } = sandbox.town;

  const known = await signIn(buyer.mobile ?? '', 'user');
  expect(known.headers.get('authorization')).toBeTruthy();
  expect(await known.json()).toMatchObject({ _id: buyer._id, isNew: false });
  expect(await (await signIn('5999999999', 'semivendor')).json()).toMatchObject({
    role: 'semivendor',
    isNew: true,
  });

  expect((await signIn(buyer.mobile ?? '', 'user', '654321')).ok).toBe(false);
  // The code is right here, but a seller's number on the buyers' side must bring no token, only
  // the message.
  const refused = await signIn(seller.mobile ?? '', 'user');
  expect(refused.headers.get('authorization')).toBeNull();
  expect(await refused.json()).toMatchObject({
    message: 'Please login through valid screen.',
    data: { msg1: 'You are a seller' },
  });
});

it('removes a deleted account, and nobody else when it is asked again', async () => {
  const { accounts, buyer } = sandbox.town;
  // Copied before the removal, since the array itself is about to shrink.
  const others = accounts.filter((account) => account !== buyer);
  const token = (await signIn(buyer.mobile ?? '', 'user')).headers.get('authorization') ?? '';
  // The second round asks for an account that is already gone. A removal that trusted a failed
  // search, with its index of -1, could take the last account instead.
  for (let time = 1; time <= 2; time++) {
    await post('/user/removeuser', { _id: buyer._id, reason: 'Other' }, token);
    expect(accounts).toEqual(others);
  }
  // Searching the whole text covers both sides: the list of whom the buyer follows, and the lists
  // of others who follow the buyer.
  expect(JSON.stringify(sandbox.town.follows)).not.toContain(buyer.userId);
  // The app then signs out, should it still hold the account.
  expect((await post('/user/updateDeviceToken', {}, token)).status).toBe(401);
});

it('puts a shop that is listed already among the favourites of who lists it again', async () => {
  const { buyer, favourites } = sandbox.town;
  const token = (await signIn(buyer.mobile ?? '', 'user')).headers.get('authorization') ?? '';
  const shop = sandbox.town.accounts.find(({ _id }) => _id === 'account-gopal')!;
  const reply = await post('/user/create-store-by-customer', { mobile: shop.mobile }, token);
  expect(await reply.json()).toMatchObject({ storeAlreadyExists: true });
  expect(favourites[buyer._id]).toContain(shop._id);
});

it('counts the stock of a catalogue by what is ordered and cancelled', async () => {
  const { buyer, catalogue, orders, seller } = sandbox.town;
  const token = (await signIn(buyer.mobile ?? '', 'user')).headers.get('authorization') ?? '';
  const item = catalogue.find(
    ({ userId, status }) => userId === seller._id && status === 'active',
  )!;
  // The stock is kept as text. Starting from 5, ordering two leaves 3, and cancelling gives the
  // two back.
  item.availableQuantity = '5';
  await post(
    '/order/create-order-offline-v2',
    {
      ...{ vendorId: seller._id, createdBy: buyer._id, createdFrom: 'microwebsite' },
      ...{ orderStatus: 'payment-completed', orderAmount: 2 * Number(item.discountedPrice) },
      cartItem: [{ id: item._id, quantity: { count: 2 }, price: item.discountedPrice }],
    },
    token,
  );
  expect(item.availableQuantity).toBe('3');
  // New orders go to the front, so the first is the one just made.
  await post('/order/cancel-order', { orderId: orders[0]?._id }, token);
  expect(item.availableQuantity).toBe('5');
});

it('keeps an uploaded file', async () => {
  const form = new FormData();
  form.append('file', new Blob(['a picture'], { type: 'image/png' }), 'shop front.png');
  // No content type is set by hand: fetch has to add the multipart boundary itself.
  const reply = await fetch(`${api}/products/upload`, { method: 'POST', body: form });
  const { file_url } = (await reply.json()) as { file_url: string };
  const stored = await fetch(file_url);
  expect(stored.headers.get('content-type')).toContain('image/png');
  expect(await stored.text()).toBe('a picture');
});

it("pays with collected coins only, up to an activity's limit", async () => {
  const { buyer } = sandbox.town;
  // With 45 of the 50 coins that sharing videos can bring, one more share is worth 5 and not the
  // usual 10.
  buyer.coins = { balance: 100, waiting: {}, earned: { sharedVideo: 45 } };
  const token = (await signIn(buyer.mobile ?? '', 'user')).headers.get('authorization') ?? '';
  const wallet = async (method: string, query = '') => {
    const headers = { Authorization: token, 'Content-Type': 'application/json' };
    // Only POST names its activity in the body; fetch refuses a GET that has one.
    const body = method === 'POST' ? JSON.stringify({ activity: 'sharedVideo' }) : null;
    const reply = await fetch(`${api}/wallet${query}`, { method, headers, body });
    const { data } = (await reply.json()) as { data: CoinWallet };
    // What can be spent, then what still waits to be collected.
    return [data.totalAmount, data.totalRedeemAvailable];
  };
  expect(await wallet('POST')).toEqual([100, 5]);
  // The limit is reached, so sharing again adds nothing.
  expect(await wallet('POST')).toEqual([100, 5]);
  // The 5 waiting coins don't count: 101 is more than the balance of 100.
  expect(spendCoins(sandbox.town, buyer, 101)).toBe(false);
  // Collecting for another activity leaves these coins waiting.
  expect(await wallet('PUT', '?activity=videoView')).toEqual([100, 5]);
  expect(await wallet('PUT')).toEqual([105, 0]);
  expect(spendCoins(sandbox.town, buyer, 101)).toBe(true);
  // 105 less the 101 spent.
  expect(await wallet('GET')).toEqual([4, 0]);
});

it('makes the next reply late, lost or another one, and then answers as before', async () => {
  const { traffic, town } = sandbox;
  const settings = () => fetch(`${api}/settings`);

  // Set before the request goes out, and it holds back one request only.
  const held = traffic.hold('/settings');
  const late = settings();
  // Waits until the first request has arrived, or the second could be held in its place. Each turn
  // lets the servers, which share this process, do their work.
  while (!traffic.to('/settings').length) await new Promise(setImmediate);
  expect((await settings()).status).toBe(200);
  held.release();
  expect((await late).status).toBe(200);

  // Prepared replies are used up in order, one for each request.
  traffic.next('/settings', { lost: true });
  traffic.next('/settings', { status: 503, body: { message: 'Closed' } });
  // The fetch itself still succeeds; it is reading the body that fails.
  await expect((await settings()).json()).rejects.toThrow();
  const replaced = await settings();
  expect([replaced.status, await replaced.json()]).toEqual([503, { message: 'Closed' }]);

  expect((await settings()).status).toBe(200);
  // The held, lost and replaced ones count too: two at first, two with prepared replies and one
  // after them.
  expect(traffic.to('GET /api/v1/settings')).toHaveLength(5);

  const token = (await signIn('5000000001', 'user')).headers.get('authorization') ?? '';
  const count = town.reviews.length;
  traffic.next('POST /api/v1/review', faults.replyLost);
  await expect((await post('/review', {}, token)).json()).rejects.toThrow();
  // Only the reply got lost; the review was stored all the same.
  expect(town.reviews).toHaveLength(count + 1);
});

it('sends a seller’s order to its buyer, and no second one while he waits for it', async () => {
  const { seller, accounts, orders } = sandbox.town;
  const texts: TextMessage[] = [];
  // Replaces the town's own function, which drops the messages, before any order can send one.
  sandbox.town.sendText = (message) => void texts.push(message);
  const token = (await signIn('5100000001', 'semivendor')).headers.get('authorization') ?? '';
  const create = async (changes: object = {}) => {
    const order = {
      ...{ vendorId: seller._id, createdBy: seller._id, addressAddedBy: 'buyer' },
      ...{ buyerName: 'Ilaa', buyerPhoneNumber: '5000000077', orderStatus: 'order-place' },
      ...{ orderAmount: 50.5, productItemList: [{ name: 'Laddoo', price: '50.5' }] },
      ...changes,
    };
    const reply = await post('/order/create-order-offline-v2', order, token);
    return (await reply.json()) as { data?: OrderRecord; orderAlreadyInProcess?: boolean };
  };

  // An amount of 5 for an item priced at 50.5 makes no order, and sends no text either, as the
  // single message below shows.
  expect(await create({ orderAmount: 5 })).not.toHaveProperty('data');
  const { data } = await create();
  // Looked up by number after the order is made; its `_id` has taken the place of the word
  // "buyer".
  const buyer = accounts.find(({ mobile }) => mobile === '5000000077');
  expect(data).toMatchObject({ createdBy: seller._id, addressAddedBy: buyer?._id });
  expect(texts).toEqual([expect.objectContaining({ to: '+915000000077' })]);
  // The text holds only the path, while the order has the full address.
  expect(data?.orderLink).toBe(`${sandbox.origins[0]}${texts[0]?.link}`);

  // The same order comes back instead of a second one.
  expect(await create()).toMatchObject({ orderAlreadyInProcess: true, data: { _id: data?._id } });
  // Once it is cancelled, the same request goes through again.
  orders[0]!.orderStatus = 'order-cancelled';
  expect(await create()).not.toHaveProperty('orderAlreadyInProcess');
});
