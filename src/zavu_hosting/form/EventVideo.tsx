import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { showAlert } from '@/platform/dialogs/alerts';
import { PICK_CANCELLED, pickVideo } from '@/platform/media/pictures';
import { Video } from '@/platform/media/video';
import { Utils } from '@/services/utils';
import type { FileField } from '@/state/records/files';
import { Colors, Images } from '@/ui/assets';
import { ChoiceBox, FieldAlert, type Field } from '@/ui/forms';
import { WTouchable, WView } from '@/ui/widgets';

const LARGEST = 200 * 1024 * 1024;

/** Chooses the video that plays as if it were live. */
export function VideoChoice({
  ref,
  value,
  onChange,
  isError,
}: Field<FileField | null | undefined>) {
  const [isTooLarge, setTooLarge] = useState(false);

  const choose = async () => {
    try {
      const video = await pickVideo();
      const fits = video.size <= LARGEST;
      setTooLarge(!fits);
      if (fits) onChange(video);
    } catch (error) {
      const { message } = error as Error;
      if (message !== PICK_CANCELLED) showAlert({ title: message });
    }
  };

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
  return (
    <WTouchable
      onPress={() => setPlaying(!isPlaying)}
      accessibilityLabel={isPlaying ? 'Pause the video' : 'Play the video'}
      style={styles.frame}
    >
      <Video uri={uri} isPlaying={isPlaying} style={StyleSheet.absoluteFill} />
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
