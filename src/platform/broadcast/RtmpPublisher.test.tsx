import { Component, createRef } from 'react';
import { AppState, UIManager } from 'react-native';
import { act, create } from 'react-test-renderer';

import { RtmpPublisher } from './RtmpPublisher';

interface ViewProps {
  onConnectionSuccess: () => void;
  onConnectionFailed: () => void;
  onDisconnect: () => void;
}

let mockView: MockView;
class MockView extends Component<ViewProps> {
  startStreaming = jest.fn(async (..._: string[]) => true);
  stopStreaming = jest.fn(() => this.props.onDisconnect());
  override render() {
    // eslint-disable-next-line @typescript-eslint/no-this-alias
    mockView = this;
    return null;
  }
}
jest.mock('@api.video/react-native-livestream', () => ({
  get ApiVideoLiveStreamView() {
    return MockView;
  },
}));
jest.spyOn(UIManager, 'hasViewManagerConfig').mockReturnValue(true);

const onLost = jest.fn();

async function mount() {
  const ref = createRef<RtmpPublisher>();
  await act(async () => {
    create(
      <RtmpPublisher
        ref={ref}
        address="rtmp://stream.example/live/key-1"
        token=""
        camera="front"
        isMuted={false}
        label=""
        onLost={onLost}
      />,
    );
  });
  return ref.current!;
}

const settle = () => act(() => new Promise(setImmediate));

test('the picture counts as sent once the server takes it, and its loss is told', async () => {
  const publisher = await mount();
  const refused = publisher.start();
  await settle();
  expect(mockView.startStreaming).toHaveBeenCalledWith('key-1', 'rtmp://stream.example/live');
  mockView.props.onConnectionFailed();
  await expect(refused).rejects.toThrow('Your video could not be sent.');

  const accepted = publisher.start();
  await settle();
  mockView.props.onConnectionSuccess();
  await accepted;
  expect(onLost).not.toHaveBeenCalled();

  // Away and back, it goes on by itself.
  const tell = jest.mocked(AppState).addEventListener.mock.lastCall![1];
  tell('background');
  tell('active');
  await settle();
  expect(mockView.startStreaming).toHaveBeenCalledTimes(3);
  mockView.props.onConnectionSuccess();
  await settle();
  expect(onLost).not.toHaveBeenCalled();

  mockView.props.onDisconnect();
  publisher.stop();
  expect(onLost).toHaveBeenCalledTimes(1);
});
