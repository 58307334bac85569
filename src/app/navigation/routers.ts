import type {
  NavigationAction,
  NavigationState,
  Router,
  StackNavigationState,
} from '@react-navigation/native';

import { navigationRef, type RouteParams } from '@/services/navigation';
import { isAsked, isAtWork, isStep, noteStray, startOfWork } from '@/services/navigation/work';
import { isPageKept } from '@/state/requests';

type State = StackNavigationState<RouteParams>;
type PageMove = NavigationAction & { payload?: { pop?: boolean } };

/** What opens a page without closing others, in place of what goes back to it. */
const openings: Partial<Record<string, string>> = { NAVIGATE: 'PUSH', POP_TO: 'REPLACE' };

/** Whether a move closes what somebody else is at work on, or leads into the work on another order. */
function disturbs({ routes }: State, next: Pick<State, 'routes'>, source: string | undefined) {
  const from = routes.findIndex(({ key }) => key === source);
  const start = from < 0 ? routes.length : startOfWork(routes, from);
  const shown = next.routes.length - 1;
  const target = routes[shown];
  const isOwn = (index: number) => index >= start && index <= from;
  const isLost = routes.some((route, index) => index > shown && !isOwn(index) && isAtWork(route));
  return isLost || Boolean(target && isStep(target) && !isOwn(shown));
}

/**
 * The tab stays while it sends an order or a payment: another one would close its pages. A running
 * broadcast asks first.
 */
export const staying = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<typeof router> => ({
  getStateForAction(state, action, config) {
    if (isPageKept()) return state;
    const next = router.getStateForAction(state, action, config);
    if (!next || action.type !== 'NAVIGATE') return next;
    const { params }: { params?: { pop?: boolean } } = action.payload ?? {};
    const closesPages = next.index !== state.index || params?.pop;
    const leave = () => navigationRef.dispatch(action);
    return closesPages && isAsked(leave) ? state : next;
  },
});

/**
 * Opening a page that lies in the stack already goes back to it, with its new parameters. Where that
 * would disturb somebody's work, the page opens anew. Only Back and the tabs close everything.
 */
export const returning = <Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<typeof router> => ({
  getStateForAction(state, action, config) {
    const { payload, source }: PageMove = action;
    const opening = openings[action.type];
    if (!opening || payload?.pop) return router.getStateForAction(state, action, config);

    const move = { ...action, payload: { ...payload, pop: true } };
    let next = router.getStateForAction(state, move, config);
    if (next && disturbs(state, next as State, source)) {
      const open = { ...action, type: opening };
      next = router.getStateForAction(state, open, { ...config, routeGetIdList: {} });
    }
    const shown = (next as State | null)?.routes.at(-1)?.key;
    const isOpen = (page: string | undefined) => state.routes.some(({ key }) => key === page);
    // A page outside of the stack, such as the seller's wizard, has nothing to do with those in it.
    if (shown && !isOpen(shown) && !isOpen(source)) noteStray(shown);
    return next;
  },
});
