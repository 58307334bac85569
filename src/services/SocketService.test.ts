/*
 * Checks that sockets which keep failing spread out their attempts, by recording when each of 20
 * simulated phones tries to connect.
 */
import { connect_user_call_socket } from './SocketService';

const PHONES = 20;

afterEach(() => jest.useRealTimers());

test('after an outage, phones come back one by one', async () => {
  jest.useFakeTimers();
  let tries: number[] = [];
  class DeadSocket extends EventTarget {
    constructor() {
      super();
      tries.push(Date.now());
      // Closes from a timer, since listeners can only be added after the constructor has returned.
      setTimeout(() => this.dispatchEvent(new Event('close')));
    }
    close = () => undefined;
  }
  Object.assign(globalThis, { WebSocket: DeadSocket });

  const pauses: number[][] = [];
  for (let phone = 0; phone < PHONES; phone++) {
    tries = [];
    const socket = connect_user_call_socket({ user_id: `account-${phone}` });
    await jest.advanceTimersByTimeAsync(20_000);
    socket.close();
    const [first = 0, second = 0, third = 0] = tries;
    pauses.push([second - first, third - second]);
  }
  const nth = (index: number) => new Set(pauses.map((pause) => pause[index]));
  expect(nth(0).size).toBe(1);
  // The first pause is the same for all, but more than 10 different second pauses are needed,
  // which leaves room for chance matches.
  expect(nth(1).size).toBeGreaterThan(PHONES / 2);
});
