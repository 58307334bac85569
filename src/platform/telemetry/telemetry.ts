import { TurboModuleRegistry } from 'react-native';

import { createdOnce } from '../createdOnce';
import { standInOrigin } from '../network/standIn';
import { standInTelemetry } from './standInTelemetry';
import type { Telemetry } from './telemetry.types';

/** For a service that this build was made without: says so once, to whoever reads the log. */
function missing(service: string) {
  // Kept per service, so each absent one is mentioned once, at its first call.
  let isTold = false;
  return () => {
    if (!isTold) console.info(`This build has no ${service}: nothing is sent to it.`);
    isTold = true;
  };
}

/** Calls reach the service in their order; the first one loads it. */
function phoneService<Service>(
  service: string,
  nativeModule: string,
  load: () => Promise<Service>,
) {
  // Asked before any loading, so the library of an absent module is never imported.
  if (!TurboModuleRegistry.get(nativeModule)) return missing(service);
  const loaded = createdOnce(load);
  // Callbacks wait on the same promise, which keeps their order. The `catch` comes after `then`,
  // so it covers a failed load as well as a callback that throws or rejects.
  return (call: (service: Service) => unknown) => {
    loaded()
      .then(call)
      .catch(() => undefined);
  };
}

/** Both services drop events of longer names, and of names with signs that they refuse. */
const eventName = (name: string, refused: RegExp) => name.trim().replace(refused, '_').slice(0, 40);

function phoneTelemetry(): Telemetry {
  const analytics = phoneService(
    'analytics service',
    'NativeRNFBTurboAnalytics',
    () => import('@react-native-firebase/analytics'),
  );
  const crashes = phoneService(
    'crash reporter',
    'NativeRNFBTurboCrashlytics',
    () => import('@react-native-firebase/crashlytics'),
  );
  const appEvents = phoneService('app-event service', 'FBSettings', async () => {
    const { AppEventsLogger, Settings } = await import('react-native-fbsdk-next');
    // Part of the loading, so it runs before the first event is logged.
    Settings.initializeSDK();
    return AppEventsLogger;
  });
  const engagement = phoneService('engagement service', 'webengageBridge', async () => {
    const { default: WebEngage } = await import('react-native-webengage');
    return new WebEngage();
  });
  return {
    analytics: {
      // Anything but letters, digits and underscores is replaced: "seller_edit-store_profile"
      // becomes "seller_edit_store_profile". Trimming comes first, so a space at the end leaves no
      // underscore behind.
      logEvent: (name, values) =>
        analytics((service) =>
          service.logEvent(service.getAnalytics(), eventName(name, /\W/g), values),
        ),
    },
    appEvents: {
      // Spaces and hyphens are allowed here, unlike in the analytics names.
      logEvent: (name, values) =>
        appEvents((service) => service.logEvent(eventName(name, /[^\w -]/g), values)),
    },
    engagement: {
      track: (name, values) => engagement((service) => service.track(name, values)),
      signIn: (userId) => engagement(({ user }) => user.login(userId)),
      // One callback sets all the fields, so no other engagement call gets in between them.
      setUser: ({ email, phone, firstName, lastName }) =>
        engagement(({ user }) => {
          // A missing or empty address or number is skipped and no setter is called for it; the
          // names are set even when empty.
          if (email) user.setEmail(email);
          if (phone) user.setPhone(phone);
          user.setFirstName(firstName);
          user.setLastName(lastName);
        }),
      signOut: () => engagement(({ user }) => user.logout()),
    },
    crashes: {
      log: (message) => crashes((service) => service.log(service.getCrashlytics(), message)),
      recordError: (error) =>
        crashes((service) => service.recordError(service.getCrashlytics(), error)),
      setUserId: (userId) =>
        crashes((service) => service.setUserId(service.getCrashlytics(), userId)),
      setAttributes: (attributes) =>
        crashes((service) => service.setAttributes(service.getCrashlytics(), attributes)),
    },
  };
}

/**
 * Decided at the first import; a module or origin that turns up later changes nothing.
 */
export const telemetry: Telemetry = standInOrigin ? standInTelemetry : phoneTelemetry();
