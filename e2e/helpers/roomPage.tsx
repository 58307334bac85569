/*
 * Renders a bare page around a video room: the room is driven through `window.room`, and what it
 * reports is drawn as a word and as videos. Its callbacks feed two pieces of state, the text in
 * `<output>` and the list of remote tracks.
 */
import { useState } from 'react';
import { createRoot } from 'react-dom/client';

import { LocalVideo, RemoteVideo, VideoRoom, type RoomTrack } from '@/platform/room';

declare global {
  interface Window {
    /** The room of the page. */
    room: VideoRoom | null;
  }
}

/** Has nothing but a video room. */
function RoomPage() {
  // Holds `outside`, `alone`, a participant's state or the message of a failure, whichever was
  // reported last.
  const [state, setState] = useState('outside');
  const [tracks, setTracks] = useState<RoomTrack[]>([]);
  return (
    <>
      <VideoRoom
        ref={(room) => {
          // This function is new in each render, so React calls the old one with null before it
          // hands over the room again.
          window.room = room;
        }}
        service=""
        onRoomDidConnect={() => setState('alone')}
        onRoomDidDisconnect={() => setState('outside')}
        onRoomDidFailToConnect={({ message }) => setState(message)}
        onParticipantStateChange={setState}
        onParticipantAddedVideoTrack={(added) => setTracks((shown) => [...shown, added])}
        onParticipantRemovedVideoTrack={({ trackId }) =>
          setTracks((shown) => shown.filter((track) => track.trackId !== trackId))
        }
      />
      <output>{state}</output>
      <LocalVideo label="You" />
      {tracks.map((track) => (
        <RemoteVideo key={track.trackId} track={track} label="Other" />
      ))}
    </>
  );
}

createRoot(document.querySelector('main')!).render(<RoomPage />);
