import {
  CommonActions,
  StackActions,
  StackRouter,
  type NavigationAction,
  type StackNavigationState,
} from '@react-navigation/native';

import type { RouteParams } from '@/services/navigation';
import { isStep, type Route } from '@/services/navigation/work';

import { returning } from './routers';

const mockBegun = new Set<string>();
jest.mock('@/services/navigation/work', () => {
  const work = jest.requireActual<typeof import('@/services/navigation/work')>(
    '@/services/navigation/work',
  );
  return {
    ...work,
    isAtWork: (route: { key: string; name: string }) =>
      mockBegun.has(route.key) || work.isAtWork(route),
  };
});

const stack = StackRouter({});
const router = { ...stack, ...returning(stack as never) } as typeof stack;

/** The stack after a move of one of its pages, or of a notice. Those with a "*" are at work. */
function routesAfter(pages: string, action: NavigationAction, from?: string) {
  const routes = pages.split(' ').map((page) => ({ key: page, name: page.replace(/[*\d]/g, '') }));
  mockBegun.clear();
  routes.forEach(({ key }) => key.includes('*') && mockBegun.add(key));
  const state = { key: 'stack', index: routes.length - 1, routes, preloadedRoutes: [] };
  const names = {
    routeNames: [...new Set([...routes.map(({ name }) => name), 'Orders', 'AddressMapView'])],
  };
  const next = router.getStateForAction(
    { ...state, ...names } as unknown as StackNavigationState<RouteParams>,
    { ...action, source: from } as never,
    { ...names, routeParamList: {}, routeGetIdList: {} },
  );
  return next?.routes ?? [];
}

const move = (pages: string, ...by: [NavigationAction, string?]) =>
  routesAfter(pages, ...by)
    .map(({ key = '', name }) => (pages.includes(key) ? key : name))
    .join(' ');

const to = (name: string) => CommonActions.navigate(name);

test.each([
  ['a page below is gone back to', 'Shop Orders Profile', to('Orders'), 'Profile', 'Shop Orders'],
  ['also by a notice', 'Shop Orders Profile', to('Orders'), undefined, 'Shop Orders'],
  [
    'a page that somebody is at work on stays open',
    'Shop Orders CreateOrder* Profile',
    to('Orders'),
    'Profile',
    'Shop Orders CreateOrder* Profile Orders',
  ],
  [
    'but it may close itself',
    'Shop Orders CreateOrder*',
    to('Orders'),
    'CreateOrder*',
    'Shop Orders',
  ],
  [
    'with the steps that belong to it',
    'Orders CreateOrder* AddressMapView AddressDetailsConfirm*',
    to('CreateOrder'),
    'AddressDetailsConfirm*',
    'Orders CreateOrder*',
  ],
  [
    'a notice closes no step',
    'Orders CreateOrder AddressMapView',
    to('Orders'),
    undefined,
    'Orders CreateOrder AddressMapView Orders',
  ],
  [
    'a step of another order opens anew',
    'Shop DeepLinkOrderDetail1 PaymentMethod DeepLinkOrderDetail2',
    to('PaymentMethod'),
    'DeepLinkOrderDetail2',
    'Shop DeepLinkOrderDetail1 PaymentMethod DeepLinkOrderDetail2 PaymentMethod',
  ],
  [
    'who leads back takes the place of the page',
    'Riri CreateOrder* EventSinglePage',
    StackActions.popTo('Riri'),
    'EventSinglePage',
    'Riri CreateOrder* Riri',
  ],
  [
    'a tab closes everything',
    'Shop CreateOrder* Profile',
    CommonActions.navigate('Shop', undefined, { pop: true }),
    undefined,
    'Shop',
  ],
])('%s', (_, pages, action, from, expected) => {
  expect(move(pages, action, from)).toBe(expected);
});

test.each([
  ['a step goes on with the page that opens it', 'DrawerMyAddress', true],
  ['but with none of a stack in which that is not', 'SellerLoginProfile', false],
])('%s', (_, opener, isOwn) => {
  const map = routesAfter('Shop DrawerMyAddress', to('AddressMapView'), opener).at(-1);
  expect(isStep(map as Route)).toBe(isOwn);
});
