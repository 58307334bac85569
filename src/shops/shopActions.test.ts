/*
 * Runs the shop thunks on a real store with the API mocked, and checks what was sent, what the
 * slices hold and what callbacks were told. A test queues its replies by endpoint name,
 * dispatches, then reads the results. The store is new for each test, but the mocks and the module
 * state of the actions live on, so replies are queued afresh and started work is awaited. Several
 * replies miss a success by their sentence alone, as the actions compare it with `Successes`.
 */
import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { StoreListItem } from '@/model/records/shops';
import { NoAnswer } from '@/platform/network/inTime';
import { ApiService } from '@/services/api';
import {
  agentSlice,
  searchSlice,
  shopAddressSlice,
  shoppingSlice,
  updateDeviceUIConstraints,
  updateSearchAddressUIConstraints,
  updateSearchUIConstraints,
  updateShopAddressUIConstraints,
  updateShoppingUIConstraints,
  updateUserUIConstraints,
} from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';

import { addToFavoriteAgent, getFavoriteAgents } from './AgentActions';
import { getCategoryList, getShopCategoryList } from './categories/CategoryActions';
import { AddReview, delete_review, GetVendorReviews, shopReviews } from './reviews/ReviewActions';
import { GetAddressFromIP } from './ShopAddressActions';
import { toggleFavourite } from './search/SearchActions';
import { getAgentActiveList, getVendorDetails } from './ShopDetailActions';
import { getFavouriteSellers, getVendorNearMeList, nearbyShops } from './ShopListActions';

// Reports a connection whatever the machine that runs the tests has.
jest.mock('@/platform/network/network', () => ({ isConnected: () => Promise.resolve(true) }));
jest.mock('@/services/api');

type Endpoint = keyof typeof ApiService;
/**
 * The module mock swaps the functions but not their types, hence the cast by way of `unknown`.
 */
const endpoint = (name: Endpoint) => ApiService[name] as unknown as jest.Mock;
/**
 * The reset drops calls and unused replies left by an earlier test. Replies are handed out in
 * order, one to a call; a call beyond them gets undefined instead of a promise.
 */
const answer = (name: Endpoint, ...replies: object[]) => {
  const mock = endpoint(name).mockReset();
  replies.forEach((reply) => mock.mockResolvedValueOnce(reply));
  return mock;
};

const device = { latitude: 19.1, longitude: 72.9, latitudeDelta: 1, longitudeDelta: 1 };

let store: ToviStore;
const shopping = () => shoppingSlice.read(store.getState());

// `meera` is the id that requests carry as `userId` unless signing in was skipped.
beforeEach(() => {
  store = createToviStore();
  const account: LoginRecord = { _id: 'meera', token: 'T' };
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: account }));
});

/**
 * Gives the device a position. Tests that leave this out run with no known place.
 */
const locate = () =>
  store.dispatch(
    updateSearchAddressUIConstraints({ [AppConstants.SEARCH_USER_CURRENT_REGION]: device }),
  );

describe('shops near the buyer', () => {
  const found = (...ids: string[]) => ({
    statusCode: 200,
    data: { vendorList: ids.map((id) => ({ id })), totalCount: 3 },
  });

  it('are asked for by the chosen place, else the device, else not at all', async () => {
    // Two replies serve three dispatches: the first one has no position and must send nothing, so
    // `a` answers for the device's place and `b` for the chosen one.
    const send = answer('VendorNearMeListApi', found('a'), found('b'));
    await store.dispatch(getVendorNearMeList());
    expect(send).not.toHaveBeenCalled();

    locate();
    await store.dispatch(getVendorNearMeList());
    expect(send).toHaveBeenLastCalledWith(
      expect.objectContaining({ latitude: 19.1, longitude: 72.9, userId: 'meera', page: 1 }),
    );

    // Half a position must not be mixed with the device's.
    const chosen = (longitude: number) =>
      store.dispatch(
        updateShopAddressUIConstraints({
          [AppConstants.SHOP_ADDRESS_REGION]: { ...device, latitude: 28, longitude },
        }),
      );
    chosen(76);
    // The account stays in the store, so the missing `userId` below shows that the guest flag
    // outranks it.
    store.dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_IS_LOGIN_SKIPPED]: true }));
    await store.dispatch(getVendorNearMeList());
    // Both numbers must come from the chosen place: 28 with the device's 72.9 would be a spot
    // nobody picked. The `userId` key itself has to be absent, as a key holding undefined would
    // fail the last check.
    const [body] = send.mock.lastCall as [object];
    expect(body).toMatchObject({ latitude: 28, longitude: 76 });
    expect(body).not.toHaveProperty('userId');
  });

  it('stay when there is no further page, and go when there are none any more', async () => {
    locate();
    const none = { message: 'No list has been found.' };
    // The same refusal comes twice but means two things: as an answer to `loadMore` it ends the
    // list and `a` stays, as an answer to a fresh `load` it says that no shops are left and the
    // rows go.
    answer('VendorNearMeListApi', found('a'), none, none);
    const shown = () => nearbyShops.view(store.getState()).rows;
    await store.dispatch(nearbyShops.load());
    await store.dispatch(nearbyShops.loadMore());
    expect(shown()).toEqual([{ id: 'a' }]);
    await store.dispatch(nearbyShops.load());
    expect(shown()).toEqual([]);
  });
});

// `locate` is left out on purpose: unlike the shops nearby, this request must go out without a
// position.
it('lists favourites also for a buyer whose position is not known', async () => {
  const docs = [{ _id: 'asha' }];
  answer('FavouriteSellerGetApi', { message: 'Fav shop list.', data: { docs, totalPages: 1 } });
  await store.dispatch(getFavouriteSellers());
  expect(shopping()[AppConstants.SELLER_FAVORITE_DATA]).toEqual(docs);
});

it('offers the categories that have a title, and all of them to a filter', async () => {
  // The second category has no title and is dropped from both lists. The filter's list gains "All"
  // with an empty value in front, while the list for adding a store has neither that entry nor the
  // icons.
  const reply = { success: true, categories: [{ title: 'Fashion', icon: 'f.png' }, { icon: 'x' }] };
  answer('GetShopCategoryListAPI', reply);
  answer('GetCategoryListAPI', reply);
  await store.dispatch(getShopCategoryList());
  await store.dispatch(getCategoryList());
  expect(shopping()).toMatchObject({
    [AppConstants.SHOPPING_CATEGORY_DATA]: [
      { label: 'All', value: '', icon: '' },
      { label: 'Fashion', value: 'Fashion', icon: 'f.png' },
    ],
    [AppConstants.SHOPPING_ADD_STORE_CATEGORY_DATA]: [{ label: 'Fashion', value: 'Fashion' }],
  });
});

// A city that bears its region's name is written once: Delhi in Delhi gives "Delhi", and with the
// country "Delhi India". The position arrives as strings and must be stored as numbers, '18.5' as
// 18.5.
it.each([
  [{ city: 'Pune', region: 'Maharashtra', country_name: 'India' }, 'Pune Maharashtra'],
  [{ city: 'Delhi', region: 'Delhi', country_name: 'India' }, 'Delhi'],
])('names the place of an internet address: %j', async (place, title) => {
  answer('IPAddressApi', { latitude: '18.5', longitude: '73.8', ...place });
  await store.dispatch(GetAddressFromIP());
  expect(shopAddressSlice.read(store.getState())).toMatchObject({
    [AppConstants.SHOP_ADDRESS_REGION]: { latitude: 18.5, longitude: 73.8 },
    [AppConstants.SHOP_ADDRESS_TITLE]: title,
    [AppConstants.SHOP_ADDRESS_DETAILS]: `${title} India`,
  });
});

it("shows a shop's page only for the sentence of a success", async () => {
  const callback = jest.fn();
  const shopDetails = { _id: 'asha' };
  // The second sentence lacks its full stop and so counts as a failure. The details are then
  // emptied, so the shop loaded before does not stay on show, and the callback hears of both
  // outcomes.
  answer(
    'VendorDetailsApiById',
    { responseBody: { message: 'Profile details.', data: { shopDetails } } },
    { responseBody: { message: 'Profile details' } },
  );
  await store.dispatch(getVendorDetails('asha', callback));
  expect(shopping()[AppConstants.SHOPPING_VENDOR_DETAILS]).toEqual({ shopDetails });
  await store.dispatch(getVendorDetails('asha', callback));
  expect(shopping()[AppConstants.SHOPPING_VENDOR_DETAILS]).toEqual({});
  expect(callback.mock.calls.map(([outcome]) => outcome as string)).toEqual(['success', 'error']);
});

it('calls back with the call-takers of the shop that was asked for last', async () => {
  const callback = jest.fn();
  const data = [{ _id: 'kusum' }];
  // Held back so that the first shop's answer can arrive after the second's. The promise's
  // executor runs at once, so the variable is set before the first dispatch.
  let answerFirst!: (reply: object) => void;
  endpoint('GetActiveAgentsList')
    .mockReset()
    .mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)))
    .mockResolvedValueOnce({ message: 'Agents details getting successfully.', data })
    .mockResolvedValueOnce({ message: 'Closed' });

  const first = store.dispatch(getAgentActiveList('asha', callback));
  await store.dispatch(getAgentActiveList('gopal', callback));
  // This is a valid success, but for a shop that is no longer the one asked for. Its empty list
  // must neither reach the callback nor replace `kusum`.
  answerFirst({ message: 'Agents details getting successfully.', data: [] });
  await first;
  await store.dispatch(getAgentActiveList('nazneen', callback));

  // One call out of three requests: the first answer came too late, and "Closed" is no success.
  // That refusal shows up as a status in the shopping slice and leaves the agents' list as it was.
  expect(callback.mock.calls).toEqual([['success', data]]);
  expect(agentSlice.read(store.getState())).toEqual({
    [AppConstants.SHOPPING_VENDOR_AGENTS_LIST]: data,
  });
  expect(shopping()).toMatchObject({
    [AppConstants.SHOPPING_AGENT_REQUEST_LOADING]: '',
    [AppConstants.SHOPPING_REQUEST_STATUS]: { status: 'error', message: 'Closed' },
  });
});

it('asks for the pages 0, 2 and 3 of the reviews, until one is empty', async () => {
  const page = (...ids: string[]) => ({
    message: 'Reviews find successfully!',
    data: ids.map((_id) => ({ _id })),
  });
  const send = answer('GetReviewApi', page('a'), page('b'), page());
  await store.dispatch(GetVendorReviews('asha'));
  // One `loadMore` more than there are pages: page 2 brings `b`, page 3 is empty and clears the
  // flag for more, and the third call must send nothing.
  for (let times = 0; times < 3; times += 1) await store.dispatch(shopReviews.loadMore());
  expect(send.mock.calls.map(([{ page }]: [{ page: number }]) => page)).toEqual([0, 2, 3]);
  expect(shopping()).toMatchObject({
    [AppConstants.SHOPPING_VENDOR_REVIEWS]: [{ _id: 'a' }, { _id: 'b' }],
    [AppConstants.SHOPPING_VENDOR_HAS_MORE_REVIEW]: false,
  });
});

it('takes a sentence without its full stop for a failure', async () => {
  // The sentence of a success ends in a full stop; here that one character is missing.
  answer('AddReviewApi', { message: 'review created successfully' });
  await store.dispatch(AddReview('Good', 5, 'asha', 'vendor'));
  const { [AppConstants.SHOPPING_VENDOR_ADD_REVIEW_STATUS]: status } = agentSlice.read(
    store.getState(),
  );
  expect(status?.status).toBe('error');
});

it('looks for a deleted review at its own shop when the reply is lost', async () => {
  const show = (_id: string) =>
    store.dispatch(
      updateShoppingUIConstraints({
        [AppConstants.SHOPPING_VENDOR_DETAILS]: { shopDetails: { _id } },
      }),
    );
  // The shop on show changes from `asha` to `gopal` while the deletion is under way. The lookup
  // after the lost reply must still ask `asha`, so the shop has to be remembered from before the
  // wait.
  show('asha');
  let fail!: (error: Error) => void;
  endpoint('RemoveReviewApi').mockReturnValueOnce(new Promise((_, reject) => (fail = reject)));
  // The review is still listed when looked for, and the deletion resolves to undefined.
  const look = answer('GetReviewApi', { data: [{ _id: 'review' }] });
  const deletion = store.dispatch(delete_review('review'));
  show('gopal');
  fail(new NoAnswer());
  expect(await deletion).toBeUndefined();
  expect(look).toHaveBeenCalledWith(expect.objectContaining({ vendorId: 'asha' }));
});

it("tells a heart's owner of both outcomes", async () => {
  const callback = jest.fn();
  answer('AddFavSeller', { message: 'Shop added to your fav list.' }, { message: 'Try later' });
  await store.dispatch(addToFavoriteAgent('asha', callback));
  await store.dispatch(addToFavoriteAgent('asha', callback));
  expect(callback.mock.calls.map(([outcome]) => outcome as string)).toEqual(['success', 'error']);
  // The loading flag must fall after a failure too, and the status is that of the later press.
  expect(agentSlice.read(store.getState())).toMatchObject({
    [AppConstants.AGENT_ADD_TO_FAVORITE_REQUEST_LOADING]: false,
    [AppConstants.AGENT_DETAIL_REQUEST_STATUS]: { status: 'error', message: 'Try later' },
  });
});

it('sends the presses on a heart one by one, and ends as the server has it', async () => {
  const gopal = { id: 'gopal' } as StoreListItem;
  const isFilled = () => searchSlice.read(store.getState())[AppConstants.SEARCH_SHOPS_DATA];
  store.dispatch(updateSearchUIConstraints({ [AppConstants.SEARCH_SHOPS_DATA]: [gopal] }));
  // The add succeeds and the removal is refused, so the server ends with the shop as a favourite.
  answer('AddFavSeller', { message: 'Shop added to your fav list.' });
  const remove = answer('DeleteAddedFavSeller', { message: 'Try later' });

  const saved = store.dispatch(toggleFavourite(gopal));
  expect(isFilled()).toMatchObject([{ isFavorite: true }]);
  // Pressed while the add is still being saved. The card would by now hold the turned record,
  // hence `isFavorite: true`. This call just notes the new wish and turns the heart; the loop of
  // the first call sends the removal.
  void store.dispatch(toggleFavourite({ ...gopal, isFavorite: true }));
  expect(isFilled()).toMatchObject([{ isFavorite: false }]);
  expect(remove).not.toHaveBeenCalled();
  // The add made `saved` true while false was wanted, so the loop tried the removal once, failed
  // and turned the heart back to filled. Waiting also lets the thunk delete its entry for `gopal`,
  // which is kept outside the store.
  await saved;
  expect(remove).toHaveBeenCalledTimes(1);
  expect(isFilled()).toMatchObject([{ isFavorite: true }]);
});

it('leaves out favourites that name no shop', async () => {
  // The second record has no `shopId`, so no shop could be opened or matched by it.
  const docs = [{ _id: '1', shopId: 'asha' }, { _id: '2' }];
  answer('FavoriteSellerGet', { message: 'Fav shop list.', data: { docs, totalPages: 1 } });
  await store.dispatch(getFavoriteAgents());
  expect(agentSlice.read(store.getState())[AppConstants.AGENT_FAVORITE_DATA]).toEqual([docs[0]]);
});
