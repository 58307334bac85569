import type { LoginRecord } from '@/model/records/accounts';
import { telemetry } from '@/platform/telemetry/telemetry';

// Unlike what people do in the app, these are recorded of guests too, and by every build.

export const logAppOpen = () => telemetry.analytics.logEvent('app_open');

export const trackOpenApp = () => telemetry.engagement.track('openApp');

/** For every reply to a sign-in, also a refusal. */
export function logLoginReply(loginType: string) {
  telemetry.analytics.logEvent(`loglogin_${loginType}`);
  if (loginType === 'phone') telemetry.analytics.logEvent('verify');
}

/** From now on, crash reports tell whose app it was. */
export function nameInCrashReports({ userId, role, email = '', userName = '' }: LoginRecord) {
  telemetry.crashes.log('User Logged in.');
  if (userId) telemetry.crashes.setUserId(userId);
  telemetry.crashes.setAttributes({ role: role ?? '', email, username: userName });
}

export function signInToEngagement({ _id }: LoginRecord) {
  if (_id) telemetry.engagement.signIn(_id);
}

export const signOutOfEngagement = () => telemetry.engagement.signOut();
