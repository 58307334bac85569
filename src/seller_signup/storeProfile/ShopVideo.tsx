/*
 * Lets a shop's video be chosen, replaced, played, stopped and removed. Without an address for the
 * value it draws only a tile for adding one, otherwise a frame with the video and its buttons. The
 * value belongs to the caller and changes through onChange, while whether the video plays is local
 * state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { FileField } from '@/model/records/files';
import { pickVideo } from '@/platform/media/pictures';
import { Video } from '@/platform/media/video';
import { Utils } from '@/services/utils';
import { uriOf } from '@/state/uploads';
import { useCallAbove } from '@/state/useCallAbove';
import { Colors, Images } from '@/ui/assets';
import type { Field } from '@/ui/forms';
import { picked } from '@/ui/forms/pictures';
import { circle, WText, WTouchable } from '@/ui/widgets';

/** The shop's video. Pressed, it stops; while it stands still, another can be chosen. */
export function ShopVideo({ value, onChange }: Field<FileField>) {
  // What the user asked for, which is not the same as what runs: the video gets this value
  // combined with isCovered.
  const [isPlaying, setPlaying] = useState(false);
  // While this is true the video is held without touching isPlaying, so it goes on by itself when
  // the cover is gone.
  const isCovered = useCallAbove();
  const uri = uriOf(value);

  // Serves the adding tile as well as a press on the standing video. If nothing comes back from
  // the picker, the present video stays in the form.
  const choose = async () => {
    const video = await picked(pickVideo);
    if (video) onChange(video);
  };

  // This component stays mounted after the video is gone, so isPlaying is reset here and not left
  // true for the next one. The empty string is the form's value for having no video.
  const remove = () => {
    setPlaying(false);
    onChange('');
  };

  // This return has to stay below the hooks, which React needs to run in the same order in every
  // render.
  if (!uri) {
    return (
      <WTouchable dial={5} onPress={() => void choose()} style={[styles.frame, styles.empty]}>
        {Images.VideoGrayIcon}
        <WText type="name" color={Colors.gray}>
          ADD VIDEO
        </WText>
      </WTouchable>
    );
  }
  // Later children lie on top: the video fills the frame, then comes the play button, centred by
  // the frame, then the bin in its corner. The play button exists only while the video stands
  // still, so a press during playing reaches the video and stops it. Loading and reaching the end
  // both put isPlaying back to false.
  return (
    <View style={styles.frame}>
      <WTouchable
        onPress={() => (isPlaying ? setPlaying(false) : void choose())}
        accessibilityLabel={isPlaying ? 'Stop the video' : 'Choose another video'}
        style={StyleSheet.absoluteFill}
      >
        <Video
          uri={uri}
          isPlaying={isPlaying && !isCovered}
          onLoad={() => setPlaying(false)}
          onEnd={() => setPlaying(false)}
          style={StyleSheet.absoluteFill}
        />
      </WTouchable>
      {!isPlaying && (
        <WTouchable onPress={() => setPlaying(true)} accessibilityLabel="Play the video">
          {Images.PlayButtonIcon}
        </WTouchable>
      )}
      <WTouchable
        removes
        dial={5}
        onPress={remove}
        accessibilityLabel="Remove the video"
        style={styles.bin}
      >
        {Images.DeleteBinIcon}
      </WTouchable>
    </View>
  );
}

/**
 * The frame is used with and without a video, so the page keeps its layout when one is added or
 * removed. Its hidden overflow cuts the video to the rounded corners.
 */
const styles = StyleSheet.create({
  frame: {
    width: '90%',
    height: Utils.scaleSize(170),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: Colors.black,
  },
  empty: {
    gap: 6,
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    backgroundColor: Colors.lightPurple,
  },
  bin: { position: 'absolute', top: 8, right: 8, ...circle(40), backgroundColor: Colors.white },
});
