export {
  firebaseAnalyticsAction,
  firebaseAnalyticsScreensLog,
  webEngageEventsLog,
  webEngageUsersTrackingLog,
} from './AnalyticsActions';
export type { AnalyticsName } from './eventNames';
export {
  logAppOpen,
  logLoginReply,
  nameInCrashReports,
  signInToEngagement,
  signOutOfEngagement,
  trackOpenApp,
} from './sessionEvents';
