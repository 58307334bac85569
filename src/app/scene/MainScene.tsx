/*
 * Picks one set of routes for the whole app from the store's state. `mapStateToProps` gathers the
 * account, device and settings values, `chooseRoutes` turns them into a single word, and `render`
 * draws what belongs to it. Whenever that word changes, React unmounts the former set together
 * with its navigation state.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { WindowMetrics } from '@/platform/window/window';
import { signedIn } from '@/state/signedIn';
import { deviceSlice, settingsSlice, userSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomLoader } from '@/ui/alerts/CustomLoader';

import {
  RNInternetRoutes,
  RNPostLoginRoutes,
  RNPreLoginRoutes,
  RNSemiVendorProfileRoutes,
  UserInfluencerProfileRoutes,
} from '../navigation/routeSets';
import { chooseRoutes } from './chooseRoutes';
import { UnderMaintenance } from './UnderMaintenance';

/**
 * One shared object, because a new `{}` at each call would look like a changed prop and redraw the
 * scene after every change in the store.
 */
const NONE = {};

function mapStateToProps(state: RootState) {
  const device = deviceSlice.read(state);
  // Loading of extra data counts only when it is exactly true, whereas any truthy value counts for
  // the routes.
  return {
    user_data: signedIn(state),
    user_logged_in_from_apple: userSlice.read(state)[AppConstants.USER_LOGGED_IN_FROM_APPLE],
    isLogin: device[AppConstants.DEVICE_IS_LOGGED_IN],
    isLoginSkipped: device[AppConstants.DEVICE_IS_LOGIN_SKIPPED],
    isLoading:
      device[AppConstants.DEVICE_ROUTE_LOADING] ||
      device[AppConstants.DEVICE_EXTRA_DATA_LOADING] === true,
    is_device_internet_connected: device[AppConstants.DEVICE_IS_INTERNET_CONNECTED],
    screen_type: device[AppConstants.DEVICE_LOGIN_SCREEN_TYPE],
    extra_data: device[AppConstants.DEVICE_EXTRA_DATA],
    webViewKeys: settingsSlice.read(state)[AppConstants.SETTINGS_DATA].showOndcWebView ?? NONE,
  };
}

/**
 * Kept apart from the call below so that `ConnectedProps` can derive the props' types from it.
 */
const connector = connect(mapStateToProps);

interface MainSceneProps {
  screenProps: WindowMetrics;
}

/** Fills the screen with the routes that suit the account, the connection and the servers' state. */
class MainSceneView extends Component<ConnectedProps<typeof connector> & MainSceneProps> {
  renderPostLogin() {
    const { user_data, isLogin, screen_type, webViewKeys, screenProps } = this.props;
    return (
      <RNPostLoginRoutes
        screenProps={screenProps}
        userData={user_data}
        webViewKeys={webViewKeys}
        // A refused sign-in leaves its side behind, which says nothing of a guest.
        screenType={isLogin ? screen_type : ''}
      />
    );
  }

  override render() {
    const { screenProps } = this.props;
    // All props go in, so a value that `chooseRoutes` is to weigh must first be added to
    // `mapStateToProps`.
    switch (chooseRoutes(this.props)) {
      case 'offline':
        return <RNInternetRoutes screenProps={screenProps} />;
      case 'loading':
        // Takes the place of the routes instead of lying over them, so pages that were open are
        // gone when loading ends.
        return <CustomLoader />;
      case 'maintenance':
        return <UnderMaintenance />;
      case 'sellerProfile':
        return <RNSemiVendorProfileRoutes screenProps={screenProps} />;
      case 'buyerProfile':
        return <UserInfluencerProfileRoutes screenProps={screenProps} />;
      case 'preLogin':
        return <RNPreLoginRoutes screenProps={screenProps} />;
      case 'postLogin':
        return this.renderPostLogin();
    }
  }
}

export const MainScene = connector(MainSceneView);
