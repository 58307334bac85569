/*
 * Draws a round, tappable picture and leaves its whole state to PictureUpload, whose render
 * function supplies the address, the flags and the actions. A tap on the frame calls choose, and
 * the badge trades its camera for a spinner while an upload runs. The remove button is there only
 * when PictureUpload hands over a remove action, and the line that offers to send again only while
 * isWaiting is true.
 */
import type { ReactNode, Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { firstLetter } from '@/platform/firstLetter';
import { EnvironmentConfig } from '@/services/config';
import { Colors, Images } from '@/ui/assets';
import { circle, WSpinner, WText, WTouchable, WView } from '@/ui/widgets';

import { PictureUpload, type PictureUploadProps } from './PictureUpload';
import { RemovePicture, SendAgain } from './pictureParts';

/**
 * Spoken name of the frame, where a photo or a single letter would tell a screen reader little.
 */
const LABEL = 'Change the picture';

interface PortraitFieldProps extends PictureUploadProps {
  /**
   * Lands on the outer View. That View sets collapsable to false, since Android may otherwise
   * flatten it away and leave the ref without a native view to measure.
   */
  ref?: Ref<View>;
  /** Its first letter stands in for a missing picture. */
  name?: string;
  /** Stands in for it otherwise. */
  standIn?: ReactNode;
}

/** The round picture of a person or shop. */
export const PortraitField = ({ ref, name, standIn, ...upload }: PortraitFieldProps) => (
  <PictureUpload {...upload}>
    {({ uri, isSending, isWaiting, choose, send, remove }) => (
      <View ref={ref} collapsable={false} style={styles.field}>
        <View>
          <WTouchable
            onPress={choose}
            accessibilityLabel={LABEL}
            aria-busy={isSending}
            style={styles.frame}
          >
            {(name || standIn) && !uri ? (
              <WView dial={5} style={styles.picture}>
                {name ? <WText type="display">{firstLetter(name).toUpperCase()}</WText> : standIn}
              </WView>
            ) : (
              <Image
                source={{ uri: uri || EnvironmentConfig.dummyImgUrl }}
                style={styles.picture}
              />
            )}
            <WView dial={5} style={styles.badge}>
              {isSending ? <WSpinner /> : Images.StoreProfileCameraIcon}
            </WView>
          </WTouchable>
          {remove && <RemovePicture label={LABEL} onPress={remove} />}
        </View>
        {isWaiting && <SendAgain onPress={send} />}
      </View>
    )}
  </PictureUpload>
);

/**
 * Kept outside the sheet because its radius is needed twice more. The badge hangs below the frame
 * by one radius, which is half its height (16 of 32), and the frame keeps a bottom margin of the
 * same size so that the next line does not run under it. A new diameter here moves all three
 * together.
 */
const badge = circle(32);

const styles = StyleSheet.create({
  field: { alignSelf: 'center', alignItems: 'center' },
  frame: { alignItems: 'center', marginBottom: badge.borderRadius },
  picture: { ...circle(96), backgroundColor: Colors.lightGray },
  badge: {
    position: 'absolute',
    bottom: -badge.borderRadius,
    ...badge,
    borderWidth: 2,
    borderColor: Colors.white,
    backgroundColor: Colors.primary,
  },
});
