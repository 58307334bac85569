/*
 * Pages through a product's media and draws each entry as a tappable video or a picture. One
 * paused flag serves all pages; playback also depends on whether the page is in view and
 * uncovered.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { RewardMedia } from '@/model/records/rewards';
import { Video } from '@/platform/media/video';
import { useInView } from '@/services/navigation/useInView';
import { Utils } from '@/services/utils';
import { useCallAbove } from '@/state/useCallAbove';
import { Colors } from '@/ui/assets';
import { Photo, PlayMark } from '@/ui/cards';
import { Pager } from '@/ui/lists';
import { WTouchable, WView } from '@/ui/widgets';

/**
 * Videos and pictures share this height, so it stays the same from page to page.
 */
const HEIGHT = Utils.scaleSize(250);

/** A product's pictures and videos. The videos play and stop together. */
export function Slider({ images }: { images: RewardMedia[] }) {
  // Nothing plays until a tap, and the end of a video sets this back.
  const [paused, setPaused] = useState(true);
  const isInView = useInView();
  // Being covered or out of view halts playback but leaves `paused` alone, so a started video goes
  // on afterwards without a tap.
  const isCovered = useCallAbove();

  // An entry without a type is drawn as a picture.
  const renderPage = ({ type, url = '' }: RewardMedia, width: number) =>
    type === 'video' ? (
      <WTouchable
        activeOpacity={1}
        onPress={() => setPaused(!paused)}
        accessibilityLabel={paused ? 'Play the video' : 'Stop the video'}
        style={{ width, height: HEIGHT }}
      >
        <Video
          uri={url}
          isPlaying={!paused && isInView && !isCovered}
          repeats
          onEnd={() => setPaused(true)}
          fit="cover"
          style={StyleSheet.absoluteFill}
        />
        {paused && <PlayMark />}
      </WTouchable>
    ) : (
      <Photo uri={url} resizeMode="contain" style={[styles.picture, { width }]} />
    );

  return (
    <WView>
      <Pager items={images} renderPage={renderPage} />
    </WView>
  );
}

const styles = StyleSheet.create({ picture: { height: HEIGHT, backgroundColor: Colors.white } });
