/*
 * Joins a test room on mounting and shows either the room or, while disconnected, the element
 * passed in. CallRoom owns the connection and calls renderRoom with its state, while this
 * component only holds whether the buttons are visible. Control goes the other way through the
 * ref, by which the room is joined and left.
 */
import { Component, createRef, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WButton, WRow, WView } from '@/ui/widgets';

import { GetAllPermissions } from '../GetAllPermissions';
import { CallRoom, type RoomView } from '../room/CallRoom';
import { RemoteVideos } from '../room/RemoteVideos';
import { joinTestRoom } from './testRoom';

interface CallScreenProps {
  /** Shown while no room is joined. */
  parentElement?: ReactNode;
}

interface State {
  isButtonDisplay: boolean;
}

/** Tries a video room without a call. */
export class CallScreen extends Component<CallScreenProps, State> {
  override state: State = { isButtonDisplay: true };
  private readonly room = createRef<CallRoom>();

  override componentDidMount() {
    void GetAllPermissions();
    // A child's ref is set before its parent's componentDidMount, so the room is there. The
    // permissions aren't waited for.
    joinTestRoom(this.room.current);
  }

  onPicturePress = () =>
    this.setState(({ isButtonDisplay }) => ({ isButtonDisplay: !isButtonDisplay }));

  /**
   * Called within CallRoom's render and yet reads this component's state. The function stays the
   * same between renders, so a CallRoom that skipped rendering on equal props would no longer show
   * or hide the bar on a press.
   */
  renderRoom = (room: RoomView) => {
    if (room.status === 'disconnected') return this.props.parentElement;
    return (
      <WView flex dial={8} backgroundColor={Colors.black}>
        <RemoteVideos
          videoTracks={room.videoTracks}
          label="Other device"
          onPress={this.onPicturePress}
        />
        {this.state.isButtonDisplay && (
          <WRow style={styles.bar}>
            <WButton
              label={room.isAudioEnabled ? 'Mic Off' : 'Mic On'}
              onPress={room.toggleAudio}
            />
            <WButton label="End" color={Colors.red} onPress={this.room.current?.disconnect} />
            <WButton label="Flip" onPress={room.flipCamera} />
          </WRow>
        )}
      </WView>
    );
  };

  override render() {
    return <CallRoom ref={this.room}>{this.renderRoom}</CallRoom>;
  }
}

const styles = StyleSheet.create({
  bar: { gap: Utils.scaleSize(40), padding: Utils.scaleSize(30) },
});
