import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, type LayoutChangeEvent, type LayoutRectangle } from 'react-native';

import { Video } from '@/platform/media/video';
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
  const playbackNow = () => playbackAt(new Date(), eventTime, duration);
  const [{ startAt, hasEnded }, setPlayback] = useState(playbackNow);
  const [isBroken, setBroken] = useState(false);
  const [layout, setLayout] = useState<LayoutRectangle>();

  const retry = useEffectEvent(() => {
    setPlayback(playbackNow());
    setBroken(false);
  });
  useEffect(() => {
    if (!isBroken) return undefined;
    const timer = setTimeout(() => retry(), RETRY_MS);
    return () => clearTimeout(timer);
  }, [isBroken]);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setLayout(nativeEvent.layout);

  return (
    <WView onLayout={onLayout} style={styles.ground}>
      {!isBroken && (
        <Video
          uri={uri}
          isPlaying={isPlaying && !hasEnded && !isCovered}
          startAt={hasEnded ? 0 : startAt}
          onLoad={() => hasEnded && onEnd()}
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
