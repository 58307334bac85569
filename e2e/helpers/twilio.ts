import type { BrowserContext, WebSocketRoute } from '@playwright/test';

interface Track {
  id: string;
  enabled: boolean;
}

/** What a device sends. */
interface Message {
  type: 'ice' | 'connect' | 'update' | 'disconnect';
  participant?: { tracks: Track[] };
  peer_connections?: { id: string; description?: object }[];
}

interface Device {
  sid: string;
  state: 'connected' | 'disconnected';
  socket: WebSocketRoute;
  tracks: Track[];
}

const describe = ({ sid, state, tracks }: Device) => ({
  sid,
  identity: sid,
  state,
  tracks: tracks.map((track) => ({ ...track, sid: `MT${track.id}`, state: 'ready' })),
});

/** Plays Twilio's service for one room. */
export class Twilio {
  /** Those who have come in. */
  readonly devices: Device[] = [];
  /** Who wants to come in waits for it. */
  open = Promise.resolve();

  private revision = 0;

  serve(context: BrowserContext): Promise<void> {
    return context.routeWebSocket(/twilio\.com/, (socket) => {
      const sid = `PA${Math.random()}`;
      const device: Device = { sid, state: 'connected', socket, tracks: [] };
      socket.onMessage((text) => {
        const { type, body } = JSON.parse(String(text)) as { type: string; body?: Message };
        if (type === 'hello') {
          socket.send(JSON.stringify({ type: 'welcome', negotiatedTimeout: 60_000 }));
        }
        if (body) void this.handle(device, body);
      });
    });
  }

  private async handle(device: Device, message: Message) {
    const { type, participant, peer_connections } = message;
    device.tracks = participant?.tracks ?? device.tracks;
    if (type === 'ice') this.send(device, { type: 'iced', ice_servers: [] });
    if (type === 'connect') await this.enter(device);
    if (type === 'update') {
      // Each device also offers a connection to the service, which has none.
      const isBetweenDevices = ({ id }: { id: string }) =>
        this.devices.some(({ sid }) => sid === id);
      this.tell(device, peer_connections?.filter(isBetweenDevices));
    }
    if (type === 'disconnect') {
      device.state = 'disconnected';
      this.tell(device);
    }
  }

  private async enter(device: Device) {
    await this.open;
    const { sid } = device;
    const options = { session_timeout: 30 };
    const participant = { sid, identity: sid };
    this.send(device, { type: 'connected', session: sid, sid: 'RM', participant, options });
    this.devices.push(device);
    // The one who was there before connects to the new one.
    this.tell(device, [{ id: sid, description: { type: 'create-offer', revision: 1 } }]);
  }

  private send({ socket }: Device, body: object) {
    socket.send(JSON.stringify({ type: 'msg', body }));
  }

  /** Tells each device what the others send, and those other than the sender how to connect. */
  private tell(sender: Device, peer_connections: Message['peer_connections'] = []) {
    const revision = (this.revision += 1);
    const present = this.devices.filter(({ state }) => state === 'connected');
    for (const device of present) {
      // One who leaves is named once more.
      const others = [...new Set([...present, sender])].filter((other) => other !== device);
      this.send(device, {
        type: 'update',
        participants: others.map((other) => ({ ...describe(other), revision })),
        published: { revision, tracks: describe(device).tracks },
        subscribed: { revision, tracks: others.flatMap((other) => describe(other).tracks) },
        peer_connections: device === sender ? [] : peer_connections,
      });
    }
  }
}
