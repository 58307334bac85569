import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';

import type { VideoProps } from './video.types';

/** A video without controls: its first picture shows until it plays. */
export function Video({ uri, isPlaying, repeats = false, fit = 'contain', style }: VideoProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.loop = repeats;
  });

  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [player, isPlaying]);

  return <VideoView player={player} nativeControls={false} contentFit={fit} style={style} />;
}
