import type { UnknownAction } from 'redux';

import { AppConstants } from '@/model/constants';

import type { SliceOf } from './fields';
import {
  addOrderSlice,
  addressSlice,
  blockUserSlice,
  cartAddressSlice,
  contactUsSlice,
  deepLinkOrderDetailSlice,
  eventSlice,
  otherUserProfileSlice,
  reportSlice,
  searchAddressSlice,
  sellerCatalogSlice,
  sellerRewardsBankDetailSlice,
  serviceAreaSlice,
  settlementSlice,
  singleVideoSlice,
  storeProfileSlice,
  supportCenterSlice,
  uploadVideoSlice,
  userAddNewStoreSlice,
  userEventSlice,
  userPickUpOrderSlice,
  vendorEventSlice,
  videoSlice,
} from './slices';
import { shareStatusFeed } from './statuses/statusFeed';
import type { StoredSlice, ToviStore } from './store';

/** Each page has records of its own of these, so that no other page can change what it is at work on. */
const pageSlices = [
  addOrderSlice,
  addressSlice,
  blockUserSlice,
  cartAddressSlice,
  contactUsSlice,
  deepLinkOrderDetailSlice,
  eventSlice,
  otherUserProfileSlice,
  reportSlice,
  searchAddressSlice,
  sellerCatalogSlice,
  sellerRewardsBankDetailSlice,
  serviceAreaSlice,
  settlementSlice,
  singleVideoSlice,
  storeProfileSlice,
  supportCenterSlice,
  uploadVideoSlice,
  userAddNewStoreSlice,
  userEventSlice,
  userPickUpOrderSlice,
  vendorEventSlice,
  videoSlice,
] as const;

/** What these slices hold for the whole app all the same: where the device is, and its user's addresses. */
const common: string[] = [AppConstants.ADDRESS_DATA, AppConstants.SEARCH_USER_CURRENT_REGION];

const sliceByAction = new Map(
  pageSlices.flatMap((slice) => slice.actionTypes.map((type) => [type, slice as PageSlice])),
);

interface PageSlice extends StoredSlice, SliceOf<Record<string, unknown>> {}

export interface PageStore extends ToviStore {
  /** Late replies find other records by then than those that they were asked for. */
  close: () => void;
}

/** Lets the common fields of a page's record lead to the app's. */
function share(app: ToviStore, slice: PageSlice, entry: object | undefined) {
  const record = slice.read({ [slice.root]: entry });
  for (const field of common.filter((name) => name in record)) {
    Object.defineProperty(record, field, {
      configurable: true,
      enumerable: true,
      get: () => slice.read(app.getState())[field],
      set: (value: unknown) => app.dispatch(slice.update({ [field]: value })),
    });
  }
  return entry;
}

/** The app's store as one page sees it: with own records of the pages' slices. */
export function createPageStore(app: ToviStore): PageStore {
  let own: Record<string, object | undefined> = Object.fromEntries(
    pageSlices.map((slice) => [slice.root, share(app, slice, slice.start())]),
  );
  const look = () => ({ app: app.getState(), own, state: { ...app.getState(), ...own } });
  let seen = look();

  const getState = () => {
    if (seen.app !== app.getState() || seen.own !== own) seen = look();
    return seen.state;
  };

  const write = (action: UnknownAction) => {
    const slice = sliceByAction.get(action.type);
    if (!slice) return app.dispatch(action);
    own = { ...own, [slice.root]: share(app, slice, slice.reducer(own[slice.root], action)) };
    // It tells the subscribers, which all stores share.
    return app.dispatch({ type: 'page_update' });
  };

  const dispatch = ((action: UnknownAction | ((...store: unknown[]) => unknown)) =>
    typeof action === 'function'
      ? action(dispatch, getState)
      : write(action)) as ToviStore['dispatch'];

  const store = {
    ...app,
    getState,
    dispatch,
    close: () => pageSlices.forEach((slice) => dispatch(slice.reset())),
  };
  shareStatusFeed(app, store);
  return store;
}
