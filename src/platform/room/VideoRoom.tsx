/*
 * Loads a room class on demand, makes one stay from it and renders that stay's view, if it has
 * one. Each `connect` gets its own abort signal, by which a later `connect`, `disconnect` or
 * unmount cancels an entry still loading. Switching the microphone or camera waits for the entry
 * under way.
 */
import { Component, type ReactElement } from 'react';

import { holdCall } from '../call/holdCall';
import { standInOrigin } from '../network/standIn';
import { untilLoaded } from '../untilLoaded';
import { StandInRoom } from './StandInRoom';
import type { RoomOperations, RoomOptions, Stay, VideoRoomProps } from './types';
import { prepareWebRtc } from './webrtc';

/** The library loads with the first call. */
const loadTwilioRoom = untilLoaded(async () => (await import('./TwilioRoom')).TwilioRoom);

/** The operator's rooms are Twilio's. */
async function loadRoom(signal: AbortSignal) {
  if (!standInOrigin) return loadTwilioRoom(signal);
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
  private leaving?: AbortController;
  /** What is pressed meanwhile waits for it. */
  private entering?: Promise<void>;
  private letGo?: () => void;

  override componentWillUnmount() {
    this.leave();
    this.letGo?.();
  }

  private leave() {
    this.leaving?.abort();
    this.stay?.leave();
    this.stay = undefined;
  }

  private async enter(options: RoomOptions, signal: AbortSignal) {
    try {
      const Room = await loadRoom(signal);
      // Loading may finish after the room was left; a stay made then would have nobody to end it.
      if (signal.aborted) return;
      this.letGo ??= holdCall();
      this.stay = new Room(options, this.props);
      this.setState({ view: this.stay.view });
    } catch (error) {
      // A failure of an entry that was given up is not reported.
      if (!signal.aborted) this.props.onRoomDidFailToConnect(error as Error);
    }
  }

  connect = (options: RoomOptions) => {
    this.leave();
    this.leaving = new AbortController();
    this.entering = this.enter(options, this.leaving.signal);
  };

  disconnect = () => {
    this.leave();
    this.letGo?.();
    this.letGo = undefined;
    this.setState({ view: undefined });
    this.props.onRoomDidDisconnect();
  };

  /** The room can be joined anew meanwhile. */
  private async entered(): Promise<Stay | undefined> {
    // If A is being entered and B is joined meanwhile, the promises differ after the wait, so it
    // waits again for B's. A failed or abandoned entry leaves no stay, and the setters then answer
    // false.
    const { entering } = this;
    await entering;
    return entering === this.entering ? this.stay : this.entered();
  }

  setLocalAudioEnabled = async (enabled: boolean) =>
    (await this.entered())?.setAudio(enabled) ?? false;

  setLocalVideoEnabled = async (enabled: boolean) =>
    (await this.entered())?.setVideo(enabled) ?? false;

  /**
   * Unlike the setters, this doesn't wait: before the stay exists, a flip is dropped.
   */
  flipCamera = () => this.stay?.flip();

  override render() {
    return this.state.view ?? null;
  }
}
