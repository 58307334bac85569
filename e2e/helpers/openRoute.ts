import type { Page } from '@playwright/test';

import type { RouteName, RouteParams } from '../../src/services/navigation';

/** Runs in the browser. Gives whether the page opened: while the app starts, it can't yet. */
function navigateTo([route, params]: [route: string, params?: object]): boolean {
  const navigation = window.toviNavigation;
  if (!navigation?.isReady()) return false;
  const before = JSON.stringify(navigation.getRootState());
  navigation.dispatch({ type: 'NAVIGATE', payload: { name: route, params } });
  return JSON.stringify(navigation.getRootState()) !== before;
}

/** Opens a page without the way that leads to it. */
export async function openRoute<Name extends RouteName>(
  page: Page,
  route: Name,
  params?: RouteParams[Name],
): Promise<void> {
  await page.waitForFunction(navigateTo, [route, params] as [string, object?]);
}
