/*
 * Draws a pressable box that opens the video picker and previews the choice. The chosen file lives
 * with the caller: a press raises a local busy flag, waits for the picker and hands the result to
 * onChange, and the new file then comes back in as the value. The prompt shows only while there is
 * neither a value nor a pick under way; a pick that replaces a video shows its spinner over the
 * old one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { pickVideo, type PickedFile } from '@/platform/media/pictures';
import { Video } from '@/platform/media/video';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { FieldAlert, type Field } from '@/ui/forms';
import { picked } from '@/ui/forms/pictures';
import { WSpinner, WText, WTouchable } from '@/ui/widgets';

/** The video to publish, which stands still on the box that chooses it. */
export function VideoField({ ref, value, onChange, isError }: Field<PickedFile | ''>) {
  const [isPicking, setPicking] = useState(false);

  // A pick that yields nothing leaves the former value in place, because onChange is called for a
  // truthy result only.
  const pick = async () => {
    setPicking(true);
    const video = await picked(pickVideo);
    if (video) onChange(video);
    setPicking(false);
  };

  return (
    <View ref={ref} collapsable={false}>
      <WTouchable
        dial={5}
        onPress={() => void pick()}
        accessibilityLabel="Select video"
        aria-busy={isPicking}
        style={[styles.box, isError.status && styles.wrong]}
      >
        {!!value && (
          <Video
            uri={value.path}
            isPlaying={false}
            style={[StyleSheet.absoluteFill, styles.video]}
          />
        )}
        {isPicking ? (
          <WSpinner size="large" color={Colors.primary} />
        ) : (
          !value && (
            <>
              {Images.VideoGrayIcon}
              <WText type="name" color={Colors.gray}>
                SELECT VIDEO
              </WText>
            </>
          )
        )}
      </WTouchable>
      {isError.status && <FieldAlert>required</FieldAlert>}
    </View>
  );
}

/**
 * The preview fills the box and takes no touches, so a press on it still reaches the box and can
 * choose another video.
 */
const styles = StyleSheet.create({
  box: {
    gap: 6,
    height: Utils.scaleSize(170),
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 16,
    backgroundColor: Colors.lightPurple,
  },
  wrong: { borderColor: Colors.red },
  video: { pointerEvents: 'none' },
});
