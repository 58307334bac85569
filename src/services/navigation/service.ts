import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
} from '@react-navigation/native';

import type { PageName } from './pages';
import { standIns, type Destination, type RouteParams } from './routes';
import { isAtWork, type Route } from './work';

const RETRY_EVERY = 100;

/** A move that was asked for longer ago than this would take the person by surprise. */
const GIVE_UP_AFTER = 30_000;

/** The screens of a signed-in account or a guest; empty while others are shown. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** Whether those screens have reported that they are ready. */
export const isReadyRef = { current: false };

const isReady = () => isReadyRef.current && navigationRef.current !== null;

function open([route, params]: Destination): void {
  const name = route in standIns ? standIns[route as keyof typeof standIns] : route;
  // An open tab takes parameters that it has had before for the earlier request.
  navigationRef.dispatch(CommonActions.navigate(name, params && { ...params }));
}

function retry(test: () => boolean, run: () => void): void {
  const deadline = Date.now() + GIVE_UP_AFTER;
  const attempt = () => {
    if (test()) run();
    else if (Date.now() < deadline) setTimeout(attempt, RETRY_EVERY);
  };
  attempt();
}

/** Opens a route if that is possible now; otherwise nothing happens. */
export function navigate(...destination: Destination): void {
  if (isReady()) open(destination);
}

/** The same for a page that opens anew, though it may lie in the stack already. */
export function push<Name extends PageName>(page: Name, params: RouteParams[Name]): void {
  if (isReady()) navigationRef.dispatch(StackActions.push(page, params));
}

/** Opens a route as soon as the screens can take it. */
export function onNavigate(...destination: Destination): void {
  retry(
    () => navigationRef.isReady(),
    () => open(destination),
  );
}

/** Runs a routine, which makes its own calls to `navigate`, as soon as the screens are ready. */
export function onNavigateScreen(routine: () => void): void {
  retry(isReady, routine);
}

interface OpenRoutes {
  type: string;
  index: number;
  routes: readonly (Route & { state?: OpenRoutes })[];
}

/** Only stacks hold no more than is open: a drawer and tabs name their other pages, too. */
const hasWork = ({ type, index, routes }: OpenRoutes): boolean =>
  routes.some((route, at) => {
    if (route.state) return (type !== 'tab' || at === index) && hasWork(route.state);
    return (type === 'stack' || at === index) && isAtWork(route);
  });

/** Whether somebody is at work on an open page, which a seller's other tabs would close. */
export const isWorkOpen = () =>
  navigationRef.isReady() && hasWork(navigationRef.getRootState() as OpenRoutes);

/**
 * Runs a step when the page that is in view now is no longer open, not even below another. One that
 * gives way to another names its own key in the parameters of that.
 */
export function onceClosed(step: () => void): void {
  const { key = '' } = navigationRef.getCurrentRoute() ?? {};
  const stop = navigationRef.addListener('state', ({ data }) => {
    if (JSON.stringify(data.state).includes(key)) return;
    stop();
    step();
  });
}
