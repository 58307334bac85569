/*
 * Draws the square on which a host picks an event's picture. PictureUpload runs the upload and
 * hands its state to the render function: a press calls `choose`, `isSending` puts a spinner into
 * the badge, and `isWaiting` adds a button that calls `send`. An error from the form reddens the
 * border and shows its message below.
 */
import type { Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { PictureUpload, SendAgain, type PictureUploadProps } from '@/ui/forms/pictures';
import { circle, WSpinner, WText, WTouchable, WView, type FieldError } from '@/ui/widgets';

interface EventPhotoProps extends PictureUploadProps {
  /**
   * Goes to the outer View, which `collapsable={false}` keeps in the native tree on Android, so
   * that it can be measured.
   */
  ref?: Ref<View>;
  isError?: FieldError;
}

/** The square picture that stands for an event in lists. */
export const EventPhoto = ({ ref, isError, ...upload }: EventPhotoProps) => (
  <PictureUpload {...upload}>
    {({ uri, isSending, isWaiting, choose, send }) => (
      <View ref={ref} collapsable={false} style={styles.field}>
        <WTouchable
          dial={5}
          onPress={choose}
          accessibilityLabel="Event photo"
          aria-busy={isSending}
          style={[styles.box, isError?.status && styles.wrong]}
        >
          {uri ? <Image source={{ uri }} style={styles.picture} /> : Images.PhotoImagesIcon}
          <WView dial={5} style={styles.badge}>
            {isSending ? <WSpinner /> : Images.StoreProfileCameraIcon}
          </WView>
        </WTouchable>
        {isError?.status && (
          <WText type="label" center accessibilityRole="alert" color={Colors.red}>
            {isError.message}
          </WText>
        )}
        {isWaiting && <SendAgain onPress={send} />}
      </View>
    )}
  </PictureUpload>
);

const SIDE = Utils.scaleSize(120);

/**
 * The picture's radius is that of the box less its border, 14 - 1 = 13, so its corners follow the
 * border's inner edge. `wrong` stands after `box` in the style list and replaces only the colour.
 */
const styles = StyleSheet.create({
  field: { alignItems: 'center', gap: 8, paddingBottom: 8 },
  box: {
    width: SIDE,
    height: SIDE,
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 14,
    backgroundColor: Colors.lighterGray,
  },
  wrong: { borderColor: Colors.red },
  picture: { ...StyleSheet.absoluteFill, borderRadius: 13 },
  badge: {
    position: 'absolute',
    right: -8,
    bottom: -8,
    ...circle(34),
    borderWidth: 2,
    borderColor: Colors.white,
    backgroundColor: Colors.primary,
  },
});
