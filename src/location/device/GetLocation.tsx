/*
 * Offers the device's position as a button, or a strip for turning the location service on while
 * that is off. Which of the two is drawn depends on a check made on mount, on each return to the
 * foreground and after an attempt to turn the service on.
 */
import { Component } from 'react';
import { AppState, Platform, StyleSheet } from 'react-native';

import { ToviCommon } from '@/platform/device/locationService';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WText, WTouchable, WView } from '@/ui/widgets';

import { isLocationOff } from './isLocationOff';
import { LocationOffStrip, LocationSign } from './LocationOffStrip';

interface Props {
  is_current_location_loading?: boolean;
  onCurrentLocationPress: () => void;
}

interface State {
  /** Android's location service is off. */
  visible: boolean;
}

/** Offers the place where the device is, at the head of a place search. */
export class GetLocation extends Component<Props, State> {
  override state: State = { visible: false };

  /**
   * The service can be switched in the phone's settings while the app is in the background, so the
   * check is repeated on return. The subscription lasts until unmount.
   */
  private foreground = AppState.addEventListener('change', (state) => {
    if (state === 'active') void this.checkLocation();
  });

  override componentDidMount() {
    void this.checkLocation();
    if (Platform.OS === 'ios') void Utils.checkLocationPermissionsForIOS();
  }

  override componentWillUnmount() {
    this.foreground.remove();
  }

  checkLocation = async () => {
    const visible = await isLocationOff();
    // With undefined there is no answer to go by, and what is drawn stays as it is.
    if (visible !== undefined) this.setState({ visible });
  };

  /**
   * The service is asked again instead of taking it to be on.
   */
  handleTurnonLocation = () => ToviCommon.turnOnLocation(() => void this.checkLocation());

  override render() {
    const { is_current_location_loading: isLoading, onCurrentLocationPress } = this.props;
    if (this.state.visible) {
      return <LocationOffStrip isLoading={isLoading} onTurnOn={this.handleTurnonLocation} />;
    }
    return (
      <WTouchable onPress={onCurrentLocationPress} style={styles.button}>
        <LocationSign isLoading={isLoading} />
        <WView>
          <WText type="name">Current Location</WText>
          <WText type="note">Using GPS</WText>
        </WView>
      </WTouchable>
    );
  }
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Utils.scaleSize(8),
    minHeight: 56,
    paddingHorizontal: Utils.scaleSize(15),
    backgroundColor: Colors.backgroundPurple,
  },
});
