/*
 * Lets somebody pick one picture for a ticket and previews it in the same box. It holds no state:
 * the picture goes up through onChange and comes back as value.
 */
import { StyleSheet } from 'react-native';

import type { HeldFile } from '@/model/records/files';
import { pickPicture } from '@/platform/media/pictures';
import { Utils } from '@/services/utils';
import { isUnsent } from '@/state/uploads';
import { Colors, Images, Strings } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import type { Field } from '@/ui/forms';
import { picked } from '@/ui/forms/pictures';
import { WText, WTouchable } from '@/ui/widgets';

/** Shows what somebody writes about. It is sent with the text. */
export function Screenshot({ value, onChange }: Pick<Field<HeldFile>, 'value' | 'onChange'>) {
  const choose = async () => {
    // A pick that yields nothing leaves onChange uncalled, so a picture chosen before stays.
    const picture = await picked(pickPicture);
    if (picture) onChange(picture);
  };
  // Only a value that isUnsent accepts is previewed, from its own path. Anything else shows the
  // camera icon and the label. The box can be pressed either way, so a second pick replaces the
  // first.
  return (
    <WTouchable
      dial={5}
      onPress={() => void choose()}
      accessibilityLabel={Strings.screen_shot}
      style={styles.box}
    >
      {isUnsent(value) ? (
        <Photo uri={value.path} style={styles.picture} />
      ) : (
        <>
          {Images.CameraPhotoIcon}
          <WText type="body" color={Colors.gray}>
            {Strings.screen_shot}
          </WText>
        </>
      )}
    </WTouchable>
  );
}

/**
 * The box has a fixed height and clips what it holds, so the preview fills it at 100% without
 * spilling over the rounded corners.
 */
const styles = StyleSheet.create({
  box: {
    gap: 6,
    height: Utils.scaleSize(120),
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: Utils.scaleSize(10),
    backgroundColor: Colors.white,
  },
  picture: { width: '100%', height: '100%' },
});
