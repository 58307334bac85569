import type { ReactElement } from 'react';

import type { RoomTrack, VideoRoomProps } from './types';
import { StreamView } from './webrtc';

/** Draws what runs, for as long as it does. It fills its holder. */
export type Picture = (label: string) => ReactElement;

export const drawStream =
  (stream: MediaStream, isMirrored?: boolean): Picture =>
  (label) => <StreamView stream={stream} isMirrored={isMirrored} label={label} />;

/** Where this device's own picture is found; the others are by their tracks. */
export const OWN = 'own';

const pictures = new Map<string, Picture>();
const listeners = new Set<() => void>();

export const pictureOf = (trackId: string): Picture | undefined => pictures.get(trackId);

export function setPicture(trackId: string, picture: Picture | undefined): void {
  if (picture) pictures.set(trackId, picture);
  else pictures.delete(trackId);
  listeners.forEach((listener) => listener());
}

export function watchPictures(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Lets a room show what another device sends, until the result is called. */
export function showTrack(
  track: RoomTrack,
  picture: Picture,
  props: Partial<VideoRoomProps>,
): () => void {
  setPicture(track.trackId, picture);
  props.onParticipantAddedVideoTrack?.(track);
  return () => {
    props.onParticipantRemovedVideoTrack?.(track);
    setPicture(track.trackId, undefined);
  };
}
