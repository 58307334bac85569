let isLoading: Promise<unknown> | undefined;

/** Lets the page that the app opens with load before what nobody sees yet. */
export function loadFirst(page: Promise<unknown>): void {
  isLoading = page.finally(() => (isLoading = undefined));
}

/** Resolves when that page is there; missing while none is awaited. */
export const firstPage = (): Promise<unknown> | undefined => isLoading;
