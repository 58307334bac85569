/*
 * Two small controls that go with a picture: a round button to take it away and a line that offers
 * to upload it again. Both are stateless and only call the onPress they get, so the caller decides
 * when they appear.
 */
import { StyleSheet } from 'react-native';

import { Colors, Images } from '@/ui/assets';
import { circle, WRow, WText, WTouchable } from '@/ui/widgets';

/** Stands at the upper right of a picture. */
export const RemovePicture = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <WTouchable
    removes
    dial={5}
    onPress={onPress}
    accessibilityLabel={`Remove: ${label}`}
    style={styles.remove}
  >
    {Images.CrossFavIcon}
  </WTouchable>
);

/** Tells that a picture has not reached the server. */
export const SendAgain = ({ onPress }: { onPress: () => void }) => (
  <WRow dial={4} style={styles.line}>
    <WText type="tag" accessibilityRole="alert" color={Colors.darkRed}>
      The picture is not uploaded.
    </WText>
    <WTouchable onPress={onPress}>
      <WText type="tag" color={Colors.primary}>
        Send again
      </WText>
    </WTouchable>
  </WRow>
);

/**
 * The remove button sits 6 outside the corner of its direct parent, so that parent should wrap the
 * picture alone, as it does in PortraitField.
 */
const styles = StyleSheet.create({
  remove: {
    position: 'absolute',
    top: -6,
    right: -6,
    ...circle(24),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    backgroundColor: Colors.white,
  },
  line: { flexWrap: 'wrap', gap: 6, marginTop: 6 },
});
