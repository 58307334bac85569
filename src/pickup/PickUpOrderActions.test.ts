/*
 * Runs the actions of the pick-up form on a fresh store with a mocked API. Each test fills the
 * form, sets the replies with `answer`, dispatches an action and then looks at the slice. The
 * outer setup signs in a buyer and picks a shop before the nested setup and the test add to the
 * form.
 */
import { AppConstants } from '@/model/constants';
import { answer } from '@/orders/orders.testing';
import {
  updateUserPickUpOrderUIConstraints,
  updateUserUIConstraints,
  userPickUpOrderSlice,
  type UserPickUpOrderState,
} from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';

import { createOrder, getUserSavedAddress, userPickUpDeliveryEstimate } from './PickUpOrderActions';

// Jest lifts these mocks above the imports, so the actions get them although they are imported
// further up. The device id stays asynchronous, since the actions await it.
jest.mock('@/platform/device/deviceId', () => ({ deviceId: async () => 'device' }));
jest.mock('@/services/api');

const {
  USER_PICK_UP_ORDER_DATA: ORDER,
  USER_PICK_UP_ORDER_DROP_ADDRESS: DROP,
  USER_PICK_UP_ORDER_ESTIMATE_DELIVERY_COST: ESTIMATE,
  USER_PICK_UP_ORDER_REQUEST_STATUS: STATUS,
  USER_PICK_UP_ORDER_WEIGHT: WEIGHT,
} = AppConstants;

/**
 * Has both coordinates, without which no estimate is asked for.
 */
const HOME = { zipcode: 122592, city: 'Sundarpur', region: { latitude: 28.4, longitude: 76.8 } };

/**
 * Replaced before each test. `form` reads the store at the time of the call, so it has to be
 * called again after a dispatch.
 */
let store: ToviStore;
const form = () => userPickUpOrderSlice.read(store.getState());
const fill = (changes: Partial<UserPickUpOrderState>) =>
  store.dispatch(updateUserPickUpOrderUIConstraints(changes));

// `createOrder` takes the buyer's id, name and phone from the one record and `vendorId` from the
// other, so both must be there first.
beforeEach(() => {
  store = createToviStore();
  const buyer = { _id: 'meera', token: 'T', name: 'Meera', mobile: '50' };
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: buyer }));
  fill({ shop: { _id: 'asha' } });
});

test.each([
  ['the first saved one that is still there', {}, 'b'],
  ['the one that the buyer chose meanwhile', { zipcode: 1, _id: 'chosen' }, 'chosen'],
])('the drop address is %s', async (_, chosen, expected) => {
  const [gone, kept] = [{ _id: 'a', status: 'Delete' }, { _id: 'b' }];
  answer('GetAddressApi', { data: [gone, kept] });
  // The request is started without waiting, then the buyer chooses, and only then is the reply
  // awaited. The action therefore has to look at the drop address as it is when the reply comes.
  // An empty choice gives way to `b`, the first address not marked as deleted; a made one stays,
  // though it is not in the reply.
  const loading = store.dispatch(getUserSavedAddress());
  fill({ [DROP]: chosen });
  await loading;
  expect(form()[DROP]).toHaveProperty('_id', expected);
  expect(form()[AppConstants.USER_PICK_UP_ORDER_USER_ADDRESS]).toEqual([kept]);
});

// The chosen address and the loaded one share the id `home` but differ in their line. The choice
// stands, with the newer text.
test('the drop address is as the address book has it by now', async () => {
  fill({ [DROP]: { ...HOME, _id: 'home', address_line1: 'Flat 4' } as typeof HOME });
  answer('GetAddressApi', { data: [{ ...HOME, _id: 'home', address_line1: 'Flat 9' }] });
  await store.dispatch(getUserSavedAddress());
  expect(form()[DROP]).toMatchObject({ address_line1: 'Flat 9' });
});

describe('an estimate', () => {
  // Gives back the mock of the service, so that a test can also check that it was not called.
  const estimate = async (data: object, message?: string) => {
    const send = answer('offlineOrderToviDeliveryStatus', { success: true, message, data });
    await store.dispatch(userPickUpDeliveryEstimate());
    return send;
  };
  // The least that counts as a price: a successful reply without `toviDelivery` is treated as a
  // failure.
  const priced = { toviDelivery: true, price: 85 };

  beforeEach(() => fill({ [DROP]: HOME, [WEIGHT]: 6 }));

  // A plain price is held and the status returns to "empty". A price beyond the free distance is
  // held too, with a status that says so. A refusal holds nothing and is an error, even though it
  // carries the same flag.
  it.each([
    [priced, priced, 'empty'],
    [{ ...priced, freeDeliveryUnavailable: true }, expect.anything(), 'FreeDeliveryUnavailable'],
    [{ reason: 'Too far', freeDeliveryUnavailable: true }, undefined, 'error'],
  ])('of %j', async (data, held, status) => {
    await estimate(data);
    expect(form()[ESTIMATE]).toEqual(held);
    expect(form()[STATUS].status).toBe(status);
  });

  // No new estimate is asked for here; the change of the form alone must drop the old one.
  // Otherwise a weight of 15 could be ordered at the price for 6.
  it('ends with the weight or the address that it was made for', async () => {
    await estimate(priced);
    fill({ [WEIGHT]: 15 });
    expect(form()[ESTIMATE]).toBeUndefined();
  });

  // The address has a zipcode but no region, so the action stops before the request and only
  // resets the status.
  it('is not asked for to a place that no map has', async () => {
    fill({ [DROP]: { zipcode: 122592 } });
    expect(await estimate(priced)).not.toHaveBeenCalled();
    expect(form()[STATUS].status).toBe('empty');
  });
});

describe('an order', () => {
  const create = async (...replies: object[]) => {
    const send = answer('CreateOrderAPI', ...replies);
    // Address, weight and estimate go in with one change, because a later change of the weight
    // would drop the estimate again.
    fill({ [DROP]: HOME, [WEIGHT]: 6, [ESTIMATE]: { price: '85', discountOffered: 10 } });
    await store.dispatch(createOrder({ latitude: '28' }));
    return send;
  };
  const made = { _id: 'order-8' };

  // The shipping amount is the price less the discount, 85 - 10 = 75, while the actual one stays
  // the text "85". No coins are used, which is sent as the text "0". The address has neither a
  // first line nor a type, so the city and "HOME" stand in for them.
  it('names the shop, the buyer, the price and an address that couriers can find', async () => {
    const send = await create({ success: true, data: made });
    expect(send).toHaveBeenCalledWith(
      expect.objectContaining({
        vendorId: 'asha',
        createdBy: 'meera',
        buyerPhoneNumber: '50',
        orderStatus: 'drafted',
        shippingAmount: 75,
        actualShippingAmount: '85',
        coinAmount: '0',
        orderLocation: { latitude: '28' },
        userAddress: expect.objectContaining({
          address_line1: 'Sundarpur',
          addressType: 'HOME',
          latitude: 28.4,
        }) as object,
      }),
    );
    expect(form()[ORDER]).toBe(made);
  });

  // An order already in process is held like a new one and differs only in its status. A failure
  // leaves `null` in place of the order.
  it.each([
    [{ success: true, orderAlreadyInProcess: true, data: made }, 'OrderAlreadyExists', made],
    [{ success: false }, 'SERVERERROR', null],
  ])('that is answered with %j', async (reply, status, held) => {
    await create(reply);
    expect(form()[STATUS].status).toBe(status);
    expect(form()[ORDER]).toBe(held);
  });

  // The error comes as a resolved value and not as a rejection. It does not tell whether the order
  // was made, so the action has to look among the buyer's orders before it calls this a failure.
  it('whose reply is lost is looked for', async () => {
    const send = answer('CreateOrderAPI');
    send.mockResolvedValue(new Error('Network request failed'));
    fill({ [DROP]: HOME, [WEIGHT]: 6, [ESTIMATE]: { price: '85', discountOffered: 10 } });
    // Builds the stored order from what was last sent, with the shop as a record and the present
    // time as its creation. It has to be recognised beside `made`, which shares none of that.
    answer('GetOrders').mockImplementation(async () => {
      const [{ vendorId, ...order }] = send.mock.lastCall as [{ vendorId: string }];
      const createdAt = new Date().toISOString();
      const stored = { ...order, _id: 'order-9', vendorId: { _id: vendorId }, createdAt };
      return { data: { docs: [made, stored] } };
    });
    await store.dispatch(createOrder({}));
    expect(form()[STATUS].status).toBe('success');
    expect(form()[ORDER]).toMatchObject({ _id: 'order-9' });
  });
});
