import {
  isReadyRef,
  isWorkOpen,
  navigate,
  navigationRef,
  onNavigate,
  onNavigateScreen,
  whileFocused,
} from '.';

const opened: unknown[] = [];

/** The screens of a signed-in account come up. */
function show({ isReady = true } = {}) {
  navigationRef.current = {
    isReady: () => isReady,
    dispatch: ({ payload }: { payload: object }) => {
      opened.push(payload);
    },
  } as never;
  isReadyRef.current = isReady;
}

const route = (name: string, params?: object): unknown => expect.objectContaining({ name, params });

beforeEach(() => {
  jest.useFakeTimers();
  opened.length = 0;
  navigationRef.current = null;
  isReadyRef.current = false;
});

it('opens a route when the screens are there, or soon after', () => {
  navigate('Orders');
  onNavigate('OrderPayment', { id: '7' });
  onNavigateScreen(() => navigate('HomeTab'));
  jest.advanceTimersByTime(5000);
  expect(opened).toEqual([]);

  show();
  jest.advanceTimersByTime(100);
  jest.advanceTimersByTime(5000);
  expect(opened).toEqual([route('OrderPayment', { id: '7' }), route('HomeTab')]);

  navigate('Orders', { tabIndex: 1 });
  expect(opened).toHaveLength(3);
});

it('forgets a request that has waited for too long', () => {
  onNavigate('Orders');
  jest.advanceTimersByTime(60_000);
  show();
  jest.advanceTimersByTime(1000);
  expect(opened).toEqual([]);
});

it('opens the pages that the tabs of other layouts stand for', () => {
  show();
  onNavigate('RewardsTab');
  navigate('ZavuTab');
  expect(opened).toEqual([route('RewardStore'), route('Riri')]);
});

it.each([
  ['an address of an order in the open tab', 0, ['SellerDashBoard', 'AddressMapView'], true],
  ['nothing in the open tab', 0, ['SellerDashBoard'], false],
  ['a page of another tab, which has closed', 1, ['SellerDashBoard', 'AddressMapView'], false],
])('knows what somebody is at work on: %s', (_, tab, pages, expected) => {
  const routesOf = (names: string[]) => names.map((name) => ({ key: name, name }));
  const stack = { type: 'stack', index: pages.length - 1, routes: routesOf(pages) };
  const tabs = [{ key: 'home', name: 'HomeTab', state: stack }, ...routesOf(['OrdersTab'])];
  const bar = { key: 'bar', name: 'Bar', state: { type: 'tab', index: tab, routes: tabs } };
  // The drawer always names its pages.
  const drawer = { type: 'drawer', index: 0, routes: [bar, ...routesOf(['ChangeAddress'])] };
  navigationRef.current = { isReady: () => true, getRootState: () => drawer } as never;
  expect(isWorkOpen()).toBe(expected);
});

describe('a step that runs while a screen is in view', () => {
  function screen(isFocused: boolean) {
    const listeners: Record<string, () => void> = {};
    const state = { isFocused };
    return {
      isFocused: () => state.isFocused,
      addListener: (event: string, listener: () => void) => {
        listeners[event] = listener;
        return () => void delete listeners[event];
      },
      tell: (event: 'focus' | 'blur') => listeners[event]?.(),
    };
  }

  it.each([true, false])('runs once for each time in view, focused at first: %s', (isFocused) => {
    const leave = jest.fn();
    const step = jest.fn(() => leave);
    const navigation = screen(isFocused);
    const stop = whileFocused(navigation, step);
    navigation.tell('focus');
    expect(step).toHaveBeenCalledTimes(1);

    navigation.tell('blur');
    navigation.tell('focus');
    expect([step.mock.calls.length, leave.mock.calls.length]).toEqual([2, 1]);

    stop();
    navigation.tell('focus');
    expect([step.mock.calls.length, leave.mock.calls.length]).toEqual([2, 2]);
  });
});
