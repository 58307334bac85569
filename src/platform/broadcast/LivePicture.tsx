import { useEffect, useState } from 'react';

import type { RoomTrack } from '../room/types';
import { RemoteVideo } from '../room/views';
import { useInUse } from '../window/inUse';
import { isRtmp } from './CameraPublisher';
import { watchBroadcast } from './watchBroadcast';

interface LivePictureProps {
  /** Where the host's picture goes. What is sent to a streaming server is not to be had from there. */
  address: string;
  label: string;
}

/** What a host sends, while somebody looks. It fills its holder. */
export function LivePicture({ address, label }: LivePictureProps) {
  const isInUse = useInUse();
  const [picture, setPicture] = useState<RoomTrack>();

  useEffect(() => {
    if (!isInUse || !address || isRtmp(address)) return;
    return watchBroadcast({ address, onPicture: setPicture });
  }, [address, isInUse]);

  return picture ? <RemoteVideo track={picture} label={label} /> : null;
}
