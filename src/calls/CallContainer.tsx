import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { getAddress } from '@/location/AddressActions';
import { AppConstants } from '@/model/constants';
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
  override componentDidUpdate({ isShown }: ConnectedProps<typeof connector>) {
    if (isShown && !this.props.isShown) void ringWaitingCall();
  }

  override componentWillUnmount() {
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
