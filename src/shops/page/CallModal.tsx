/*
 * Shows a card over the page with a phone call, an optional call in the app and a cross to close
 * it. It keeps no state: visibility and loading come in as props, and each press goes out through
 * a callback. The parent therefore has to change visible itself, after a choice as well as after
 * onClose.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WSpinner, WText, WTouchable, WView } from '@/ui/widgets';

import { DismissibleLayer } from '../DismissibleLayer';

/**
 * isLoading affects the in-app pill alone, which swaps its icon for a spinner and ignores presses
 * so that a second call isn't started. The phone call and the cross stay usable meanwhile.
 */
interface CallModalProps {
  visible: boolean;
  /** The shop takes calls in the app. */
  hasInAppCalls: boolean;
  /** A call in the app is being set up. */
  isLoading: boolean;
  onPhoneCall: () => void;
  onInAppCall: () => void;
  onClose: () => void;
}

/** Lets the buyer choose how to call a shop. */
export const CallModal = (props: CallModalProps) => (
  <DismissibleLayer visible={props.visible} label="Call the shop" onClose={props.onClose}>
    <WView style={styles.card}>
      <WTouchable onPress={props.onClose} accessibilityLabel="Close" style={styles.cross}>
        {Images.CrossIcon}
      </WTouchable>
      <WTouchable dial={5} onPress={props.onPhoneCall} style={[styles.pill, styles.filled]}>
        {Images.PhoneCallWhiteIcon}
        <WText type="name" style={[styles.label, styles.filledLabel]}>
          PHONE CALL
        </WText>
      </WTouchable>
      {props.hasInAppCalls && (
        <WTouchable
          dial={5}
          onPress={props.onInAppCall}
          disabled={props.isLoading}
          style={styles.pill}
        >
          {props.isLoading ? <WSpinner color={Colors.primary} /> : Images.PhoneIcon}
          <WText type="name" style={styles.label}>
            IN APP CALL
          </WText>
        </WTouchable>
      )}
    </WView>
  </DismissibleLayer>
);

/**
 * The cross is positioned absolutely and takes no room in the layout, so the larger top padding
 * keeps the first pill clear of it. Each pill's radius of 22 is half its height of 44, which
 * rounds its ends.
 */
const styles = StyleSheet.create({
  card: {
    width: '80%',
    gap: Utils.scaleSize(12),
    paddingHorizontal: Utils.scaleSize(24),
    paddingTop: Utils.scaleSize(40),
    paddingBottom: Utils.scaleSize(24),
    borderRadius: Utils.scaleSize(12),
    backgroundColor: Colors.white,
  },
  cross: { position: 'absolute', top: Utils.scaleSize(12), right: Utils.scaleSize(12) },
  pill: {
    flexDirection: 'row',
    gap: Utils.scaleSize(10),
    height: Utils.scaleSize(44),
    borderWidth: 1,
    borderColor: Colors.primary,
    borderRadius: Utils.scaleSize(22),
  },
  filled: { backgroundColor: Colors.primary },
  label: { color: Colors.primary },
  filledLabel: { color: Colors.white },
});
