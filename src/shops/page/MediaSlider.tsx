/*
 * Pages through a shop's video and pictures and decides when the video may play. Playback needs
 * both the buyer's press and no call on top; turning a page or leaving the screen stops it.
 * Without media nothing is rendered.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { StoreRecord } from '@/model/records/shops';
import { Video } from '@/platform/media/video';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { useCallAbove } from '@/state/useCallAbove';
import { Colors } from '@/ui/assets';
import { Photo, PlayMark } from '@/ui/cards';
import { Pager } from '@/ui/lists';
import { WTouchable, WView } from '@/ui/widgets';

interface Slide {
  type: 'video' | 'image';
  path: string;
}

/**
 * The video comes first: video 'v' with images 'a' and 'b' gives v, a, b. A shop without either
 * field gives an empty list.
 */
const slidesOf = ({ videoPath, storeImages = [] }: StoreRecord): Slide[] => [
  ...(videoPath ? [{ type: 'video', path: videoPath } as const] : []),
  ...storeImages.map((path) => ({ type: 'image', path }) as const),
];

interface MediaSliderProps {
  shop: StoreRecord;
  onVideoPress: (path: string) => void;
}

/** A shop's video and pictures, one at a time. */
export function MediaSlider({ shop, onVideoPress }: MediaSliderProps) {
  const [isPlaying, setIsPlaying] = useState(false);
  const isCovered = useCallAbove();
  const slides = slidesOf(shop);

  const stop = useCallback(() => setIsPlaying(false), []);
  // Nothing happens on focus; stop is returned as the cleanup, which runs when the screen loses
  // focus or unmounts. Both callbacks are memoised, because a new one on each render would rerun
  // the effect and stop the video.
  useFocusEffect(useCallback(() => stop, [stop]));

  const renderSlide = ({ type, path }: Slide, width: number) => {
    if (type === 'image') {
      return (
        <Photo
          uri={path || EnvironmentConfig.dummyImgUrl}
          resizeMode="contain"
          style={[styles.slide, { width }]}
        />
      );
    }
    // A call only masks isPlaying, so the video goes on by itself once the call is gone.
    const plays = isPlaying && !isCovered;
    return (
      <WTouchable
        activeOpacity={1}
        accessibilityLabel={plays ? 'Stop the video' : 'Play the video'}
        onPress={() => {
          // The toggle starts from what is seen, not from isPlaying. onVideoPress is told of every
          // press, stops included.
          setIsPlaying(!plays);
          onVideoPress(path);
        }}
        style={[styles.slide, { width }]}
      >
        <Video uri={path} isPlaying={plays} repeats style={styles.video} />
        {!plays && <PlayMark />}
      </WTouchable>
    );
  };

  // This return has to stay below the hooks, which React needs in the same order on each render.
  if (!slides.length) return null;
  return (
    <WView style={styles.block}>
      <Pager items={slides} renderPage={renderSlide} onTurn={stop} />
    </WView>
  );
}

const styles = StyleSheet.create({
  block: { paddingBottom: Utils.scaleSize(10) },
  slide: { height: Utils.scaleSize(150), backgroundColor: Colors.lighterGray },
  video: StyleSheet.absoluteFill,
});
