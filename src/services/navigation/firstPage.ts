import { delay } from 'es-toolkit/promise/delay';

/** Milliseconds. A page whose file never comes must not keep all else away. */
const LONGEST_WAIT = 15_000;

let isLoading: Promise<unknown> | undefined;
let stopWaiting: (() => void) | undefined;

/** Lets the page that the app opens with load before what nobody sees yet. */
export function loadFirst(page: Promise<unknown>): void {
  const cutShort = new Promise<void>((resolve) => (stopWaiting = resolve));
  isLoading = Promise.race([page, cutShort, delay(LONGEST_WAIT)]).finally(
    () => (isLoading = undefined),
  );
}

/** Resolves when that page is there; missing while none is awaited. */
export const firstPage = (): Promise<unknown> | undefined => isLoading;

/** Lets all else load at once, since something more urgent than that page has come up. */
export const loadRest = (): void => stopWaiting?.();
