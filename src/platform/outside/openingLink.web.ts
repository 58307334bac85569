const IS_LEFT = 'opening_link_is_left';

/**
 * The app's host is no part of the link: its name can hold a word that opens a page. Loaded anew, the
 * address still names the page that it opened, which may have been closed since.
 */
export async function openingLink(): Promise<string | null> {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  if (visit?.type === 'navigate') sessionStorage.removeItem(IS_LEFT);
  const { href, origin } = window.location;
  return sessionStorage.getItem(IS_LEFT) ? null : href.slice(origin.length);
}

export const forgetOpeningLink = (): void => sessionStorage.setItem(IS_LEFT, 'true');
