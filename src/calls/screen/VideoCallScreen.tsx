/*
 * Runs a video call from mount to unmount, for the buyer and the shop alike. Mounting starts the
 * page-wide guards and reads the stored account, which settles the side. After that, each update
 * compares the call's event in the store with the last one handled, and joins the room, starts the
 * heartbeat or clears the call. Buttons work the other way: they dispatch a hang-up, which clears
 * the call data. CallRoom surrounds all views, so the connection outlasts the change from ringing
 * to talking.
 */
import { omit } from 'es-toolkit/object/omit';
import { Component, createRef } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { getAddress } from '@/location/AddressActions';
import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import { keepAwake } from '@/platform/device/keepAwake';
import { setAlertsAside } from '@/platform/dialogs/alerts';
import { StillOpen } from '@/platform/StillOpen';
import { watchPageClose } from '@/platform/window/pageClose';
import { isWorkOpen, onNavigate } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { storedAccount } from '@/session/storedRecords';
import { getVendorPermission } from '@/session/VendorPermissionActions';
import { isSellerRole, signedIn } from '@/state/signedIn';
import {
  deviceSlice,
  shoppingSlice,
  updateDeviceUIConstraints,
  updateShoppingUIConstraints,
} from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { Failure } from '@/ui/cards/Failure';
import { ConnectionInfo } from '@/ui/overlays/ConnectionInfo';
import { ErrorBoundary } from '@/ui/pages/ErrorBoundary';
import { WSpinner, WText, WView } from '@/ui/widgets';

import { callHeartBeat } from '../CallActions';
import { currentCall } from '../currentCall';
import { forgetDeliveryAvailability } from '../DeliveryActions';
import { BuyerOrders } from '../orders/BuyerOrders';
import { ShopOrders } from '../orders/ShopOrders';
import { OutgoingCallScreen } from '../outgoing/OutgoingCallScreen';
import { CallRoom, type RoomView } from '../room/CallRoom';
import { CallView } from './CallView';
import { EndButton } from './EndButton';
import { clearCallData, disconnectCall, type CallSide } from './endCall';
import { startHeartbeat } from './heartbeat';

/**
 * A missing order list counts as 0, so the length can be compared between updates.
 */
function mapStateToProps(state: RootState) {
  const orders = shoppingSlice.read(state)[AppConstants.SHOPPING_VENDOR_AGENTS_ORDERS_LIST];
  return {
    call: currentCall(state),
    orders_length: orders?.order?.length ?? 0,
    info: deviceSlice.read(state)[AppConstants.DEVICE_VIDEO_CALL_DATA],
    user: signedIn(state),
  };
}

const connector = connect(mapStateToProps, {
  callHeartBeat,
  clearCallData,
  disconnectCall,
  firebaseAnalyticsAction,
  forgetDeliveryAvailability,
  getAddress,
  getVendorPermission,
  updateDeviceUIConstraints,
  updateShoppingUIConstraints,
});

type Props = ConnectedProps<typeof connector>;

interface State {
  /** Unknown until the signed-in account has been read. */
  side?: CallSide;
  /**
   * Shared by the controls, the orders and the row above the controls, so that they move together.
   */
  isButtonDisplay: boolean;
}

const takesCalls = (user: LoginRecord) => isSellerRole(user) || user.role === 'agent';

const Loading = () => (
  <WView flex dial={5} backgroundColor={Colors.white} style={{ gap: Utils.scaleSize(8) }}>
    <WSpinner color={Colors.primary} />
    <WText color={Colors.primary}>Loading...</WText>
  </WView>
);

/** A video call on the buyer's device, from the first ring on, and on the shop's. */
class VideoCallScreenView extends Component<Props, State> {
  override state: State = { isButtonDisplay: true };

  /**
   * Gives joinRoom the CallRoom instance, whose connect it calls directly.
   */
  private readonly room = createRef<CallRoom>();
  /**
   * Tells init, after its wait, whether the screen is still mounted.
   */
  private readonly stillOpen = createRef<true>();
  private stops: (() => void)[] = [];
  private stopHeartbeat?: () => void;
  /** What has been acted on: the call's last event, and the key to the room joined last. */
  private event?: string;
  private roomToken?: string;
  /** The buyer has agreed to an order: the shop records it, if need be after the call. */
  private isOrderAgreed = false;

  override componentDidMount() {
    // An open alert would cover the End button.
    this.stops = [keepAwake(), watchPageClose(this.hangUp), setAlertsAside()];
    void this.props.getAddress();
    // Orders left in the store would count in orders_length, and leaving the screen would open the
    // orders page for them.
    this.clearOrders();
    this.props.forgetDeliveryAvailability();
    void this.init();
  }

  /**
   * Setting the state here can't loop: the update that follows has the same order count and
   * returns early. A list that becomes empty also takes back the agreement, so leaving then opens
   * no orders page.
   */
  override componentDidUpdate({ orders_length }: Props) {
    this.followCall();
    if (orders_length === this.props.orders_length) return;
    this.setState({ isButtonDisplay: true });
    if (!this.props.orders_length) this.isOrderAgreed = false;
  }

  /**
   * Opens the orders page if orders are listed, or if the buyer agreed to one that isn't listed
   * yet. The shop's list is emptied last; the buyer's is left in the store.
   */
  override componentWillUnmount() {
    this.stopHeartbeat?.();
    this.stops.forEach((stop) => stop());
    if (this.props.orders_length || this.isOrderAgreed) this.openOrders();
    if (this.state.side === 'shop') this.clearOrders();
  }

  async init() {
    const stored = await storedAccount();
    // Without this check, a screen closed during the wait could start a heartbeat that nothing
    // stops any more.
    if (!this.stillOpen.current) return;
    // A stored account without a role gives way to the signed-in user from the store. The side
    // hangs on incoming_call alone: set means buyer, unset or no info means shop.
    const user = stored.role ? stored : this.props.user;
    // Only shops are called: this one can have been registered on another phone.
    const side = this.props.info?.incoming_call ? 'buyer' : 'shop';
    if (side === 'shop' || takesCalls(user)) void this.props.getVendorPermission(user.role);
    if (side === 'shop') this.keepAlive();
    this.props.updateDeviceUIConstraints({ [AppConstants.DEVICE_VIDEO_CALL_LOADING]: false });
    // Comes last because it sets off the update in which followCall handles the event that the
    // call already has.
    this.setState({ side });
  }

  clearOrders() {
    this.props.updateShoppingUIConstraints({
      [AppConstants.SHOPPING_VENDOR_AGENTS_ORDERS_LIST]: undefined,
    });
  }

  /**
   * The buyer goes to the orders in any case; a seller only if no other work is open.
   */
  openOrders() {
    if (this.state.side === 'buyer') {
      const params = { fromScreen: 'CustomerView', customerOrders: true, tabIndex: 0 };
      onNavigate('DrawerOrders', params);
    } else if (isSellerRole(this.props.user) && !isWorkOpen()) {
      onNavigate('OrdersTab');
    }
  }

  /** The call service ends calls that it hears nothing of. */
  keepAlive() {
    // A shop gets here from init and again on 'connected'; `??=` keeps that to one heartbeat. The
    // call is read from the props at each beat, so later changes to it are sent too, without the
    // token.
    this.stopHeartbeat ??= startHeartbeat((done) => {
      const call = omit(this.props.call ?? {}, ['token']);
      void this.props.callHeartBeat({ ...call, event: 'connected' }, done);
    });
  }

  /** Acts on each new event of the call, beginning with the one that it had when it was opened. */
  followCall() {
    const { side } = this.state;
    const { event } = this.props.call ?? {};
    // While the side is unknown the event isn't marked as handled, so it is still acted on once
    // init has set the side.
    if (!side || event === this.event) return;
    // Noted before acting, since the actions change the store and the updates that follow would
    // handle the same event again.
    this.event = event;
    switch (event) {
      case 'connected':
        this.keepAlive();
        this.joinRoom();
        break;
      case 'calling':
        // Joining while it still rings lets onMeet notice when the shop comes in.
        this.joinRoom();
        break;
      case 'reject':
        if (side === 'buyer') this.props.clearCallData();
        break;
      case 'disconnect':
        this.props.clearCallData();
        if (side === 'buyer') this.offerPayment();
    }
  }

  joinRoom() {
    const { room, token } = this.props.call ?? {};
    // 'calling' followed by 'connected' with the same token joins once; a new token connects
    // again.
    if (!token || token === this.roomToken) return;
    this.roomToken = token;
    void this.room.current?.connect(room, token);
  }

  /** Only a shop that has answered comes into the room, and its message can be late. */
  onMeet = () => {
    // Writes the 'connected' event itself, which followCall then handles like one from the shop:
    // the heartbeat starts, and joinRoom stops at the known token. Any event but 'calling' is left
    // as it is, so a call that has ended isn't revived.
    const { call, updateShoppingUIConstraints: update } = this.props;
    if (call?.event !== 'calling') return;
    update({ [AppConstants.SHOPPING_VENDOR_CALLING_DATA]: { ...call, event: 'connected' } });
  };

  /** What was ordered in the call is still to be paid. */
  offerPayment() {
    this.props.updateShoppingUIConstraints({
      [AppConstants.SHOPPING_VENDOR_AGENTS_OPEN_PAYMENT_ALERT]: true,
    });
  }

  /** Whether the shop has yet to answer. */
  isOutgoing() {
    const event = this.props.call?.event;
    return this.state.side === 'buyer' && (event === 'calling' || event === 'busy');
  }

  /**
   * Sends 'cancle' while the shop has yet to answer, otherwise 'disconnect'. Before the side is
   * known it hangs up as the buyer with 'disconnect', because isOutgoing is false without a side.
   * It's an arrow function because watchPageClose gets it without its object.
   */
  hangUp = () =>
    this.props.disconnectCall(
      this.state.side ?? 'buyer',
      this.isOutgoing() ? 'cancle' : 'disconnect',
    );

  onEndButtonPress = () => {
    this.props.firebaseAnalyticsAction('video_call_user_end_call');
    this.hangUp();
    this.offerPayment();
  };

  onCallRejectButtonPress = () => {
    this.props.firebaseAnalyticsAction('outgoing_call_end');
    this.hangUp();
  };

  onPicturePress = () =>
    this.setState(({ isButtonDisplay }) => ({ isButtonDisplay: !isButtonDisplay }));

  /**
   * Kept outside the state, as nothing drawn depends on it; it is read on unmount.
   */
  onAnswer = (isAgreed: boolean) => void (this.isOrderAgreed = isAgreed);

  logged = (event: 'video_call_user_camera' | 'video_call_user_mute', toggle: () => void) => () => {
    this.props.firebaseAnalyticsAction(event);
    toggle();
  };

  /** The other side can still be heard. */
  renderFailure = (onRetry: () => void) => (
    <>
      <Failure what="The call" onRetry={onRetry} color={Colors.white} />
      <WView dial={5} style={styles.end}>
        <EndButton onPress={this.onEndButtonPress} />
      </WView>
    </>
  );

  /**
   * Goes by stages: loading until the side is known, the outgoing screen while it rings or is
   * busy, then the call. An empty storeName falls back to the agent's name.
   */
  renderCall(room: RoomView) {
    const { call, info } = this.props;
    const { side, isButtonDisplay } = this.state;
    if (!side) return <Loading />;
    if (this.isOutgoing()) {
      return (
        <OutgoingCallScreen
          storeName={info?.storeName}
          storeImage={info?.storeImage}
          onEndCall={this.onCallRejectButtonPress}
        />
      );
    }
    return (
      <CallView
        room={{
          ...room,
          toggleVideo: this.logged('video_call_user_camera', room.toggleVideo),
          toggleAudio: this.logged('video_call_user_mute', room.toggleAudio),
        }}
        side={side}
        peerName={side === 'shop' ? call?.userName : info?.storeName || call?.agentName}
        isButtonDisplay={isButtonDisplay}
        onPressPicture={this.onPicturePress}
        onPressEnd={this.onEndButtonPress}
      >
        {side === 'shop' ? (
          <ShopOrders isButtonDisplay={isButtonDisplay} />
        ) : (
          <BuyerOrders isButtonDisplay={isButtonDisplay} onAnswer={this.onAnswer} />
        )}
      </CallView>
    );
  }

  /**
   * The error boundary sits inside CallRoom, so a view that fails to draw is replaced without
   * unmounting the room, and the sound goes on.
   */
  override render() {
    return (
      <WView flex backgroundColor={Colors.black}>
        <StillOpen ref={this.stillOpen} />
        <CallRoom ref={this.room} onMeet={this.onMeet}>
          {(room) => (
            <ErrorBoundary fallback={this.renderFailure}>{this.renderCall(room)}</ErrorBoundary>
          )}
        </CallRoom>
        <ConnectionInfo />
      </WView>
    );
  }
}

const styles = StyleSheet.create({ end: { paddingBottom: '12%' } });

export const VideoCallScreen = connector(VideoCallScreenView);
