import { StyleSheet, TurboModuleRegistry } from 'react-native';

import { createdOnce } from '../createdOnce';
import type { StreamViewProps } from './types';

type Library = typeof import('react-native-webrtc');
type PhoneStream = InstanceType<Library['MediaStream']>;

let library: Library | undefined;

/** Gives a phone the browsers' own names for connections, streams and devices. */
export const prepareWebRtc = createdOnce(async () => {
  if (!TurboModuleRegistry.get('WebRTCModule')) throw new Error('This build has no video calls');
  // Loaded only here, since loading it fails in a build without it.
  library = await import('react-native-webrtc');
  library.registerGlobals();
});

const onPhone = (stream: MediaStream) => stream as unknown as PhoneStream;

export const closeStream = (stream: MediaStream): void => onPhone(stream).release();

/** A phone plays remote voices by itself. */
export const playVoice = (_stream: MediaStream) => (): void => undefined;

export function StreamView({ stream, isMirrored, label }: StreamViewProps) {
  const View = library?.RTCView;
  return View ? (
    <View
      streamURL={onPhone(stream).toURL()}
      mirror={isMirrored}
      objectFit="cover"
      // The own picture lies above the others'.
      zOrder={isMirrored === undefined ? 0 : 1}
      accessibilityLabel={label}
      style={StyleSheet.absoluteFill}
    />
  ) : null;
}
