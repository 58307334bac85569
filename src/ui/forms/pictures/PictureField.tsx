/*
 * Lays out a picture's preview, its choosing button and a button to send it again. `PictureUpload`
 * does the picking, sending and removing, and hands its state to the function rendered within it;
 * this component only draws that state and keeps none. Errors of the form arrive separately
 * through `isError` and are shown inside the frame.
 */
import type { Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WSpinner, WText, WTouchable, type FieldError } from '@/ui/widgets';

import { PictureUpload, type PictureUploadProps } from './PictureUpload';
import { RemovePicture, SendAgain } from './pictureParts';

interface PictureFieldProps extends PictureUploadProps {
  /**
   * Refers to the view around the whole field. `collapsable={false}` keeps that view in the native
   * tree on Android, where a view that only groups others can be left out.
   */
  ref?: Ref<View>;
  /** What the picture is of, on the button that chooses it. */
  label: string;
  /**
   * Blocks only the choosing button; removing a picture and sending it again stay possible. A
   * running upload doesn't disable the button either: `PictureUpload` ignores the result for a
   * picture that has been replaced since.
   */
  disabled?: boolean;
  isError?: FieldError;
}

/** A picture that a form asks for: its preview beside the button that chooses it. */
export const PictureField = ({
  ref,
  label,
  disabled = false,
  isError,
  ...upload
}: PictureFieldProps) => (
  <PictureUpload {...upload}>
    {({ uri, isSending, isWaiting, choose, send, remove }) => (
      <View ref={ref} collapsable={false}>
        <WRow dial={4} style={styles.row}>
          <View style={[styles.frame, isError?.status && styles.wrong]}>
            {!!uri && <Image source={{ uri }} accessibilityLabel={label} style={styles.picture} />}
            {isError?.status && (
              <WText
                type="tag"
                center
                // The frame has no room for larger letters.
                allowFontScaling={false}
                accessibilityRole="alert"
                color={Colors.darkRed}
                style={!!uri && styles.problem}
              >
                {isError.message}
              </WText>
            )}
            {remove && <RemovePicture label={label} onPress={remove} />}
          </View>
          <WTouchable
            dial={5}
            disabled={disabled}
            onPress={choose}
            accessibilityLabel={label}
            aria-busy={isSending}
            style={[styles.button, disabled && styles.disabled]}
          >
            {isSending ? <WSpinner color={Colors.primary} /> : Images.PhotoImagesIcon}
            <WText type="label" lines={2} style={styles.label}>
              {isSending ? 'Uploading...' : label}
            </WText>
          </WTouchable>
        </WRow>
        {isWaiting && <SendAgain onPress={send} />}
      </View>
    )}
  </PictureUpload>
);

/**
 * Includes the border: with 1 on either side, 70 remain for the picture.
 */
const FRAME = 72;

/**
 * The picture's corner radius of 9 is the frame's 10 less its border of 1, so the curves fit. The
 * picture fills the frame absolutely and takes no room, which leaves the error text centred on top
 * of it; `problem` then adds a white ground to keep the text readable.
 */
const styles = StyleSheet.create({
  row: { gap: Utils.scaleSize(12) },
  frame: {
    width: FRAME,
    height: FRAME,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 10,
    backgroundColor: Colors.lighterGray,
  },
  wrong: { borderColor: Colors.darkRed },
  picture: { ...StyleSheet.absoluteFill, borderRadius: 9 },
  problem: { alignSelf: 'stretch', backgroundColor: Colors.white },
  button: {
    flex: 1,
    flexDirection: 'row',
    gap: Utils.scaleSize(8),
    minHeight: 48,
    paddingHorizontal: Utils.scaleSize(12),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 24,
    backgroundColor: Colors.white,
  },
  disabled: { opacity: 0.5 },
  label: { flexShrink: 1, color: Colors.primary },
});
