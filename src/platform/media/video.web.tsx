import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import type { VideoProps } from './video.types';

const PLAYLIST = /\.m3u8(\?|$)/i;

const playsPlaylists = (video: HTMLVideoElement) =>
  Boolean(video.canPlayType('application/vnd.apple.mpegurl'));

/** Gives the video its source until the result is called. */
function attach(video: HTMLVideoElement, uri: string): () => void {
  if (!PLAYLIST.test(uri) || playsPlaylists(video)) {
    video.src = uri;
    return () => video.removeAttribute('src');
  }
  let detach: (() => void) | undefined;
  let isGone = false;
  void import('hls.js').then(({ default: Hls }) => {
    if (isGone) return;
    const player = new Hls();
    player.loadSource(uri);
    player.attachMedia(video);
    detach = () => player.destroy();
  });
  return () => {
    isGone = true;
    detach?.();
  };
}

/** A video without controls: its first picture shows until it plays. */
export function Video({ uri, isPlaying, repeats, fit = 'contain', style }: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => attach(video.current!, uri), [uri]);

  // A browser may refuse to play before the person has pressed anything.
  const play = () => void video.current?.play().catch(() => undefined);

  useEffect(() => {
    if (isPlaying) play();
    else video.current!.pause();
  }, [isPlaying]);

  return (
    <View style={style}>
      <video
        ref={video}
        loop={repeats}
        playsInline
        preload="metadata"
        // A new source stops the video.
        onLoadedMetadata={() => isPlaying && play()}
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fit }}
      />
    </View>
  );
}
