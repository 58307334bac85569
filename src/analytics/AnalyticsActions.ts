import { AppConstants } from '@/model/constants';
import { telemetry } from '@/platform/telemetry/telemetry';
import { EnvironmentConfig } from '@/services/config';
import { deviceSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import type { EngagementEvent } from './engagementEvents';
import type { AnalyticsEvent, AnalyticsName, UnrecordedName } from './eventNames';

/** The classes of the screens whose openings are counted. */
const screenClasses = {
  Home_Page: 'LandingPage',
  Seller_DashBoard: 'SellerDashBoard',
  Search_store: 'Search',
  Add_New_Store: 'ADDNewStoreAutoCompleteAddress',
  Shop_Page: 'Shopping',
};

async function logEvent(name: string, details: { eventType: string; extra: string }) {
  // A large table, which no start waits for.
  const { AnalyticsEventNames } = await import('./eventNames');
  const events: Partial<Record<string, AnalyticsEvent>> = AnalyticsEventNames;
  const event = events[name];
  if (!event) return;
  const { loggedAs = name, label } = event;
  const textOf = (text: typeof loggedAs) => (typeof text === 'string' ? text : text(details));
  if (label) telemetry.appEvents.logEvent(textOf(loggedAs), { type: textOf(label) });
  telemetry.analytics.logEvent(textOf(loggedAs));
}

interface TrackedUser {
  name?: string;
  email?: string;
  /** Without its country code. */
  number?: string;
}

/** Nothing is recorded of guests, nor by builds of another mode. */
const record =
  (send: () => void): AppThunk =>
  (_dispatch, getState) => {
    const isGuest = deviceSlice.read(getState())[AppConstants.DEVICE_IS_LOGIN_SKIPPED];
    if (!isGuest && EnvironmentConfig.mode === AppConstants.PRODUCTION) send();
  };

/** Only the name is sent, and for a few events their type or what is extra. */
export const firebaseAnalyticsAction = (
  name: AnalyticsName | UnrecordedName,
  _apiName?: string,
  _postId?: string,
  eventType = '',
  extra = '',
) =>
  record(() => {
    logEvent(name, { eventType, extra }).catch(() => undefined);
  });

export const firebaseAnalyticsScreensLog = (name: keyof typeof screenClasses) =>
  record(() =>
    telemetry.analytics.logEvent('screen_view', {
      screen_name: name,
      screen_class: screenClasses[name],
    }),
  );

export const webEngageEventsLog = (...[name, attributes]: EngagementEvent) =>
  record(() => telemetry.engagement.track(name, attributes));

/** Tells the engagement service who the user is. */
export const webEngageUsersTrackingLog = ({ name = '', email, number }: TrackedUser) =>
  record(() => {
    const [firstName = '', ...names] = name.split(' ');
    telemetry.engagement.setUser({
      email,
      phone: number && `+91${number}`,
      firstName,
      lastName: names.at(-1) ?? '',
    });
  });
