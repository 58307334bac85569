import { useSyncExternalStore } from 'react';

import { OWN, pictureOf, watchPictures } from './streams';
import type { RoomTrack } from './types';
import { StreamView } from './webrtc';

function Track({ id, label }: { id: string; label: string }) {
  const picture = useSyncExternalStore(watchPictures, () => pictureOf(id));
  return picture ? <StreamView {...picture} label={label} /> : null;
}

/** Shows what another device of the room sends. It fills its holder. */
export const RemoteVideo = ({ track, label }: { track: RoomTrack; label: string }) => (
  <Track id={track.trackId} label={label} />
);

/** Shows this device's own picture while its camera is on. It fills its holder. */
export const LocalVideo = ({ label }: { label: string }) => <Track id={OWN} label={label} />;
