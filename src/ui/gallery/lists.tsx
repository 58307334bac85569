/*
 * Shows PagedList once in each state it can be in, and a Pager, without any requests. Each sample
 * state is laid over a quiet default and wrapped in a source whose actions do nothing, so a list
 * stays in its state for good.
 */
import { View } from 'react-native';
import { Provider } from 'react-redux';

import type { ListView } from '@/state/requests';
import { store } from '@/state/store';
import { ListComponent, StoreComponent } from '@/ui/cards';
import { PagedList, Pager } from '@/ui/lists';
import { WText } from '@/ui/widgets';

import { edgeToEdge, Section } from './Section';

/**
 * The id doubles as the shop name that the row displays.
 */
interface Shop {
  id: string;
}

/**
 * Each entry names only what differs from quiet; rows default to an empty list.
 */
const states: Record<string, Partial<ListView<Shop>>> = {
  loading: { isLoading: true },
  more: { rows: [{ id: 'Asha Sweets' }], isLoadingMore: true },
  refreshing: { rows: [{ id: 'Cake Corner' }], isRefreshing: true },
  empty: { isEmpty: true },
  failed: { hasFailed: true },
};

const quiet = {
  isLoading: false,
  isLoadingMore: false,
  isRefreshing: false,
  isEmpty: false,
  hasFailed: false,
};
/**
 * A function that returns an async function, in the shape of a thunk creator.
 */
const nothing = () => async () => undefined;

/**
 * The state is spread last so that it overrides the defaults. The view is built once, outside the
 * returned function, so each call gives the same object and a selector sees no change.
 */
function sourceOf(state: Partial<ListView<Shop>>) {
  const view: ListView<Shop> = { rows: [], ...quiet, ...state };
  return { view: () => view, refresh: nothing, loadMore: nothing };
}

const sources = Object.entries(states).map(([name, state]) => ({ name, source: sourceOf(state) }));

export const Lists = () => (
  <Provider store={store}>
    <Section title="Lists">
      {sources.map(({ name, source }) => (
        <View key={name} style={[edgeToEdge, { height: 170 }]}>
          <PagedList
            source={source}
            renderItem={({ item }) => <StoreComponent storeName={item.id} />}
            empty={<ListComponent label="No shops" placeText="Look in another town" />}
          />
        </View>
      ))}
      <View style={edgeToEdge}>
        <Pager
          items={['First picture', 'Second picture', 'Third picture']}
          renderPage={(text, width) => (
            <WText type="heading" center style={{ width }}>
              {text}
            </WText>
          )}
        />
      </View>
    </Section>
  </Provider>
);
