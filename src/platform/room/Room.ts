import { LocalDevice } from './LocalDevice';
import { drawStream, OWN, setPicture } from './pictures';
import type { RoomOptions, Stay } from './types';

/** What a device does with its microphone and camera in a room, whoever brings the devices together. */
export abstract class Room implements Stay {
  private readonly microphone = new LocalDevice(() => this.sendTrack('audio'));
  private readonly camera = new LocalDevice((stream) => {
    setPicture(OWN, stream && drawStream(stream, this.facing === 'user'));
    this.sendTrack('video');
  });
  private facing: 'user' | 'environment' = 'user';
  /** Set once it is left or has ended: no device opens for it any more. */
  protected isOver = false;

  constructor({ enableVideo }: RoomOptions) {
    void this.setAudio(true);
    if (enableVideo) void this.setVideo(true);
  }

  /** Sends what the device now has of a kind. */
  protected abstract sendTrack(kind: string): void;

  protected trackOf = (kind: string): MediaStreamTrack | undefined =>
    (kind === 'audio' ? this.microphone : this.camera).track;

  protected enable(microphone: MediaStreamTrack, isOn: boolean): void {
    microphone.enabled = isOn;
  }

  /** Muting keeps the microphone open, so that the next word is not lost. */
  async setAudio(isOn: boolean): Promise<boolean> {
    const { track } = this.microphone;
    if (!track) {
      if (isOn && this.microphone.isWanted) return this.microphone.opened;
      // Muted before it is open, it may not open any more.
      this.microphone.close();
      return isOn && !this.isOver && this.microphone.open({ audio: true });
    }
    this.enable(track, isOn);
    return isOn;
  }

  async setVideo(isOn: boolean): Promise<boolean> {
    if (isOn && !this.isOver) await this.camera.open({ video: { facingMode: this.facing } });
    else this.camera.close();
    // A later change may have overtaken this one.
    return Boolean(this.camera.track);
  }

  flip(): void {
    this.facing = this.facing === 'user' ? 'environment' : 'user';
    if (this.camera.isWanted) void this.setVideo(true);
  }

  leave(): void {
    this.isOver = true;
    this.microphone.close();
    this.camera.close();
  }
}
