import { NativeModules } from 'react-native';

type Telemetry = typeof import('./telemetry');

/** A module of a phone's library, which gives on record how it is called. */
const recorded = (calls: unknown[][]) =>
  new Proxy(
    {},
    {
      get:
        (_module, name) =>
        (...values: unknown[]) =>
          calls.push([name, ...values]),
    },
  );

it('tells the services of a build that has them', async () => {
  const calls: unknown[][] = [];
  for (const name of ['FBAccessToken', 'FBAppEventsLogger', 'FBSettings', 'webengageBridge']) {
    (NativeModules as Record<string, unknown>)[name] = recorded(calls);
  }
  const { telemetry } = jest.requireActual<Telemetry>('./telemetry');

  telemetry.appEvents.logEvent('buyerlogin', { type: 'buyerlogin' });
  telemetry.appEvents.logEvent('apply_for_seller_source_A friend / neighbour', { type: 'Source' });
  telemetry.engagement.signIn('a1');
  telemetry.engagement.setUser({ phone: '+919876543210', firstName: 'Meera', lastName: '' });
  telemetry.engagement.track('Category viewed', { 'Category Id': 'sweets' });
  telemetry.engagement.signOut();
  await new Promise((resolve) => setTimeout(resolve));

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
});
