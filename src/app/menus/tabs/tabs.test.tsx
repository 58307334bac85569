/*
 * Renders the seller's or the buyer's tab bar with a made-up navigator state and checks what a
 * person would see and press. Each test calls show first, which leaves the rendered tree in a
 * shared variable; the helpers then read labels, marks and press handlers from that tree.
 * Navigation and the keyboard are mocked, so presses are recorded and the keyboard is raised by
 * hand.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { createToviStore } from '@/state/store';
import { WTouchable } from '@/ui/widgets';

import { BuyerTabBarContainer } from './BuyerTabBarContainer';
import { TabBarContainer } from './TabBarContainer';

const mockNavigate = jest.fn<void, unknown[]>();
let mockShowKeyboard: (isShown: boolean) => void;

// Jest lifts this above the imports, so the factory can run before mockNavigate has its value. The
// arrow function reads it only when a press happens.
jest.mock('@/services/navigation', () => ({
  onNavigate: (...destination: unknown[]) => mockNavigate(...destination),
}));
jest.mock('@/platform/inputs/keyboard', () => ({
  // Keeps the latest listener only, so a bar has to be shown before a test can call
  // mockShowKeyboard.
  watchKeyboard: (listener: typeof mockShowKeyboard) => {
    mockShowKeyboard = listener;
    return () => undefined;
  },
}));

const TABS = {
  buyer: ['ShopTab', 'ProfileTab'],
  seller: ['HomeTab', 'OrdersTab', 'InventoryTab', 'SettlementTab', 'ProfileTab'],
};

let bar: ReactTestRenderer;

function show(side: keyof typeof TABS, tab: string, page?: string) {
  // Only the focused route gets a nested state, and only if a page is given; spreading false or
  // undefined adds nothing. For OrdersTab with a page, that is the second route, and index is 1.
  const routes = TABS[side].map((name) => ({
    name,
    key: name,
    ...(name === tab && page && { state: { index: 0, routes: [{ name: page }] } }),
  }));
  const props = {
    state: { routes, index: TABS[side].indexOf(tab) },
    insets: { bottom: 0 },
  } as unknown as BottomTabBarProps;
  act(() => {
    bar = create(
      <Provider store={createToviStore()}>
        {side === 'seller' ? (
          <TabBarContainer {...props} webViewKeys={{}} />
        ) : (
          <BuyerTabBarContainer {...props} />
        )}
      </Provider>,
    );
  });
}

/**
 * Reads the tree anew at each call. findByType throws unless a button holds exactly one Text.
 */
const buttons = () =>
  bar.root.findAllByType(WTouchable).map((button) => ({
    label: button.findByType(Text).props.children as string,
    isActive: button.props.selected as boolean,
    press: button.props.onPress as () => void,
  }));
const active = () => buttons().flatMap(({ label, isActive }) => (isActive ? label : []));

it.each<[keyof typeof TABS, string, string | undefined, string[]]>([
  ['seller', 'HomeTab', 'SellerDashBoard', ['Home']],
  ['seller', 'HomeTab', 'RuduRaduzu', []],
  ['seller', 'OrdersTab', 'TabBarSellerAppWebView', ['Orders']],
  ['seller', 'InventoryTab', 'TabBarSellerAppWebView', ['Inventory']],
  ['seller', 'ProfileTab', 'TabBarSellerAppWebView', ['Profile']],
  ['buyer', 'ShopTab', undefined, ['SHOP']],
  ['buyer', 'ShopTab', 'SellerDetails', ['SHOP']],
  ['buyer', 'ShopTab', 'DrawerOrders', []],
  ['buyer', 'ProfileTab', 'EditProfile', ['PROFILE']],
])("marks the %s's %s on %s", (side, tab, page, marked) => {
  show(side, tab, page);
  expect(active()).toEqual(marked);
});

// DrawerUpload is not in pagesWithoutBar, yet the buyer's bar hides on it while the seller's
// stays.
it.each<[keyof typeof TABS, string, string, boolean]>([
  ['seller', 'HomeTab', 'OrderPayment', false],
  ['seller', 'ProfileTab', 'SellerStoreInfoProfile', false],
  ['seller', 'HomeTab', 'DrawerUpload', true],
  ['buyer', 'ShopTab', 'DrawerUpload', false],
  ['buyer', 'ShopTab', 'PaymentMethod', false],
])('leaves the screen to pages that need it: %s, %s, %s', (side, tab, page, isShown) => {
  show(side, tab, page);
  expect(buttons().length > 0).toBe(isShown);
});

it('makes way for the keyboard', () => {
  show('buyer', 'ShopTab');
  act(() => mockShowKeyboard(true));
  expect(buttons()).toEqual([]);
  act(() => mockShowKeyboard(false));
  expect(buttons()).toHaveLength(2);
});

it('opens a tab on its first page', () => {
  show('seller', 'HomeTab', 'RuduRaduzu');
  // Pressing the tab that is already in front must navigate too, back to its first page.
  buttons()[0]?.press();
  buttons()[2]?.press();
  expect(mockNavigate.mock.calls).toEqual([
    ['HomeTab', { screen: 'SellerDashBoard', pop: true }],
    ['InventoryTab', { screen: 'InventoryONDC', pop: true }],
  ]);
});
