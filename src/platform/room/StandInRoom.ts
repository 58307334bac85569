/*
 * Joins a room over a signalling line and keeps at most one `Participant`, the connection to the
 * other device. Messages from the line create, replace or close it, or are passed on to it. The
 * microphone and camera come from `Room`, which calls `sendTrack` when one of them changes.
 */
import { randomId } from '../device/randomId';
import { Participant } from './Participant';
import { Room } from './Room';
import { Signalling } from './Signalling';
import { ENDED, REFUSED, type RoomEntry, type RoomMessage } from './signals';
import type { RoomOptions, VideoRoomProps } from './types';

/** One stay in a room of the stand-in servers, whose devices connect to each other. */
export class StandInRoom extends Room {
  private readonly id = randomId();
  private readonly line: Signalling<RoomMessage>;
  private participant?: Participant;
  private hasJoined = false;

  constructor(
    options: RoomOptions,
    private readonly props: VideoRoomProps,
  ) {
    // With video enabled, this already calls `setVideo` below, before `line` is set. That works
    // because `line` is used there only after an await, when this constructor has finished.
    super(options);
    const { roomName: room, accessToken: token } = options;
    const entry: RoomEntry = { event: 'join', room, token, id: this.id };
    this.line = new Signalling({
      address: `${props.service}/rooms`,
      entry,
      handle: (message) => this.handle(message),
      onClose: (code, reason) => {
        // After other codes the stay goes on, and the socket reconnects by itself.
        if (code === REFUSED || code === ENDED) this.end(code, new Error(reason));
      },
    });
  }

  private end(code: number, error: Error) {
    this.leave();
    if (code === REFUSED) this.props.onRoomDidFailToConnect(error);
    else this.props.onRoomDidDisconnect(error);
  }

  private async handle(message: RoomMessage) {
    if (message.event === 'joined') {
      // The entry is sent again after each reconnection, so "joined" can come more than once but
      // is told once.
      if (!this.hasJoined) this.props.onRoomDidConnect();
      this.hasJoined = true;
    } else if (message.event === 'left') {
      // Another device may have taken its place by now.
      if (this.participant?.id !== message.from) return;
      this.part();
      this.props.onParticipantStateChange('left');
    } else {
      const participant = this.meet(message.from);
      // Whoever is there already makes the offer; the newcomer creates its participant on the
      // first signal.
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
      trackOf: this.trackOf,
      send: this.line.send,
    }));
  }

  private part() {
    this.participant?.close();
    this.participant = undefined;
  }

  protected sendTrack(kind: string) {
    void this.participant?.sendTrack(kind);
  }

  override async setVideo(isOn: boolean): Promise<boolean> {
    const isCameraOn = await super.setVideo(isOn);
    // Told separately, since switching the camera changes no description that would carry it.
    this.line.send({ event: 'camera', isCameraOn });
    return isCameraOn;
  }

  override leave(): void {
    // The line closes first, or a message still waiting could create a new participant. With that
    // gone too, closing the devices sends nothing.
    this.line.close();
    this.part();
    super.leave();
  }
}
