import {
  useEffect,
  useState,
  type ComponentType,
  type FunctionComponent,
  type ReactNode,
} from 'react';

import { CustomLoader } from '@/ui/alerts/CustomLoader';

import { ScreenNotice } from './ScreenNotice';

/** Screens take different props: each those of its own routes. */
export type AnyScreen =
  FunctionComponent<never> | (new (props: never) => { render: () => ReactNode });

export type RegisteredScreen = ComponentType<object> & {
  /** Loads the screen's module in advance. */
  preload?: () => void;
};

/** A screen whose module loads when the screen is first opened. */
export function lazyScreen(load: () => Promise<AnyScreen>): RegisteredScreen {
  let Screen: ComponentType<object> | undefined;

  const fetchScreen = async () => {
    Screen ??= (await load()) as ComponentType<object>;
  };

  function LazyScreen(props: object) {
    const [progress, setProgress] = useState<'loading' | 'loaded' | 'failed'>(
      Screen ? 'loaded' : 'loading',
    );

    useEffect(() => {
      if (progress !== 'loading') return;
      fetchScreen().then(
        () => setProgress('loaded'),
        () => setProgress('failed'),
      );
    }, [progress]);

    if (Screen) return <Screen {...props} />;
    if (progress === 'loading') return <CustomLoader />;
    return (
      <ScreenNotice
        title="Oops!"
        message="This page could not be loaded. Please check your internet connection."
        buttonLabel="TRY AGAIN"
        onPress={() => setProgress('loading')}
      />
    );
  }

  return Object.assign(LazyScreen, {
    preload: () => void fetchScreen().catch(() => undefined),
  });
}
