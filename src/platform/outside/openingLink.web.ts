const IS_LEFT = 'opening_link_is_left';

/** Loaded anew, the address still names the page that it opened, which may have been closed since. */
export async function openingLink(): Promise<string | null> {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  if (visit?.type === 'navigate') sessionStorage.removeItem(IS_LEFT);
  return sessionStorage.getItem(IS_LEFT) ? null : window.location.href;
}

export const forgetOpeningLink = (): void => sessionStorage.setItem(IS_LEFT, 'true');
