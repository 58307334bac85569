/*
 * Draws nothing and carries a screen's calls to one `Room` at a time. `connect` leaves the old
 * room and enters the new one once WebRTC is prepared, while `disconnect` also releases the call
 * hold and reports the end.
 */
import { Component } from 'react';

import { holdCall } from '../call/holdCall';
import { Room } from './Room';
import type { RoomOperations, RoomOptions, VideoRoomProps } from './types';
import { prepareWebRtc } from './webrtc';

/** The video room of a call. It draws nothing: place it anywhere, and show its tracks elsewhere. */
export class VideoRoom extends Component<VideoRoomProps> implements RoomOperations {
  private room?: Room;
  private options?: RoomOptions;
  private letGo?: () => void;

  override componentWillUnmount() {
    this.leave();
    this.letGo?.();
  }

  private leave() {
    // Clearing this makes an `enter` that still waits give up.
    this.options = undefined;
    this.room?.leave();
    this.room = undefined;
  }

  private async enter(options: RoomOptions) {
    try {
      await prepareWebRtc();
      // Compared by identity: if A is joined and then B before WebRTC is ready, A's `enter` stops
      // here and only B gets a room.
      if (this.options !== options) return;
      // A hold kept from an earlier room is used again, since `connect` doesn't release it.
      this.letGo ??= holdCall();
      this.room = new Room(options, this.props);
    } catch (error) {
      this.props.onRoomDidFailToConnect(error as Error);
    }
  }

  connect = (options: RoomOptions) => {
    this.leave();
    this.options = options;
    void this.enter(options);
  };

  disconnect = () => {
    this.leave();
    this.letGo?.();
    this.letGo = undefined;
    this.props.onRoomDidDisconnect();
  };

  setLocalAudioEnabled = async (enabled: boolean) => this.room?.setAudio(enabled) ?? false;

  setLocalVideoEnabled = async (enabled: boolean) => this.room?.setVideo(enabled) ?? false;

  flipCamera = () => this.room?.flip();

  override render() {
    return null;
  }
}
