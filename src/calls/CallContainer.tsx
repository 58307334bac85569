import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { getAddress } from '@/location/AddressActions';
import { AppConstants } from '@/model/constants';
import { setAlertsAside } from '@/platform/dialogs/alerts';
import { signedIn } from '@/state/signedIn';
import { deviceSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { ModalLayer } from '@/ui/widgets';

import { ringWaitingCall } from './ring/incoming';
import { VideoCallScreen } from './screen/VideoCallScreen';

const connector = connect(
  (state: RootState) => ({
    isShown:
      deviceSlice.read(state)[AppConstants.DEVICE_IS_VIDEO_CALL] && Boolean(signedIn(state).token),
  }),
  { getAddress },
);

/** Shows a call over whatever screen is open. The back button doesn't end it. */
class CallContainerView extends Component<ConnectedProps<typeof connector>> {
  private bringAlertsBack?: (() => void) | undefined;

  override componentDidUpdate({ isShown: wasShown }: ConnectedProps<typeof connector>) {
    const { isShown } = this.props;
    if (isShown === wasShown) return;
    this.bringAlertsBack?.();
    // An open alert would cover the End button.
    this.bringAlertsBack = isShown ? setAlertsAside() : undefined;
    if (!isShown) void ringWaitingCall();
  }

  override componentWillUnmount() {
    this.bringAlertsBack?.();
    void this.props.getAddress();
  }

  override render() {
    const { isShown } = this.props;
    // The layer takes a moment to fade away, but the room is left at once.
    return (
      <ModalLayer visible={isShown} label="Video call">
        {isShown && <VideoCallScreen />}
      </ModalLayer>
    );
  }
}

export const CallContainer = connector(CallContainerView);
