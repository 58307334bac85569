/*
 * Mounts `VideoRoom` with a fake of the library's view, which writes each call that it gets into
 * `log`, after its own number. The tests compare that log to check the order of joining, muting
 * and leaving, and they call the view's props to play the library's events. `mockAllowed` decides
 * which devices count as permitted.
 */
import { Component, createRef } from 'react';
import { UIManager } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';
import type { TwilioVideoProps } from '@twilio/video-react-native-sdk';

import { VideoRoom } from './VideoRoom';

/** What the library's views were told, each after its number. */
const log: string[] = [];
let mockView: MockView;
let views = 0;

class MockView extends Component<TwilioVideoProps> {
  /**
   * Counts from 1 in each test, so "2 joins two" proves that a second view was mounted.
   */
  private readonly number = (views += 1);
  private note = (text: string) => void log.push(`${this.number} ${text}`);

  override componentDidMount() {
    // eslint-disable-next-line @typescript-eslint/no-this-alias
    mockView = this;
  }
  override componentWillUnmount() {
    this.note('goes');
  }
  connect = ({ roomName, enableAudio }: { roomName: string; enableAudio: boolean }) =>
    this.note(`joins ${roomName}${enableAudio ? ' with a microphone' : ''}`);
  disconnect = () => this.note('leaves');
  setLocalAudioEnabled = async (isOn: boolean) => this.note(isOn ? 'is heard' : 'is mute');
  setLocalVideoEnabled = async () => this.note('opens the camera');
  toggleSoundSetup = () => this.note('plays loud');
  override render = () => null;
}

jest.mock('@twilio/video-react-native-sdk', () => ({
  // Jest moves mocks above the class, so a getter puts off reading `MockView` until the component
  // is used.
  get TwilioVideo() {
    return MockView;
  },
}));

let mockAllowed: string[];
jest.mock('../permissions/permissions', () => ({
  checkPermission: async (name: string) => (mockAllowed.includes(name) ? 'granted' : 'blocked'),
}));
jest.mock('../call/holdCall', () => ({ holdCall: () => () => undefined }));
// Without a native view, the room's constructor throws.
jest.spyOn(UIManager, 'hasViewManagerConfig').mockReturnValue(true);

const onLost = jest.fn();
const onState = jest.fn();

async function mount() {
  const room = createRef<VideoRoom>();
  const ignore = () => undefined;
  let page!: ReactTestRenderer;
  await act(async () => {
    page = create(
      <VideoRoom
        ref={room}
        service=""
        onRoomDidConnect={ignore}
        onRoomDidDisconnect={onLost}
        onRoomDidFailToConnect={onLost}
        onParticipantStateChange={onState}
        onParticipantAddedVideoTrack={ignore}
        onParticipantRemovedVideoTrack={ignore}
      />,
    );
  });
  // `press` runs in the same turn as `connect`, before the microphone's permission has been looked
  // up.
  const enter = (roomName: string, press?: () => void) =>
    act(async () => {
      room.current!.connect({ roomName, accessToken: 'key', enableVideo: false });
      press?.();
      // Gives the permission check and the joining after it time to finish.
      await new Promise(setImmediate);
    });
  return { page, enter, room: room.current! };
}

beforeEach(() => {
  jest.clearAllMocks();
  // One assignment empties the log and starts the numbers again.
  log.length = views = 0;
  mockAllowed = ['camera', 'microphone'];
});

test('each stay has a view of its own, which leaves before it goes', async () => {
  const { page, enter } = await mount();
  await enter('one');
  await enter('two');
  await act(async () => page.unmount());
  // The first view has left and gone before the second joins, so two stays never overlap.
  expect(log).toEqual([
    '1 joins one with a microphone',
    '1 leaves',
    '1 goes',
    '2 joins two with a microphone',
    '2 leaves',
    '2 goes',
  ]);
});

test('somebody who refused the microphone listens aloud', async () => {
  mockAllowed = [];
  const { enter, room } = await mount();
  await enter('one');
  // The refusal is answered without the library, hence no "opens the camera" in the log.
  expect(await room.setLocalVideoEnabled(true)).toBe(false);
  expect(log).toEqual(['1 joins one', '1 plays loud']);
});

test('whoever mutes while the room loads is mute in it', async () => {
  const { enter, room } = await mount();
  await enter('one', () => void room.setLocalAudioEnabled(false));
  // The room joins with its microphone, as that is permitted, and the mute is made up for right
  // afterwards.
  expect(log).toEqual(['1 joins one with a microphone', '1 is mute']);
});

test('a camera that fails ends no call, and the room tells who was there before', async () => {
  const { enter, room } = await mount();
  await enter('one');
  const filming = room.setLocalVideoEnabled(true);
  // Lets the camera's permission check pass; only then does the room wait for the library's
  // answer.
  await new Promise(setImmediate);
  const [self, other] = ['self', 'other'].map((sid) => ({ sid, identity: sid }));
  const { onRoomDidConnect, onRoomDidFailToConnect } = mockView.props;
  const event = { roomName: 'one', roomSid: '' };
  // The library reports a failed camera through the same event as a failed room. While a camera is
  // awaited, it settles that request.
  onRoomDidFailToConnect!({ ...event, error: 'No camera is supported on this device' });
  expect(await filming).toBe(false);
  // A list with nobody but this device must not count as somebody being there.
  onRoomDidConnect!({ ...event, participants: [self!], localParticipant: self! });
  expect(onState).not.toHaveBeenCalled();
  onRoomDidConnect!({ ...event, participants: [other!, self!], localParticipant: self! });
  // Of "other" and "self", only "other" is met, so "connected" is told once.
  expect(onState.mock.calls).toEqual([['connected']]);
  expect(onLost).not.toHaveBeenCalled();

  // No camera is awaited now, so the same event ends the stay.
  onRoomDidFailToConnect!({ ...event, error: 'The token is invalid' });
  expect(onLost).toHaveBeenCalledWith(new Error('The token is invalid'));
  expect(log.at(-1)).toBe('1 leaves');
});
