import type { UnknownAction } from 'redux';

import {
  addOrderSlice,
  blockUserSlice,
  cartAddressSlice,
  contactUsSlice,
  deepLinkOrderDetailSlice,
  eventSlice,
  otherUserProfileSlice,
  reportSlice,
  sellerCatalogSlice,
  sellerRewardsBankDetailSlice,
  serviceAreaSlice,
  settlementSlice,
  singleVideoSlice,
  storeProfileSlice,
  supportCenterSlice,
  uploadVideoSlice,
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
  blockUserSlice,
  cartAddressSlice,
  contactUsSlice,
  deepLinkOrderDetailSlice,
  eventSlice,
  otherUserProfileSlice,
  reportSlice,
  sellerCatalogSlice,
  sellerRewardsBankDetailSlice,
  serviceAreaSlice,
  settlementSlice,
  singleVideoSlice,
  storeProfileSlice,
  supportCenterSlice,
  uploadVideoSlice,
  userEventSlice,
  userPickUpOrderSlice,
  vendorEventSlice,
  videoSlice,
] as const;

const sliceByAction = new Map(
  pageSlices.flatMap((slice: StoredSlice) => slice.actionTypes.map((type) => [type, slice])),
);

export interface PageStore extends ToviStore {
  /** Late replies find other records by then than those that they were asked for. */
  close: () => void;
}

/** The app's store as one page sees it: with own records of the pages' slices. */
export function createPageStore(app: ToviStore): PageStore {
  let own: Record<string, object | undefined> = Object.fromEntries(
    pageSlices.map((slice) => [slice.root, slice.start()]),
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
    own = { ...own, [slice.root]: slice.reducer(own[slice.root], action) };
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
