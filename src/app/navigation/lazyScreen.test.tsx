import { retry } from 'es-toolkit/function/retry';
import { useLayoutEffect } from 'react';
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
