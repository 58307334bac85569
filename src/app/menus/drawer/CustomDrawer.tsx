/*
 * Draws the drawer's whole content from the signed-in record and the side chosen at login, both
 * read from the store. From these it picks the guest, seller or user menu, the background colour
 * and the target of the account card. The card and the apply button navigate from here, while the
 * rows in between act on their own. The open or closed state comes from the navigator's state
 * prop, not from the store.
 */
import {
  getDrawerStatusFromState,
  type DrawerContentComponentProps,
} from '@react-navigation/drawer';
import { Component } from 'react';
import { Platform, ScrollView, StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { appVersion } from '@/platform/device/appVersion';
import { HeldFocus } from '@/platform/window/HeldFocus';
import { OnBack } from '@/platform/window/OnBack';
import { EnvironmentConfig } from '@/services/config';
import { onNavigate } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { logout } from '@/session/signOut';
import { hasSkippedSignUp, isSellerRole, signedIn } from '@/state/signedIn';
import { deviceSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images, Strings } from '@/ui/assets';
import { WButton, WText, WView } from '@/ui/widgets';

import { SellerDrawer, UserDrawer } from '.';
import { sellerTabs } from '../../navigation/sellerTabs';
import { AccountCard } from './AccountCard';
import { MenuEntries, type MenuEntry } from './MenuEntries';
import { announceWizard, wizard } from './sellerMenu';

const connector = connect(
  (state: RootState) => ({
    user: signedIn(state),
    screen_type: deviceSlice.read(state)[AppConstants.DEVICE_LOGIN_SCREEN_TYPE],
  }),
  { announceWizard, firebaseAnalyticsAction, logout },
);

type Props = ConnectedProps<typeof connector> & DrawerContentComponentProps;

/**
 * LOGIN has no destination: its run dispatches logout with no argument, the same path that the
 * account card takes for a guest.
 */
const guestMenu: MenuEntry[] = [
  { title: Strings.helpDeskHeader, icon: Images.HelpIcon, to: ['DrawerHelpDesk'] },
  { title: 'CONTACT US', icon: Images.ContactUsIcon, to: ['DrawerContactUs'] },
  { title: 'LOGIN', icon: Images.LogoutIcon, run: logout },
];

/**
 * Stays falsy when there is no app version, and the render then leaves the line out.
 */
const version = appVersion && `Version: ${EnvironmentConfig.environment}-${appVersion}`;

/** A browser's Tab key and screen readers would go through the closed menu, beside the screen. */
const outOfReach = Platform.select({
  web: {
    visibility: 'hidden',
    transitionProperty: 'visibility',
    transitionDuration: '0.3s',
  } as ViewStyle,
});

/** The side menu: who is signed in, and what that account can open. */
class DrawerContent extends Component<Props> {
  /**
   * Both halves are needed: a vendor who entered on the buyer side gets the user menu and the
   * buyer colours.
   */
  get isSeller() {
    return isSellerRole(this.props.user) && this.props.screen_type === 'seller';
  }

  /**
   * The handlers are arrow fields so that they keep this when handed over as bare callbacks.
   */
  closeMenu = () => this.props.navigation.closeDrawer();

  /**
   * The wizard flags are set for every account, before any navigation, so the wizard finds them
   * when it opens. The seller check comes before the token check: a seller goes to the wizard or
   * the seller profile, another account with a token to the buyer profile, and a guest to logout.
   */
  openProfile = () => {
    const { user } = this.props;
    this.props.announceWizard();
    if (this.isSeller) {
      if (hasSkippedSignUp(user)) onNavigate(...wizard);
      else onNavigate('ProfileTab', sellerTabs(user, {}).ProfileTab);
    } else if (user.token) {
      onNavigate('ProfileTab', { screen: 'Profile' });
      this.props.firebaseAnalyticsAction('side_menu_2_my_profile');
    } else {
      // No argument here, unlike the logout entry, which passes true to sign out on the server
      // too.
      void this.props.logout();
    }
  };

  applyForSeller = () => {
    onNavigate('DrawerBecomeVendor');
    this.props.firebaseAnalyticsAction('apply_for_seller_click');
  };

  renderMenu() {
    // The token decides first, so a record without one gets the guest menu whatever its role.
    if (!this.props.user.token) return <MenuEntries entries={guestMenu} />;
    return this.isSeller ? <SellerDrawer /> : <UserDrawer />;
  }

  override render() {
    const { state, user, screen_type } = this.props;
    // While closed, the back handler is not mounted and the web style hides the content; that
    // style is undefined on other platforms and is then ignored.
    const isClosed = getDrawerStatusFromState(state) === 'closed';
    // The exact role matters: an influencer on the buyer side sees no apply button.
    const canApplyForSeller = user.role === 'user' && screen_type === 'buyer';
    return (
      <SafeAreaInsetsContext.Consumer>
        {(insets) => (
          <HeldFocus isHeld={!isClosed}>
            {!isClosed && <OnBack onBack={this.closeMenu} />}
            <WView
              flex
              backgroundColor={this.isSeller ? Colors.primary : Colors.buyerAppPrimary}
              style={[
                { paddingTop: insets?.top, paddingBottom: insets?.bottom },
                isClosed && outOfReach,
              ]}
            >
              <AccountCard user={user} isSeller={this.isSeller} onPress={this.openProfile} />
              <ScrollView
                bounces={false}
                style={styles.menu}
                contentContainerStyle={styles.entries}
              >
                {this.renderMenu()}
              </ScrollView>
              {canApplyForSeller && (
                <WButton
                  label={Strings.apply_for_seller}
                  color={Colors.zBlack}
                  onPress={this.applyForSeller}
                  containerStyle={styles.apply}
                />
              )}
              {!!version && (
                <WText type="note" center style={styles.version}>
                  {version}
                </WText>
              )}
            </WView>
          </HeldFocus>
        )}
      </SafeAreaInsetsContext.Consumer>
    );
  }
}

export const CustomDrawer = connector(DrawerContent);

/**
 * The list takes the height left between card and footer. The flexGrow on its content stretches a
 * short menu to that height, which gives the support bar room to sink to the bottom.
 */
const styles = StyleSheet.create({
  menu: { flex: 1, backgroundColor: Colors.white },
  entries: { flexGrow: 1, paddingBottom: Utils.scaleSize(6) },
  apply: { minHeight: 48, backgroundColor: Colors.lightGreen },
  version: {
    padding: Utils.scaleSize(6),
    borderTopWidth: 1,
    borderTopColor: Colors.lightPrimaryBorder,
    backgroundColor: Colors.white,
  },
});
