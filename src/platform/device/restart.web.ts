/** Nothing of a page outlasts it. */
export const beforeRestart = (_clear: () => Promise<void>): void => undefined;

export const restart = async (): Promise<void> => window.location.reload();

/** A browser gets the app back only from a site that answers. */
export const canRestart = (): Promise<boolean> =>
  fetch(window.location.href, { method: 'HEAD', cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );
