/*
 * Checks that importing messageEvent lets the reconnecting socket deliver messages where the
 * global MessageEvent class is missing. A fake socket opens and sends one text by itself.
 */
import ReconnectingWebSocket from 'partysocket/ws';

class PhoneSocket extends EventTarget {
  static readonly CONNECTING = 0;
  static readonly OPEN = 1;
  static readonly CLOSING = 2;
  static readonly CLOSED = 3;
  readyState = PhoneSocket.OPEN;
  close = () => undefined;

  constructor() {
    super();
    // Put off by a timer, so that the library can add its listeners to the new socket first.
    setTimeout(() => {
      this.dispatchEvent(new Event('open'));
      this.dispatchEvent(Object.assign(new Event('message'), { data: 'hello' }));
    });
  }
}

test('messages of sockets arrive where there is no class for them', async () => {
  // Has to happen before the import, since the module sets the class only where none exists.
  Reflect.deleteProperty(globalThis, 'MessageEvent');
  await import('./messageEvent');
  const socket = new ReconnectingWebSocket('ws://calls.example', [], { WebSocket: PhoneSocket });
  const data = await new Promise((resolve) => {
    socket.onmessage = (event) => resolve(event.data);
  });
  expect(data).toBe('hello');
  socket.close();
});
