/*
 * Plays a recording at the point that playbackAt works out from the server's clock, and reports
 * through onEnd when it is over. A playback error unmounts the player, and a timer mounts it
 * again, which asks for the position afresh.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, type LayoutChangeEvent, type LayoutRectangle } from 'react-native';

import { Video } from '@/platform/media/video';
import { serverNow } from '@/services/serverClock';
import { useCallAbove } from '@/state/useCallAbove';
import { WView } from '@/ui/widgets';

import { playbackAt } from './playback';

const RETRY_MS = 3000;

interface RecordedVideoProps {
  uri: string;
  eventTime?: string;
  /** Milliseconds. */
  duration?: number;
  isPlaying: boolean;
  /** Lies on its side and fills the screen. */
  isFullScreen: boolean;
  onEnd: () => void;
}

/**
 * Swaps the sides and centres the box before turning it, since a rotation goes round the centre.
 * In a ground of 400 by 800 the video is 800 by 400 at top 200 and left -200, which covers the
 * ground exactly once turned.
 */
const onItsSide = ({ width, height }: LayoutRectangle) => ({
  position: 'absolute' as const,
  top: (height - width) / 2,
  left: (width - height) / 2,
  width: height,
  height: width,
  transform: [{ rotate: '90deg' }],
});

/** A recorded event, from where it would be if it were live, also after the network has failed. */
export function RecordedVideo(props: RecordedVideoProps) {
  const { uri, eventTime, duration, isPlaying, isFullScreen, onEnd } = props;
  const isCovered = useCallAbove();
  const [isBroken, setBroken] = useState(false);
  const [hasEnded, setEnded] = useState(false);
  const [layout, setLayout] = useState<LayoutRectangle>();

  useEffect(() => {
    if (!isBroken) return undefined;
    const timer = setTimeout(() => setBroken(false), RETRY_MS);
    return () => clearTimeout(timer);
  }, [isBroken]);

  /** Loading takes its time, and the event goes on meanwhile. */
  const playbackNow = () => playbackAt(new Date(serverNow()), eventTime, duration);

  // The end may have passed before the player was ready, or during a retry, so it is checked again
  // on each load. An event without a duration counts as 0 long and is over from its first second.
  const onLoad = () => {
    const isOver = playbackNow().hasEnded;
    setEnded(isOver);
    if (isOver) onEnd();
  };

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setLayout(nativeEvent.layout);

  return (
    <WView onLayout={onLayout} style={styles.ground}>
      {!isBroken && (
        <Video
          uri={uri}
          isPlaying={isPlaying && !hasEnded && !isCovered}
          startAt={() => playbackNow().startAt}
          onLoad={onLoad}
          onEnd={onEnd}
          onError={() => setBroken(true)}
          style={isFullScreen && layout ? onItsSide(layout) : StyleSheet.absoluteFill}
        />
      )}
    </WView>
  );
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
