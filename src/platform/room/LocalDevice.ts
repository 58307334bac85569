import { closeStream } from './webrtc';

/** This device's microphone or camera. */
export class LocalDevice {
  private stream?: MediaStream;
  private opening?: Promise<MediaStream | undefined>;
  /** Whether it has come on, or will. */
  opened = Promise.resolve(false);

  constructor(private readonly onChange: (stream: MediaStream | undefined) => void) {}

  get track(): MediaStreamTrack | undefined {
    return this.stream?.getTracks()[0];
  }

  /** Whether it is open or about to be. */
  get isWanted(): boolean {
    return Boolean(this.stream ?? this.opening);
  }

  /** Resolves with whether it is open: people can refuse it, or close it before it is. */
  open(constraints: MediaStreamConstraints): Promise<boolean> {
    this.opened = this.start(constraints);
    return this.opened;
  }

  private async start(constraints: MediaStreamConstraints): Promise<boolean> {
    this.close();
    const opening = navigator.mediaDevices.getUserMedia(constraints).catch(() => undefined);
    this.opening = opening;
    const stream = await opening;
    if (opening !== this.opening) {
      if (stream) closeStream(stream);
      return false;
    }
    this.opening = undefined;
    if (!stream) return false;
    this.stream = stream;
    this.onChange(stream);
    return true;
  }

  close(): void {
    this.opening = undefined;
    if (!this.stream) return;
    closeStream(this.stream);
    this.stream = undefined;
    this.onChange(undefined);
  }
}
