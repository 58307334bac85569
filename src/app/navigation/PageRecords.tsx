import { useEffect, useState, type ComponentType } from 'react';
import { Provider, useStore } from 'react-redux';

import type { ScreenProps } from '@/services/navigation';
import { endWork, isStep } from '@/services/navigation/work';
import { createPageStore, type PageStore } from '@/state/pageStore';
import { isPageKept } from '@/state/requests';
import type { ToviStore } from '@/state/store';

type Handles = Pick<ScreenProps<'Orders'>, 'navigation' | 'route'>;

/** Those of the open pages, by the keys of their routes. */
const stores = new Map<string, PageStore>();

/** A page that goes on with another's work has its records. */
function storeOf({ navigation, route }: Handles, app: ToviStore): PageStore {
  const { routes } = navigation.getState();
  const below = isStep(route) && routes[routes.findIndex(({ key }) => key === route.key) - 1];
  const store =
    stores.get(route.key) ?? (below ? stores.get(below.key) : undefined) ?? createPageStore(app);
  stores.set(route.key, store);
  return store;
}

/** Gives each page that shows the screen records of its own, see `pageStore.ts`. */
export const withOwnRecords = (Screen: ComponentType<object>) =>
  function PageRecords(props: Handles) {
    const app = useStore() as ToviStore;
    const [store] = useState(() => storeOf(props, app));
    const { key } = props.route;
    const { navigation } = props;

    useEffect(
      () =>
        navigation.addListener('beforeRemove', (event) => {
          if (isPageKept(store)) event.preventDefault();
        }),
      [navigation, store],
    );

    // Not before the screen has left: it may still write what it leaves behind.
    useEffect(
      () => () => {
        endWork(key);
        stores.delete(key);
        if (![...stores.values()].includes(store)) store.close();
      },
      [key, store],
    );

    return (
      <Provider store={store}>
        <Screen {...props} />
      </Provider>
    );
  };
