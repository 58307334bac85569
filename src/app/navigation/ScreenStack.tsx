import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { mapValues } from 'es-toolkit/object/mapValues';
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

const screens = mapValues(pages, ({ record }, name) => (
  <Stack.Screen
    key={name}
    name={name}
    component={withOwnRecords(pageOf(name)) as ComponentType<object>}
    getId={record && idBy([record].flat())}
  />
));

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
    {pagesIn(stack).map((name) => screens[name])}
  </Stack.Navigator>
);
