/*
 * Gives browsers the same WebRTC helpers that phones get; nothing needs preparing, as browsers
 * have these interfaces built in.
 */
import { startSound } from '../media/browserSound';
import type { StreamViewProps } from './types';

export const prepareWebRtc = async (): Promise<void> => undefined;

/**
 * Stopping each track ends this stream's use of its device.
 */
export const closeStream = (stream: MediaStream): void =>
  stream.getTracks().forEach((track) => track.stop());

/** Lets a remote voice be heard until the result is called. */
export const playVoice = (stream: MediaStream): (() => void) => startSound({ srcObject: stream });

export const StreamView = ({ stream, isMirrored, label }: StreamViewProps) => (
  <video
    ref={(video) => {
      // This inline ref runs again after each render, and setting `srcObject` anew would restart
      // the picture.
      if (video && video.srcObject !== stream) video.srcObject = stream;
    }}
    aria-label={label}
    autoPlay
    playsInline
    muted
    style={{
      width: '100%',
      height: '100%',
      objectFit: 'cover',
      transform: isMirrored ? 'scaleX(-1)' : undefined,
    }}
  />
);
