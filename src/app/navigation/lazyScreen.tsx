import { NavigationContext } from '@react-navigation/native';
import {
  startTransition,
  use,
  useDeferredValue,
  useEffect,
  useState,
  type ComponentType,
  type FunctionComponent,
  type ReactNode,
} from 'react';

import { canRestart, restart } from '@/platform/device/restart';
import { CustomLoader } from '@/ui/alerts/CustomLoader';
import { Strings } from '@/ui/assets';
import { Failure } from '@/ui/cards/Failure';
import { Page } from '@/ui/pages/Page';

/** Screens take different props: each those of its own routes. */
export type AnyScreen =
  FunctionComponent<never> | (new (props: never) => { render: () => ReactNode });

export type RegisteredScreen = ComponentType<object> & {
  /** Loads the screen's module in advance. */
  preload?: () => Promise<void>;
};

/**
 * A screen whose module loads when the screen is first opened. It is drawn bit by bit, so that what is
 * in view stays smooth meanwhile; at the app's start nothing is, and the screen comes at once.
 */
export function lazyScreen(load: () => Promise<AnyScreen>): RegisteredScreen {
  let Screen: ComponentType<object> | undefined;
  let isFirst = false;
  let hasFailed = false;

  const fetchScreen = async () => {
    Screen ??= (await load()) as ComponentType<object>;
  };

  function LazyScreen(props: object) {
    const navigation = use(NavigationContext);
    const [progress, setProgress] = useState<'loading' | 'loaded' | 'failed'>(
      Screen ? 'loaded' : 'loading',
    );
    const isDue = useDeferredValue(true, isFirst);

    useEffect(() => {
      if (progress !== 'loading') return;
      fetchScreen().then(
        () => startTransition(() => setProgress('loaded')),
        async () => {
          // In browsers a new release takes the place of the old one's files, and has this page.
          if (hasFailed && (await canRestart())) await restart();
          hasFailed = true;
          setProgress('failed');
        },
      );
    }, [progress]);

    if (Screen) return isDue && <Screen {...props} />;
    if (progress === 'loading') return <CustomLoader />;
    return (
      <Page title="OOPS!" isShowLeftBtn={navigation?.canGoBack()}>
        <Failure
          what="This page"
          reason={Strings.check_your_internet}
          onRetry={() => setProgress('loading')}
        />
      </Page>
    );
  }

  return Object.assign(LazyScreen, {
    preload() {
      isFirst = true;
      return fetchScreen().catch(() => undefined);
    },
  });
}
