/*
 * Drives the thunks for a single order and the paged order list through a store, with the API
 * service mocked. A test prepares replies with `answer`, dispatches a thunk, then compares the
 * arguments sent, the value given back and the fields of the slice. The thunks take the chosen
 * order and its version from the store and not from arguments, which is why an order is chosen
 * before anything else. That version also picks between endpoints with and without `V2`, so a
 * reply has to be prepared under the name that fits the chosen order.
 */
import { AppConstants } from '@/model/constants';
import type { ONDCSellerOrder } from '@/model/records/ondcOrders';
import { answer, sellerStore } from '@/orders/orders.testing';
import { ApiService } from '@/services/api';
import { ondcOrdersSlice, updateOrdersONDCUIConstraints } from '@/state/slices';
import type { ToviStore } from '@/state/store';

import {
  chooseONDCOrder,
  getSingleONDCOrderDetails,
  initLogisticPartner,
  partialCancelOrder,
  pickUpONDCOrder,
  searchLogisticPartner,
  updateONDCDeliveryStatus,
  updateONDCOrderStatus,
} from './ONDCOrderActions';
import { ondcOrders } from './orderList';

// Jest lifts this call above the imports, so the actions and the list already get the mocked
// service when their modules load.
jest.mock('@/services/api');

const {
  ORDERS_ONDC_ORDER_DELIVERY_IMAGE: PHOTO,
  ORDERS_ONDC_REQUEST_STATUS: STATUS,
  ORDERS_ONDC_SINGLE_ORDER_DETAILS: DETAILS,
  ORDERS_ONDC_TOTAL_PAGES: PAGES,
} = AppConstants;

/**
 * The default version is the one that `serviceFor` sends to the `V2` endpoints, so tests that
 * don't name a version prepare replies for those.
 */
const order = (_id: string, core_version = '1.2.0'): ONDCSellerOrder => ({
  _id,
  context: { core_version },
});

let store: ToviStore;
/**
 * Reads the store anew at each call, so it has to be called after the dispatch whose effect is
 * checked; a result kept from before would not change.
 */
const fields = () => ondcOrdersSlice.read(store.getState());

beforeEach(() => {
  store = sellerStore();
  store.dispatch(chooseONDCOrder(order('one')));
});

// The version is compared as a whole string: '1.2' and '1.2.0 ' with its trailing space both miss
// '1.2.0' and go to the endpoint without `V2`.
test.each([
  ['1.2.0', 'updateONDCStatusApiV2'],
  ['1.2', 'updateONDCStatusApi'],
  ['1.2.0 ', 'updateONDCStatusApi'],
] as const)('an order of version "%s" is accepted by %s', async (version, endpoint) => {
  store.dispatch(chooseONDCOrder(order('two', version)));
  // Both endpoints are prepared first and the expected one then gets the successful reply, so an
  // order sent the other way would leave `send` without its call.
  answer('updateONDCStatusApi');
  answer('updateONDCStatusApiV2');
  const send = answer(endpoint, { success: true });
  expect(await store.dispatch(updateONDCOrderStatus(false))).toBeDefined();
  const status = { ondcOrderStatus: 'Accepted', orderStatus: 'Accepted' };
  expect(send).toHaveBeenCalledWith({ token: 'T', _id: 'two', ...status });
});

test('the details and the photo of an order that was left for another one are dropped', async () => {
  // A promise runs its executor at once, so `arrive` is set as soon as the mock is prepared. The
  // compiler can't see that, hence the `!`.
  let arrive!: (reply: object) => void;
  const read = ApiService.GetSingleONDCOrderApiV2 as unknown as jest.Mock;
  // The reply is held back until `arrive` is called, which leaves time to choose another order
  // while the first read is still on its way.
  read.mockReset().mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  const first = store.dispatch(getSingleONDCOrderDetails());
  store.dispatch(updateOrdersONDCUIConstraints({ [PHOTO]: 'proof.jpg' }));
  store.dispatch(chooseONDCOrder(order('two')));
  // The reply for order 'one' comes in when 'two' is already chosen. Were it written, the seller
  // would see the details of one order under the id of another.
  arrive({ data: { otherData: { orderId: 'FIRST' } } });
  await first;
  expect(fields()).toMatchObject({
    [AppConstants.ORDERS_ONDC_ORDER_ID]: 'two',
    [AppConstants.ORDERS_ONDC_ORDER_DETAILS_LOADING]: false,
    [DETAILS]: {},
    [PHOTO]: '',
  });

  // A second read has to work after the dropped one: leaving an order discards its own late reply
  // but must not block reads for the next order.
  read.mockResolvedValueOnce({ data: { otherData: { orderId: 'SECOND' }, itemRes: [] } });
  await store.dispatch(getSingleONDCOrderDetails());
  expect(fields()[DETAILS].orderId).toBe('SECOND');
});

// The first case carries both flags, which fixes their order: `success` is looked at before
// `insufficientWalletBalance`, and that flag counts for a reply without success.
test.each([
  ['a started pick-up', { success: true, insufficientWalletBalance: true }, 'ORDERPICKEDUP'],
  ['an empty wallet', { success: false, insufficientWalletBalance: true }, 'empty'],
  ['a refusal', { success: false, message: 'Too late.' }, 'PICKUPREJECTED'],
])('%s is told as such', async (_, reply, status) => {
  answer('pickUpONDCOrderApiV2', reply);
  await store.dispatch(pickUpONDCOrder());
  expect(fields()).toMatchObject({
    [STATUS]: { status },
    [AppConstants.ORDERS_ONDC_PICK_UP_LOADING]: false,
  });
});

test('one spelling of success is as good as the other', async () => {
  // The reply has the key `sucess`, and the action must still give a defined result. No reason is
  // passed along with the status, so an empty text is expected in the call.
  const send = answer('updateONDCDeliveryStatusApiV2', { sucess: true });
  expect(await store.dispatch(updateONDCDeliveryStatus(true, 'RTO-Initiated'))).toBeDefined();
  expect(send).toHaveBeenCalledWith(expect.objectContaining({ rtoInitiatedReason: '' }));
});

// The error page has a `status` of 502, which is truthy, so a mere truth check would take it for a
// partner. It and a lost connection end in the general message, while a refusal keeps its own
// words.
test.each([
  ['an error page', { status: 502, json: () => undefined }, 'Please try again'],
  ['a lost connection', new Error('Failed to fetch'), 'Please try again'],
  ['a refusal', { status: false, message: 'Nobody delivers there.' }, 'Nobody delivers there.'],
])('%s is no partner, and books none', async (_, reply, message) => {
  answer('GetSingleONDCOrderApiV2', { data: { otherData: {} } });
  answer('searchLogisticsAPI', reply);
  answer('initLogisticsAPI', reply);
  const refusal = { status: false, message };
  expect(await store.dispatch(searchLogisticPartner())).toMatchObject(refusal);
  expect(await store.dispatch(initLogisticPartner())).toMatchObject(refusal);
});

test('the network is not asked about orders of other versions, and the seller hears why', async () => {
  // Version '1.2' fails `hasNetworkPartners`, so the search must end before any call and still
  // give back a refusal with a message to show.
  store.dispatch(chooseONDCOrder(order('two', '1.2')));
  const search = answer('searchLogisticsAPI');
  const { status, message } = await store.dispatch(searchLogisticPartner());
  expect(search).not.toHaveBeenCalled();
  expect([status, Boolean(message)]).toEqual([false, true]);
});

test('products whose cancellation was not confirmed are not cancelled twice', async () => {
  const line = (count: number) => ({ itemId: 'tea', quantity: { count }, tags: '' });
  store.dispatch(
    updateOrdersONDCUIConstraints({
      [AppConstants.ORDERS_ONDC_SINGLE_ORDER_DATA]: [line(5)],
      [AppConstants.ORDERS_ONDC_PARTIAL_CANCEL_ITEMS]: [
        {
          id: 'tea',
          quantity: { count: 2 },
          tags: {
            update_type: '',
            reason_code: '',
            ttl_approval: '',
            ttl_reverseqc: '',
            image: '',
          },
        },
      ],
    }),
  );
  // The order has 5 of the item and 2 are to be cancelled. The second reading says 3, which is 5 -
  // 2: the server did cancel them although its reply was lost.
  const details = (count: number) => ({ data: { otherData: {}, itemRes: [line(count)] } });
  answer('GetSingleONDCOrderApiV2', details(5), details(3));
  const cancel = answer('partialCancleONDCOrderApiV2', new Error('lost'));
  // The lost reply leaves the first attempt without a result. The second finds the cancellation
  // already done in the order and succeeds without sending it again, so one call is counted over
  // both attempts.
  expect(await store.dispatch(partialCancelOrder())).toBeUndefined();
  expect(await store.dispatch(partialCancelOrder())).toBeDefined();
  expect(cancel).toHaveBeenCalledTimes(1);
});

test('the list and the overdue list have 20 orders a page, and share neither status nor counts', async () => {
  // Tab 2 stands for 'Created' in the list's table of statuses, which is the text expected in the
  // call below.
  store.dispatch(updateOrdersONDCUIConstraints({ [AppConstants.ORDERS_ONDC_STATUS]: 2 }));
  const page = (count: number, more = {}) => ({ success: true, data: { count, ...more } });
  const list = answer('GetONDCOrdersApi', page(45, { toggleCount: { totalCount: 45 } }));
  await store.dispatch(ondcOrders.load());
  expect(list).toHaveBeenCalledWith(expect.objectContaining({ status: 'Created', page: 1 }));
  // 45 orders at 20 a page fill two pages and begin a third; the overdue list further down has 40,
  // which fill exactly two.
  expect(fields()[PAGES]).toBe(3);

  const overdue = answer('getOverdueOrdersApi', page(40));
  await store.dispatch(ondcOrders.load(true));
  // Searching the text of the whole call catches the word as a key or inside a value. A key
  // holding `undefined` would not show, since JSON leaves it out.
  expect(JSON.stringify(overdue.mock.calls)).not.toContain('status');
  expect(fields()).toMatchObject({
    [PAGES]: 2,
    [AppConstants.ORDERS_ONDC_ORDERS_COUNT]: { totalCount: 45 },
    [AppConstants.ORDERS_ONDC_OVERDUE_COUNT]: 40,
  });

  // This reply has no `toggleCount`, so the counts of the tabs are emptied, while the overdue
  // count of 40 stays because a load of the normal list doesn't write it.
  answer('GetONDCOrdersApi', page(3));
  await store.dispatch(ondcOrders.load());
  expect(fields()).toMatchObject({
    [AppConstants.ORDERS_ONDC_ORDERS_COUNT]: {},
    [AppConstants.ORDERS_ONDC_OVERDUE_COUNT]: 40,
  });
});
