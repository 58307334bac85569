import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { retry } from 'es-toolkit/function/retry';
import { useEffect, useLayoutEffect } from 'react';
import { Text } from 'react-native';
import { create } from 'react-test-renderer';

import { lazyScreen } from './lazyScreen';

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
    useLayoutEffect(() => {
      const end = Date.now() + 20;
      while (Date.now() < end);
      arrive();
    }, []);
    return <LazyScreen />;
  }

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
    getState: () => ({ type: 'tab', index: 1 }),
  } as NavigationProp<ParamListBase>;
  create(
    <NavigationContext value={secondTab}>
      <LazyScreen />
    </NavigationContext>,
  );
  await retry(async () => expect(steps).toEqual(['effects ran', 'painted']), {
    delay: 10,
    retries: 400,
  });
});
