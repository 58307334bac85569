import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';

import type { PageName, RouteParams } from '@/services/navigation';
import { stackRoutes } from '@/services/navigation/stackRoutes';

import { withOwnRecords } from './PageRecords';
import { pageOf } from './pages';
import { returning } from './routers';

const Stack = createStackNavigator<RouteParams>();

type StackName = keyof typeof stackRoutes;

/** From one of these one comes to others, and back: each record, by its parameter, has its own page. */
const ownPages: { [Name in PageName]?: string } = {
  AddressDetailsConfirm: 'addressId',
  ContactMeScreen: 'eventId',
  CreateEvent: 'id',
  DeepLinkOrderDetail: 'id',
  DrawerSellerDetails: 'vendorId',
  EventSinglePage: 'id',
  EventZavu: 'id',
  Follow: 'userId',
  OrderPayment: 'id',
  OtherUserProfile: 'user_id',
  ScheduleZavuEvent: 'eventId',
  SellerCatalogues: 'vendorId',
  SellerDetails: 'vendorId',
  SingleVideoScreen: 'video_id',
  UserPickUpOrder: 'vendorId',
  UserPickUpOrderDetails: 'orderId',
  ViewZavu: 'zavuId',
};

const idBy =
  (param: string) =>
  ({ params }: { params?: object }) =>
    (params as Record<string, string | undefined> | undefined)?.[param];

const pagesOf = (routes: readonly PageName[]) =>
  routes.map((name) => {
    const param = ownPages[name];
    return (
      <Stack.Screen
        key={name}
        name={name}
        component={withOwnRecords(pageOf(name)) as ComponentType<object>}
        getId={param ? idBy(param) : undefined}
      />
    );
  });

const pages = Object.fromEntries(
  Object.entries(stackRoutes).map(([stack, routes]) => [stack, pagesOf(routes)]),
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
    {pages[stack]}
  </Stack.Navigator>
);
