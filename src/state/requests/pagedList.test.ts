/*
 * Drives lists made by `pagedList` on a real store, with a server whose replies the tests give by
 * hand. Loading, refreshing or asking for more puts an open request into `sent`; a test answers
 * the newest one, or older ones in an order of its choice, and then reads rows and flags through
 * the list's view. The store and `sent` are new for each test, so the positions and counts in
 * `sent` belong to one test alone.
 */
import { debounce } from 'es-toolkit/function/debounce';

import { AppConstants } from '@/model/constants';
import type { StoreRecord } from '@/model/records/shops';

import { resetShoppingState, shoppingSlice, updateShoppingUIConstraints } from '../slices';
import { createToviStore, type ToviStore } from '../store';
import { pagedList } from '.';

interface Sent {
  city: string;
  page: number;
  /** Answers with the names of a page's shops, or with a failure. */
  answer: (names?: string[], pages?: number) => Promise<void>;
}
let sent: Sent[] = [];

interface Reply {
  message?: string;
  data?: { docs: StoreRecord[]; totalPages: number };
}

/**
 * Leaves out `pages`, so that the same options also make a list that doesn't know how many pages
 * there are.
 */
const common = {
  rows: AppConstants.SELLER_FAVORITE_DATA,
  page: AppConstants.SELLER_FAVORITE_PAGE_NUMBER,
  loading: AppConstants.SELLER_FAVORITE_REQUEST_LOADING,
  loadingMore: AppConstants.SELLER_FAVORITE_FOOTER_REQUEST_LOADING,
  refreshing: AppConstants.SELLER_FAVORITE_PULL_TO_REFRESH,
  status: AppConstants.SELLER_FAVORITE_REQUEST_STATUS,
  // Without a city there is no query, and so nothing to send: `load('')` stands for a search that
  // was cleared.
  query: (_account: object, _state: object, city: string) => (city ? { city } : undefined),
  send: ({ city, page }: { city: string; page: number }) =>
    new Promise<Reply>((resolve) => {
      const answer = async (names?: string[], totalPages = 3) => {
        // A failure is a reply, too, not a rejection: its message differs from the one that
        // `success` names, and it has no `data`.
        resolve(
          names
            ? {
                message: 'Fav shop list.',
                data: { docs: names.map((_id) => ({ _id })), totalPages },
              }
            : { message: 'Try later' },
        );
        // Lets the promise callbacks that wait for the reply run first. After `await answer(...)`
        // the store has taken the reply in, and a request that follows from it is already in
        // `sent`.
        await new Promise((resolve) => setImmediate(resolve));
      };
      sent.push({ city, page, answer });
    }),
  success: { message: 'Fav shop list.' },
  read: ({ data }: Reply) => ({ rows: data?.docs, pages: data?.totalPages }),
};
const shops = pagedList(shoppingSlice, {
  ...common,
  pages: AppConstants.SELLER_FAVORITE_TOTAL_PAGE,
});

let store: ToviStore;
beforeEach(() => {
  store = createToviStore();
  sent = [];
});

const names = () => shops.view(store.getState()).rows.map(({ _id }) => _id);
const isEmpty = () => shops.view(store.getState()).isEmpty;
/**
 * Looked up at the call, so in a row of answers each one goes to the request that the one before
 * it has caused.
 */
const newest = () => sent[sent.length - 1]!;

/**
 * Leaves the rows a, b and c from pages 1 and 2 of 3, and two entries in `sent`; the next page to
 * ask for is 3.
 */
async function showTwoPages() {
  void store.dispatch(shops.load('Pune'));
  await newest().answer(['a', 'b']);
  void store.dispatch(shops.loadMore());
  await newest().answer(['c']);
}

test('pages join until all are there, one at a time', async () => {
  void store.dispatch(shops.loadMore());
  expect(sent).toEqual([]);

  void store.dispatch(shops.load('Pune'));
  expect(shops.view(store.getState())).toMatchObject({ isLoading: true, isEmpty: false });
  await newest().answer(['a', 'b']);
  expect(names()).toEqual(['a', 'b']);

  void store.dispatch(shops.loadMore());
  // Page 2 is still on its way, so this second call must send nothing; otherwise the pages asked
  // for would be 1, 2, 2 and so on.
  void store.dispatch(shops.loadMore());
  expect(shops.view(store.getState())).toMatchObject({ isLoading: false, isLoadingMore: true });
  await newest().answer(['c']);
  void store.dispatch(shops.loadMore());
  await newest().answer(['d']);
  // Page 3 of 3 has come, so there is nothing left to ask for.
  void store.dispatch(shops.loadMore());

  expect(sent.map(({ page }) => page)).toEqual([1, 2, 3]);
  expect(names()).toEqual(['a', 'b', 'c', 'd']);
  expect(shops.view(store.getState())).toMatchObject({ isLoading: false, isLoadingMore: false });
});

test('replies to an older search, page or refresh are dropped', async () => {
  await showTwoPages();
  void store.dispatch(shops.loadMore());
  void store.dispatch(shops.refresh('Pune'));
  void store.dispatch(shops.load('Goa'));
  // Skips the two requests of `showTwoPages`. The newest of the other three is answered first, so
  // that the older replies come when they could overwrite its rows.
  const [page, refresh, search] = sent.slice(2);
  await search!.answer(['g']);
  await page!.answer(['d']);
  await refresh!.answer(['a']);
  expect(names()).toEqual(['g']);
  expect(shops.view(store.getState())).toMatchObject({ isLoadingMore: false, isRefreshing: false });
});

test('a page that failed keeps the rows and is asked for again', async () => {
  await showTwoPages();
  void store.dispatch(shops.loadMore());
  await newest().answer();
  expect(names()).toEqual(['a', 'b', 'c']);
  void store.dispatch(shops.loadMore());
  // The failure didn't move the page number on: 3 is asked for again, not 4, which would leave a
  // gap in the rows.
  expect(newest()).toMatchObject({ city: 'Pune', page: 3 });
});

test('a refresh that failed keeps the rows; they go when another search failed', async () => {
  await showTwoPages();
  void store.dispatch(shops.refresh('Pune'));
  await newest().answer();
  expect(names()).toEqual(['a', 'b', 'c']);

  void store.dispatch(shops.load('Goa'));
  // The old rows stay while the new search is on its way. Once it fails they have to go, as they
  // would pass for shops of Goa.
  expect(names()).toEqual(['a', 'b', 'c']);
  await newest().answer();
  expect(names()).toEqual([]);
  void store.dispatch(shops.loadMore());
  // No page of Goa has come yet, so asking for more begins with its first page instead of going on
  // after Pune's second.
  expect(newest()).toMatchObject({ city: 'Goa', page: 1 });
});

test('a list is empty only when the server said so', async () => {
  expect(isEmpty()).toBe(false);
  void store.dispatch(shops.load('Pune'));
  await newest().answer();
  expect(isEmpty()).toBe(false);

  void store.dispatch(shops.load('Pune'));
  await newest().answer([], 0);
  expect(isEmpty()).toBe(true);

  void store.dispatch(shops.refresh('Pune'));
  await newest().answer();
  // There are still no rows, but the last word came from a failure and no longer proves that there
  // are none.
  expect(isEmpty()).toBe(false);
});

test('a search that is no longer asked for, and a reset, leave an empty list', async () => {
  void store.dispatch(shops.load('Pune'));
  void store.dispatch(shops.load(''));
  expect(shops.view(store.getState()).isLoading).toBe(false);
  // This is still the request for Pune, as the empty search has sent none. Its late reply may not
  // fill the cleared list.
  await newest().answer(['a']);
  expect(names()).toEqual([]);

  void store.dispatch(shops.load('Pune'));
  store.dispatch(resetShoppingState());
  await newest().answer(['a']);
  expect(names()).toEqual([]);
});

test('the next page is that of the search that was sent, and joins the rows as they are by then', async () => {
  await showTwoPages();
  void store.dispatch(shops.loadMore());
  // Changes the rows while page 3 is on its way. Joining it to the rows as they were at the press
  // would bring a and c back.
  store.dispatch(updateShoppingUIConstraints({ [common.rows]: [{ _id: 'b' }] }));
  await newest().answer(['d']);
  expect(names()).toEqual(['b', 'd']);
});

test('a list without a number of pages ends with an empty page', async () => {
  const endless = pagedList(shoppingSlice, common);
  void store.dispatch(endless.load('Pune'));
  // The reply's 0 pages must not end this list, as it was made without a field for their number;
  // the next page is still asked for.
  await newest().answer(['a'], 0);
  void store.dispatch(endless.loadMore());
  await newest().answer([], 0);
  void store.dispatch(endless.loadMore());
  expect(sent).toHaveLength(2);
});

test('a row that moved on to the next page meanwhile stays one row', async () => {
  await showTwoPages();
  void store.dispatch(shops.loadMore());
  await newest().answer(['c', 'd']);
  expect(names()).toEqual(['a', 'b', 'c', 'd']);
});

test('a page that brings nothing new asks for the next one, up to the last', async () => {
  await showTwoPages();
  void store.dispatch(shops.load('Pune'));
  await newest().answer(['a', 'b'], 4);
  void store.dispatch(shops.loadMore());
  // One new row, c, is enough: no further page is asked for, though b was there already.
  await newest().answer(['b', 'c'], 4);
  expect(shops.view(store.getState()).isLoadingMore).toBe(false);
  sent = [];

  // Four shops came in front of the others meanwhile.
  store.dispatch(
    updateShoppingUIConstraints({
      [common.rows]: ['w', 'x', 'y', 'z', 'a', 'b'].map((_id) => ({ _id })),
    }),
  );
  // Page 3 brings just a and b, which are there, so 4 and 5 follow unasked. It stops at 5, the
  // number in the latest replies, not at the 4 from before.
  void store.dispatch(shops.loadMore());
  await newest().answer(['a', 'b'], 5);
  await newest().answer(['a', 'b'], 5);
  await newest().answer(['a', 'b'], 5);
  expect(sent.map(({ page }) => page)).toEqual([3, 4, 5]);

  const endless = pagedList(shoppingSlice, common);
  void store.dispatch(endless.load('Goa'));
  await newest().answer(['a']);
  void store.dispatch(endless.loadMore());
  await newest().answer(['a']);
  // Three requests from above and two of this list. Without a number of pages, a page with nothing
  // new causes no further request, which might otherwise go on without end.
  expect(sent).toHaveLength(5);
});

test('a list with one flag for both tells a refresh from its next page', async () => {
  // Both flags are kept in one field here, so the view needs more than that field's value to tell
  // which of the two is under way.
  const reviews = pagedList(shoppingSlice, { ...common, refreshing: common.loadingMore });
  const view = () => reviews.view(store.getState());
  void store.dispatch(reviews.load('Pune'));
  await newest().answer(['a']);
  void store.dispatch(reviews.loadMore());
  expect(view()).toMatchObject({ isLoadingMore: true, isRefreshing: false });
  void store.dispatch(reviews.refresh('Pune'));
  expect(view()).toMatchObject({ isLoadingMore: false, isRefreshing: true });
});

test('a view stays the same object while nothing in it changes', async () => {
  await showTwoPages();
  const view = shops.view(store.getState());
  store.dispatch(updateShoppingUIConstraints({ [AppConstants.SHOPPING_SELECTED_CATEGORY]: 'a' }));
  // Compared by identity: the write changed a field of the same slice that the list doesn't use,
  // and a new view object would draw the list again for nothing.
  expect(shops.view(store.getState())).toBe(view);
});

test('a list that is renewed unasked keeps all its pages, and a failure changes nothing', async () => {
  const renew = () => void store.dispatch(shops.renew());
  renew();
  expect(sent).toEqual([]);
  await showTwoPages();

  renew();
  await newest().answer(['new', 'a']);
  // Page 1 has come, but the rows are replaced in one go after the last page. Until then a
  // failure, as of page 2 below, can drop the whole renewal.
  expect(names()).toEqual(['a', 'b', 'c']);
  await newest().answer();
  expect(names()).toEqual(['a', 'b', 'c']);
  expect(shops.view(store.getState())).toMatchObject({ hasFailed: false });
  const status = shoppingSlice.read(store.getState())[common.status];
  expect(status?.status).not.toBe(AppConstants.ERROR);

  // A page that is on its way comes with the others.
  void store.dispatch(shops.loadMore());
  renew();
  // Three pages, though two were shown: the renewal also covers page 3, which was being asked for
  // when it began.
  for (const page of [['new', 'a'], ['b', 'c'], ['d']]) await newest().answer(page);
  expect(names()).toEqual(['new', 'a', 'b', 'c', 'd']);
  const asked = sent.length;
  void store.dispatch(shops.loadMore());
  expect(sent).toHaveLength(asked);
});

test('typing sends one request a pause, and none once its owner is gone', () => {
  jest.useFakeTimers();
  const search = debounce((text: string) => void store.dispatch(shops.load(text)), 500);
  // The three calls come without a pause between them, so just the last text, 'Pun', is sent when
  // the 500 milliseconds are over.
  ['P', 'Pu', 'Pun'].forEach(search);
  jest.advanceTimersByTime(500);
  expect(sent).toEqual([expect.objectContaining({ city: 'Pun', page: 1 })]);

  search('Pune');
  search.cancel();
  jest.advanceTimersByTime(500);
  expect(sent).toHaveLength(1);
  // `answer` waits for a real `setImmediate`; with the fake timers left on, it would hang in the
  // next test.
  jest.useRealTimers();
});

test('the rows of one record are never taken for those of another', async () => {
  const ofCity = pagedList(shoppingSlice, {
    ...common,
    pages: AppConstants.SELLER_FAVORITE_TOTAL_PAGE,
    isOfRecord: true,
  });
  const namesIn = (city: string) => ofCity.view(store.getState(), city).rows.map(({ _id }) => _id);
  void store.dispatch(ofCity.load('Pune'));
  await newest().answer(['a']);
  expect([namesIn('Pune'), namesIn('Surat')]).toEqual([['a'], []]);

  void store.dispatch(ofCity.load('Surat'));
  // Unlike a plain list, this one doesn't show the old rows during the next load: it belongs to
  // Surat now, so Pune's view is empty as well.
  expect([namesIn('Pune'), namesIn('Surat')]).toEqual([[], []]);
  await newest().answer();
  expect(namesIn('Surat')).toEqual([]);

  // A row of the first can be changed late: that is no reason to show its list again.
  await store.dispatch(ofCity.refresh('Pune'));
  // Both calls can be awaited without an answer, because a list that belongs to Surat sends
  // nothing for Pune. The count stays at the two loads above.
  await store.dispatch(ofCity.loadQuietly('Pune'));
  expect(sent).toHaveLength(2);
});
