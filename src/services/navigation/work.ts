import { NavigationRouteContext } from '@react-navigation/native';
import { use, useCallback, useEffect } from 'react';

import { pages, type PageName } from './pages';
import { onceInView } from './focus';
import type { Destination, RouteParams, ScreenProps } from './routes';

export interface Route {
  key: string;
  name: string;
  params?: object | undefined;
}

const isStepPage = (name: string) => Boolean(pages[name as PageName]?.isStep);

/** The keys of pages that a notice, a link or a menu has opened. They go on with nobody's work. */
const strays = new Set<string>();

export const noteStray = (key: string) => void strays.add(key);

export const isStep = ({ key, name }: Route) => isStepPage(name) && !strays.has(key);

/** Where the pages begin that belong together with one of the stack. */
export function startOfWork(routes: readonly Route[], index: number): number {
  return index > 0 && isStep(routes[index]!) ? startOfWork(routes, index - 1) : index;
}

/**
 * Leads back to a page such as the list that a record is of. Where that would close what somebody is at
 * work on, it is one step.
 */
export function backTo<Name extends keyof RouteParams>(
  navigation: Pick<ScreenProps<'Orders'>['navigation'], 'getState' | 'goBack' | 'popTo'>,
  name: Name,
  params: RouteParams[Name],
): void {
  const { routes } = navigation.getState();
  const target = routes.findLastIndex((route) => route.name === name);
  if (routes.slice(target + 1, -1).some(isAtWork)) navigation.goBack();
  else navigation.popTo(...([name, params] as Parameters<typeof navigation.popTo>));
}

/**
 * Opens another page in place of one that couldn't know what it would show. To `onceClosed`, that one is
 * open until the other closes.
 */
export function giveWay(
  { navigation, route }: Pick<ScreenProps<'OrderPayment'>, 'navigation' | 'route'>,
  [name, params]: Destination,
): void {
  const page = [name, { ...params, insteadOf: route.key }] as Parameters<typeof navigation.popTo>;
  onceInView(navigation, () => navigation.popTo(...page));
}

/** The pages on which somebody has begun something, by their keys. */
const begun = new Set<string>();

/** Whether something would be lost with the page. Then only those who work on it close it. */
export const isAtWork = ({ key, name }: Route) => isStepPage(name) || begun.has(key);

export function endWork(key: string): void {
  begun.delete(key);
  strays.delete(key);
}

/** The result notes that somebody has begun something on the page around, as the inputs of forms do. */
export function useWork(): () => void {
  const key = use(NavigationRouteContext)?.key;
  return useCallback(() => {
    if (key) begun.add(key);
  }, [key]);
}

/** Stands on a page as soon as something else than a typed text would be lost with it. */
export function AtWork() {
  const begin = useWork();
  useEffect(begin, [begin]);
  return null;
}

type Ask = (leave: () => void) => void;

/** What runs on open pages and would end with them, such as a broadcast. */
const running = new Set<Ask>();

/** Until the result is called, a tab that would close the page asks first; `leave` opens it after all. */
export function askBeforeTabs(ask: Ask): () => void {
  running.add(ask);
  return () => void running.delete(ask);
}

/** Whether somebody is asked now, in place of leaving. */
export function isAsked(leave: () => void): boolean {
  const [ask] = running;
  ask?.(leave);
  return Boolean(ask);
}
