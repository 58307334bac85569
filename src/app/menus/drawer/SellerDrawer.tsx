/*
 * Composes the seller's side menu: the entries built from the account and the web view settings,
 * then logout, support and a logo. The entries are rebuilt on each render, so a change of the
 * record in the store, such as a completed profile, changes the rows without reopening the menu.
 */
import { Image, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import { settingsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';

import { LogoutEntry } from './LogoutEntry';
import { MenuEntries } from './MenuEntries';
import { sellerMenu } from './sellerMenu';
import { SupportBar } from './SupportBar';

const connector = connect((state: RootState) => ({
  user: signedIn(state),
  webViewKeys: settingsSlice.read(state)[AppConstants.SETTINGS_DATA].showOndcWebView,
}));

export const SellerDrawer = connector(function SellerDrawer(
  props: ConnectedProps<typeof connector>,
) {
  // The default covers settings that carry no web view keys.
  const { user, webViewKeys = {} } = props;
  return (
    <>
      <MenuEntries entries={sellerMenu(user, webViewKeys)} />
      <LogoutEntry />
      <SupportBar sender={`Seller ${user.storeName ?? ''}`} callColor={Colors.primary} />
      <Image source={Images.ToviOndcIcon} resizeMode="contain" style={styles.ondc} />
    </>
  );
});

const styles = StyleSheet.create({ ondc: { width: '100%', height: Utils.scaleSize(50) } });
