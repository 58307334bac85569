/*
 * Runs a room against a fake socket, fake participants and a `getUserMedia` that the tests answer
 * by hand. `enter` builds the room, and `hear` hands it messages as the service would. Since
 * messages and devices are handled in promises, the tests call `settle` before they look at the
 * results.
 */
import { OWN, pictureOf } from './pictures';
import { ENDED, type RoomMessage } from './signals';
import { StandInRoom } from './StandInRoom';
import type { VideoRoomProps } from './types';

interface Socket {
  onmessage: (event: { data: string }) => void;
  onclose: (event: { code: number; reason: string }) => void;
  send: jest.Mock<void, [string]>;
}

const mockSockets: Socket[] = [];
const mockClosed: string[] = [];

jest.mock('partysocket/ws', () => ({
  __esModule: true,
  // A plain function, since it is called with `new`. Each socket is kept, so that tests can call
  // the handlers that `Signalling` sets on it.
  default: function MockSocket(this: object) {
    mockSockets.push(Object.assign(this, { send: jest.fn(), close: jest.fn() }) as never);
  },
}));

jest.mock('./Participant', () => ({
  Participant: jest.fn(({ id }: { id: string }) => ({
    id,
    offer: async () => undefined,
    sendTrack: async () => undefined,
    close: () => mockClosed.push(id),
  })),
}));

/** Answers to `getUserMedia`, which tests give when it suits them. */
const answers: ((stream: object) => void)[] = [];
const getUserMedia = jest.fn(() => new Promise((resolve) => answers.push(resolve)));
Object.assign(globalThis, { navigator: { mediaDevices: { getUserMedia } } });

const streamOf = (name: string) => ({ name, getTracks: () => [{ name }], release: jest.fn() });

/**
 * Immediates run after the promise callbacks that are waiting, including those that they add.
 */
const settle = () => new Promise(setImmediate);

function enter() {
  const onRoomDidDisconnect = jest.fn();
  const room = new StandInRoom({ roomName: 'r', accessToken: 't', enableVideo: false }, {
    service: 'https://calls.example',
    onRoomDidDisconnect,
  } as Partial<VideoRoomProps> as VideoRoomProps);
  const socket = mockSockets.at(-1)!;
  const hear = (message: RoomMessage) => socket.onmessage({ data: JSON.stringify(message) });
  // The constructor has already asked for the microphone. Dropping that request makes `answers[0]`
  // the first one for the camera.
  answers.length = 0;
  return { room, socket, hear, onRoomDidDisconnect };
}

test('a device that leaves late takes nothing from the one in its place', async () => {
  const { room, hear } = enter();
  hear({ event: 'arrived', from: 'old' });
  hear({ event: 'arrived', from: 'new' });
  hear({ event: 'left', from: 'old' });
  await settle();
  // The second arrival closed "old", so its late goodbye must not close "new" as well.
  expect(mockClosed).toEqual(['old']);
  room.leave();
  expect(mockClosed).toEqual(['old', 'new']);
});

test('a camera that is flipped twice while it opens shows the side chosen last', async () => {
  const { room, socket } = enter();
  const opened = room.setVideo(true);
  room.flip();
  room.flip();
  const [first, second, third] = ['first', 'second', 'third'].map(streamOf);
  // The newest request is answered first, so the other two streams arrive when they are no longer
  // wanted.
  answers[2]!(third!);
  await settle();
  answers[0]!(first!);
  answers[1]!(second!);

  expect(await opened).toBe(true);
  // Two flips lead from "user" to "environment" and back.
  expect(getUserMedia).toHaveBeenLastCalledWith({ video: { facingMode: 'user' } });
  expect(pictureOf(OWN)?.('You').props).toMatchObject({ stream: third, isMirrored: true });
  // Streams that came too late are each closed once, or their cameras would stay on.
  expect([first, second].every((stream) => stream?.release.mock.calls.length === 1)).toBe(true);
  await settle();
  // `setVideo` and both flips report once each, and all read the camera after it has opened. No
  // entry is among the messages, since the fake socket never calls `onopen`.
  expect(socket.send.mock.calls.map(([text]) => JSON.parse(text) as object)).toEqual(
    Array(3).fill({ event: 'camera', isCameraOn: true }),
  );
});

test('a room that the service has ended opens no device any more', async () => {
  const { room, socket, onRoomDidDisconnect } = enter();
  socket.onclose({ code: ENDED, reason: 'The call is over' });
  expect(onRoomDidDisconnect).toHaveBeenCalled();
  // Forgets the microphone request from the constructor, so that only later ones count.
  getUserMedia.mockClear();
  expect(await room.setAudio(true)).toBe(false);
  expect(await room.setVideo(true)).toBe(false);
  expect(getUserMedia).not.toHaveBeenCalled();
});
