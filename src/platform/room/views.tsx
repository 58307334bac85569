import { useSyncExternalStore } from 'react';

import { OWN, pictureOf, watchPictures } from './pictures';
import type { RoomTrack } from './types';

function Track({ id, label }: { id: string; label: string }) {
  const draw = useSyncExternalStore(watchPictures, () => pictureOf(id));
  return draw?.(label) ?? null;
}

/** Shows what another device of the room sends. It fills its holder. */
export const RemoteVideo = ({ track, label }: { track: RoomTrack; label: string }) => (
  <Track id={track.trackId} label={label} />
);

/** Shows this device's own picture while its camera is on. It fills its holder. */
export const LocalVideo = ({ label }: { label: string }) => <Track id={OWN} label={label} />;
