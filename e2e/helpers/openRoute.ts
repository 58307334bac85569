import type { Page } from '@playwright/test';

import type { RouteName, RouteParams } from '../../src/services/navigation';

interface Navigation {
  navigate?: (route: string, params?: object) => void;
  getState: () => object;
}

interface Fiber {
  child?: Fiber;
  sibling?: Fiber;
  memoizedProps?: { navigation?: Navigation };
}

/**
 * Runs in the browser: goes through what React has drawn to a screen's navigation. Gives whether that
 * has moved: while the app starts, it can be there before it works.
 */
function navigateTo([route, params]: [route: string, params?: object]): boolean {
  const root = document.getElementById('root') as unknown as Record<string, Fiber>;
  const container = Object.keys(root).find((key) => key.startsWith('__reactContainer$')) ?? '';
  const rest = [root[container]];
  for (let fiber = rest.pop(); fiber; fiber = rest.pop()) {
    const navigation = fiber.memoizedProps?.navigation;
    if (navigation?.navigate) {
      const before = JSON.stringify(navigation.getState());
      navigation.navigate(route, params);
      return JSON.stringify(navigation.getState()) !== before;
    }
    rest.push(
      ...[fiber.sibling, fiber.child].filter((next) => next !== undefined && next !== null),
    );
  }
  return false;
}

/** Opens a page that no page leads to yet. */
export async function openRoute<Name extends RouteName>(
  page: Page,
  route: Name,
  params?: RouteParams[Name],
): Promise<void> {
  await page.waitForFunction(navigateTo, [route, params] as [string, object?]);
}
