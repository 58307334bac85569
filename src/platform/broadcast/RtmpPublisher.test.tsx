/*
 * Tests the publisher for streaming servers with a mocked native view, whose `start` stays pending
 * until a test calls `accept` or `refuse`. The view puts itself into `mockView` when it is drawn,
 * which gives the tests its methods and the props it was handed. They go through refusal and loss,
 * a silent server, and a trip to the background with the light on.
 */
import { Component, createRef } from 'react';
import { AppState } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { RtmpPublisher } from './RtmpPublisher';
import type { PublisherProps } from './types';

let mockView: MockView;
class MockView extends Component<Pick<PublisherProps, 'onLost'>> {
  start = jest.fn(
    (_address: string) =>
      new Promise<void>((resolve, reject) => {
        this.accept = resolve;
        this.refuse = reject;
      }),
  );
  accept = () => {};
  refuse = (_reason: Error) => {};
  /**
   * Stopping rejects a start that is still pending. After a settled start this changes nothing, as
   * a promise settles only once.
   */
  stop = jest.fn(async () => this.refuse(new Error('stopped')));
  light = jest.fn(async (_isOn: boolean) => true);
  override render() {
    // eslint-disable-next-line @typescript-eslint/no-this-alias
    mockView = this;
    return null;
  }
}
jest.mock('expo', () => ({
  // `MockView` is named only inside the inner function, which runs at drawing, when the class
  // exists.
  requireNativeView: () => (props: MockView['props']) => <MockView {...props} />,
}));

const onLost = jest.fn();
const onNoLight = jest.fn();
const ref = createRef<RtmpPublisher>();

const draw = (props: Partial<PublisherProps> = {}) => (
  <RtmpPublisher
    ref={ref}
    address="rtmp://stream.example/live/key-1"
    token=""
    camera="back"
    isMuted={false}
    isLit={false}
    label=""
    {...{ onLost, onNoLight, ...props }}
  />
);

async function show() {
  let page!: ReactTestRenderer;
  await act(async () => {
    page = create(draw());
  });
  return { publisher: ref.current!, page };
}

/**
 * `setImmediate` comes after the promise callbacks that are already waiting, so their chains can
 * run through first.
 */
const settle = () => act(() => new Promise(setImmediate));

const turn = (state: 'active' | 'background') => {
  // The handler that was registered last is that of the publisher just shown. Calling it plays the
  // system's change of state.
  jest.mocked(AppState).addEventListener.mock.lastCall![1](state);
  return settle();
};

// Only the recorded calls are forgotten, the mocked behaviour stays.
beforeEach(() => jest.clearAllMocks());

test('the picture counts as sent once the server takes it, and its loss is told', async () => {
  const { publisher } = await show();
  const refused = publisher.start();
  expect(mockView.start).toHaveBeenCalledWith('rtmp://stream.example/live/key-1');
  mockView.refuse(new Error('taken'));
  await expect(refused).rejects.toThrow('Your video could not be sent.');

  const accepted = publisher.start();
  mockView.accept();
  await accepted;
  mockView.props.onLost();
  publisher.stop();
  // The first loss has already ended the sending, so this one is swallowed and the count stays at
  // one.
  mockView.props.onLost();
  expect(onLost).toHaveBeenCalledTimes(1);
});

test('a server that does not answer has failed', async () => {
  jest.useFakeTimers();
  const { publisher } = await show();
  // The expectation is attached before the clock moves, or the rejection would come while nobody
  // handles it.
  const started = expect(publisher.start()).rejects.toThrow('Your video could not be sent.');
  await jest.advanceTimersByTimeAsync(20_000);
  await started;
  expect(mockView.stop).toHaveBeenCalled();
  jest.useRealTimers();
});

test('away and back, picture and light go on by themselves', async () => {
  const { publisher, page } = await show();
  const started = publisher.start();
  mockView.accept();
  await started;
  await act(async () => page.update(draw({ isLit: true })));
  expect(mockView.light.mock.calls).toEqual([[true]]);

  await turn('background');
  expect(mockView.stop).toHaveBeenCalledTimes(1);
  await turn('active');
  mockView.accept();
  await settle();
  expect(mockView.start).toHaveBeenCalledTimes(2);
  // One call comes from the changed prop, the other from the restart, which sets the light again.
  expect(mockView.light.mock.calls).toEqual([[true], [true]]);

  mockView.light.mockResolvedValue(false);
  await act(async () => page.update(draw()));
  // The mocked camera now says that it has no light. That is no news to a host who turns it off,
  // only to one who turns it on.
  expect(onNoLight).not.toHaveBeenCalled();
  await act(async () => page.update(draw({ isLit: true })));
  expect(onNoLight).toHaveBeenCalledTimes(1);
  expect(onLost).not.toHaveBeenCalled();
});
