import type { UserRole } from '@/model/records/accounts';
import type { OrderRecord } from '@/model/records/orders';
import { ApiService } from '@/services/api';
import { ToviStorage } from '@/services/storage';

import { deepLinkNavigatorHandler } from './deepLinks';
import { handleNotificationNavigate } from './noticeTaps';

const mockMoves: unknown[][] = [];
/** What waits for the screens, while they are not ready. */
let mockWaiting: (() => void)[] | undefined;

jest.mock('@/platform/messages/notices', () => ({}));
jest.mock('@/platform/messages/push', () => ({}));
jest.mock('@/platform/storage/secureStorage', () => ({
  secureStorage: jest.requireActual<typeof import('@/platform/storage/storage')>(
    '@/platform/storage/storage',
  ).storage,
}));
let mockIsWorkOpen = false;
jest.mock('@/services/navigation', () => {
  const move = (...destination: unknown[]) => void mockMoves.push(destination);
  const onNavigateScreen = (run: () => void) => (mockWaiting ? mockWaiting.push(run) : run());
  return {
    isWorkOpen: () => mockIsWorkOpen,
    navigate: move,
    onceClosed: () => undefined,
    onNavigate: move,
    onNavigateScreen,
  };
});

const signIn = (role?: UserRole) => ToviStorage.storeToviLoginData({ userId: 'U7', role });

beforeEach(async () => {
  jest.useFakeTimers();
  mockMoves.length = 0;
  await signIn('user');
});

async function open(path: string) {
  await deepLinkNavigatorHandler(`https://link.tovi.example${path}`);
  await jest.advanceTimersByTimeAsync(500);
  return mockMoves;
}

const video = ['SingleVideoScreen', { video_id: '12' }];
const shop = ['SellerDetails', { vendorId: 'S1' }];
const event = ['EventSinglePage', { id: 'E1' }];

test.each<[string, unknown[][]]>([
  ['/videos?id=12', [['HomeTab'], video]],
  ['/video/12', [['HomeTab'], video]],
  ['/video', [['HomeTab'], ['SingleVideoScreen', { video_id: '' }]]],
  ['/stores?id=S1&fbclid=x', [['ShopTab'], shop]],
  ['/store/S1?from=order/5', [['ShopTab'], shop]],
  ['/users?id=U7', [['HomeTab'], ['Profile']]],
  ['/user/U8', [['HomeTab'], ['OtherUserProfile', { user_id: 'U8' }]]],
  ['/order/5', [['HomeTab'], ['OrderPayment', { id: '5' }]]],
  ['/uevent/E1', [['ZavuTab'], event]],
  ['/levent/E1', [['ZavuTab'], event]],
  ['/event?id=E1', [['ZavuTab'], event]],
  ['/event?id=E%2F1', [['ZavuTab'], ['EventSinglePage', { id: 'E/1' }]]],
  ['/event?id=100%', [['ZavuTab'], ['EventSinglePage', { id: '100%' }]]],
  ['/event/?id=event-7', [['ZavuTab'], ['EventSinglePage', { id: 'event-7' }]]],
  ['/rewards?then=rproducts/3', [['RewardsTab']]],
  ['/rproducts/3', [['RewardsTab'], ['CouponOrder', { product_id: '3' }]]],
  ['/', []],
])('the link %s', async (path, moves) => {
  expect(await open(path)).toEqual(moves);
});

test('a link leaves a tab alone on which somebody is at work', async () => {
  mockIsWorkOpen = true;
  expect(await open('/order/5')).toEqual([['OrderPayment', { id: '5' }]]);
  mockIsWorkOpen = false;
});

test('call-takers open orders only, and guests nothing', async () => {
  await signIn('agent');
  expect(await open('/stores?id=S1')).toEqual([]);
  expect(await open('/offlineorder?id=5')).toEqual([['HomeTab'], ['OrderPayment', { id: '' }]]);
  mockMoves.length = 0;
  await signIn();
  expect(await open('/users?id=U8')).toEqual([]);
  await handleNotificationNavigate('user', 'U8');
  expect(mockMoves).toEqual([]);
});

/** The server's answer to the next request for an order by link. */
const answerOrder = (message: string, order?: Partial<OrderRecord>) =>
  jest
    .spyOn(ApiService, 'GetOrderDetailsById')
    .mockResolvedValueOnce({ message, data: order as OrderRecord });

test('an order is asked for once the account is known, or the app would sign out', async () => {
  const ask = answerOrder('Order fetched successfully!', { _id: 'own' });
  ask.mockClear();
  mockWaiting = [];
  await open('/oo?id=5');
  expect(ask).not.toHaveBeenCalled();
  const [run] = mockWaiting;
  mockWaiting = undefined;
  run?.();
  expect(ask).toHaveBeenCalledTimes(1);
});

test('a link to an order that is gone opens its page, which says so', async () => {
  answerOrder('Order not found!');
  const page = ['DeepLinkOrderDetail', { id: '5', isBack: true }];
  expect(await open('/offlineorder?id=5')).toEqual([['ShopTab'], page]);
});

test.each<[string, Partial<OrderRecord>, unknown[]]>([
  [
    'paid',
    { orderPaymentMode: 'SelfPayment', orderStatus: 'payment-completed' },
    ['OrderPayment', expect.objectContaining({ id: 'own', store_orders: true })],
  ],
  [
    'unpaid',
    { orderPaymentMode: 'SelfPayment', orderStatus: 'order-place' },
    ['DeepLinkOrderDetail', { id: '5', isBack: true }],
  ],
])('a link to an order of a seller that is %s', async (_state, order, page) => {
  answerOrder('Order fetched successfully!', { _id: 'own', ...order });
  expect(await open('/oo?id=5')).toEqual([['ShopTab'], page]);
});

test.each<[string, unknown[][]]>([
  ['user', [['OtherUserProfile', { user_id: '3' }]]],
  ['store', [['SellerDetails', { vendorId: '3' }]]],
  ['reward', [['RewardsTab']]],
  ['rproduct', [['RewardsTab'], ['CouponOrder', { product_id: '3' }]]],
  ['ONDC_ORDER', []],
  ['constructor', []],
])('a tapped notice of the type %s', async (type, moves) => {
  await handleNotificationNavigate(type, '3');
  expect(mockMoves).toEqual(moves);
});
