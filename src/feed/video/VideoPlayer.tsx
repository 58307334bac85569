import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import type { FeedVideo } from '@/model/records/feed';
import { Video } from '@/platform/media/video';
import { useInView } from '@/services/navigation/useInView';
import { earnByActivity } from '@/rewards/CoinActions';
import { useCallAbove } from '@/state/useCallAbove';
import { Colors } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { WTouchable } from '@/ui/widgets';

const RETRY_MS = 1000;
const MOST_FAILURES = 3;

const connector = connect(null, { earnByActivity });

export interface VideoPlayerProps {
  video: FeedVideo;
  /** It is the one before the viewer. */
  isShown?: boolean;
  /** It comes next, and fetches its data before. */
  isNext?: boolean;
  /** It doesn't start by itself the first time. */
  waitsForPress?: boolean;
  /** Stops it, whatever the viewer has pressed. */
  isHeld?: boolean;
}

/** Plays a video over and over while it is shown; a press stops it or lets it go on. */
export const VideoPlayer = connector(function VideoPlayer({
  video,
  isShown = true,
  isNext = false,
  waitsForPress = false,
  isHeld = false,
  earnByActivity: earn,
}: VideoPlayerProps & ConnectedProps<typeof connector>) {
  const isInView = useInView();
  const isCovered = useCallAbove();
  const [wasShown, setWasShown] = useState(isShown);
  const [isStopped, setStopped] = useState(waitsForPress);
  const [isLoaded, setLoaded] = useState(false);
  const [isBroken, setBroken] = useState(false);
  const [failures, setFailures] = useState(0);
  const hasEnded = useRef(false);

  if (isShown !== wasShown) {
    setWasShown(isShown);
    setStopped(false);
  }
  if (!isLoaded && (isShown || isNext)) setLoaded(true);

  useEffect(() => {
    hasEnded.current = false;
  }, [isShown]);

  useEffect(() => {
    if (!isBroken || failures >= MOST_FAILURES) return undefined;
    const retry = setTimeout(() => setBroken(false), RETRY_MS);
    return () => clearTimeout(retry);
  }, [isBroken, failures]);

  const fail = () => {
    setBroken(true);
    setFailures((count) => count + 1);
  };

  const startAnew = () => {
    setBroken(false);
    setFailures(0);
  };

  /** One showing earns once, however often the video repeats. */
  const end = () => {
    if (!hasEnded.current) void earn('videoView', video._id);
    hasEnded.current = true;
  };

  if (isBroken && failures >= MOST_FAILURES) {
    return <Failure what="This video" color={Colors.white} onRetry={startAnew} />;
  }
  const plays = isShown && !isStopped;
  return (
    <WTouchable
      activeOpacity={1}
      onPress={() => setStopped(!isStopped)}
      accessibilityLabel={plays ? 'Stop the video' : 'Play the video'}
      style={StyleSheet.absoluteFill}
    >
      {isLoaded && !isBroken && !!video.videoPathHls && (
        <Video
          key={video.video_path}
          uri={video.videoPathHls}
          isPlaying={plays && isInView && !isHeld && !isCovered}
          repeats
          preloads
          onEnd={end}
          onError={fail}
          style={StyleSheet.absoluteFill}
        />
      )}
    </WTouchable>
  );
});
