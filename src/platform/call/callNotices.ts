import { TurboModuleRegistry } from 'react-native';

import { createdOnce } from '../createdOnce';

/** The library of the notices by which Android rings, and lets a call go on in the background. */
export const loadCallNotices = createdOnce(async () => {
  if (!TurboModuleRegistry.get('NotifeeApiModule')) {
    throw new Error('This build has no notices of calls');
  }
  // Loaded only here, since loading it fails in a build without it.
  return import('react-native-notify-kit');
});

export const LOOK = { smallIcon: 'notification_icon', color: '#7459af' };
