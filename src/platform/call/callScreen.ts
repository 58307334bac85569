import { TurboModuleRegistry } from 'react-native';

import { createdOnce } from '../createdOnce';
import type { IncomingCall } from './callScreen.types';

export type { IncomingCall } from './callScreen.types';

const ios = {
  appName: 'Tovi',
  imageName: 'logo',
  supportsVideo: false,
  maximumCallGroups: '1',
  maximumCallsPerCallGroup: '1',
};

/** Those that the system believes in, by their ids: one can ring while another is still there. */
const calls = new Map<string, IncomingCall>();

/** The iPhone's own calls. */
const loadSystem = createdOnce(async () => {
  if (!TurboModuleRegistry.get('RNCallKeep')) throw new Error('This build has no call screen');
  // Loaded only here, since loading it fails in a build without it.
  const { default: system } = await import('react-native-callkeep');
  await system.setup({ ios } as Parameters<typeof system.setup>[0]);
  // The operator's builds call through another library, which follows the system by itself.
  if (TurboModuleRegistry.get('WebRTCModule')) {
    const { RTCAudioSession } = await import('react-native-webrtc');
    system.addEventListener('didActivateAudioSession', () =>
      RTCAudioSession.audioSessionDidActivate(),
    );
    system.addEventListener('didDeactivateAudioSession', () =>
      RTCAudioSession.audioSessionDidDeactivate(),
    );
  }
  system.addEventListener('answerCall', ({ callUUID }) => calls.get(callUUID)?.onAnswer());
  system.addEventListener('endCall', ({ callUUID }) => {
    const call = calls.get(callUUID);
    calls.delete(callUUID);
    void call?.onEnd();
  });
  return system;
});

/** Makes the phone ready for calls. */
export async function prepareCallScreen(): Promise<void> {
  await loadSystem();
}

/** Lets the phone ring, also while it is locked. A phone may sleep again once this resolves. */
export async function showCallScreen(call: IncomingCall): Promise<void> {
  calls.set(call.id, call);
  const system = await loadSystem();
  // The call can have ended before the system was ready.
  if (!calls.has(call.id)) return;
  system.displayIncomingCall(call.id, call.callerName, call.callerName, 'generic', true);
}

/** Ends the ring, or the call that the system believes in since it was answered. */
export async function closeCallScreen(id: string): Promise<void> {
  calls.delete(id);
  const system = await loadSystem();
  system.endCall(id);
}

/** The ringing call that the app has to show by itself. The system's screen does it here. */
export const useRingingCall = (): IncomingCall | undefined => undefined;

/** The system's screen takes the app out of use. */
export const isRinging = (): boolean => false;
export const useIsRinging = isRinging;
