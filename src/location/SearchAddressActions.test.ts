/*
 * Runs the place search thunks on a new store, with the position mocked and the maps calls spied
 * on. Answers are kept as resolvers, so a test can release them late or in the wrong order and see
 * which one still reaches the callback or the slice. Callbacks are mostly checked by their whole
 * list of calls, so an extra telling fails as well as a missing one.
 */
import { AppConstants } from '@/model/constants';
import type { PlaceResult } from '@/model/records/locations';
import { getPosition, PositionError } from '@/platform/device/position';
import { ApiService } from '@/services/api';
import { searchAddressSlice, updateShopAddressUIConstraints } from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';

import { DEFAULT_REGION } from './regions';
import {
  clearAutoComplete,
  dropPlaceLookups,
  getAutoCompleteApi,
  getCurrentLocation,
  getPlaceDetail,
  getUserCurrentLocation,
  getUserGeoLocation,
} from './SearchAddressActions';

// PositionError comes from the types module, so the refusal below is built from the real class.
jest.mock('@/platform/device/position', () => ({
  ...jest.requireActual<object>('@/platform/device/position.types'),
  getPosition: jest.fn(),
}));

const HERE = { latitude: 28.43, longitude: 76.85 };

/**
 * The empty list of parts matters: a place with it is accepted, while the table below expects an
 * error for one without the field.
 */
const place = (name: string): PlaceResult => ({ name, address_components: [] });

/** Answers of the maps service that come when the test says so. */
function answersLater(method: 'GetLocationDetail' | 'GetAutocomplete') {
  // One resolver is added for each call, in the order of sending, so `answers[0]` belongs to the
  // first request.
  const answers: ((reply: object) => void)[] = [];
  jest
    .spyOn(ApiService, method)
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  return answers;
}

/**
 * A timer fires after the waiting promise steps have run. Under fake timers it would not fire by
 * itself, so real ones must be back before this is awaited.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

let store: ToviStore;
beforeEach(() => {
  store = createToviStore();
  jest.mocked(getPosition).mockResolvedValue(HERE);
});

const search = () => searchAddressSlice.read(store.getState());

test('only the place that was asked for last is told, whatever order the answers come in', async () => {
  const answers = answersLater('GetLocationDetail');
  const detail = jest
    .spyOn(ApiService, 'GetAutocompleteAddressDetail')
    .mockResolvedValue({ data: { result: place('chosen') } });
  const told = jest.fn();
  // The callbacks get different numbers of arguments, with the place last, so only the status and
  // the last one are kept.
  const tell = (status: string, ...found: unknown[]) => void told(status, found.at(-1));

  void store.dispatch(getUserCurrentLocation(tell));
  // The position must resolve first, or the request would not yet be sent and its resolver would
  // be missing from `answers`.
  await settle();
  void store.dispatch(getUserGeoLocation(28.4, 76.8, tell));
  await settle();
  // The second look-up has already ended the loading of the first, although neither has been
  // answered.
  expect(search()).toMatchObject({
    [AppConstants.SEARCH_ADDRESS_CURRENT_LOCATION_LOADING]: false,
    [AppConstants.SEARCH_ADDRESS_LOADER]: true,
  });

  await store.dispatch(getPlaceDetail('place-1', tell));
  // Both older look-ups are answered after the chosen place was told, and neither may add a call.
  answers.forEach((answer) => answer({ data: [place('late')] }));
  await settle();
  expect(detail).toHaveBeenCalledWith(expect.objectContaining({ placeId: 'place-1' }));
  expect(told.mock.calls).toEqual([['success', place('chosen')]]);
  expect(search()[AppConstants.SEARCH_ADDRESS_LOADER]).toBe(false);
});

test('a place that was chosen without a look-up stays, too', async () => {
  const [answers, told] = [answersLater('GetLocationDetail'), jest.fn()];
  void store.dispatch(getUserGeoLocation(28.4, 76.8, told));
  await settle();
  store.dispatch(dropPlaceLookups());
  // The loader goes off at once, without waiting for the answer that is now of no use.
  expect(search()[AppConstants.SEARCH_ADDRESS_LOADER]).toBe(false);
  answers[0]!({ data: [place('late')] });
  await settle();
  expect(told).not.toHaveBeenCalled();
});

test.each([
  ['a list', { data: [place('Mint Lane')] }, 'success'],
  ['a list among the results', { data: { results: [place('Mint Lane')] } }, 'success'],
  ['an empty list', { data: { results: [] } }, 'error'],
  ['a place without parts', { data: [{ name: 'Mint Lane' }] }, 'error'],
  ['a refusal', { message: 'Please login to continue.' }, 'error'],
])('%s as the answer for a point', async (_, reply, status) => {
  const send = jest.spyOn(ApiService, 'GetLocationDetail').mockResolvedValue(reply);
  const told = jest.fn();
  await store.dispatch(getUserGeoLocation(0, 76.85, told));
  // The numbers are sent and told as strings. Latitude 0 is a real point and must not be taken for
  // a missing one.
  const point = { latitude: '0', longitude: '76.85' };
  expect(send).toHaveBeenCalledWith(expect.objectContaining(point));
  expect(told.mock.calls).toEqual([
    status === 'success' ? [status, point, place('Mint Lane')] : [status, null, null],
  ]);
});

test('a refused position ends the search for the own place', async () => {
  jest.mocked(getPosition).mockRejectedValue(new PositionError('refused', 'No'));
  const told = jest.fn();
  await store.dispatch(getUserCurrentLocation(told));
  await store.dispatch(getCurrentLocation(told));
  // The two thunks tell a failure in different shapes, with two nulls and with one.
  expect(told.mock.calls).toEqual([
    ['error', null, null],
    ['error', null],
  ]);
  expect(search()).toMatchObject({
    [AppConstants.SEARCH_ADDRESS_CURRENT_LOCATION_LOADING]: false,
    [AppConstants.SEARCH_USER_CURRENT_REGION]: undefined,
  });
});

test('nobody waits for a position while the browser still asks, and it is noted once it comes', async () => {
  jest.useFakeTimers();
  // The executor replaces this placeholder as soon as the promise is made.
  let answer = (_position: typeof HERE) => {};
  jest.mocked(getPosition).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const done = jest.fn();
  void store.dispatch(getCurrentLocation()).then(done);
  // The position is still open after these 3000 ms, so `done` shows that the thunk stopped
  // waiting. The answer given later is noted all the same.
  await jest.advanceTimersByTimeAsync(3000);
  expect(done).toHaveBeenCalled();
  jest.useRealTimers();
  answer(HERE);
  await settle();
  expect(search()).toMatchObject({ [AppConstants.SEARCH_USER_CURRENT_REGION]: HERE });
});

test('suggestions are those for the last text, and a cleared list stays empty', async () => {
  const answers = answersLater('GetAutocomplete');
  const names = () =>
    search()[AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_DATA]?.map(({ name }) => name);
  const found = (name: string) => ({ success: true, data: [place(name)] });

  void store.dispatch(getAutoCompleteApi('min'));
  void store.dispatch(getAutoCompleteApi('mint'));
  await settle();
  // The answers come in reverse: 'mint' first, then the older 'min', which must not replace the
  // list.
  answers[1]!(found('Mint Lane'));
  answers[0]!(found('Minister Road'));
  await settle();
  expect(names()).toEqual(['Mint Lane']);

  void store.dispatch(getAutoCompleteApi('mint l'));
  await settle();
  // Clearing also outdates the request for 'mint l', so its answer is dropped and the list stays
  // empty.
  store.dispatch(clearAutoComplete());
  answers[2]!(found('Mint Lane'));
  await settle();
  expect(names()).toEqual([]);
});

test('a refusal empties the suggestions and tells why; a lost connection leaves them', async () => {
  const send = jest.spyOn(ApiService, 'GetAutocomplete');
  const found = { success: true, data: [place('Mint Lane')] };
  send.mockResolvedValueOnce(found);
  await store.dispatch(getAutoCompleteApi('mint'));

  // The lost connection is an Error that the call resolves with, not a rejection. The list from
  // before must survive it.
  send.mockResolvedValueOnce(new Error('Network request failed'));
  await store.dispatch(getAutoCompleteApi('mint'));
  expect(search()[AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_DATA]).toEqual(found.data);

  send.mockResolvedValueOnce({ success: false, message: 'No address found.' });
  await store.dispatch(getAutoCompleteApi('mint'));
  expect(search()).toMatchObject({
    [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_DATA]: [],
    [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_STATUS]: { error: 'No address found.' },
  });
});

test('suggestions near the device do not wait long for its position', async () => {
  jest.useFakeTimers();
  // This position never comes, so the search can only end by giving up on it.
  jest.mocked(getPosition).mockReturnValue(new Promise(() => undefined));
  const send = jest.spyOn(ApiService, 'GetAutocomplete').mockResolvedValue({ success: true });
  // This region supplies the coordinates that are sent when there is no position.
  store.dispatch(
    updateShopAddressUIConstraints({ [AppConstants.SHOP_ADDRESS_REGION]: DEFAULT_REGION }),
  );
  const ended = store.dispatch(getAutoCompleteApi('mint', true));
  await jest.advanceTimersByTimeAsync(1000);
  // If the thunk waited longer than the 1000 ms that have passed, this line would hang, as the
  // fake clock stands still.
  await ended;
  jest.useRealTimers();
  const { latitude, longitude } = DEFAULT_REGION;
  expect(send).toHaveBeenLastCalledWith(expect.objectContaining({ latitude, longitude }));
});
