/*
 * Fills the page with an offline notice and a button that asks for the state of the network again.
 * The answer goes under one key both to storage and to the device slice. The view keeps no state
 * and doesn't navigate, so leaving it is up to whoever reads that flag.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { isConnected } from '@/platform/network/network';
import { ToviStorage } from '@/services/storage';
import { Utils } from '@/services/utils';
import { updateDeviceUIConstraints } from '@/state/slices';
import { Colors, Strings } from '@/ui/assets';
import { MainButton, WText, WView } from '@/ui/widgets';

import { OfflinePicture } from './OfflinePicture';

const connector = connect(null, { updateDeviceUIConstraints });

/** Stands in the place of all screens when the app was started without a connection. */
class NoInternetView extends Component<ConnectedProps<typeof connector>> {
  onTryAgain = async () => {
    const connection = { [AppConstants.DEVICE_IS_INTERNET_CONNECTED]: await isConnected() };
    // The write isn't awaited and its failure is swallowed, so a storage error can't keep the new
    // state from the store.
    ToviStorage.storeToviInternetData(connection).catch(() => undefined);
    // A negative answer is dispatched too: the flag is then set to false, and the button can be
    // pressed again.
    this.props.updateDeviceUIConstraints(connection);
  };

  override render() {
    return (
      <WView flex backgroundColor={Colors.blackNoInternetScreen} style={styles.page}>
        <WView flex>
          <OfflinePicture />
        </WView>
        <WText type="display" center lines={0} accessibilityRole="header" color={Colors.white}>
          {Strings.you_are_offline}
        </WText>
        <WText type="body" center lines={0} style={styles.text}>
          {Strings.check_your_internet}
        </WText>
        <MainButton label={Strings.try_again} onPress={() => void this.onTryAgain()} />
      </WView>
    );
  }
}

const styles = StyleSheet.create({
  page: { padding: Utils.scaleSize(24) },
  text: {
    alignSelf: 'center',
    maxWidth: Utils.scaleSize(220),
    marginTop: Utils.scaleSize(8),
    marginBottom: Utils.scaleSize(60),
    color: Colors.grayType4,
  },
});

export const NoInternet = connector(NoInternetView);
