/*
 * Joins a broadcast's address as a viewer and lets the host's signals build a single connection,
 * whose video track goes to `onPicture`. The first signal makes that connection; a new join, the
 * host's leaving or the returned function drops it, so that a later offer meets a fresh one. The
 * line opens only once WebRTC is ready, and if that fails no picture comes.
 */
import { randomId } from '../device/randomId';
import { Participant } from '../room/Participant';
import { Signalling } from '../room/Signalling';
import { REFUSED } from '../room/signals';
import type { RoomTrack } from '../room/types';
import { prepareWebRtc } from '../room/webrtc';
import type { BroadcastEntry, BroadcastMessage } from './signals';

interface WatchOptions {
  address: string;
  /** The host's picture, or nothing while he sends none. */
  onPicture: (picture: RoomTrack | undefined) => void;
}

/** Receives a host's picture and lets his voice be heard, until the result is called. */
export function watchBroadcast({ address, onPicture }: WatchOptions): () => void {
  let line: Signalling<BroadcastMessage> | undefined;
  let host: Participant | undefined;
  let isOver = false;

  const part = () => {
    host?.close();
    host = undefined;
  };

  const meet = (id: string) =>
    new Participant({
      id,
      repairs: false,
      props: {
        onParticipantAddedVideoTrack: onPicture,
        onParticipantRemovedVideoTrack: () => onPicture(undefined),
      },
      // A viewer has no tracks of his own to send.
      trackOf: () => undefined,
      send: (signal) => line?.send(signal),
    });

  const handle = async (message: BroadcastMessage) => {
    // The host connects anew to whoever has come anew.
    if (message.event === 'joined' || message.event === 'left') part();
    else if (message.event !== 'arrived') {
      host ??= meet(message.from);
      await host.handle(message);
    }
  };

  const stop = () => {
    isOver = true;
    line?.close();
    part();
  };

  const entry: BroadcastEntry = { event: 'join', id: randomId() };
  // A refusal is final. Other codes leave the watch standing.
  const onClose = (code: number) => {
    if (code === REFUSED) stop();
  };
  prepareWebRtc().then(
    () => {
      // The watch can be over before the preparation is, and a line opened then would have nobody
      // to close it.
      if (!isOver) line = new Signalling({ address, entry, handle, onClose });
    },
    () => undefined,
  );
  return stop;
}
