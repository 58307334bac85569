/*
 * Connects the signed-in account to the messages about its calls: it opens the socket, listens to
 * the emitter and passes what arrives to applyCallMessage. It also keeps the push token in the
 * store up to date. The socket follows the account, and all three are undone on unmounting.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { prepareCallScreen } from '@/platform/call/callScreen';
import { onPushTokenRefresh } from '@/platform/messages/push';
import { withoutNulls } from '@/platform/network/json';
import { close_user_call_socket, connect_user_call_socket } from '@/services/SocketService';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import { updateDeviceUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';

import { applyCallMessage, type CallMessage } from './callMessages';

/**
 * A missing role counts as not taking calls, so nobody is asked for permissions before the role is
 * known. Any role besides 'user' and 'influencer' does take them.
 */
function mapStateToProps(state: RootState) {
  const { _id, role } = signedIn(state);
  return {
    accountId: _id,
    takesCalls: role !== undefined && role !== 'user' && role !== 'influencer',
  };
}

const connector = connect(mapStateToProps, { applyCallMessage, updateDeviceUIConstraints });

type Props = ConnectedProps<typeof connector>;

/** Hears of the events of the account's calls as long as the app runs. It draws nothing. */
class EventInfoView extends Component<Props> {
  private stopTokens?: () => void;

  override componentDidMount() {
    Utils.getEmitter()?.on(AppConstants.INCOMING_DATA_EVENT, this.onMessage);
    this.stopTokens = onPushTokenRefresh((token) =>
      this.props.updateDeviceUIConstraints({ [AppConstants.DEVICE_FCM_TOKEN]: token }),
    );
    this.onConnectUserCallSocket();
  }

  /** A buyer can become a seller in the open app, and is called from then on. */
  override componentDidUpdate({ accountId, takesCalls }: Props) {
    const isOther = accountId !== this.props.accountId || takesCalls !== this.props.takesCalls;
    if (isOther) this.onConnectUserCallSocket();
  }

  override componentWillUnmount() {
    Utils.getEmitter()?.off(AppConstants.INCOMING_DATA_EVENT, this.onMessage);
    this.stopTokens?.();
    close_user_call_socket();
  }

  /**
   * Without an account the socket is closed, as after signing out. Accounts that take calls also
   * need the overlay permission and the call screen; if preparing the screen fails, that is logged
   * and the socket stays.
   */
  onConnectUserCallSocket() {
    const { accountId, takesCalls } = this.props;
    if (accountId) connect_user_call_socket({ user_id: accountId });
    else close_user_call_socket();
    if (takesCalls) {
      void Utils.checkPermissionsForAndroidOverlay();
      prepareCallScreen().catch(({ message }: Error) =>
        console.error('initializeCallKeep error:', message),
      );
    }
  }

  /**
   * An arrow property, so that off() gets the very function on() was given. A message without a
   * room is dropped because isOfOtherCall can't tell it from the current call's. Malformed JSON
   * ends in the log.
   */
  onMessage = (received: unknown) => {
    try {
      const { message } = withoutNulls(
        JSON.parse((received as { data: string }).data) as { message?: CallMessage },
      );
      // Only messages that name the current call's room are meant for it.
      if (message?.room) this.props.applyCallMessage('socket', message);
    } catch (error) {
      console.error('Call message ===> error', error);
    }
  };

  override render() {
    return null;
  }
}

export const EventInfo = connector(EventInfoView);
