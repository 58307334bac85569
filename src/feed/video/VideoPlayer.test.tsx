/*
 * Drives the player through its props and through the callbacks it gives to a mocked Video, with
 * no real playback. Each test starts from a page that is not shown, then updates the same tree,
 * because the behaviour checked depends on what the page has been through before.
 */
import type { ComponentProps, ComponentType } from 'react';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';
import { Provider } from 'react-redux';

import type { VideoProps } from '@/platform/media/video.types';
import { earnByActivity } from '@/rewards/CoinActions';
import { createToviStore } from '@/state/store';
import { Failure } from '@/ui/cards';

import { VideoPlayer, type VideoPlayerProps } from './VideoPlayer';

// Jest lifts these mocks above the imports, so the player already gets them when it loads.
jest.mock('@/platform/media/video', () => ({ Video: () => null }));
// Returns a plain action, which the real store can dispatch.
jest.mock('@/rewards/CoinActions', () => ({ earnByActivity: jest.fn(() => ({ type: 'earn' })) }));

/**
 * Has to be the very component the player renders, as the search in the tree goes by identity.
 */
const { Video } = jest.requireMock<{ Video: ComponentType<VideoProps> }>('@/platform/media/video');
const video = { _id: 'video-a', videoId: 'a', videoPathHls: '/a.m3u8' };
const store = createToviStore();

const player = (props: Partial<VideoPlayerProps>) => (
  <Provider store={store}>
    <VideoPlayer video={video} {...props} />
  </Provider>
);

let screen: ReactTestRenderer;
/**
 * Updating keeps the player's state from one step to the next; creating it anew would lose it.
 */
const show = (props: Partial<VideoPlayerProps>) => {
  act(() => screen.update(player(props)));
};
/**
 * Undefined while no Video is mounted, where findByType would throw.
 */
const element = () => screen.root.findAllByType(Video)[0]?.props as VideoProps | undefined;

// The fake clock is set before the first render, so timers started by the player obey it.
// mockClear drops the counted calls but keeps the mocked result.
beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(earnByActivity).mockClear();
  act(() => {
    screen = create(player({ isShown: false }));
  });
});

afterEach(() => jest.useRealTimers());

// The first and last steps both have the page out of view, yet only the last has a Video, because
// the page has been shown in between.
test('a page fetches its video shortly before it is shown, and keeps it afterwards', () => {
  expect(element()).toBeUndefined();
  show({ isShown: false, isNext: true });
  expect(element()).toMatchObject({ isPlaying: false });
  show({ isShown: true });
  expect(element()).toMatchObject({ isPlaying: true });
  show({ isShown: false });
  expect(element()).toMatchObject({ isPlaying: false });
});

// The second end within one showing adds nothing; hiding and showing the page lets it earn again.
test('a video that repeats earns once each time it is shown', () => {
  const watch = () => {
    act(() => element()?.onEnd?.());
  };
  show({ isShown: true });
  watch();
  watch();
  expect(earnByActivity).toHaveBeenCalledTimes(1);
  show({ isShown: false });
  show({ isShown: true });
  watch();
  expect(earnByActivity).toHaveBeenCalledTimes(2);
  expect(earnByActivity).toHaveBeenLastCalledWith('videoView', 'video-a');
});

// Each pass fails the video, sees it taken away and lets a second go by for the next try. After
// the third it stays away until onRetry brings it back, playing.
test('a broken video is tried three times, and anew when somebody asks for it', () => {
  show({ isShown: true });
  for (let failure = 1; failure <= 3; failure++) {
    act(() => element()?.onError?.());
    expect(element()).toBeUndefined();
    act(() => jest.advanceTimersByTime(1000));
  }
  expect(element()).toBeUndefined();
  act(() => (screen.root.findByType(Failure).props as ComponentProps<typeof Failure>).onRetry());
  expect(element()).toMatchObject({ isPlaying: true });
});
