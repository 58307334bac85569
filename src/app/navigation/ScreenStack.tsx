import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { memoize } from 'es-toolkit/function/memoize';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';

import type { PageName, RouteParams } from '@/services/navigation';
import { pages, pagesIn, type StackName } from '@/services/navigation/pages';

import { pageOf } from './pageOf';
import { withOwnRecords } from './PageRecords';
import { returning } from './routers';

const Stack = createStackNavigator<RouteParams>();

type Params = Record<string, string | { _id?: string } | undefined>;

/** The id of the record that a page shows. Its parameters name it, or hold it whole. */
const idBy =
  (names: string[]) =>
  ({ params = {} }: { params?: object }) =>
    names
      .map((name) => (params as Params)[name])
      .map((record) => (typeof record === 'object' ? record._id : record))
      .find((id) => id !== undefined);

/** Those of a stack, made when it is first shown. */
const screensOf = memoize((stack: StackName) =>
  pagesIn(stack).map((name) => {
    const { record } = pages[name];
    return (
      <Stack.Screen
        key={name}
        name={name}
        component={withOwnRecords(pageOf(name)) as ComponentType<object>}
        getId={record && idBy([record].flat())}
      />
    );
  }),
);

/** Screens draw their own app bar. */
const options: StackNavigationOptions = {
  headerShown: false,
  // Without it, a browser lets the page grow with its content and cuts it off at the screen's edge.
  cardStyle: { flex: 1 },
  // The page below shows until the next one is drawn (`lazyScreen`). Phones have it under them anyway.
  ...(Platform.OS === 'web' && {
    detachPreviousScreen: false,
    cardStyle: { flex: 1, backgroundColor: 'transparent' },
  }),
};

interface ScreenStackProps {
  stack: StackName;
  /** The page that it begins with. */
  initial: PageName | undefined;
}

export const ScreenStack = ({ stack, initial }: ScreenStackProps) => (
  <Stack.Navigator initialRouteName={initial} screenOptions={options} UNSTABLE_router={returning}>
    {screensOf(stack)}
  </Stack.Navigator>
);
