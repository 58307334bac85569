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
type AnyScreen = FunctionComponent<never> | (new (props: never) => { render: () => ReactNode });

export type LoadScreen = () => Promise<AnyScreen>;

/** A screen whose module loads when the screen is first opened. */
export function lazyScreen(load: LoadScreen): ComponentType<object> {
  let Screen: ComponentType<object> | undefined;

  return function LazyScreen(props) {
    const [progress, setProgress] = useState<'loading' | 'loaded' | 'failed'>('loading');

    useEffect(() => {
      if (Screen || progress !== 'loading') return;
      load().then(
        (loaded) => {
          Screen = loaded as ComponentType<object>;
          setProgress('loaded');
        },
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
  };
}
