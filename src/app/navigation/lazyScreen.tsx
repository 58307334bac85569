import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import {
  startTransition,
  use,
  useDeferredValue,
  useEffect,
  useLayoutEffect,
  useState,
  type ComponentType,
  type FunctionComponent,
  type ReactNode,
} from 'react';
import { Platform } from 'react-native';

import { NEW_VERSION } from '@/platform/device/missingPart';
import { canRestart, restart } from '@/platform/device/restart';
import { CustomLoader } from '@/ui/alerts/CustomLoader';
import { Strings } from '@/ui/assets';
import { ErrorBoundary } from '@/ui/pages/ErrorBoundary';

import { FailedPage, showFailedPage } from './FailedPage';

/** Screens take different props: each those of its own routes. */
export type AnyScreen =
  FunctionComponent<never> | (new (props: never) => { render: () => ReactNode });

export type RegisteredScreen = ComponentType<object> & {
  /** Loads the screen's module in advance. */
  preload?: () => Promise<void>;
};

const PATIENCE_MS = 1000;

/** One that goes as soon as it has come would only flicker. */
function LateLoader() {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return isLate && <CustomLoader />;
}

/**
 * Runs the effects of a new screen before it is first painted. After a drawing bit by bit they would
 * wait, and the screen would say for a moment that there is nothing of what it has just asked for.
 */
function PromptEffects() {
  const [, setDrawn] = useState(false);
  // eslint-disable-next-line react-hooks/set-state-in-effect -- React runs all effects before it
  useLayoutEffect(() => setDrawn(true), []);
  return null;
}

type Navigation = NavigationProp<ParamListBase>;

/** The first page of a navigator is most often the app's first, which must come early. */
const isFirstPage = (navigation?: Navigation) => !navigation?.getState()?.index;

const isAbovePage = (navigation?: Navigation) =>
  !isFirstPage(navigation) && navigation?.getState().type === 'stack';

/**
 * A screen whose module loads when the screen is first opened. Above another page it is drawn bit by
 * bit, so that the one in view stays smooth meanwhile.
 */
export function lazyScreen(load: () => Promise<AnyScreen>): RegisteredScreen {
  let Screen: ComponentType<object> | undefined;
  let hasFailed = false;

  const fetchScreen = async () => {
    Screen ??= (await load()) as ComponentType<object>;
  };

  function LazyScreen(props: object) {
    const navigation = use(NavigationContext);
    const [progress, setProgress] = useState<'loading' | 'loaded' | 'failed' | 'missing'>(
      Screen ? 'loaded' : 'loading',
    );
    const [isFirst] = useState(() => isFirstPage(navigation));
    const [isAbove] = useState(() => isAbovePage(navigation));
    const isDue = useDeferredValue(true, !isAbove);
    const coversPage = isAbove && (Screen ? isDue : progress !== 'loading');

    useEffect(() => {
      if (Platform.OS === 'web' && coversPage) {
        startTransition(() => navigation?.setOptions({ detachPreviousScreen: true }));
      }
    }, [coversPage, navigation]);

    useEffect(() => {
      if (progress !== 'loading') return;
      fetchScreen().then(
        () => startTransition(() => setProgress('loaded')),
        async () => {
          const isMissing = await canRestart();
          // In browsers a new release takes the place of the old one's files, and has this page.
          if (hasFailed && isMissing) await restart();
          hasFailed = true;
          setProgress(isMissing ? 'missing' : 'failed');
        },
      );
    }, [progress]);

    if (Screen) {
      return (
        isDue && (
          <>
            <ErrorBoundary fallback={showFailedPage}>
              <Screen {...props} />
            </ErrorBoundary>
            {!isFirst && <PromptEffects />}
          </>
        )
      );
    }
    if (progress === 'loading') return <LateLoader />;
    return (
      <FailedPage
        reason={progress === 'missing' ? NEW_VERSION : Strings.check_your_internet}
        onRetry={() => setProgress('loading')}
      />
    );
  }

  return Object.assign(LazyScreen, {
    preload: () => fetchScreen().catch(() => undefined),
  });
}
