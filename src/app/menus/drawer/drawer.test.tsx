/*
 * Renders the connected drawer on a real store and checks its rows, destinations, logout and
 * support message. Navigation, sign-out, analytics and the outside services are mocked at their
 * module borders, so the reducers, connectors and widgets in between really run. Each test calls
 * open first, which fills the shared store and drawer variables that the helpers read; the hook
 * after each test unmounts the drawer and clears the recorded calls.
 */
import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { act, create, type ReactTestInstance, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';
import type { LoginRecord, LoginSide } from '@/model/records/accounts';
import type { ServerSettings } from '@/model/records/settings';
import {
  sellerProfileLoginSlice,
  updateDeviceUIConstraints,
  updateSettingsUIConstraints,
  updateUserUIConstraints,
} from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';
import { WTouchable } from '@/ui/widgets';

import { CustomDrawer } from './CustomDrawer';

/**
 * Jest lifts the jest.mock calls above the other statements and lets their factories refer only to
 * outer variables whose names begin with "mock", so the prefix must stay.
 */
const mockNavigate = jest.fn<void, unknown[]>();
const mockLogout = jest.fn<void, [boolean]>();
const mockLog = jest.fn<void, [string]>();
/**
 * Resolves to false, which leads the support test to the alert about a missing app.
 */
const mockWriteWhatsApp = jest.fn<Promise<boolean>, [object]>(async () => false);
const mockShowAlert = jest.fn<void, [object]>();

jest.mock('@/services/navigation', () => ({
  // The wrapper looks the mock up at call time; passing it directly could read the constant before
  // it is set.
  onNavigate: (...destination: unknown[]) => mockNavigate(...destination),
}));
jest.mock('@/session/signOut', () => ({
  // Mirrors the two steps of a thunk: the call is recorded when the store runs the inner function,
  // so an action that is created but not dispatched does not count. The default shows up as false
  // when no argument is given.
  logout:
    (alsoOnServer = false) =>
    () =>
      mockLogout(alsoOnServer),
}));
jest.mock('@/analytics', () => ({
  firebaseAnalyticsAction: (name: string) => () => mockLog(name),
}));
jest.mock('@/platform/outside/links', () => ({
  writeWhatsApp: (message: object) => mockWriteWhatsApp(message),
}));
jest.mock('@/platform/dialogs/alerts', () => ({
  showAlert: (options: object) => mockShowAlert(options),
}));

const vendor: LoginRecord = {
  token: 'secret',
  _id: 's1',
  role: 'vendor',
  isProfileComplete: true,
  storeName: 'Silk & Co',
};
/**
 * Differs from the vendor in role and completeness; the next record adds the skip flag that brings
 * up the registration row.
 */
const newSeller: LoginRecord = { ...vendor, role: 'semivendor', isProfileComplete: false };
const skipped: LoginRecord = { ...newSeller, isProfileSkip: true };
const buyer: LoginRecord = { token: 'secret', _id: 'b1', userId: 'tovi_7', role: 'user' };

let store: ToviStore;
let drawer: ReactTestRenderer;

/**
 * The store is filled before the first render, so the drawer starts with the account in place. An
 * empty side stands for a guest who has chosen none.
 */
function open(user: LoginRecord, side: LoginSide | '', settings: ServerSettings = {}) {
  store = createToviStore();
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: user }));
  store.dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_LOGIN_SCREEN_TYPE]: side }));
  store.dispatch(updateSettingsUIConstraints({ [AppConstants.SETTINGS_DATA]: settings }));
  // An empty history reads as a closed drawer, so the back handler is not mounted and the absent
  // navigation prop is not needed.
  const props = { state: { history: [] } } as unknown as DrawerContentComponentProps;
  act(() => {
    drawer = create(
      <Provider store={store}>
        <CustomDrawer {...props} />
      </Provider>,
    );
  });
}

/**
 * Joins the texts inside a part with spaces and drops empty ones. The call button without a number
 * therefore reads "CALL US", and a card with two texts reads "NA tovi_7".
 */
const textOf = (part: ReactTestInstance) =>
  part
    .findAllByType(Text)
    .map(({ props }) => props.children as string | undefined)
    .filter(Boolean)
    .join(' ');
const buttons = () => drawer.root.findAllByType(WTouchable);
const labels = () => buttons().map(textOf);
const press = (label: string) =>
  act(async () => {
    // Takes the first button whose whole text matches. If there is none, the call below throws and
    // the test fails, so a wrong label can't pass unnoticed.
    const button = buttons().find((one) => textOf(one) === label);
    await (button?.props.onPress as () => unknown)();
  });

afterEach(() => {
  // Unmounting inside act lets effects clean up before the next test. Clearing the mocks removes
  // their calls but keeps their implementations.
  act(() => drawer.unmount());
  jest.clearAllMocks();
});

/**
 * The rows common to both kinds of seller, in menu order; DASHBOARD stays out because the
 * registration row may come between.
 */
const SELLING = [
  'CREATE NEW ORDER',
  'TOVI ORDERS',
  'INVENTORY',
  'ADD NEW PRODUCTS',
  'ONDC ORDERS',
  'ONDC RETURN',
  'ONDC SETTLEMENT',
  'WEBSITE ORDERS',
  'WEBSITE SETTLEMENT',
  'WALLET',
  'FAQ & SUPPORT',
];
const SUPPORT = ['CALL US', 'WHATSAPP'];

// The comparison covers the order too: the last two entries swap places for a seller who put off
// the sign-up.
it.each<[string, LoginRecord, LoginSide | '', string[]]>([
  ['a guest', {}, '', ['Guest User Click here to login', 'HELP DESK', 'CONTACT US', 'LOGIN']],
  ['a buyer', buyer, 'buyer', ['NA tovi_7', 'LOGOUT', ...SUPPORT, 'APPLY FOR SELLER']],
  [
    'a buddy',
    { ...buyer, role: 'influencer', name: 'Asha', userName: 'asha' },
    'buyer',
    ['Asha @asha', 'LOGOUT', ...SUPPORT],
  ],
  ['a seller who shops', { ...vendor, userId: 'u' }, 'buyer', ['NA u', 'LOGOUT', ...SUPPORT]],
  [
    'a seller',
    vendor,
    'seller',
    ['Silk & Co', 'DASHBOARD', ...SELLING, 'HELP DESK', 'ACCOUNT SETTINGS', 'LOGOUT', ...SUPPORT],
  ],
  [
    'a seller who put off the sign-up',
    skipped,
    'seller',
    [
      'Silk & Co',
      'DASHBOARD',
      'SHOP REGISTRATION',
      ...SELLING,
      'ACCOUNT SETTINGS',
      'HELP DESK',
      'LOGOUT',
      ...SUPPORT,
    ],
  ],
])('offers %s these entries', (_, user, side, entries) => {
  open(user, side);
  expect(labels()).toEqual(entries);
});

it('stops offering the registration once it is complete', () => {
  open(skipped, 'seller');
  const complete = { ...skipped, isProfileComplete: true };
  // The change goes through the store after the first render, so this also checks that the mounted
  // menu follows it.
  act(() => store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: complete })));
  expect(labels()).not.toContain('SHOP REGISTRATION');
});

const consolePage = (path: string) =>
  `https://console.tovi.example/?userId=s1&token=secret&path=${path}`;
/**
 * The header is the shop's name in capitals, so "Silk & Co" is expected as "SILK & CO".
 */
const page = (path: string) => ({ WebUrl: consolePage(path), headerTitle: 'SILK & CO' });
const wizard = { isBack: true, screenType: 'sellerDrawer' };
/**
 * With this key the ONDC ORDERS row leads to a web view within the same tab instead of the native
 * page.
 */
const inConsole: ServerSettings = { showOndcWebView: { showOndcOrderWebView: true } };

it.each<[string, LoginRecord, ServerSettings, unknown[]]>([
  ['DASHBOARD', vendor, {}, ['HomeTab', { screen: 'SellerDashBoard' }]],
  ['ONDC ORDERS', vendor, {}, ['OrdersTab', { screen: 'OrdersONDC', activeTabIndex: 0 }]],
  [
    'ONDC ORDERS',
    vendor,
    inConsole,
    [
      'OrdersTab',
      {
        screen: 'TabBarSellerAppWebView',
        WebUrl: consolePage('/orders'),
        headerTitle: 'ONDC ORDERS',
      },
    ],
  ],
  ['ONDC RETURN', vendor, {}, ['SellerAppWebView', page('/return')]],
  ['WEBSITE ORDERS', vendor, {}, ['SellerAppWebView', page('/tovi-orders')]],
  ['WEBSITE SETTLEMENT', vendor, {}, ['SellerAppWebView', page('/website-settlement')]],
  ['FAQ & SUPPORT', vendor, {}, ['SellerAppWebView', page('/support')]],
  [
    'ACCOUNT SETTINGS',
    vendor,
    {},
    ['DrawerSellerDetails', { fromSellerZone: true, vendorId: 's1' }],
  ],
  ['SHOP REGISTRATION', skipped, {}, ['SellerLoginProfile', wizard]],
  ['Silk & Co', skipped, {}, ['SellerLoginProfile', wizard]],
  ['Silk & Co', vendor, {}, ['ProfileTab', expect.objectContaining({ headerTitle: 'PROFILE' })]],
])('%s opens its page', async (label, user, settings, destination) => {
  open(user, 'seller', settings);
  await press(label);
  // Comparing the whole call list also proves that the press navigated exactly once.
  expect(mockNavigate.mock.calls).toEqual([destination]);
});

it('lets the sign-up wizard go back to the menu', async () => {
  open(skipped, 'seller');
  await press('SHOP REGISTRATION');
  expect(sellerProfileLoginSlice.read(store.getState())).toMatchObject({
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_SHOW_BACK]: true,
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_FROM_BECOME_VENDOR]: false,
  });
});

it.each(['LOGIN', 'Guest User Click here to login'])(
  'leads a guest to the sign-in screens by "%s", without the server',
  async (label) => {
    open({}, '');
    await press(label);
    // False is the mock's default, so this shows that logout was called without true.
    expect(mockLogout.mock.calls).toEqual([[false]]);
    expect(mockNavigate).not.toHaveBeenCalled();
  },
);

const pressed = 'side_menu_2_log_out';

// The last column lists the events of a confirmed logout: the press itself, then the role's own
// event if it has one.
it.each<[LoginRecord, LoginSide, string[]]>([
  [buyer, 'buyer', [pressed, 'side_menu_log_out']],
  [{ ...buyer, role: 'agent' }, 'buyer', [pressed]],
  [vendor, 'seller', [pressed, 'side_menu_1_log_out']],
  [newSeller, 'seller', [pressed]],
])('signs $role out on the server too, once that is confirmed', async (user, side, events) => {
  open(user, side);
  await press('LOGOUT');
  await press('NO');
  expect(mockLogout).not.toHaveBeenCalled();
  expect(mockLog.mock.calls).toEqual([[pressed]]);

  // Drops the event of the declined attempt, as the second press logs it again.
  mockLog.mockClear();
  await press('LOGOUT');
  // With the alert open two buttons read LOGOUT: the menu row first, then the alert's. The empty
  // slot skips the row.
  const [, confirm] = buttons().filter((one) => textOf(one) === 'LOGOUT');
  act(() => (confirm?.props.onPress as () => void)());
  expect(mockLogout.mock.calls).toEqual([[true]]);
  expect(mockLog.mock.calls.flat()).toEqual(events);
});

it("leads a buyer to the own profile and to the sellers' application", async () => {
  open(buyer, 'buyer');
  await press('NA tovi_7');
  await press('APPLY FOR SELLER');
  expect(mockNavigate.mock.calls).toEqual([
    ['ProfileTab', { screen: 'Profile' }],
    ['DrawerBecomeVendor'],
  ]);
  // Flattening turns the one-argument calls into a plain list of names, in the order they were
  // logged.
  expect(mockLog.mock.calls.flat()).toEqual(['side_menu_2_my_profile', 'apply_for_seller_click']);
});

it('writes to the support in the name of the shop', async () => {
  open(vendor, 'seller', { supportCenterWhatsAppNumber: '91800' });
  await press('WHATSAPP');
  const text = 'Hello! I am Tovi Seller Silk & Co. I have a problem.';
  // The text comes from the shop's name and the number from the settings; the mock's false answer
  // then causes the alert.
  expect(mockWriteWhatsApp).toHaveBeenCalledWith({ text, phone: '91800' });
  expect(mockShowAlert).toHaveBeenCalledWith({
    title: 'Make sure Whatsapp installed on your device',
  });
});
