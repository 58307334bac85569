/*
 * Shows a notice over the screen while the device slice says that a video call got no response.
 * callShop and callDisconnect in the call actions set that flag and the message, and callShop also
 * stores the shop's number. Closing only lowers the flag, so message and number stay in the store
 * until they are next written.
 */
import { Pressable, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { dialPhoneCall } from '@/services/contact';
import { Utils } from '@/services/utils';
import { deviceSlice, updateDeviceUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { AlertLayer } from '@/ui/alerts/AlertLayer';
import { Colors, Images } from '@/ui/assets';
import { WButton, WRow, WText, WTouchable } from '@/ui/widgets';

const connector = connect(
  (state: RootState) => {
    const device = deviceSlice.read(state);
    return {
      isVisible: device[AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING],
      message: device[AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING_MESSAGE],
      number: device[AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING_PHONE_CALL_NUMBER],
    };
  },
  { updateDeviceUIConstraints },
);

const PHONE_CALL = 'PHONE CALL';

/** Offers to phone a shop that can't be reached over video. */
export const CallNotRespondingModal = connector(function CallNotRespondingModal(
  props: ConnectedProps<typeof connector>,
) {
  // The message is the first half of the text. "Something Went Wrong.\nPlease" runs on into "Click
  // Below To Contact Seller Over Phone Call.", so a new message has to read well before these
  // words.
  const text = `${props.message} Click Below To Contact Seller Over Phone Call.`;
  const close = () =>
    props.updateDeviceUIConstraints({ [AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING]: false });
  // The notice is closed first and without waiting for the dialling, so it doesn't stay up behind
  // it.
  const phone = () => {
    close();
    void dialPhoneCall(props.number);
  };

  // A press on the body closes the notice as one outside does. The body is not accessible itself,
  // since a Pressable would otherwise be read out as one element and hide the cross and the button
  // within it.
  return (
    <AlertLayer visible={props.isVisible} label={text} onBack={close} onPressOutside={close}>
      <Pressable accessible={false} tabIndex={-1} onPress={close} style={styles.body}>
        <WTouchable onPress={close} accessibilityLabel="Close" style={styles.cross}>
          {Images.CrossFavIcon}
        </WTouchable>
        <WText type="name" center lines={0}>
          {text}
        </WText>
        <WButton
          label={PHONE_CALL}
          onPress={phone}
          component={() => (
            <WRow dial={5} style={styles.label}>
              {Images.PhoneCallWhiteIcon}
              <WText type="name" color={Colors.white}>
                {PHONE_CALL}
              </WText>
            </WRow>
          )}
          containerStyle={styles.button}
        />
      </Pressable>
    </AlertLayer>
  );
});

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: Utils.scaleSize(16) },
  cross: { alignSelf: 'flex-end' },
  button: {
    minHeight: 46,
    paddingHorizontal: Utils.scaleSize(28),
    borderRadius: 23,
    backgroundColor: Colors.primary,
  },
  label: { gap: Utils.scaleSize(8) },
});
