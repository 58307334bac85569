/*
 * Joins a Twilio room, publishes this device's tracks and turns the library's events about other
 * participants into calls on `Others` and the screen's props. The constructor starts `join`, which
 * stores the connection before it sends tracks, since `sendTrack` does nothing without one. A
 * failed join and a later disconnection both run through `end`, which leaves first and then tells
 * the screen.
 */
import {
  connect,
  LocalAudioTrack,
  LocalVideoTrack,
  type RemoteTrack,
  type Room as Connection,
} from 'twilio-video';

import { Others } from './Others';
import { drawStream, showTrack } from './pictures';
import { Room } from './Room';
import type { RoomOptions, VideoRoomProps } from './types';
import { playVoice } from './webrtc';

/** One stay of a browser in a room of Twilio's. */
export class TwilioRoom extends Room {
  private connection?: Connection;
  /**
   * Keyed by 'audio' or 'video', so one published track of each kind is remembered.
   */
  private readonly sent = new Map<string, LocalAudioTrack | LocalVideoTrack>();
  private readonly others: Others;

  constructor(
    options: RoomOptions,
    private readonly props: VideoRoomProps,
  ) {
    super(options);
    this.others = new Others(props);
    this.join(options).catch((error: Error) => this.end(props.onRoomDidFailToConnect, error));
  }

  private async join({ roomName, accessToken }: RoomOptions) {
    // With no `tracks` given, the library would open a microphone and camera of its own.
    const connection = await connect(accessToken, { name: roomName, tracks: [] });
    // The stay can end while `connect` is pending. `leave` has no connection to close then, so it
    // is closed here.
    if (this.isOver) {
      connection.disconnect();
      return;
    }
    this.connection = connection;
    this.props.onRoomDidConnect();
    connection.on('disconnected', (_, error) => this.end(this.props.onRoomDidDisconnect, error));
    // Tracks made before the connection existed were not sent; both kinds are now.
    this.sendTrack('audio');
    this.sendTrack('video');
    this.watchOthers(connection);
  }

  private end(tell: (error: Error) => void, error: Error) {
    if (this.isOver) return;
    this.leave();
    tell(error);
  }

  private watchOthers(connection: Connection) {
    const { others } = this;
    // Those already in the room cause no 'participantConnected'. Their `track` is null until
    // subscribed, and 'trackSubscribed' brings it later.
    connection.participants.forEach(({ sid, tracks }) => {
      others.meet(sid);
      tracks.forEach(({ track }) => track && this.receive(track, sid));
    });
    connection
      .on('participantConnected', ({ sid }) => others.meet(sid))
      .on('participantDisconnected', ({ sid }) => others.part(sid))
      .on('reconnecting', () => others.tell('connecting'))
      .on('reconnected', () => others.tell('connected'))
      .on('trackSubscribed', (track, _, { sid }) => this.receive(track, sid))
      .on('trackUnsubscribed', ({ sid }) => others.drop(sid))
      // The track of a camera that is off can stay.
      .on(
        'trackEnabled',
        ({ track }, { sid }) => track?.kind === 'video' && this.receive(track, sid),
      )
      .on('trackDisabled', ({ kind, trackSid }) => kind === 'video' && others.drop(trackSid));
  }

  private receive(track: RemoteTrack, participantId: string) {
    if (track.kind === 'data') return;
    // A video that arrives disabled is not shown; 'trackEnabled' brings it here again once its
    // camera is on.
    const { kind, isEnabled, sid: trackId, mediaStreamTrack } = track;
    const stream = new MediaStream([mediaStreamTrack]);
    if (kind === 'audio') this.others.receive(trackId, () => playVoice(stream));
    else if (isEnabled) {
      const show = () => showTrack({ participantId, trackId }, drawStream(stream), this.props);
      this.others.receive(trackId, show);
    }
  }

  protected sendTrack(kind: string) {
    const sender = this.connection?.localParticipant;
    if (!sender) return;
    const old = this.sent.get(kind);
    if (old) {
      sender.unpublishTrack(old);
      // Otherwise the library opens the device again on iPhones.
      old.stop();
      this.sent.delete(kind);
    }
    const track = this.trackOf(kind);
    if (!track) return;
    const sent = kind === 'audio' ? new LocalAudioTrack(track) : new LocalVideoTrack(track);
    // Stored before publishing finishes, so that `enable` and the next `sendTrack` already find
    // it.
    this.sent.set(kind, sent);
    // It fails when the device is closed again at once.
    sender.publishTrack(sent).catch(() => undefined);
  }

  /** The library sends a copy of the track, which it enables along with its own. */
  protected override enable(microphone: MediaStreamTrack, isOn: boolean): void {
    const sent = this.sent.get('audio');
    if (sent) sent.enable(isOn);
    else super.enable(microphone, isOn);
  }

  override leave(): void {
    super.leave();
    this.others.leave();
    this.connection?.disconnect();
  }
}
