/*
 * Draws `PagedList` with a store and a source whose server is played by the test. `send` notes
 * each question in `asked` and leaves its promise open until `answer` is called, so the time
 * between question and reply can be looked at. Each test starts with a fresh store and with the
 * first load for Pune asked but not answered.
 */
import { FlatList, Text } from 'react-native';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';
import type { StoreRecord } from '@/model/records/shops';
import { pagedList } from '@/state/requests';
import { shoppingSlice } from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';
import { CustomLoader } from '@/ui/alerts';
import { WSpinner } from '@/ui/widgets';

import { PagedList } from '.';

/**
 * Each `send` puts a new function here, so this settles the latest question; an earlier open one
 * is out of reach. Called without rows it makes `success` false, which is how a test lets a
 * request fail.
 */
let answer: (rows?: StoreRecord[]) => Promise<void>;
const asked: { city: string; page: number }[] = [];

const shops = pagedList(shoppingSlice, {
  rows: AppConstants.SELLER_FAVORITE_DATA,
  page: AppConstants.SELLER_FAVORITE_PAGE_NUMBER,
  loading: AppConstants.SELLER_FAVORITE_REQUEST_LOADING,
  loadingMore: AppConstants.SELLER_FAVORITE_FOOTER_REQUEST_LOADING,
  refreshing: AppConstants.SELLER_FAVORITE_PULL_TO_REFRESH,
  // Gives the city alone; the page number in `asked` is added by `pagedList`.
  query: (_account, _state, city: string) => ({ city }),
  send: (question: { city: string; page: number }) => {
    asked.push(question);
    return new Promise<{ rows?: StoreRecord[] }>((resolve) => {
      // `act` has the updates that follow the reply drawn before the test goes on, so a call has
      // to be awaited.
      answer = (rows) => act(async () => resolve({ rows }));
    });
  },
  success: ({ rows }) => Boolean(rows),
  read: ({ rows }) => ({ rows }),
});

let store: ToviStore;
let screen: ReactTestRenderer;
/**
 * Looked up anew at each call, because handlers and flags kept from an earlier drawing would be
 * out of date.
 */
const list = () => screen.root.findByType(FlatList).props;
const texts = () => screen.root.findAllByType(Text).map(({ props }) => props.children as string);
const refreshControl = () => (list().refreshControl as React.ReactElement<RefreshProps>).props;
interface RefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
}

beforeEach(() => {
  // Emptied in place, as `send` pushes into this same array.
  asked.length = 0;
  store = createToviStore();
  act(() => {
    screen = create(
      <Provider store={store}>
        <PagedList
          source={shops}
          args={['Pune']}
          renderItem={({ item }) => <Text>{item._id}</Text>}
          empty={<Text>No shops</Text>}
        />
      </Provider>,
    );
  });
  // `void` keeps the promise from `act`, which would otherwise wait for a reply that comes only
  // when a test calls `answer`.
  act(() => void store.dispatch(shops.load('Pune')));
});
afterEach(() => act(() => screen.unmount()));

it('shows a loader, then the rows, and goes on when they are scrolled to their end', async () => {
  expect(screen.root.findAllByType(CustomLoader)).toHaveLength(1);
  await answer([{ _id: 'a' }]);
  expect(texts()).toEqual(['a']);

  act(() => (list().onEndReached as () => void)());
  // Reaching the end asks for nothing by itself; the scroll that begins next sends the question
  // for page 2.
  expect(asked).toHaveLength(1);
  act(() => (list().onMomentumScrollBegin as () => void)());
  expect(asked[1]).toEqual({ city: 'Pune', page: 2 });
  expect(screen.root.findAllByType(WSpinner)).toHaveLength(1);
  await answer([{ _id: 'b' }]);
  expect(texts()).toEqual(['a', 'b']);
  expect(screen.root.findAllByType(WSpinner)).toHaveLength(0);
});

it('says that there is nothing once the server did, also while it is asked again', async () => {
  expect(texts()).toEqual([]);
  await answer([]);
  expect(texts()).toEqual(['No shops']);

  act(() => refreshControl().onRefresh());
  expect(asked[1]).toEqual({ city: 'Pune', page: 1 });
  // The list has no rows now, so this would be false if a refresh also counted as loading:
  // `PagedList` hides the sign during a first load.
  expect(refreshControl().refreshing).toBe(true);
  await answer([{ _id: 'a' }]);
  expect(refreshControl().refreshing).toBe(false);
  expect(texts()).toEqual(['a']);
});

it('draws no rows of the list that had its place before', async () => {
  await answer([{ _id: 'a' }]);
  // Made once, outside `view`, so that `useSelector` gets the same object each time and sees no
  // change.
  const view = { ...shops.view(store.getState()), rows: [{ _id: 'b' }] };
  const drawn: string[] = [];
  act(() =>
    screen.update(
      <Provider store={store}>
        <PagedList
          source={{ ...shops, view: () => view }}
          args={['Pune']}
          renderItem={({ item }) => {
            drawn.push(item._id);
            return null;
          }}
        />
      </Provider>,
    ),
  );
  // Every call of `renderItem` is noted, also from a drawing that is replaced at once. An "a" here
  // would mean that the deferred rows of the former source reached the new `renderItem`.
  expect(drawn).toEqual(['b']);
});

it('offers another try when nothing came', async () => {
  await answer();
  // The button runs the same `refresh` as pulling the list down.
  act(() => (screen.root.findByProps({ label: 'TRY AGAIN' }).props.onPress as () => void)());
  expect(texts()).toEqual([]);
  await answer([{ _id: 'a' }]);
  expect(texts()).toEqual(['a']);
});
