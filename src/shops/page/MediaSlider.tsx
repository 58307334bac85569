import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import {
  FlatList,
  StyleSheet,
  useWindowDimensions,
  type ListRenderItemInfo,
  type ViewToken,
} from 'react-native';

import { Video } from '@/platform/media/video';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import type { StoreRecord } from '@/state/records/shops';
import { Colors, Images } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { circle, WRow, WTouchable, WView } from '@/ui/widgets';

interface Slide {
  type: 'video' | 'image';
  path: string;
}

const slidesOf = ({ videoPath, storeImages = [] }: StoreRecord): Slide[] => [
  ...(videoPath ? [{ type: 'video', path: videoPath } as const] : []),
  ...storeImages.map((path) => ({ type: 'image', path }) as const),
];

interface MediaSliderProps {
  shop: StoreRecord;
  /** Keeps the video still. */
  isQuiet: boolean;
  onVideoPress: (path: string) => void;
}

/** A shop's video and pictures, one at a time. */
export function MediaSlider({ shop, isQuiet, onVideoPress }: MediaSliderProps) {
  const { width } = useWindowDimensions();
  const [shown, setShown] = useState(0);
  const [isPlaying, setIsPlaying] = useState(false);
  const slides = slidesOf(shop);

  const stop = useCallback(() => setIsPlaying(false), []);
  useFocusEffect(useCallback(() => stop, [stop]));

  const onViewableItemsChanged = useCallback(
    ({ viewableItems: [first] }: { viewableItems: ViewToken<Slide>[] }) => {
      if (typeof first?.index !== 'number') return;
      setShown(first.index);
      stop();
    },
    [stop],
  );

  const renderSlide = ({ item: { type, path } }: ListRenderItemInfo<Slide>) => {
    if (type === 'image') {
      return (
        <Photo
          uri={path || EnvironmentConfig.dummyImgUrl}
          resizeMode="contain"
          style={[styles.slide, { width }]}
        />
      );
    }
    const plays = isPlaying && !isQuiet;
    return (
      <WTouchable
        activeOpacity={1}
        accessibilityLabel={plays ? 'Stop the video' : 'Play the video'}
        onPress={() => {
          setIsPlaying(!plays);
          onVideoPress(path);
        }}
        style={[styles.slide, { width }]}
      >
        <Video uri={path} isPlaying={plays} repeats style={styles.video} />
        {!plays && (
          <WView dial={5} pointerEvents="none" style={styles.playMark}>
            {Images.PlayButtonIcon}
          </WView>
        )}
      </WTouchable>
    );
  };

  if (!slides.length) return null;
  return (
    <WView style={styles.block}>
      <FlatList
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        data={slides}
        extraData={[isPlaying, isQuiet]}
        keyExtractor={(_, index) => String(index)}
        renderItem={renderSlide}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        onViewableItemsChanged={onViewableItemsChanged}
        viewabilityConfig={VIEWABLE}
      />
      <WRow dial={5} style={styles.dots}>
        {slides.map((_, index) => (
          <WView key={index} style={[styles.dot, index === shown && styles.shownDot]} />
        ))}
      </WRow>
    </WView>
  );
}

const VIEWABLE = { itemVisiblePercentThreshold: 60 };

const styles = StyleSheet.create({
  block: { paddingBottom: Utils.scaleSize(10) },
  slide: { height: Utils.scaleSize(150), backgroundColor: Colors.lighterGray },
  video: StyleSheet.absoluteFill,
  playMark: StyleSheet.absoluteFill,
  dots: { gap: Utils.scaleSize(6), marginTop: Utils.scaleSize(8) },
  dot: {
    ...circle(7),
    backgroundColor: Colors.purpleBorder,
  },
  shownDot: { backgroundColor: Colors.primary },
});
