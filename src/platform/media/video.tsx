import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';

import { useInUse } from '../window/inUse';
import type { VideoProps } from './video.types';

/** A video without controls: its first picture shows until it plays. */
export function Video({
  uri,
  isPlaying,
  isMuted = false,
  repeats = false,
  startAt,
  onLoad,
  onEnd,
  onError,
  fit = 'contain',
  style,
}: VideoProps) {
  const plays = useInUse() && isPlaying;
  const player = useVideoPlayer(uri, (created) => {
    created.loop = repeats;
    created.muted = isMuted;
  });

  useEventListener(player, 'sourceLoad', () => {
    // eslint-disable-next-line react-hooks/immutability -- it is the native player itself
    if (startAt) player.currentTime = startAt();
    onLoad?.();
  });
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'statusChange', ({ status }) => status === 'error' && onError?.());

  useEffect(() => {
    // eslint-disable-next-line react-hooks/immutability -- it is the native player itself
    player.muted = isMuted;
  }, [player, isMuted]);

  useEffect(() => {
    if (plays) player.play();
    else player.pause();
  }, [player, plays]);

  return <VideoView player={player} nativeControls={false} contentFit={fit} style={style} />;
}
