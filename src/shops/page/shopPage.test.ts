/*
 * Checks the calling rules and the favourite mark against a real store, with only the server and
 * the placing of a call replaced by mocks. Each test sets the server's answers, dispatches a thunk
 * and then reads the store or counts the calls, so thunks and slices are tested together.
 */
import { callShop } from '@/calls/CallActions';
import { AppConstants } from '@/model/constants';
import type { StoreRecord } from '@/model/records/shops';
import { ApiService } from '@/services/api';
import { shoppingSlice, updateDeviceUIConstraints } from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';

import { initCall, isChooserOpen, takesVideoCalls } from '../calling';
import { getVendorDetails } from '../ShopDetailActions';
import { keepFavourite } from './favouriteActions';

jest.mock('@/calls/CallActions', () => ({ callShop: jest.fn(() => () => Promise.resolve()) }));
jest.mock('@/services/api', () => ({
  ApiService: {
    AddFavSeller: jest.fn(),
    GetActiveAgentsList: jest.fn(),
    VendorDetailsApiById: jest.fn(),
  },
}));
/**
 * The mocked module still has the types of the real one, hence the cast that makes the mock's
 * methods reachable.
 */
const endpoint = (name: keyof typeof ApiService) => ApiService[name] as unknown as jest.Mock;

const shop: StoreRecord = { _id: 'shop', storeStatus: 'online', callingStatus: 'online' };

let store: ToviStore;
// A new store keeps a chooser or a call flag from leaking into the next test, and clearing the
// mock lets every test count its calls from zero.
beforeEach(() => {
  store = createToviStore();
  jest.mocked(callShop).mockClear();
});

// Each row changes one fact of a shop that is online in both respects; the first row changes none
// and is the only one that passes.
it.each([
  [{}, 'video', true],
  [{}, 'audio', false],
  [{ callingStatus: 'offline' }, 'video', false],
  [{ storeStatus: undefined }, 'video', false],
] as const)('a shop with %j that takes %s calls: %s', (facts, callType, expected) => {
  const asked = { ...shop, ...facts, vendorPermissions: { callType } } as StoreRecord;
  expect(takesVideoCalls(asked)).toBe(expected);
});

const answerWith = (...ids: string[]) =>
  endpoint('GetActiveAgentsList').mockResolvedValue({
    message: 'Agents details getting successfully.',
    data: ids.map((_id) => ({ _id })),
  });

// One agent online is called directly; none or several open the chooser instead. Once the call is
// no longer wanted, neither happens.
it.each([
  [['asha'], true, 1, false],
  [[], true, 0, true],
  [['asha', 'kusum'], true, 0, true],
  [['asha'], false, 0, false],
  [['asha', 'kusum'], false, 0, false],
])('with %j online for a call that is wanted (%s), %i start; chooser: %s', async (...row) => {
  const [ids, isWanted, calls, isOpen] = row;
  answerWith(...ids);
  expect(await store.dispatch(initCall(shop, { isWanted: () => isWanted }))).toBe(isOpen);
  expect(callShop).toHaveBeenCalledTimes(calls);
  expect(isChooserOpen(store.getState())).toBe(isOpen);
});

it('a call that was taken meanwhile is not cut off by another one', async () => {
  answerWith('asha');
  // With one agent online a call would start, so the flag of a running call is the only thing that
  // holds it back.
  store.dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_IS_VIDEO_CALL]: true }));
  expect(await store.dispatch(initCall(shop))).toBe(false);
  expect(callShop).not.toHaveBeenCalled();
});

it('a reply that was sent before a shop became a favourite does not undo that', async () => {
  const details = (isFavorite: boolean) => ({
    responseBody: {
      message: 'Profile details.',
      data: { shopDetails: { ...shop, isFavorite } },
    },
  });
  const isFavorite = () =>
    shoppingSlice.read(store.getState())[AppConstants.SHOPPING_VENDOR_DETAILS].shopDetails
      ?.isFavorite;
  // The first load puts the shop on show; without it the favourite mark would find no matching
  // shop and change nothing.
  endpoint('VendorDetailsApiById').mockResolvedValueOnce(details(false));
  await store.dispatch(getVendorDetails('shop'));

  let answer!: (reply: object) => void;
  endpoint('VendorDetailsApiById').mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  // Not awaited, since its reply is held back until the favourite has been saved.
  const refresh = store.dispatch(getVendorDetails('shop'));
  endpoint('AddFavSeller').mockResolvedValue({ message: 'Shop added to your fav list.' });
  expect(await store.dispatch(keepFavourite('shop', true))).toBe(true);
  // The late reply still says false and must be dropped.
  answer(details(false));
  await refresh;
  expect(isFavorite()).toBe(true);
});
