/*
 * Chooses the picture by the event's type: a player for 'video', the camera for any other type,
 * and nothing without one. The parent starts and stops the camera through the ref, while side,
 * light and refreshing reach it as props.
 */
import type { Ref } from 'react';
import { useSelector } from 'react-redux';

import type { ZavuEvent } from '@/model/records/events';
import type { RouteParams } from '@/services/navigation';
import { useInView } from '@/services/navigation/useInView';
import { signedIn } from '@/state/signedIn';
import { RecordedVideo } from '@/zavu/viewer/RecordedVideo';

import { HostCamera } from './HostCamera';

interface BroadcastPictureProps {
  /** Stays empty for an event without a camera. */
  ref: Ref<HostCamera>;
  params: NonNullable<RouteParams['EventZavu']>;
  /** As the servers have it, once they have told. */
  event: Partial<ZavuEvent> | undefined;
  isRefreshing: boolean;
  cameraFace: 'front' | 'back';
  isLit: boolean;
  onNoLight: () => void;
  onCameraFail: (text: string) => void;
  onVideoEnd: () => void;
}

/** What the viewers see: the host's camera, or a recording. */
export function BroadcastPicture({
  ref,
  params,
  event,
  isRefreshing,
  ...props
}: BroadcastPictureProps) {
  const { token = '' } = useSelector(signedIn);
  const isInView = useInView();
  const { eventType, link = '', videoLink = '' } = params;
  if (eventType && eventType !== 'video') {
    return (
      <HostCamera
        ref={ref}
        link={link}
        token={token}
        isRefreshing={isRefreshing}
        cameraFace={props.cameraFace}
        isLit={props.isLit}
        onNoLight={props.onNoLight}
        onFail={props.onCameraFail}
      />
    );
  }
  // A recording waits for the servers' event, which holds its time and length. If they don't tell,
  // the parent sets an empty object, so the player still appears, with both undefined. Returning
  // null during a refresh unmounts the player, and it starts anew afterwards.
  if (!eventType || !event || isRefreshing) return null;
  return (
    <RecordedVideo
      uri={videoLink}
      eventTime={event.eventTime}
      duration={event.videoMeta?.duration}
      isPlaying={isInView}
      isFullScreen={false}
      onEnd={props.onVideoEnd}
    />
  );
}
