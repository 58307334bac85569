/*
 * Puts the waiting page of an outgoing call in front of a test room and changes to the call's view
 * as soon as the room starts connecting. The room's status alone decides between the two, so a
 * lost or ended connection brings the waiting page back.
 */
import { Component, createRef } from 'react';

import { Colors } from '@/ui/assets';
import { WView } from '@/ui/widgets';

import { OutgoingCallScreen } from '../outgoing/OutgoingCallScreen';
import { GetAllPermissions } from '../GetAllPermissions';
import { CallRoom, type RoomView } from '../room/CallRoom';
import { CallView } from '../screen/CallView';
import { joinTestRoom } from './testRoom';

interface State {
  isButtonDisplay: boolean;
}

/** Tries a video room behind the page of an outgoing call. */
export class OutgoingVideoCallScreen extends Component<object, State> {
  override state: State = { isButtonDisplay: true };
  private readonly room = createRef<CallRoom>();

  override componentDidMount() {
    void GetAllPermissions();
    joinTestRoom(this.room.current);
  }

  onPicturePress = () =>
    this.setState(({ isButtonDisplay }) => ({ isButtonDisplay: !isButtonDisplay }));

  /**
   * Each change of page mounts the other anew: connecting clears the waiting page's timer, and a
   * later disconnection starts a full 30 seconds again.
   */
  renderRoom = (room: RoomView) =>
    room.status === 'disconnected' ? (
      <OutgoingCallScreen />
    ) : (
      <CallView
        room={room}
        side="buyer"
        isButtonDisplay={this.state.isButtonDisplay}
        onPressPicture={this.onPicturePress}
        onPressEnd={() => this.room.current?.disconnect()}
      />
    );

  override render() {
    return (
      <WView flex backgroundColor={Colors.black}>
        <CallRoom ref={this.room}>{this.renderRoom}</CallRoom>
      </WView>
    );
  }
}
