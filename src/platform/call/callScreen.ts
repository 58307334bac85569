import { Platform, TurboModuleRegistry } from 'react-native';

import type { IncomingCall } from './callScreen.types';
import { createdOnce } from '../createdOnce';

export type { IncomingCall } from './callScreen.types';

const options = {
  ios: {
    appName: 'Tovi',
    imageName: 'logo',
    supportsVideo: false,
    maximumCallGroups: '1',
    maximumCallsPerCallGroup: '1',
  },
  android: {
    alertTitle: 'Let buyers call you',
    alertDescription: 'Tovi needs to be one of the calling accounts of this phone.',
    cancelButton: 'Not now',
    okButton: 'Open Settings',
    additionalPermissions: [],
  },
};

let current: IncomingCall | undefined;

/** The system's calls: CallKit on iPhones, the telecom service on Android. */
const loadSystem = createdOnce(async () => {
  if (!TurboModuleRegistry.get('RNCallKeep')) throw new Error('This build has no call screen');
  // Loaded only here, since loading it fails in a build without it.
  const { default: system } = await import('react-native-callkeep');
  if (Platform.OS === 'ios') {
    await system.setup(options);
    const { RTCAudioSession } = await import('react-native-webrtc');
    system.addEventListener('didActivateAudioSession', () =>
      RTCAudioSession.audioSessionDidActivate(),
    );
    system.addEventListener('didDeactivateAudioSession', () =>
      RTCAudioSession.audioSessionDidDeactivate(),
    );
  } else {
    system.registerPhoneAccount(options);
    system.registerAndroidEvents();
    system.setAvailable(true);
  }
  system.addEventListener('answerCall', () => {
    system.backToForeground();
    current?.onAnswer();
  });
  system.addEventListener('endCall', () => current?.onEnd());
  return system;
});

/** Makes the system ready for calls. Android asks the person once to allow them. */
export async function prepareCallScreen(): Promise<void> {
  const system = await loadSystem();
  if (Platform.OS === 'android') await system.setup(options);
}

/** Lets the phone ring, also while it is locked. */
export async function showCallScreen(call: IncomingCall): Promise<void> {
  current = call;
  const system = await loadSystem();
  // The call can have ended before the system was ready.
  if (current !== call) return;
  system.displayIncomingCall(call.id, call.callerName, call.callerName, 'generic', true);
}

/** Ends the ring, or the call that the system believes in since it was answered. */
export async function closeCallScreen(id: string): Promise<void> {
  if (current?.id === id) current = undefined;
  const system = await loadSystem();
  system.endCall(id);
}
