/*
 * Holds the peer connection to one other device and turns its events into signals, sound and a
 * picture. One side starts with `offer`, which lays a line each for audio and video; the other
 * replies from `handle`, and both send their candidates as they turn up. A voice plays as soon as
 * its track arrives, while a picture waits until a signal says that the camera is on.
 */
import { drawStream, showTrack } from './pictures';
import type { RoomSignal } from './signals';
import type { VideoRoomProps } from './types';
import { playVoice } from './webrtc';

interface ParticipantOptions {
  id: string;
  /** Only one of both devices repairs a connection that failed. */
  repairs: boolean;
  props: Partial<VideoRoomProps>;
  /** What this device sends, or nothing while that is off. */
  trackOf: (kind: string) => MediaStreamTrack | undefined;
  send: (signal: RoomSignal) => void;
}

/** The connection to another device: the other one of a room, or one at a broadcast. */
export class Participant {
  readonly id: string;
  private readonly connection: RTCPeerConnection;
  private picture?: MediaStream;
  /** Set while the other device shows its picture. */
  private hidePicture?: () => void;
  private stopVoice?: () => void;

  constructor(private readonly options: ParticipantOptions) {
    this.id = options.id;
    this.connection = new RTCPeerConnection();
    this.connection.addEventListener('icecandidate', ({ candidate }) => {
      // The end of the candidates is reported as null, which is not passed on.
      if (candidate) options.send({ event: 'candidate', candidate: candidate.toJSON() });
    });
    this.connection.addEventListener('connectionstatechange', () => {
      const { connectionState } = this.connection;
      const isConnected = connectionState === 'connected';
      // Any state but "connected" is told as "connecting", even "failed", since a repair may
      // follow.
      options.props.onParticipantStateChange?.(isConnected ? 'connected' : 'connecting');
      if (options.repairs && connectionState === 'failed') void this.offer();
    });
    this.connection.addEventListener('track', ({ track }) => this.receive(track));
  }

  private receive(track: MediaStreamTrack) {
    const stream = new MediaStream([track]);
    if (track.kind === 'audio') this.stopVoice = playVoice(stream);
    else this.picture = stream;
  }

  private async describe(event: 'offer' | 'answer') {
    // Without an argument, the connection itself makes the offer or answer that its state calls
    // for.
    await this.connection.setLocalDescription();
    const description = this.connection.localDescription?.toJSON() as RTCSessionDescriptionInit;
    this.options.send({ event, description, isCameraOn: Boolean(this.options.trackOf('video')) });
  }

  /** Sends what the device now has of a kind. */
  async sendTrack(kind: string): Promise<void> {
    const line = this.connection
      .getTransceivers()
      .find(({ receiver }) => receiver.track.kind === kind);
    // Replacing a track needs no new offer; null leaves the line in place but silent or dark.
    // Before there are lines, nothing happens, and `offer` or `handle` fetches the track later.
    await line?.sender.replaceTrack(this.options.trackOf(kind) ?? null);
  }

  /** Connects, or repairs the connection when there has been one. */
  async offer(): Promise<void> {
    // Existing lines are kept: only the network path is negotiated again, by the offer that
    // follows.
    if (this.connection.getTransceivers().length) this.connection.restartIce();
    else {
      for (const kind of ['audio', 'video']) {
        // Both lines are laid even while the camera is off, so that it can come on later without
        // another offer.
        this.connection.addTransceiver(kind, { direction: 'sendrecv' });
        await this.sendTrack(kind);
      }
    }
    await this.describe('offer');
  }

  async handle(signal: RoomSignal): Promise<void> {
    if (signal.event === 'candidate') {
      await this.connection.addIceCandidate(signal.candidate);
      return;
    }
    if (signal.event !== 'camera') {
      await this.connection.setRemoteDescription(signal.description);
    }
    if (signal.event === 'offer') {
      for (const line of this.connection.getTransceivers()) {
        // Lines that come from an offer only receive at first. Unless this changes before the
        // answer, this device could send nothing.
        line.direction = 'sendrecv';
        await this.sendTrack(line.receiver.track.kind);
      }
      await this.describe('answer');
    }
    // Track events fire before `setRemoteDescription` resolves, so `picture` is already set when
    // an offer or answer gets here.
    this.showPicture(signal.isCameraOn);
  }

  private showPicture(isOn: boolean) {
    // A repeated "on" keeps the picture that is shown, and a repeated "off" finds nothing to hide.
    if (isOn && !this.hidePicture && this.picture) {
      const track = { participantId: this.id, trackId: `${this.id}/video` };
      this.hidePicture = showTrack(track, drawStream(this.picture), this.options.props);
    } else if (!isOn) {
      this.hidePicture?.();
      this.hidePicture = undefined;
    }
  }

  close(): void {
    this.showPicture(false);
    this.stopVoice?.();
    this.connection.close();
  }
}
