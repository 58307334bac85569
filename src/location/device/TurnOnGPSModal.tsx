/*
 * Draws a panel over a dimmed screen that asks for the device's location service. A flag in the
 * device slice decides whether it is seen, so other code opens it by setting that flag, with no
 * props passed. Both the cross and the service's callback clear the flag, which is what takes the
 * panel away.
 */
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { ToviCommon } from '@/platform/device/locationService';
import { Utils } from '@/services/utils';
import { deviceSlice, updateDeviceUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { DIMMED } from '@/ui/alerts/AlertLayer';
import { Colors, Images } from '@/ui/assets';
import { ModalLayer, WButton, WRow, WText, WTouchable, WView } from '@/ui/widgets';

/**
 * Serves both as the label of the layer and as the heading that is seen, so the two stay the same.
 */
const TITLE = 'Device Location is off';

/**
 * The flag is the whole state of the popup; the component keeps none of its own.
 */
const connector = connect(
  (state: RootState) => ({
    visible: deviceSlice.read(state)[AppConstants.DEVICE_TURN_ON_GPS_LOCTION_POPUP],
  }),
  { updateDeviceUIConstraints },
);

/** Asks over any screen to turn Android's location service on. */
export const TurnOnGPSModal = connector(function TurnOnGPSModal(
  props: ConnectedProps<typeof connector>,
) {
  // Goes to turnOnLocation as its callback as well: a press on the button leaves the panel open
  // until that callback runs.
  const close = () =>
    props.updateDeviceUIConstraints({ [AppConstants.DEVICE_TURN_ON_GPS_LOCTION_POPUP]: false });

  return (
    <ModalLayer visible={props.visible} label={TITLE}>
      <WView flex backgroundColor={DIMMED} style={styles.window}>
        <WView style={styles.panel}>
          <WTouchable dial={5} onPress={close} accessibilityLabel="Close" style={styles.close}>
            {Images.CrossIcon}
          </WTouchable>
          <WRow dial={5} style={styles.title}>
            {Images.AddressTargetWhiteIcon}
            <WText type="title" accessibilityRole="header" color={Colors.white}>
              {TITLE}
            </WText>
          </WRow>
          <WText type="body" lines={0} center color={Colors.white}>
            Turning on device location helps us get accurate address and improves your shopping
            experience
          </WText>
          <WButton
            label="TURN ON"
            onPress={() => ToviCommon.turnOnLocation(close)}
            containerStyle={styles.button}
          />
        </WView>
      </WView>
    </ModalLayer>
  );
});

/**
 * The window pushes the panel to the bottom edge, which is why only its top corners are rounded.
 * The radii of the cross and the button are half their heights, 16 of 32 and 22 of 44, which gives
 * a circle and round ends; change them together.
 */
const styles = StyleSheet.create({
  window: { justifyContent: 'flex-end' },
  panel: {
    alignItems: 'center',
    gap: Utils.scaleSize(14),
    padding: Utils.scaleSize(20),
    borderTopLeftRadius: Utils.scaleSize(20),
    borderTopRightRadius: Utils.scaleSize(20),
    backgroundColor: Colors.primary,
  },
  close: {
    alignSelf: 'flex-end',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: Colors.white,
  },
  title: { gap: Utils.scaleSize(8) },
  button: {
    minHeight: 44,
    paddingHorizontal: Utils.scaleSize(36),
    borderRadius: 22,
    backgroundColor: Colors.darkRed,
  },
});
