/** The library for sockets hands messages on in events of this class, which phones lack. */
class SocketMessage extends Event {
  readonly data: unknown;

  constructor(type: string, { data }: MessageEventInit = {}) {
    super(type);
    this.data = data;
  }
}

globalThis.MessageEvent ??= SocketMessage as unknown as typeof MessageEvent;
