import { logEvent } from '@react-native-firebase/analytics';
import { NativeModules } from 'react-native';

jest.mock('@react-native-firebase/analytics', () => ({
  getAnalytics: jest.fn(),
  logEvent: jest.fn(),
}));

type Telemetry = typeof import('./telemetry');

/**
 * The crash reporter's module isn't among them, so this build counts as one without that service.
 */
const MODULES = [
  'FBAccessToken',
  'FBAppEventsLogger',
  'FBSettings',
  'NativeRNFBTurboAnalytics',
  'webengageBridge',
];

/** A module of a phone's library, which gives on record how it is called. */
const recorded = (calls: unknown[][]) =>
  new Proxy(
    {},
    {
      // Any property that is asked for becomes a function that notes its own name and arguments,
      // so no method needs to be listed.
      get:
        (_module, name) =>
        (...values: unknown[]) =>
          calls.push([name, ...values]),
    },
  );

it('tells the services of a build that has them', async () => {
  const calls: unknown[][] = [];
  for (const name of MODULES) (NativeModules as Record<string, unknown>)[name] = recorded(calls);
  // Loaded after the modules are set, because the telemetry looks for them once, while it is being
  // loaded.
  const { telemetry } = jest.requireActual<Telemetry>('./telemetry');

  telemetry.analytics.logEvent('store_orders_list_tap ');
  telemetry.analytics.logEvent('seller_edit-store_profile');
  telemetry.analytics.logEvent('shop_whatsapp_events_drawer_favourite_store');
  telemetry.appEvents.logEvent('buyerlogin', { type: 'buyerlogin' });
  // The slash becomes an underscore, the spaces stay, and the name is cut after 40 characters, in
  // the middle of "neighbour".
  telemetry.appEvents.logEvent('apply_for_seller_source_A friend / neighbour', { type: 'Source' });
  telemetry.engagement.signIn('a1');
  // Without an e-mail address there is no call for one, but an empty last name is still passed on.
  telemetry.engagement.setUser({ phone: '+919876543210', firstName: 'Meera', lastName: '' });
  telemetry.engagement.track('Category viewed', { 'Category Id': 'sweets' });
  telemetry.engagement.signOut();
  // The calls wait in promises for their libraries; a timer runs only after those promises have
  // had their turn.
  await new Promise((resolve) => setTimeout(resolve));

  // Leaves out what the libraries ask of their modules on their own account.
  const isOwn = ([name]: unknown[]) => name !== 'getConstants' && name !== 'addListener';
  expect(calls.filter(isOwn)).toEqual([
    ['initializeSDK'],
    ['logEvent', 'buyerlogin', 0, { type: 'buyerlogin' }],
    ['logEvent', 'apply_for_seller_source_A friend _ neigh', 0, { type: 'Source' }],
    ['login', 'a1'],
    ['setPhone', '+919876543210'],
    ['setFirstName', 'Meera'],
    ['setLastName', ''],
    ['trackEventWithNameAndData', 'Category viewed', { 'Category Id': 'sweets' }],
    ['logout'],
  ]);
  // The analytics service takes no others.
  expect(jest.mocked(logEvent).mock.calls.map(([, name]) => name)).toEqual([
    'store_orders_list_tap',
    'seller_edit_store_profile',
    'shop_whatsapp_events_drawer_favourite_st',
  ]);
});
