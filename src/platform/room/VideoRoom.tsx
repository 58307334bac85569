import { Component, type ReactElement } from 'react';

import { holdCall } from '../call/holdCall';
import { standInOrigin } from '../network/standIn';
import { StandInRoom } from './StandInRoom';
import type { RoomOperations, RoomOptions, Stay, VideoRoomProps } from './types';
import { prepareWebRtc } from './webrtc';

/** The operator's rooms are Twilio's, whose library loads with the first call. */
async function loadRoom() {
  if (!standInOrigin) return (await import('./TwilioRoom')).TwilioRoom;
  await prepareWebRtc();
  return StandInRoom;
}

interface State {
  view?: ReactElement | undefined;
}

/** The video room of a call. Nothing of it can be seen: place it anywhere, and show its tracks elsewhere. */
export class VideoRoom extends Component<VideoRoomProps, State> implements RoomOperations {
  override state: State = {};

  private stay?: Stay;
  private options?: RoomOptions;
  /** What is pressed meanwhile waits for it. */
  private entering?: Promise<void>;
  private letGo?: () => void;

  override componentWillUnmount() {
    this.leave();
    this.letGo?.();
  }

  private leave() {
    this.options = undefined;
    this.stay?.leave();
    this.stay = undefined;
  }

  private async enter(options: RoomOptions) {
    try {
      const Room = await loadRoom();
      if (this.options !== options) return;
      this.letGo ??= holdCall();
      this.stay = new Room(options, this.props);
      this.setState({ view: this.stay.view });
    } catch (error) {
      this.props.onRoomDidFailToConnect(error as Error);
    }
  }

  connect = (options: RoomOptions) => {
    this.leave();
    this.options = options;
    this.entering = this.enter(options);
  };

  disconnect = () => {
    this.leave();
    this.letGo?.();
    this.letGo = undefined;
    this.setState({ view: undefined });
    this.props.onRoomDidDisconnect();
  };

  setLocalAudioEnabled = async (enabled: boolean) => {
    await this.entering;
    return this.stay?.setAudio(enabled) ?? false;
  };

  setLocalVideoEnabled = async (enabled: boolean) => {
    await this.entering;
    return this.stay?.setVideo(enabled) ?? false;
  };

  flipCamera = () => this.stay?.flip();

  override render() {
    return this.state.view ?? null;
  }
}
