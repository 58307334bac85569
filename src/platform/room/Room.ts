import { randomId } from '../device/randomId';
import { LocalDevice } from './LocalDevice';
import { Participant } from './Participant';
import { Signalling } from './Signalling';
import { ENDED, REFUSED, type RoomEntry, type RoomMessage } from './signals';
import { OWN, setPicture } from './streams';
import type { RoomOptions, VideoRoomProps } from './types';

/** One stay of this device in a video room. */
export class Room {
  private readonly id = randomId();
  private readonly line: Signalling<RoomMessage>;
  private readonly microphone = new LocalDevice(() => this.sendTrack('audio'));
  private readonly camera = new LocalDevice((stream) => this.changePicture(stream));
  private facing: 'user' | 'environment' = 'user';
  private participant?: Participant;
  private hasJoined = false;

  constructor(
    options: RoomOptions,
    private readonly props: VideoRoomProps,
  ) {
    const { roomName: room, accessToken: token } = options;
    const entry: RoomEntry = { event: 'join', room, token, id: this.id };
    this.line = new Signalling({
      address: `${props.service}/rooms`,
      entry,
      handle: (message) => this.handle(message),
      onClose: (code, reason) => {
        if (code === REFUSED || code === ENDED) this.end(code, new Error(reason));
      },
    });
    void this.setAudio(true);
    if (options.enableVideo) void this.setVideo(true);
  }

  private end(code: number, error: Error) {
    this.leave();
    if (code === REFUSED) this.props.onRoomDidFailToConnect(error);
    else this.props.onRoomDidDisconnect(error);
  }

  private async handle(message: RoomMessage) {
    if (message.event === 'joined') {
      if (!this.hasJoined) this.props.onRoomDidConnect();
      this.hasJoined = true;
    } else if (message.event === 'left') {
      // Another device may have taken its place by now.
      if (this.participant?.id !== message.from) return;
      this.part();
      this.props.onParticipantStateChange('left');
    } else {
      const participant = this.meet(message.from);
      if (message.event === 'arrived') await participant.offer();
      else await participant.handle(message);
    }
  }

  /** A room holds two devices: a new one takes the place of the other. */
  private meet(id: string): Participant {
    if (this.participant?.id === id) return this.participant;
    this.part();
    return (this.participant = new Participant({
      id,
      repairs: this.id > id,
      props: this.props,
      trackOf: (kind) => (kind === 'audio' ? this.microphone : this.camera).track,
      send: this.line.send,
    }));
  }

  private part() {
    this.participant?.close();
    this.participant = undefined;
  }

  private sendTrack(kind: string) {
    void this.participant?.sendTrack(kind);
  }

  private changePicture(stream: MediaStream | undefined) {
    setPicture(OWN, stream && { stream, isMirrored: this.facing === 'user' });
    this.sendTrack('video');
  }

  /** Muting keeps the microphone open, so that the next word is not lost. */
  async setAudio(isOn: boolean): Promise<boolean> {
    const { track } = this.microphone;
    if (!track) {
      // Muted before it is open, it may not open any more.
      this.microphone.close();
      return isOn && this.microphone.open({ audio: true });
    }
    track.enabled = isOn;
    return isOn;
  }

  async setVideo(isOn: boolean): Promise<boolean> {
    if (isOn) await this.camera.open({ video: { facingMode: this.facing } });
    else this.camera.close();
    // A later change may have overtaken this one.
    const isCameraOn = Boolean(this.camera.track);
    this.line.send({ event: 'camera', isCameraOn });
    return isCameraOn;
  }

  flip(): void {
    this.facing = this.facing === 'user' ? 'environment' : 'user';
    if (this.camera.isWanted) void this.setVideo(true);
  }

  leave(): void {
    this.line.close();
    this.part();
    this.microphone.close();
    this.camera.close();
  }
}
