/*
 * Dispatches the analytics actions on a real store and compares the calls that reach the recorded
 * telemetry services. heardOf carries every case: it starts a recording, sets the guest flag,
 * dispatches and waits. The cases expecting calls rely on the tests' configuration being in
 * production mode, since other modes record nothing.
 */
import { AppConstants } from '@/model/constants';
import { recordTelemetry } from '@/platform/telemetry/telemetry.testing';
import { EnvironmentConfig } from '@/services/config';
import { updateDeviceUIConstraints } from '@/state/slices';
import { createToviStore, type AppThunk } from '@/state/store';

import {
  firebaseAnalyticsAction,
  firebaseAnalyticsScreensLog,
  webEngageEventsLog,
  webEngageUsersTrackingLog,
  type AnalyticsName,
} from '.';
import { AnalyticsEventNames, type AnalyticsEvent } from './eventNames';

/** What the services hear of an action. */
async function heardOf(action: AppThunk, { isGuest = false } = {}) {
  // The recording has to start before the dispatch, or the calls would be missed.
  const calls = recordTelemetry();
  const store = createToviStore();
  store.dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_IS_LOGIN_SKIPPED]: isGuest }));
  store.dispatch(action);
  // The table of names is loaded by a dynamic import, so the calls come after dispatch has
  // returned; this wait lets them happen.
  await new Promise(setImmediate);
  return calls;
}

test('every name of the vocabulary is logged once', async () => {
  // The wider type makes label readable on entries that are written as {}.
  const events: [string, AnalyticsEvent][] = Object.entries(AnalyticsEventNames);
  for (const [name, { label }] of events) {
    const calls = await heardOf(firebaseAnalyticsAction(name as AnalyticsName));
    // The order matters to toEqual: a labelled event goes to the app events first and to analytics
    // second.
    const services = [...(label ? ['appEvents.logEvent'] : []), 'analytics.logEvent'];
    expect(calls.map(([call]) => call)).toEqual(services);
  }
});

const logged = (name: string) => ['analytics.logEvent', name];
const appEvent = (name: string, type: string) => ['appEvents.logEvent', name, { type }];

test.each([
  ['a name alone', firebaseAnalyticsAction('like', '/like', 'video', 'feed'), [logged('like')]],
  [
    'another name',
    firebaseAnalyticsAction('store_orders_list_tap'),
    [logged('store_orders_list_tap ')],
  ],
  ['a name that is not recorded', firebaseAnalyticsAction('verify'), []],
  [
    "the caller's type",
    firebaseAnalyticsAction('Offline_create_order', '', '', 'FromSellerOrders'),
    [appEvent('Offline_create_order', 'FromSellerOrders'), logged('Offline_create_order')],
  ],
  [
    'a composed name',
    firebaseAnalyticsAction('apply_for_seller_source', '', '', '', 'ToviTeam'),
    [
      appEvent('apply_for_seller_source_ToviTeam', '3StepFormHearAboutUsSource'),
      logged('apply_for_seller_source_ToviTeam'),
    ],
  ],
  [
    'a screen',
    firebaseAnalyticsScreensLog('Search_store'),
    [
      [
        'analytics.logEvent',
        'screen_view',
        { screen_name: 'Search_store', screen_class: 'Search' },
      ],
    ],
  ],
  ['an engagement event', webEngageEventsLog('Add money'), [['engagement.track', 'Add money']]],
  [
    'its attributes',
    webEngageEventsLog('Place order on call', { 'Shop name': 'Asha Stores' }),
    [['engagement.track', 'Place order on call', { 'Shop name': 'Asha Stores' }]],
  ],
])('%s', async (_what, action, calls) => {
  expect(await heardOf(action)).toEqual(calls);
  // The action is a function that reads the store when dispatched, so the same one can run again
  // as a guest in a new store.
  expect(await heardOf(action, { isGuest: true })).toEqual([]);
});

// The first and the last word of a name are used: 'Meera Devi Rao' loses 'Devi'. A single word
// gives an empty last name, and so does no name.
test.each([
  ['Meera', 'Meera', ''],
  ['Meera Devi Rao', 'Meera', 'Rao'],
  [undefined, '', ''],
])('a user called %s', async (name, firstName, lastName) => {
  const action = webEngageUsersTrackingLog({ name, email: 'm@tovi.example', number: '9876543210' });
  const user = { email: 'm@tovi.example', phone: '+919876543210', firstName, lastName };
  expect(await heardOf(action)).toEqual([['engagement.setUser', user]]);
  expect(await heardOf(action, { isGuest: true })).toEqual([]);
});

test('builds of another mode record nothing', async () => {
  // The mode is read at each dispatch, so replacing the property is enough, and it is put back for
  // later tests.
  const mode = jest.replaceProperty(EnvironmentConfig, 'mode', AppConstants.ALPHA);
  expect(await heardOf(firebaseAnalyticsAction('like'))).toEqual([]);
  mode.restore();
});
