import { Image, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { Utils } from '@/services/utils';
import { AppConstants } from '@/state/constants';
import { settingsSlice, userSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';

import { LogoutEntry } from './LogoutEntry';
import { MenuEntries } from './MenuEntries';
import { sellerMenu } from './sellerMenu';
import { SupportBar } from './SupportBar';

const connector = connect((state: RootState) => ({
  user_data: userSlice.read(state)[AppConstants.USER_DATA],
  webViewKeys: settingsSlice.read(state)[AppConstants.SETTINGS_DATA].showOndcWebView,
}));

export const SellerDrawer = connector(function SellerDrawer(
  props: ConnectedProps<typeof connector>,
) {
  const { user_data = {}, webViewKeys = {} } = props;
  return (
    <>
      <MenuEntries entries={sellerMenu(user_data, webViewKeys)} />
      <LogoutEntry />
      <SupportBar sender={`Seller ${user_data.storeName ?? ''}`} callColor={Colors.primary} />
      <Image source={Images.ToviOndcIcon} resizeMode="contain" style={styles.ondc} />
    </>
  );
});

const styles = StyleSheet.create({ ondc: { width: '100%', height: Utils.scaleSize(50) } });
