/*
 * Checks that every listed route has a component, naming those without.
 */
import { pageOf } from './pages';
import { stackRoutes } from './stackRoutes';

it('has a page for every route', () => {
  const routes = Object.values(stackRoutes).flat();
  expect(routes.filter((route) => !pageOf(route))).toEqual([]);
});
