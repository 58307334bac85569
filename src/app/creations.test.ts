/*
 * Runs the app's own store and actions against a sandbox server, to check that what a user creates
 * is there exactly once although requests or replies get lost on the way. An entry of `kinds`
 * describes one such thing: how to fill its page in and press, which requests it sends, and how to
 * read it back from the sandbox's town. The same tests run over all entries, pressing through
 * `press` and comparing the town's list with its length before the test. The sandbox and its town
 * are shared by all tests and keep what earlier ones made, whereas the store is new for each test.
 */
import { request } from 'node:http';

import { remove } from 'es-toolkit/array/remove';
import { Alert } from 'react-native';

import { getVideoCommentData, postCommentOnVideo } from '@/feed/comments/CommentActions';
import { addAddress, getAddress } from '@/location/AddressActions';
import { AppConstants as C } from '@/model/constants';
import type { OrderPaymentMode } from '@/model/records/orders';
import { createCatalog } from '@/ondc_catalog/OndcCatalogActions';
import { productForm, type ProductFieldName } from '@/ondc_catalog/productForm';
import { createOrder as createLinkOrder } from '@/orders/link/LinkOrderActions';
import { paymentNotes, type PaidKind } from '@/payments/notes/paymentNotes';
import { createOrder as createCatalogueOrder } from '@/pickup/catalogue/CatalogueOrderActions';
import { createOrder as createPickUp } from '@/pickup/PickUpOrderActions';
import { RewardOrderPlace } from '@/rewards/RewardOrderActions';
import { TRY_AGAIN } from '@/state/requests';
import type { RequestStatus } from '@/state/requestStatus';
import * as slices from '@/state/slices';
import { createToviStore, type AppThunk, type ToviStore } from '@/state/store';

import { createNewUserEvent } from '@/zavu_hosting/schedule/UserEventActions';
import { userEventForm } from '@/zavu_hosting/schedule/userEventForm';

import { startSandbox, type Sandbox } from '../../sandbox/server';
import type { Town } from '../../sandbox/town';
import { faults, type Fault } from '../../sandbox/traffic';

const ORIGIN = 'http://stand-in';
// Jest lifts this call above the constant, so the factory has to repeat the text. It must stay
// equal to `ORIGIN`, or `send` would find nothing to replace with the sandbox's address.
jest.mock('@/platform/network/standIn', () => ({ standInOrigin: 'http://stand-in' }));
jest.mock('@/platform/device/deviceId', () => ({ deviceId: async () => 'device' }));

/** The tests' own environment sends nothing. Each request has a connection of its own: a kept one may be closed by now. */
const send = (url: string, { method, headers, body }: RequestInit) =>
  new Promise<Response>((resolve, reject) => {
    // The sandbox's address is read at each call, since it is only known once `beforeAll` has
    // started the server.
    const sending = request(url.replace(ORIGIN, sandbox.origins[0]!), {
      method,
      headers: headers as Record<string, string>,
      agent: false,
    });
    // A real `fetch` also rejects with a `TypeError` when the network fails, so the app takes its
    // usual path for a lost connection. The connection can break before the reply or in the middle
    // of its body, hence the handler on both.
    const fail = () => reject(new TypeError('Failed to fetch'));
    sending.on('error', fail).on('response', (reply) => {
      let text = '';
      reply.on('error', fail);
      reply.on('data', (part) => (text += String(part)));
      // The variable is called `Date` so that the shorthand below yields a header of that name;
      // inside this callback it hides the global. It is the only header handed on from the reply.
      const {
        statusCode: status,
        headers: { date: Date = '' },
      } = reply;
      reply.on('end', () => resolve(new Response(text, { status, headers: { Date } })));
    });
    sending.end(body);
  });

let sandbox: Sandbox;
let store: ToviStore;

// The server has to be up before a test sends something. Only `Date.now` is moved, by 15 * 60,000
// ms, while `new Date()` keeps the real time; the replacement uses the latter because calling
// `Date.now()` there would call itself.
beforeAll(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  sandbox = await startSandbox();
  globalThis.fetch = send as typeof fetch;
  // The phone's clock is fast.
  jest.spyOn(Date, 'now').mockImplementation(() => new Date().getTime() + 15 * 60_000);
});
afterAll(() => sandbox.close());

const region = { latitude: 28.43, longitude: 76.85, latitudeDelta: 1, longitudeDelta: 1 };
/**
 * Only the first line varies, which is how the tests tell one order from another.
 */
const addressOf = (flat: string) => ({
  ...{ address_line1: flat, address_line2: 'Lotus Avenue', city: 'Sundarpur', zipcode: '122592' },
  region,
});

/**
 * Spread into `sandbox.traffic.next`. The path may start with a method, which the address needs
 * because its creation and its look share one path.
 */
type Loss = [path: string, fault: Fault];

/**
 * One thing that can be created, as the tests below need it. `status` and `texts` are functions
 * because the store is replaced before each test and the town changes during it.
 */
interface Kind {
  isSeller?: boolean;
  /** How earlier payments are noted that it can end. */
  ends?: PaidKind[];
  /** The requests that make it and look for it. */
  paths: [creation: string, look: string];
  /** What its page reads when it opens. */
  open?: () => AppThunk<Promise<unknown>>;
  /** Fills its page in, and presses. */
  make: (text: string) => AppThunk<Promise<unknown>>;
  status: () => RequestStatus;
  /** What tells those apart that the town has, newest first. */
  texts: (town: Town) => (string | number | undefined)[];
  /** What is there once the text was corrected after a press that nobody answered. */
  corrected: string[];
}

const FUDGE = {
  _id: 'product-asha-2',
  productName: 'Milk fudge squares',
  status: 'active',
  discountedPrice: 1140.5,
} as const;

const ORDERS: Kind['paths'] = ['/create-order-offline', '/get-orders'];
/**
 * Cancelled orders are left out, so one that was placed and then cancelled counts as not being
 * there.
 */
const flatsOf = ({ orders }: Town) =>
  orders
    .filter(({ orderStatus }) => orderStatus !== 'order-cancelled')
    .map(({ userAddress }) => userAddress?.address_line1);

/**
 * Both ways of paying share the page and differ in what a correction leaves: for cash the earlier
 * order stays beside the new one, for a prepaid order only the new one is there.
 */
const catalogueOrder = (paymentType: OrderPaymentMode, corrected: string[]): Kind => ({
  ends: ['microwebsite', 'User'],
  paths: ORDERS,
  // The address and the shop are not among the arguments of `createCatalogueOrder`, so they have
  // to be in the store before it is dispatched.
  make: (flat) => (dispatch) => {
    const address = { [C.SELLER_CATALOG_DELIVERY_ADDRESS]: addressOf(flat) };
    dispatch(slices.updateCataloguesUIConstraints({ ...address, shop: { _id: 'account-asha' } }));
    const fudge = { ...FUDGE, quantity: 1 };
    return dispatch(
      createCatalogueOrder({
        cart_data: [{ categoryName: 'Sweets', data: [fudge] }],
        paymentType,
        orderAmount: 1140.5,
        orderWeight: 1.5,
        estimationCost: 40,
      }),
    );
  },
  status: () => slices.sellerCatalogSlice.read(store.getState())[C.SELLER_CATALOG_REQUEST_STATUS],
  texts: flatsOf,
  corrected,
});

/**
 * `field` is the form field that varies between presses, and `name` is the property under which
 * its value comes back in the catalogue.
 */
const product = (field: ProductFieldName, name: 'discountedPrice' | 'productId'): Kind => ({
  isSeller: true,
  paths: ['/create-catalogues', '/get-catalogues'],
  make: (text) => (dispatch) => {
    // Price and EAN must be numbers, so "Flat 4" is sent as "89074", and `texts` turns 89074 back
    // into "Flat 4". The varied field is spread last and thus replaces the fixed EAN when that is
    // the one that varies.
    const number = text.replace('Flat ', '8907');
    dispatch(productForm.write({ product_name: 'Fig roll ', product_id: '8907', [field]: number }));
    return dispatch(createCatalog('pending'));
  },
  status: () => slices.ondcCatalogSlice.read(store.getState())[C.ONDC_CATALOG_REQUEST_STATUS],
  texts: ({ catalogue }) => catalogue.map((item) => String(item[name]).replace('8907', 'Flat ')),
  corrected: ['Flat 5'],
});

const kinds: Record<string, Kind> = {
  'a catalogue order for cash': catalogueOrder('SelfPayment', ['Flat 5', 'Flat 4']),
  'a prepaid catalogue order': catalogueOrder('ToviPayment', ['Flat 5']),
  'a pick-up': {
    ends: ['User', 'microwebsite'],
    paths: ORDERS,
    // `createPickUp` gets an empty object, so what it is to order must all be in the store by
    // then.
    make: (flat) => (dispatch) => {
      dispatch(
        slices.updateUserPickUpOrderUIConstraints({
          shop: { _id: 'account-asha' },
          [C.USER_PICK_UP_ORDER_DROP_ADDRESS]: addressOf(flat),
          [C.USER_PICK_UP_ORDER_WEIGHT]: 6,
        }),
      );
      dispatch(
        slices.updateUserPickUpOrderUIConstraints({
          [C.USER_PICK_UP_ORDER_ESTIMATE_DELIVERY_COST]: { toviDelivery: true, price: '45.50' },
        }),
      );
      return dispatch(createPickUp({}));
    },
    status: () =>
      slices.userPickUpOrderSlice.read(store.getState())[C.USER_PICK_UP_ORDER_REQUEST_STATUS],
    texts: flatsOf,
    corrected: ['Flat 5'],
  },
  'an order by link': {
    isSeller: true,
    ends: ['vendor'],
    paths: ORDERS,
    make: (flat) => (dispatch) => {
      dispatch(
        slices.updateAddOrderUIConstraints({
          [C.ADD_ORDERS]: [{ index: 0, product_description: 'Laddoo', price: '500.0' }],
          [C.ADD_ORDER_CUSTOMER_NAME]: 'Ila',
          [C.ADD_ORDER_CUSTOMER_PHONE_NUMBER]: '5000000077',
          [C.ADD_ORDER_ADD_ADDRESS]: 'seller',
          [C.ADD_ORDER_PAYMENT_MODE]: 'self',
          [C.ADD_ORDER_CUSTOMER_ADDRESS]: addressOf(flat),
        }),
      );
      return dispatch(createLinkOrder({}));
    },
    status: () => slices.addOrderSlice.read(store.getState())[C.ADD_ORDER_REQUEST_STATUS],
    texts: flatsOf,
    // Its buyer has one order at a time.
    corrected: ['Flat 4'],
  },
  'a reward': {
    paths: ['/placeOrder', '/get-orders'],
    // The text goes in as the landmark and is read back below as the second address line, not the
    // first as with the other orders.
    make: (landmark) => (dispatch) => {
      dispatch(slices.updateCartAddressUIConstraints({ [C.CART_ADDRESS_LANDMARK]: landmark }));
      return dispatch(RewardOrderPlace('coupon-2'));
    },
    status: () => slices.rewardSlice.read(store.getState())[C.REWARD_CART_ORDER_REQUEST_STATUS],
    texts: ({ orders }) => orders.map(({ userAddress }) => userAddress?.address_line2),
    corrected: ['Flat 5', 'Flat 4'],
  },
  'a product, with another price then': product('product_selling_price', 'discountedPrice'),
  'a product, with another EAN then': product('product_id', 'productId'),
  'an address': {
    paths: ['POST /api/v1/user/address', 'GET /api/v1/user/address'],
    open: getAddress,
    make: (flat) => (dispatch) => {
      dispatch(
        slices.updateAddressUIConstraints({
          [C.ADDRESS_DETAILS]: flat,
          [C.ADDRESS_FORMATTED_ADDRESS]: 'Lotus Avenue',
          [C.ADDRESS_CURRENT_REGION]: region,
        }),
      );
      return dispatch(addAddress());
    },
    status: () => slices.addressSlice.read(store.getState())[C.ADDRESS_REQUEST_STATUS],
    // The book has its oldest address first, whereas `added` expects the newest first. `map` has
    // made a new array, so `reverse` leaves the town's own list alone.
    texts: ({ addressBooks }) =>
      addressBooks['account-meera']!.map(({ address_line1 }) => address_line1).reverse(),
    corrected: ['Flat 5'],
  },
  'a comment': {
    paths: ['/reviews/create', '/reviews/get'],
    open: () => getVideoCommentData('clip1'),
    make: (text) => postCommentOnVideo('clip1', text),
    status: () => slices.videoSlice.read(store.getState())[C.VIDEO_REQUEST_STATUS],
    texts: ({ comments }) => comments.map(({ comment }) => comment),
    corrected: ['Flat 5', 'Flat 4'],
  },
  'an event that goes live': {
    isSeller: true,
    paths: ['/events/create', '/events/listbyuserid'],
    make: (title) => (dispatch) => {
      dispatch(userEventForm.write({ title, image: 'https://pictures.example.com/fudge' }));
      return dispatch(createNewUserEvent());
    },
    status: () => slices.userEventSlice.read(store.getState())[C.USER_CREATE_EVENT_REQUEST_STATUS],
    texts: ({ events }) => events.map(({ title }) => title),
    corrected: ['Flat 5'],
  },
};

describe.each(Object.entries(kinds))('%s', (_, kind) => {
  const [creation, look] = kind.paths;
  // The creation arrives but its reply does not, and the look that should settle the matter fails
  // too. The thing exists, yet the app cannot know.
  const unheard: Loss[] = [
    [creation, faults.replyLost],
    [look, faults.refused],
  ];
  let before: number;
  // Takes what is new from the front, as the texts come newest first: with 3 before and 5 now, the
  // first 2. It gives an empty list when nothing was added.
  const added = () => {
    const texts = kind.texts(sandbox.town);
    return texts.slice(0, texts.length - before);
  };

  /** Presses once. Gives what the page says. */
  async function press(text: string, losses: Loss[] = []) {
    // Faults must be set before the press, as its requests go out during the dispatch.
    losses.forEach((loss) => sandbox.traffic.next(...loss));
    await store.dispatch(kind.make(text));
    const { status, message } = kind.status();
    // An error gives its message, which may be empty: that is how a press that was held up shows.
    // A status that is not set also gives "made", so the tests look at `added()` as well.
    return /error/i.test(status ?? '') ? message : 'made';
  }

  beforeEach(async () => {
    const { town } = sandbox;
    // The others were made before.
    for (const order of town.orders) {
      order.isNew = false;
      // Each test moves all orders back by another minute, so their sequence stays and none looks
      // just placed. Every order in the town needs a valid `createdAt`, since `toISOString` throws
      // on an invalid date.
      order.createdAt = new Date(Date.parse(order.createdAt!) - 60_000).toISOString();
    }
    // Takes out, in place, what an earlier test made. The name must match the one in `product` to
    // the letter, including the blank at its end.
    remove(town.catalogue, ({ productName }) => productName === 'Fig roll ');
    const account = kind.isSeller ? town.seller : town.buyer;
    const token = town.newId('token');
    // The same token goes to the server's sessions and into the store's user data, so that the
    // server knows whose requests these are.
    town.sessions.set(token, { account });
    store = createToviStore();
    store.dispatch(slices.updateUserUIConstraints({ [C.USER_DATA]: { ...account, token } }));
    if (kind.open) await store.dispatch(kind.open());
    // Has to come last: the removal above changes the number that `added` counts from.
    before = kind.texts(town).length;
  });

  // The first press never gets through, so the second has to create. Its reply is lost, but this
  // time the look for it works, and finding it counts as success.
  it('is made once when the request is lost, and then the reply', async () => {
    expect(await press('Flat 4', [[creation, faults.refused]])).toBe(TRY_AGAIN);
    expect(added()).toEqual([]);
    expect(await press('Flat 4', [[creation, faults.replyLost]])).toBe('made');
    expect(added()).toEqual(['Flat 4']);
  });

  // The first press did create it, so the second must recognise that one and not add another.
  it('is found by the next press when nobody could tell', async () => {
    expect(await press('Flat 4', unheard)).toBe(TRY_AGAIN);
    expect(await press('Flat 4')).toBe('made');
    expect(added()).toEqual(['Flat 4']);
  });

  // Servers differ in how they say that a list is empty: a success without a list, or a 404. Both
  // must be read as "it is not there", not as "nobody could tell", or the second press could never
  // create it.
  it.each([
    ['calls that a success', { body: { success: true } }],
    ['refuses to', { status: 404, body: { success: false, message: 'Nothing found.' } }],
  ])('is not there, and can be made, if a server with nothing to list %s', async (_, nothing) => {
    const lost: Loss[] = [
      [creation, faults.refused],
      [look, nothing],
    ];
    expect(await press('Flat 4', lost)).toBe(TRY_AGAIN);
    expect(await press('Flat 4', [[look, nothing]])).toBe('made');
    expect(added()).toEqual(['Flat 4']);
  });

  // For an address this differs from the correction test below, where "Flat 5" takes the place of
  // the first text. Once the user has seen the list with "Flat 3" in it, the next press means a
  // further address, so both stay.
  if (kind.open)
    it('stays beside what is added after a look at the list', async () => {
      // No other test presses this one, which stays unsure.
      await press('Flat 3', unheard);
      await store.dispatch(kind.open!());
      await press('Flat 5');
      expect(added()).toEqual(['Flat 5', 'Flat 3']);
    });

  for (const paidAs of kind.ends ?? [])
    it.each([
      [
        'may still be paid',
        'drafted',
        /^Your payment for order \d+ may still be under way. Press again to order now all the same.$/,
      ],
      ['was paid meanwhile', 'payment-completed', /^It was for order \d+.$/],
    ] as const)(
      `is held up once while an earlier one, paid as "${paidAs}", %s`,
      async (state, orderStatus, word) => {
        // The spy is kept from test to test, so earlier calls are cleared before they are counted.
        const alert = jest.spyOn(Alert, 'alert').mockClear();
        const { buyer, orders, seller } = sandbox.town;
        const earlier = orders.find(({ userId }) => userId?._id === buyer._id)!;
        // The kind, the way of paying and the state make the id unlike that of the other cases,
        // which rename the same town's orders and key their payment notes by it.
        Object.assign(earlier, { _id: `${_} ${paidAs} ${state}`, orderStatus });
        const payer = kind.isSeller ? seller._id : buyer._id;
        // The payer is whoever is signed in, so the seller for a seller's kind, although the order
        // itself is the buyer's.
        await paymentNotes.write(earlier._id, { kind: paidAs, payer, at: Date.now() });
        expect(await press('Flat 4')).toBe('');
        expect(added()).toEqual([]);
        expect(await press('Flat 4')).toBe('made');
        expect(added()).toEqual(['Flat 4']);
        // One alert for two presses: the first press stops and tells of the earlier order, the
        // second goes ahead without telling again.
        expect(alert.mock.calls).toEqual([
          [expect.any(String), expect.stringMatching(word), expect.anything(), expect.anything()],
        ]);
        // The note is written outside the store, so a new store would not drop it, and it could
        // hold up the tests that follow.
        await paymentNotes.remove(earlier._id);
      },
    );

  it('does not pass for what was corrected since', async () => {
    await press('Flat 4', unheard);
    const word = await press('Flat 5');
    // Some kinds accept the correction at once. Others first report that the earlier order was
    // placed, add nothing in that press, and need one more.
    if (word !== 'made') {
      expect(word).toMatch(/^Your earlier order was placed after all. Order Id: \d+$/);
      expect(added()).toEqual(['Flat 4']);
      await press('Flat 5');
    }
    // The word of the last press is not checked, because the kinds end differently: an order by
    // link keeps just "Flat 4".
    expect(added()).toEqual(kind.corrected);
  });
});
