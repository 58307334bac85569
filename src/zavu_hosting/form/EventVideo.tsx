/*
 * Offers the two ways an event's form deals with a video: choosing one from the phone, and playing
 * the one already stored. The choice passes a file on only if it is small enough; the file is
 * uploaded later, when the form is sent. The player keeps its own state and takes only an address.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { FileField } from '@/model/records/files';
import { pickVideo } from '@/platform/media/pictures';
import { Video } from '@/platform/media/video';
import { Utils } from '@/services/utils';
import { LARGEST_VIDEO } from '@/state/uploads';
import { useCallAbove } from '@/state/useCallAbove';
import { Colors, Images } from '@/ui/assets';
import { ChoiceBox, FieldAlert, type Field } from '@/ui/forms';
import { picked } from '@/ui/forms/pictures';
import { WTouchable, WView } from '@/ui/widgets';

/** Chooses the video that plays as if it were live. */
export function VideoChoice({
  ref,
  value,
  onChange,
  isError,
}: Field<FileField | null | undefined>) {
  const [isTooLarge, setTooLarge] = useState(false);

  // Leaving the picker without a video changes nothing. One that is too large raises the alert but
  // isn't passed on, so an earlier choice stays; the next that fits clears the alert.
  const choose = async () => {
    const video = await picked(pickVideo);
    if (!video) return;
    const fits = video.size <= LARGEST_VIDEO;
    setTooLarge(!fits);
    if (fits) onChange(video);
  };

  // Only a picked file has a name to show; a stored address is a string and leaves the
  // placeholder. The second test is for null, whose type is 'object' too.
  const name = typeof value === 'object' && value ? (value.filename ?? 'video.mp4') : '';
  return (
    <WView>
      <ChoiceBox
        boxRef={ref}
        placeholder="Upload Video"
        text={name}
        left={Images.EventVideoIcon}
        isError={isError}
        isOpen={false}
        onPress={() => void choose()}
      />
      {isTooLarge && <FieldAlert>Video size should not be greater than 200 MB.</FieldAlert>}
    </WView>
  );
}

/** The video of an event that is there already. A press holds it. */
export function RecordedVideo({ uri }: { uri: string }) {
  const [isPlaying, setPlaying] = useState(true);
  // A call stops the video without touching `isPlaying`, so it goes on afterwards unless the host
  // had paused it.
  const isCovered = useCallAbove();
  return (
    <WTouchable
      onPress={() => setPlaying(!isPlaying)}
      accessibilityLabel={isPlaying ? 'Pause the video' : 'Play the video'}
      style={styles.frame}
    >
      <Video uri={uri} isPlaying={isPlaying && !isCovered} style={StyleSheet.absoluteFill} />
    </WTouchable>
  );
}

const styles = StyleSheet.create({
  frame: {
    height: Utils.scaleSize(180),
    overflow: 'hidden',
    borderRadius: 14,
    backgroundColor: Colors.black,
  },
});
