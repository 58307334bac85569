import type { Ref } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { CameraPublisher, type PublisherOperations } from '@/platform/broadcast';
import { EnvironmentConfig } from '@/services/config';
import type { ZavuEvent } from '@/state/records/events';
import { signedIn } from '@/state/signedIn';
import type { RootState } from '@/state/store';
import { RecordedVideo } from '@/zavu/viewer/RecordedVideo';

const connector = connect((state: RootState) => ({ token: signedIn(state).token ?? '' }));

interface BroadcastPictureProps extends ConnectedProps<typeof connector> {
  publisher: Ref<PublisherOperations>;
  /** Where the camera sends the stream. */
  link?: string;
  /** Of an event that needs no camera. */
  recording?: Partial<ZavuEvent> | undefined;
  camera: 'front' | 'back';
  /** The recording is over. */
  onEnd: () => void;
  onLost: () => void;
}

/** What the viewers see. */
export const BroadcastPicture = connector(function BroadcastPicture({
  publisher,
  token,
  link = '',
  recording,
  camera,
  onEnd,
  onLost,
}: BroadcastPictureProps) {
  if (recording) {
    return (
      <RecordedVideo
        uri={recording.videoLink ?? ''}
        eventTime={recording.eventTime}
        duration={recording.videoMeta?.duration}
        isPlaying
        isFullScreen={false}
        onEnd={onEnd}
      />
    );
  }
  return (
    <CameraPublisher
      ref={publisher}
      address={link}
      token={token}
      iceServers={EnvironmentConfig.ice_servers}
      camera={camera}
      label="Your picture"
      onLost={onLost}
    />
  );
});
