/*
 * Draws lazy screens with React's own scheduling to check what depends on timing: a module that
 * arrives between drawing and effects, effects that must precede painting, and recovery from a
 * screen that throws. As nothing is flushed by hand, each check is retried every 10 ms, up to 400
 * times.
 */
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { retry } from 'es-toolkit/function/retry';
import { useEffect, useLayoutEffect } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { create } from 'react-test-renderer';

import { restart } from '@/platform/device/restart';
import { recordTelemetry } from '@/platform/telemetry/telemetry.testing';
import { createToviStore } from '@/state/store';
import { SideButton } from '@/ui/widgets';

import { lazyScreen } from './lazyScreen';

jest.mock('@/platform/device/restart', () => ({
  // With true here, a failure counts as one that a restart can mend.
  canRestart: async () => true,
  restart: jest.fn(),
}));

// React's test mode would run the effects at once.
beforeAll(() => void Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }));

const Screen = () => <Text>Orders</Text>;

it('shows a screen whose module comes between its first drawing and its effects', async () => {
  let arrive = () => {};
  const module = new Promise<typeof Screen>((resolve) => {
    arrive = () => resolve(Screen);
  });
  const LazyScreen = lazyScreen(() => module);
  function SlowPage() {
    // Layout effects run before passive ones, so the module arrives when `LazyScreen` has been
    // drawn without it but has yet to run its loading effect.
    useLayoutEffect(() => {
      const end = Date.now() + 20;
      while (Date.now() < end);
      arrive();
    }, []);
    return <LazyScreen />;
  }

  // The preload stores the module as soon as it arrives. The state still says "loading" then, so
  // the effect has to bring about a new drawing even though there is nothing left to load.
  void LazyScreen.preload?.();
  const page = create(<SlowPage />);
  const isShown = async () => expect(page.toJSON()).toMatchObject({ children: ['Orders'] });
  await retry(isShown, { delay: 10, retries: 400 });
});

it('runs the effects of a screen that is opened before it can be seen', async () => {
  const steps: string[] = [];
  const LazyScreen = lazyScreen(async () => () => {
    useLayoutEffect(() => queueMicrotask(() => steps.push('painted')), []);
    useEffect(() => void steps.push('effects ran'), []);
    return null;
  });
  const secondTab = {
    // Index 1 makes this a later page, which gets `PromptEffects`, and the type "tab" keeps it
    // from being drawn bit by bit.
    getState: () => ({ type: 'tab', index: 1 }),
  } as NavigationProp<ParamListBase>;
  create(
    <NavigationContext value={secondTab}>
      <LazyScreen />
    </NavigationContext>,
  );
  // The microtask stands for the painting: it can run only once the commit is over, so the effects
  // must have run within it.
  await retry(async () => expect(steps).toEqual(['effects ran', 'painted']), {
    delay: 10,
    retries: 400,
  });
});

it('leads on from a screen that can not be drawn', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const reports = recordTelemetry();
  const mistake = new TypeError('No such name');
  let isBroken = true;
  const LazyScreen = lazyScreen(async () => () => {
    if (isBroken) throw mistake;
    return <Text>Orders</Text>;
  });
  const store = createToviStore();
  // Makes new elements at each call, since React would skip the update if it were handed the same
  // ones.
  const app = () => (
    <Provider store={store}>
      <Text>Tabs</Text>
      <LazyScreen />
    </Provider>
  );
  const page = create(app());
  const texts = () =>
    page.root.findAllByType(Text).map(({ props }) => [props.children].flat().join(''));
  const expectTexts = (...expected: string[]) =>
    retry(async () => expect(texts()).toEqual(expected), { delay: 10, retries: 400 });

  await expectTexts('Tabs', 'OOPS!', 'This page could not be loaded.', 'TRY AGAIN');
  // The boundary passes on the very error that was thrown, and once only.
  expect(reports).toEqual([['crashes.recordError', mistake]]);
  const tryAgain = () => (page.root.findByType(SideButton).props.onPress as () => void)();
  isBroken = false;
  tryAgain();
  await expectTexts('Tabs', 'Orders');

  isBroken = true;
  page.update(app());
  await expectTexts('Tabs', 'OOPS!', 'This page could not be loaded.', 'TRY AGAIN');
  // The screen is still broken, so this attempt fails and brings the advice. Only the press after
  // that restarts the app.
  tryAgain();
  const advice = 'Trying again starts the app anew.';
  await expectTexts('Tabs', 'OOPS!', 'This page could not be loaded.', advice, 'TRY AGAIN');
  expect(restart).not.toHaveBeenCalled();
  tryAgain();
  await retry(async () => expect(restart).toHaveBeenCalledTimes(1), { delay: 10, retries: 400 });
});
