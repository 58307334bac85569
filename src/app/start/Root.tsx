/*
 * Holds the app's outermost component, which closes the splash, starts the watchers and draws the
 * page with its overlays inside the update notice. Work that can wait is in start, which runs
 * shortly after mounting, so that the first screen comes before it. Changes of connection and push
 * token arrive as props from the store, and componentDidUpdate compares them with the previous
 * ones to decide what to ask again. What mounting begins leaves its undoing in stops, which
 * unmounting runs through.
 */
import { Component } from 'react';
import { StatusBar } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { logAppOpen } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { isConnected } from '@/platform/network/network';
import { requestPushPermission } from '@/platform/messages/push';
import { PressFilter } from '@/platform/window/PressFilter';
import { closeSplash } from '@/platform/window/splash';
import { watchWindow, windowMetrics, type WindowMetrics } from '@/platform/window/window';
import { Utils } from '@/services/utils';
import { getDeviceMaintenanceFlag } from '@/session/DeviceActions';
import { readPushToken, updateDeviceTokenUser } from '@/session/pushToken';
import { followRefusal, watchOtherTabs } from '@/session/signOut';
import { deviceSlice, settingsSlice, updateDeviceUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { ErrorBoundary } from '@/ui/pages/ErrorBoundary';
import { WView } from '@/ui/widgets';

import {
  getInitialNotification,
  init_call_event,
  init_call_handler,
  initialDeepLinkingUrl,
  onNotificationOpenedListener,
  watchDeepLinks,
  watchMessages,
  watchOwnNotices,
} from '../messages';
import { showFailedPage } from '../navigation/FailedPage';
import { MainScene } from '../scene/MainScene';
import { isMeant } from './doublePress';
import { HiddenOverlay } from './HiddenOverlay';
import { overlays } from './overlays';
import { findUpdate, type Update } from './update';
import { Updates } from './Updates';

const SETTINGS_AGAIN_MS = 15_000;
const AFTER_PAINT_MS = 50;

/**
 * pushToken is falsy while the device is offline or nobody is signed in. It therefore turns into
 * the token again after a sign-in or a reconnection, and componentDidUpdate then reports it anew.
 */
function mapStateToProps(state: RootState) {
  const device = deviceSlice.read(state);
  const isOnline = device[AppConstants.DEVICE_IS_INTERNET_CONNECTED];
  const isLoggedIn = device[AppConstants.DEVICE_IS_LOGGED_IN];
  return {
    settings_data: settingsSlice.read(state)[AppConstants.SETTINGS_DATA],
    isOnline,
    /** Where the signed-in account can be reached. */
    pushToken: isOnline && isLoggedIn && device[AppConstants.DEVICE_FCM_TOKEN],
  };
}

const connector = connect(mapStateToProps, {
  findUpdate,
  followRefusal,
  getDeviceMaintenanceFlag,
  updateDeviceTokenUser,
  updateDeviceUIConstraints,
  watchOtherTabs,
});

interface State {
  screenProps: WindowMetrics;
  /**
   * Stays undefined until findUpdate reports one.
   */
  update?: Update;
  /** The first screen is there, and has the browser to itself until then. */
  isStarted: boolean;
  /** Somebody goes on with the present version, and isn't asked again. */
  isUpdateDeclined: boolean;
}

class Rootrn extends Component<ConnectedProps<typeof connector>, State> {
  override state: State = {
    screenProps: windowMetrics(),
    isStarted: false,
    isUpdateDeclined: false,
  };
  private stops: (() => void)[] = [];
  /**
   * The one pending repeat of getUpdateAlert.
   */
  private nextReading?: ReturnType<typeof setTimeout>;

  override componentDidMount() {
    closeSplash();
    // The handler is an arrow field, so off gets the same function as on and really removes it.
    Utils.getEmitter()?.on('logout', this.onLogout);
    // A hidden tab paints nothing, and has to ring all the same.
    const starting = setTimeout(this.start, AFTER_PAINT_MS);
    // The repeat's timer is looked up inside its function, at unmounting, because its handle
    // changes with each reading.
    this.stops = [
      () => Utils.getEmitter()?.off('logout', this.onLogout),
      () => clearTimeout(starting),
      () => clearTimeout(this.nextReading),
      watchWindow(this.onWindowChange),
      this.props.watchOtherTabs(),
      watchOwnNotices(),
      onNotificationOpenedListener(),
      watchDeepLinks(),
      watchMessages(),
      init_call_event(),
    ];
  }

  /**
   * Lets the overlays mount, then begins the rest. No step is awaited, so a slow one doesn't hold
   * up those after it.
   */
  start = () => {
    this.setState({ isStarted: true });
    void requestPushPermission();
    void this.getFcmToken();
    logAppOpen();
    void this.getUpdateAlert();
    void getInitialNotification();
    void initialDeepLinkingUrl();
    void init_call_handler();
  };

  override componentDidUpdate({ isOnline, pushToken }: ConnectedProps<typeof connector>) {
    // Only the step from offline to online counts. If being online were enough, the state that
    // getUpdateAlert sets would cause another update and another question, without end.
    if (this.props.isOnline && !isOnline) {
      void this.getFcmToken();
      void this.props.getDeviceMaintenanceFlag();
      void this.getUpdateAlert();
    }
    // The token often comes before the stored account, which the server needs as well.
    const current = this.props.pushToken;
    // Compared with the previous value, so that other updates don't send the same token again.
    if (current && current !== pushToken) void this.props.updateDeviceTokenUser(current);
  }

  override componentWillUnmount() {
    this.stops.forEach((stop) => stop());
  }

  /** A keyboard changes the height alone. */
  onWindowChange = (screenProps: WindowMetrics) => {
    // A keyboard that shrinks 390 x 844 to 390 x 500 changes nothing here, while turning the phone
    // does. The measures in the state thus date from the last change of width.
    if (screenProps.screenWidth !== this.state.screenProps.screenWidth)
      this.setState({ screenProps });
  };

  onLogout = () => void this.props.followRefusal();

  getFcmToken = async () => {
    // A failed reading counts as no token, and the store keeps the one it has. A new one comes
    // back as the pushToken prop, and componentDidUpdate sends it on.
    const token = await readPushToken().catch(() => null);
    if (token) this.props.updateDeviceUIConstraints({ [AppConstants.DEVICE_FCM_TOKEN]: token });
  };

  /**
   * An app that starts offline says so on a page of its own. It asks until the settings are there:
   * payments and the operator's pages need them, too.
   */
  getUpdateAlert = async () => {
    const update = (await isConnected()) ? await this.props.findUpdate() : undefined;
    // A later reading that fails lifts no forced update.
    if (update) this.setState({ update });
    // The start and a reconnection can both call this method. Clearing first keeps a single repeat
    // pending instead of two chains side by side.
    clearTimeout(this.nextReading);
    this.nextReading = setTimeout(() => {
      // The settings are looked at when the time is up, not when the timer is set. Any key in them
      // ends the repeats; an empty object asks again.
      if (!Object.keys(this.props.settings_data).length) void this.getUpdateAlert();
    }, SETTINGS_AGAIN_MS);
  };

  declineUpdate = () => this.setState({ isUpdateDeclined: true });

  override render() {
    const { update, isStarted, isUpdateDeclined } = this.state;
    // Declining hides an optional update only. A forced one that is found later still shows.
    const isDeclined = update === 'optional' && isUpdateDeclined;
    // Each overlay has an error boundary of its own, so one that breaks takes neither the page nor
    // the other overlays with it. They come after MainScene and so lie above it.
    return (
      <Updates
        update={isDeclined ? undefined : update}
        settings={this.props.settings_data}
        onDecline={this.declineUpdate}
      >
        <PressFilter isMeant={isMeant}>
          <WView flex>
            <StatusBar barStyle="light-content" backgroundColor={Colors.buyerAppPrimary} />
            <ErrorBoundary fallback={showFailedPage}>
              <MainScene screenProps={this.state.screenProps} />
            </ErrorBoundary>
            {(isStarted ? overlays : []).map((Overlay, index) => (
              <ErrorBoundary
                key={index}
                fallback={(onRetry) => <HiddenOverlay onRetry={onRetry} />}
              >
                <Overlay />
              </ErrorBoundary>
            ))}
          </WView>
        </PressFilter>
      </Updates>
    );
  }
}

export const Root = connector(Rootrn);
