/*
 * Runs the catalogue's actions against a fresh store and mocked replies, from opening a shop to
 * placing an order. Counts are changed by dispatching updateValue, and the results are read back
 * through the slice and the cart rules, so the tests cover the two together. Each test starts with
 * the shop 'asha' opened, a signed-in buyer and a delivery address. A test that needs another
 * reply sets it with answer before it dispatches the action that asks for it.
 */
import { AppConstants } from '@/model/constants';
import type { SavedAddress } from '@/model/records/locations';
import { answer } from '@/orders/orders.testing';
import { getVendorDetails } from '@/shops/ShopDetailActions';
import {
  sellerCatalogSlice,
  updateCataloguesUIConstraints,
  updateUserUIConstraints,
} from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';

import { cartContents, productsOf, totalsOf } from './cartRules';
import {
  cataloguesData,
  openCatalogue,
  refreshCart,
  refreshShop,
  updateValue,
} from './CatalogueActions';
import { createOrder, sellerCataloguesDeliveryEstimate } from './CatalogueOrderActions';

// Puts the mock in place of the API for the actions too, not just for this module; answer then
// decides what each call returns.
jest.mock('@/services/api');

const {
  ERROR,
  SELLER_CATALOG_CART_DATA,
  SELLER_CATALOG_DATA,
  SELLER_CATALOG_DELIVERY_ADDRESS,
  SELLER_CATALOG_DELIVERY_AMOUNT,
  SELLER_CATALOG_ORDER_DATA,
  SUCCESS,
} = AppConstants;

/**
 * Selling price and stock are texts here, so the sums and limits have to turn them into numbers.
 * Amounts such as 0.1 and 0.2 have no exact binary form and would expose plain adding of
 * fractions.
 */
const laddoo = {
  _id: 'laddoo',
  productName: 'Laddoo',
  price: 0.2,
  discountedPrice: '0.1',
  availableQuantity: '2',
};
const fudge = {
  _id: 'fudge',
  productName: 'Fudge',
  price: 100,
  discountedPrice: 80,
  availableQuantity: 50,
};
/**
 * Without an availableQuantity its stock counts as 0, so it can be listed but not put in the cart.
 */
const syrup = { _id: 'syrup', price: 50, discountedPrice: 50 };
const SWEETS = {
  categoryName: 'Sweets',
  catalogues: [
    { ...laddoo, weight: 500, weightUnit: 'GRAMS' },
    { ...fudge, weight: 1.5, weightUnit: 'KG' },
  ],
};
const DRINKS = { categoryName: 'Drinks', catalogues: [syrup] };

/**
 * Has no address_line1: the order test expects the city in its place. The coordinates are texts
 * and are expected to be sent as such.
 */
const HOME = {
  city: 'Sundarpur',
  zipcode: 122591,
  address_line2: 'Mint Lane',
  region: { latitude: '28.4', longitude: '76.8' },
};

let store: ToviStore;
const fields = () => sellerCatalogSlice.read(store.getState());
const cart = () => cartContents(fields()[SELLER_CATALOG_CART_DATA]);
/**
 * Reads the stored sections unfiltered, so products with a count of 0 show up as well, unlike in
 * cart().
 */
const counts = (name: typeof SELLER_CATALOG_DATA | typeof SELLER_CATALOG_CART_DATA) =>
  Object.fromEntries(productsOf(fields()[name]).map(({ _id, quantity }) => [_id, quantity]));
/**
 * Looks in the stored cart data, which also holds products not yet chosen; an unknown id would
 * give undefined despite the assertion.
 */
const productOf = (id: string) =>
  productsOf(fields()[SELLER_CATALOG_CART_DATA]).find(({ _id }) => _id === id)!;
const add = (id: string, times: number) => {
  // The product is looked up again in each round because a changed count puts a new object in the
  // store; one kept from before would carry the old quantity.
  for (let time = 0; time < times; time++) store.dispatch(updateValue(productOf(id), 1));
};
const deliverTo = (address: Partial<SavedAddress>) =>
  store.dispatch(updateCataloguesUIConstraints({ [SELLER_CATALOG_DELIVERY_ADDRESS]: address }));

beforeEach(async () => {
  store = createToviStore();
  const buyer = { _id: 'meera', token: 'T', name: 'Meera', mobile: '50' };
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: buyer }));
  // Both replies must be set before openCatalogue is dispatched below, which asks for them.
  answer('getSellerCatalogues', { data: [SWEETS, DRINKS] });
  answer('getOndcCatelogCategoriesApi', {});
  await store.dispatch(openCatalogue({ _id: 'asha' }));
  deliverTo(HOME);
});

test("the terms of the catalogue's shop come, though the page of another one opens", async () => {
  const websiteOrderServiceability = { freeDelivery: true };
  // Echoes the requested id, so the result shows which shop's terms ended up in the slice.
  answer('VendorDetailsApiById').mockImplementation(({ storeId: _id }: { storeId: string }) =>
    Promise.resolve({
      responseBody: { data: { shopDetails: { _id, websiteOrderServiceability } } },
    }),
  );
  // Left running without an await, so that the request for 'gopal' starts while this one is still
  // open.
  const refresh = store.dispatch(refreshShop());
  await store.dispatch(getVendorDetails('gopal'));
  expect(await refresh).toBe(true);
  expect(fields().shop).toEqual({ _id: 'asha', websiteOrderServiceability });
});

describe('the cart', () => {
  it('holds no more than the shop has, and adds up exactly', () => {
    // Three are asked for but the stock is '2', so the count has to stop at 2.
    add('laddoo', 3);
    add('fudge', 1);
    add('syrup', 1);
    expect(counts(SELLER_CATALOG_CART_DATA)).toEqual({ laddoo: 2, fudge: 1, syrup: 0 });
    // Two laddoos and one fudge: 2 × 0.2 + 100 = 100.4 at list prices, 2 × 0.1 + 80 = 80.2 at
    // selling prices, and 20.2 between them. The weight is 2 × 500 g + 1.5 kg = 2.5 kg.
    expect(totalsOf(cart())).toEqual({
      amount: 100.4,
      total_amount: 80.2,
      saving: 20.2,
      weight: 2.5,
    });
    // Takes laddoo from 2 to 1. The next call has 1 as its lowest count and so changes nothing,
    // while fudge falls to 0 and leaves the cart.
    store.dispatch(updateValue(productOf('laddoo'), -1));
    store.dispatch(updateValue(productOf('laddoo'), -1, 1));
    store.dispatch(updateValue(productOf('fudge'), -1));
    expect(productsOf(cart()).map(({ _id, quantity }) => [_id, quantity])).toEqual([['laddoo', 1]]);
  });

  it('leaves the products as they are that did not change', () => {
    const [before] = fields()[SELLER_CATALOG_DATA];
    add('laddoo', 1);
    const [after] = fields()[SELLER_CATALOG_DATA];
    // Compared by reference: the changed laddoo must be a new object, while fudge, next to it in
    // the same section, must be the very same one.
    expect(after?.data[0]).not.toBe(before?.data[0]);
    expect(after?.data[1]).toBe(before?.data[1]);
  });

  it('stays through other categories, which show its counts, and takes in new products and prices', async () => {
    add('fudge', 2);
    const [laddoo, fudge] = SWEETS.catalogues;
    const halva = { _id: 'halva', availableQuantity: 3 };
    // Lists a new product first, raises the price of fudge to 95 and leaves out the drinks.
    answer('getSellerCatalogues', {
      data: [{ ...SWEETS, catalogues: [halva, laddoo, { ...fudge, discountedPrice: 95 }] }],
    });
    await store.dispatch(cataloguesData());
    // Two fudges at the new price of 95, although they were chosen at 80.
    expect(totalsOf(cart()).total_amount).toBe(190);
    expect(counts(SELLER_CATALOG_DATA)).toEqual({ halva: 0, laddoo: 0, fudge: 2 });
    add('halva', 1);
    // Syrup stays known to the cart even though the latest list lacks its category; halva has
    // joined the existing section.
    expect(counts(SELLER_CATALOG_CART_DATA)).toEqual({ laddoo: 0, fudge: 2, halva: 1, syrup: 0 });
  });

  it('tells what its shop no longer has as it was ordered', async () => {
    add('laddoo', 2);
    add('fudge', 2);
    const catalogues = [
      { ...laddoo, availableQuantity: 0 },
      { ...fudge, availableQuantity: 1, discountedPrice: 90 },
    ];
    answer('getSellerCatalogues', { data: [{ ...SWEETS, catalogues }] });
    // Laddoo went from 2 to none, so its price isn't mentioned; fudge has 1 left of the 2 wanted
    // and went from 80 to 90, which makes two messages.
    expect(await store.dispatch(refreshCart())).toEqual([
      'Laddoo is sold out.',
      'Fudge: only 1 left.',
      'Fudge now costs ₹90.',
    ]);
    // Syrup is gone altogether because the reply no longer has it, whereas laddoo is still listed
    // and stays with a count of 0.
    expect(counts(SELLER_CATALOG_CART_DATA)).toEqual({ laddoo: 0, fudge: 1 });
    // The first call stored the new counts and prices, so the same reply now holds no difference.
    expect(await store.dispatch(refreshCart())).toEqual([]);
  });

  it('takes in a found product that the list lacks, which arrives later', async () => {
    // Its categoryId equals the categoryName of the list that comes later; that lets both end up
    // in one section.
    const found = { ...fudge, status: 'active', categoryId: 'Sweets', quantity: 0 } as const;
    answer('getSellerCatalogues', { message: 'Try later' });
    await store.dispatch(openCatalogue({ _id: 'asha' }));
    store.dispatch(updateValue(found, 1));
    add('fudge', 1);
    expect(totalsOf(cart()).total_amount).toBe(160);
    answer('getSellerCatalogues', { data: [SWEETS, DRINKS] });
    await store.dispatch(cataloguesData());
    expect(counts(SELLER_CATALOG_CART_DATA)).toEqual({ fudge: 2, laddoo: 0, syrup: 0 });
    // Sweets and Drinks: the found fudge must not leave a second section of sweets behind.
    expect(fields()[SELLER_CATALOG_CART_DATA]).toHaveLength(2);
  });

  it('is empty in the next shop, even if that can’t be loaded', async () => {
    add('fudge', 2);
    // A reply with a message and no data stands for a failed load; the products of 'asha' must not
    // remain under 'gopal'.
    answer('getSellerCatalogues', { message: 'Closed' });
    await store.dispatch(openCatalogue({ _id: 'gopal' }));
    expect(cart()).toEqual([]);
    expect(fields()[SELLER_CATALOG_DATA]).toEqual([]);
  });
});

describe('the delivery', () => {
  it.each([
    [{ success: true, data: { toviDelivery: true, price: '45' } }, SUCCESS, 45, undefined],
    [{ success: true, data: { reason: 'Too far' } }, 'AreaNotServiceable', 0, 'Too far'],
    [{ success: false, message: 'Closed' }, ERROR, 0, 'Closed'],
    [new Error('Network request failed'), ERROR, 0, expect.anything()],
  ])('is estimated: %j', async (reply, outcome, amount, text) => {
    const send = answer('offlineOrderToviDeliveryStatus', reply);
    const callback = jest.fn();
    await store.dispatch(sellerCataloguesDeliveryEstimate(7.25, callback));
    expect(callback).toHaveBeenCalledTimes(1);
    // An Error has no data, so undefined is expected there; expect.anything() only demands that
    // some text is given.
    expect(callback.mock.calls[0]).toEqual([outcome, (reply as { data?: object }).data, text]);
    expect(fields()[SELLER_CATALOG_DELIVERY_AMOUNT]).toBe(amount);
    // The weight handed in is 7.25, yet the request is expected to carry 6, so the figure sent is
    // not the raw one.
    expect(send.mock.calls[0]).toMatchObject([{ vendorId: 'asha', totalWeight: 6 }]);
  });

  it('is not asked for where no place on the map is known', async () => {
    // A latitude of 0 with an empty longitude counts as no place; the action then resolves to
    // false without a request.
    deliverTo({ ...HOME, region: { latitude: 0, longitude: '' } });
    const send = answer('offlineOrderToviDeliveryStatus');
    expect(await store.dispatch(sellerCataloguesDeliveryEstimate(1, jest.fn()))).toBe(false);
    expect(send).not.toHaveBeenCalled();
  });
});

describe('an order', () => {
  // The amounts are given freely and don't match the cart, so the assertions show that they are
  // passed on and not worked out again.
  const place = (callback?: jest.Mock) =>
    store.dispatch(
      createOrder(
        {
          cart_data: cart(),
          paymentType: 'SelfPayment',
          orderAmount: 250.1,
          orderWeight: 7.25,
          estimationCost: 40.2,
        },
        callback,
      ),
    );

  it('says what was bought, for how much and where it goes', async () => {
    add('laddoo', 2);
    add('fudge', 1);
    const send = answer('CreateOrderAPI', { success: true, data: { _id: 'order-1' } });
    const callback = jest.fn();
    await place(callback);
    expect(callback).toHaveBeenCalledWith(SUCCESS, expect.anything());
    expect(fields()[SELLER_CATALOG_ORDER_DATA]).toEqual({ _id: 'order-1' });
    // The settlement is goods plus delivery: 250.1 + 40.2 = 290.3.
    expect(send.mock.calls[0]).toMatchObject([
      {
        token: 'T',
        vendorId: 'asha',
        createdBy: 'meera',
        orderStatus: 'payment-completed',
        orderDeliveryMode: null,
        totalWeight: 7.25,
        shippingAmount: 40.2,
        settlementData: { amount: 290.3, status: 'pending' },
        cartItem: [
          { id: 'laddoo', quantity: { count: 2 }, price: '0.1' },
          { id: 'fudge', quantity: { count: 1 }, price: 80 },
        ],
        userAddress: { address_line1: 'Sundarpur', latitude: '28.4', addressType: 'HOME' },
      },
    ]);
  });

  it('is not made twice when its reply is lost', async () => {
    add('fudge', 1);
    // Matches what place() sends in shop, buyer, payment, charge and address; only id, age and
    // count vary.
    const order = (_id: string, age: number, count = 1) => ({
      _id,
      vendorId: { _id: 'asha' },
      orderPaymentMode: 'SelfPayment',
      buyerPhoneNumber: '50',
      shippingAmount: 40.2,
      userAddress: { address_line1: 'Sundarpur', address_line2: 'Mint Lane' },
      cartItem: [{ id: { _id: 'fudge' }, quantity: { count } }],
      createdAt: new Date(Date.now() - age).toISOString(),
    });
    // Near misses: one has 2 fudges where 1 was ordered, the other is a week old. Neither may be
    // taken for the lost order.
    const others = [order('other goods', 0, 2), order('last week', 7 * 24 * 3600_000)];
    answer('CreateOrderAPI', new Error('Network request failed'));
    answer('GetOrders', { data: { docs: [...others, order('made', 100)] } });
    await place();
    expect(fields()[SELLER_CATALOG_ORDER_DATA]).toMatchObject({ _id: 'made' });

    // The listing offers the same 'made' again, which already belongs to the first order, so the
    // second attempt has to report an error.
    answer('CreateOrderAPI', new Error('Network request failed'));
    answer('GetOrders', { data: { docs: [...others, order('made', 200)] } });
    const callback = jest.fn();
    await place(callback);
    expect(callback).toHaveBeenCalledWith(ERROR, expect.anything());
  });
});
