/*
 * Checks the alert pictures, the buttons and ways out of the shared alert, and the countdown and
 * destinations of the order alert. The tests render into a tree without a device and call the
 * props that a press, the back button or a tap outside would call. `show` puts the tree of a test
 * into `screen`, the other helpers read it from there, and it is unmounted afterwards. The order
 * tests first put their orders into a real store, then render, then move fake time on.
 */
import { KeyboardAvoidingView, Text } from 'react-native';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';
import type { OrderRecord } from '@/model/records/orders';
import { shoppingSlice, updateShoppingUIConstraints } from '@/state/slices';
import { createToviStore } from '@/state/store';
import { ModalLayer, WButton } from '@/ui/widgets';

import { CustomAlert, OrderAlert, type CustomAlertProps, type OrderAlertProps } from '.';
import { alertPicture } from './alertPictures';

let screen: ReactTestRenderer;
const show = (element: React.ReactElement) =>
  act(() => {
    screen = create(element);
  });
// The picture test renders nothing, so there may be no tree to unmount yet.
afterEach(() => act(() => screen?.unmount()));

const labels = () => screen.root.findAllByType(WButton).map(({ props }) => props.label as string);
/**
 * `findByProps` throws unless exactly one outermost element has the label, so a missing button
 * fails here already.
 */
const press = (label: string) =>
  act(() => (screen.root.findByProps({ label }).props.onPress as () => void)());
const shownText = () =>
  screen.root
    .findAllByType(Text)
    .map(({ props }) => String(props.children))
    .join('|');

it('has a picture of its own for each type, and an hour-glass for the rest', () => {
  // Written out instead of taken from the constants: if a constant's value changes, even in its
  // odd spelling, its lookup falls back to the hour-glass and the count below is short.
  const types = [
    'CANCEL',
    'Video uploaded successfully',
    'DELETE',
    'Rejected',
    'Video Delete',
    'Success Tick',
    'Buddy Succesfully Applied',
    'Riri Pause',
    'REMOVE MEMBER?',
    'DISALLOW EVENTS?',
    'DEACTIVATE?',
    'STORE INACTIVE',
    'SHUTTER DOWN?',
    'ORDER DELIVERY',
    'RED FLAG',
    'heartCount',
    'flowerCount',
    'cakeCount',
    'crakersCount',
  ];
  const hourGlass = alertPicture();
  // A set compares elements by identity: 19 types and the hour-glass make 20 only if no two share
  // a picture.
  expect(new Set([...types.map(alertPicture), hourGlass]).size).toBe(types.length + 1);
  // 'delete' is among them because only 'DELETE' in capitals has a picture.
  for (const other of [null, '', 'success', 'error', 'confirmation', 'delete']) {
    expect(alertPicture(other)).toBe(hourGlass);
  }
});

describe('shared alert', () => {
  const actions = {
    onPressSingleClose: jest.fn(),
    OnPressDiscard: jest.fn(),
    onPressProceed: jest.fn(),
    handdleCrossCloseBtn: jest.fn(),
  };
  const called = () =>
    Object.entries(actions)
      .filter(([, action]) => action.mock.calls.length > 0)
      .map(([name]) => name);
  const open = (alert: CustomAlertProps) => show(<CustomAlert isModalVisible {...alert} />);
  beforeEach(() => jest.clearAllMocks());

  // Labels are compared in the order of the tree, which is how the second case notices that NO
  // comes before YES.
  it.each<[CustomAlertProps, string[]]>([
    [{}, ['YES', 'NO']],
    [{ isDiscardFirst: true }, ['NO', 'YES']],
    [{ isShowSingleBtn: true }, ['OK']],
    [{ modalType: 'error', isShowSingleBtn: true, singleBtnTxt: 'GO' }, ['GO']],
  ])('%j has the buttons %j', (alert, buttons) => {
    open(alert);
    expect(labels()).toEqual(buttons);
  });

  // A tap outside does nothing unless `isHideAlert` is set. With a single button it then calls the
  // discard action, not the button's own, which is why `StatusAlert` passes no discard action in
  // that case.
  it.each<[CustomAlertProps, string[], string[]]>([
    [{}, ['OnPressDiscard'], []],
    [{ isShowSingleBtn: true }, ['onPressSingleClose'], []],
    [{ isCrossCloseBtn: true }, ['handdleCrossCloseBtn'], []],
    [{ ignoresBack: true }, [], []],
    [{ isShowSingleBtn: true, isHideAlert: true }, ['onPressSingleClose'], ['OnPressDiscard']],
    [
      { isCrossCloseBtn: true, isHideAlert: true },
      ['handdleCrossCloseBtn'],
      ['handdleCrossCloseBtn'],
    ],
  ])('%j calls %j for the back button and %j for a tap outside', (alert, back, outside) => {
    open({ ...actions, ...alert });
    (screen.root.findByType(ModalLayer).props.onBack as (() => void) | undefined)?.();
    expect(called()).toEqual(back);

    // Otherwise the call made by the back button would count for the tap as well.
    jest.clearAllMocks();
    const layer = screen.root.findByType(KeyboardAvoidingView);
    (layer.props.onResponderRelease as () => void)();
    expect(called()).toEqual(outside);
  });
});

describe('order-placed alert', () => {
  const store = createToviStore();
  const props = {
    storeName: 'Cake Corner',
    timeText: 'Pay within',
    checkoutTitle: 'GO ON',
    navigation: { navigate: jest.fn() },
    onClose: jest.fn(),
    firebaseAnalyticsAction: jest.fn(),
  };
  const alert = (changes?: Partial<OrderAlertProps>) => (
    <Provider store={store}>
      <OrderAlert isModalVisible {...props} {...changes} />
    </Provider>
  );
  const order = (payment: OrderRecord['orderPaymentMode']): OrderRecord => ({
    _id: 'order1',
    orderId: 'tovi_1',
    orderPaymentMode: payment,
  });
  // All tests here share one store, so each places its own list before it renders, replacing the
  // one left by the test before.
  const place = (...orders: OrderRecord[]) =>
    store.dispatch(
      updateShoppingUIConstraints({
        [AppConstants.SHOPPING_VENDOR_AGENTS_ORDERS_LIST]: { order: orders },
        [AppConstants.SHOPPING_VENDOR_AGENTS_OPEN_PAYMENT_ALERT]: true,
      }),
    );
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

  // Fake timers have to be in place before the alert is rendered, or its countdown would run on
  // real time.
  beforeEach(() => {
    jest.useFakeTimers();
    jest.clearAllMocks();
  });
  afterEach(() => jest.useRealTimers());

  it('counts the time to pay down and closes itself at its end', () => {
    place(order('ToviPayment'));
    show(alert());
    expect(shownText()).toContain(' 0:59:59');
    // The countdown starts at 59:59, which is 3599 seconds, so one is left after 3598 and the next
    // closes the alert.
    pass(3598);
    expect(shownText()).toContain(' 0:0:1');
    expect(props.onClose).not.toHaveBeenCalled();
    pass(1);
    expect(props.onClose).toHaveBeenCalledTimes(1);
    expect(
      shoppingSlice.read(store.getState())[AppConstants.SHOPPING_VENDOR_AGENTS_OPEN_PAYMENT_ALERT],
    ).toBe(false);
    // Longer than a whole countdown, so one that went on or began again would close the alert a
    // second time.
    pass(4000);
    expect(props.onClose).toHaveBeenCalledTimes(1);
  });

  it('runs one countdown when it is closed and shown again within a second', () => {
    place(order('ToviPayment'));
    show(alert());
    // Half a second past a full one, so that closing and reopening fall between two ticks.
    pass(10.5);
    press('GO ON');
    act(() => screen.update(alert({ isModalVisible: false })));
    act(() => screen.update(alert()));
    pass(3);
    // Three seconds off a fresh 59:59. A second countdown still running would have taken off more.
    expect(shownText()).toContain(' 0:59:56');
  });

  it.each([
    ['one order', [order('SelfPayment')], 'Your order has been placed', 'OrderPayment'],
    [
      'two orders',
      [order('ToviPayment'), order('ToviPayment')],
      'Your 2 orders from\n Cake Corner have been placed',
      'DrawerOrders',
    ],
    ['no order', [], 'Your order has been placed', 'DrawerOrders'],
  ])('leads to the place of %s', (_, orders, message, route) => {
    place(...orders);
    show(alert());
    expect(shownText()).toContain(message);
    // Holds for two orders too, though both are to be paid by `ToviPayment`, which alone would
    // start the countdown.
    expect(shownText()).not.toContain('Pay within');
    press('GO ON');
    expect(props.navigation.navigate).toHaveBeenCalledWith(route, expect.anything());
  });
});
