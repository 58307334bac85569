import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { loadedOnce } from '../loadedOnce';
import { useInUse } from '../window/inUse';
import { leaveVideo, takeVideo } from './browserSound';
import type { VideoProps } from './video.types';

const PLAYLIST = /\.m3u8(\?|$)/i;

/** For browsers that don't play playlists by themselves. */
const useHls = loadedOnce(async () => (await import('hls.js')).default);

/** Many people pay for each megabyte, and leave most videos early. */
const THRIFTY = { maxBufferLength: 10, capLevelToPlayerSize: true };

type Hls = NonNullable<ReturnType<typeof useHls>>;

/** Gives the video its source until the result is called. */
function attach(video: HTMLVideoElement, uri: string, onError: () => void, Hls?: Hls): () => void {
  if (!Hls) {
    // iPhones show a picture of a file that hasn't started only where they are told to start.
    video.src = PLAYLIST.test(uri) ? uri : `${uri}#t=0.001`;
    return () => {
      video.removeAttribute('src');
      video.load(); // Frees what was fetched.
    };
  }
  const player = new Hls(THRIFTY);
  player.on(Hls.Events.ERROR, (_, { fatal }) => fatal && onError());
  player.loadSource(uri);
  player.attachMedia(video);
  return () => player.destroy();
}

function Player({
  Hls,
  uri,
  isPlaying,
  isMuted = false,
  repeats = false,
  preloads = false,
  startAt,
  onLoad,
  onEnd,
  onError,
  fit = 'contain',
  style,
}: VideoProps & { Hls?: Hls }) {
  const place = useRef<View>(null);
  const video = useRef<HTMLVideoElement>(null);
  const plays = useInUse() && isPlaying;
  /** Browsers refuse sound until the person has pressed something. */
  const [isRefused, setRefused] = useState(false);

  useLayoutEffect(() => {
    const element = takeVideo();
    video.current = element;
    element.style.cssText = 'position: absolute; width: 100%; height: 100%';
    (place.current as unknown as HTMLElement).append(element);
    return () => leaveVideo(element);
  }, []);

  const fail = useEffectEvent(() => onError?.());
  useEffect(() => attach(video.current!, uri, () => fail(), Hls), [uri, Hls]);

  const play = () =>
    void video.current?.play().catch((error: Error) => {
      if (error.name === 'NotAllowedError') setRefused(true);
    });

  useEffect(() => {
    if (plays) play();
    else video.current!.pause();
  }, [plays, isRefused]);

  useEffect(() => {
    if (!isRefused) return undefined;
    const allow = (event: MouseEvent) => {
      setRefused(false);
      // A press on the picture itself asks for the sound, and doesn't stop the video.
      const button = (event.target as Element).closest('button, [role=button]');
      if (button?.contains(video.current)) event.stopPropagation();
    };
    window.addEventListener('click', allow, true);
    return () => window.removeEventListener('click', allow, true);
  }, [isRefused]);

  const start = () => {
    if (startAt) video.current!.currentTime = startAt();
    // A new source stops the video.
    if (plays) play();
    onLoad?.();
  };

  // With `loop`, a browser keeps the ends to itself.
  const end = () => {
    onEnd?.();
    if (repeats && plays) play();
  };

  useLayoutEffect(() => {
    video.current!.style.objectFit = fit;
    Object.assign(video.current!, {
      muted: isMuted || isRefused,
      playsInline: true,
      preload: preloads ? 'auto' : 'metadata',
      onloadedmetadata: start,
      onended: end,
      onerror: onError,
    });
  });

  // Safari lets a video that covers its place stick out of it.
  return <View ref={place} style={[{ overflow: 'hidden' }, style]} />;
}

function Playlist(props: VideoProps) {
  const Hls = useHls(props.isPlaying);
  return Hls ? <Player {...props} Hls={Hls} /> : <View style={props.style} />;
}

const playsPlaylists = () =>
  document.createElement('video').canPlayType('application/vnd.apple.mpegurl');

/** A video without controls: its first picture shows until it plays. */
export const Video = (props: VideoProps) =>
  PLAYLIST.test(props.uri) && !playsPlaylists() ? <Playlist {...props} /> : <Player {...props} />;
