/*
 * Shows a round picture with a camera badge, and leaves the picking to the caller's `onPress`.
 * `addressOf` takes a string as it is and a picked file by its local path. An object without a
 * path, or an empty address, falls back to the configured dummy image.
 */
import { Image, StyleSheet } from 'react-native';

import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import type { AppConstants } from '@/state/constants';
import type { EditProfileState } from '@/state/slices';
import { Colors, Images } from '@/ui/assets';
import { circle, WTouchable, WView } from '@/ui/widgets';

interface PictureFieldProps {
  photo: EditProfileState[typeof AppConstants.EDIT_PROFILE_PHOTO];
  onPress: () => void;
}

/** A picked file shows at once, whether it has reached the server or not. */
const addressOf = (photo: PictureFieldProps['photo']) =>
  typeof photo === 'string' ? photo : 'path' in photo ? photo.path : undefined;

export const PictureField = ({ photo, onPress }: PictureFieldProps) => (
  <WTouchable onPress={onPress} accessibilityLabel="Change the picture" style={styles.field}>
    <Image
      source={{ uri: addressOf(photo) || EnvironmentConfig.dummyImgUrl }}
      style={styles.picture}
    />
    <WView dial={5} style={styles.badge}>
      {Images.StoreProfileCameraIcon}
    </WView>
  </WTouchable>
);

/**
 * The badge hangs half of its height below the picture, and the field's bottom margin is that same
 * half, so it doesn't cover what follows. At a size of 32, both are 16.
 */
const BADGE = Utils.scaleSize(32);

const styles = StyleSheet.create({
  field: { alignSelf: 'center', alignItems: 'center', marginBottom: BADGE / 2 },
  picture: {
    ...circle(96),
    backgroundColor: Colors.lightGray,
  },
  badge: {
    position: 'absolute',
    bottom: -BADGE / 2,
    width: BADGE,
    height: BADGE,
    borderWidth: 2,
    borderColor: Colors.white,
    borderRadius: BADGE / 2,
    backgroundColor: Colors.primary,
  },
});
