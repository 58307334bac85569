import { closeStream } from './webrtc';

/** This device's microphone or camera. */
export class LocalDevice {
  private stream?: MediaStream;
  private openings = 0;

  constructor(private readonly onChange: (stream: MediaStream | undefined) => void) {}

  get track(): MediaStreamTrack | undefined {
    return this.stream?.getTracks()[0];
  }

  /** Resolves with whether it is open: people can refuse it, or close it before it is. */
  async open(constraints: MediaStreamConstraints): Promise<boolean> {
    this.close();
    const opening = this.openings;
    const stream = await navigator.mediaDevices.getUserMedia(constraints).catch(() => undefined);
    if (!stream) return false;
    if (opening !== this.openings) {
      closeStream(stream);
      return false;
    }
    this.stream = stream;
    this.onChange(stream);
    return true;
  }

  close(): void {
    this.openings++;
    if (!this.stream) return;
    closeStream(this.stream);
    this.stream = undefined;
    this.onChange(undefined);
  }
}
