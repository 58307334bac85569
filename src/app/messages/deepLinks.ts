import { AppConstants } from '@/model/constants';
import type { LoginRecord, UserRole } from '@/model/records/accounts';
import type { OrderRecord } from '@/model/records/orders';
import { isSameAccount } from '@/orders/rules';
import { isProcessed } from '@/orders/vocabulary';
import { getOrderDetailById } from '@/payments/DeepLinkOrderActions';
import { watchLinks } from '@/platform/outside/links';
import { forgetOpeningLink, openingLink } from '@/platform/outside/openingLink';
import {
  isWorkOpen,
  navigate,
  onceClosed,
  onNavigateScreen,
  type Destination,
} from '@/services/navigation';
import { plainRecords, ToviStorage } from '@/services/storage';
import { storedAccount } from '@/session/storedRecords';
import { deepLinkOrderDetailSlice } from '@/state/slices';
import { store } from '@/state/store';

import { ROUTE_AFTER } from './noticeTaps';
import { targets, type PageOf } from './targets';

/** Sellers' tabs are built anew when they open, so a page on one waits until it is there. */
const HOME_TAB_OPENS_IN = 500;

type Open = (id: string, account: LoginRecord) => void;

type Tab = 'HomeTab' | 'RewardsTab' | 'ShopTab' | 'ZavuTab';

interface DeepLinkRoute {
  /** What the link holds. */
  word: string;
  /** Whether the id follows the next "=" behind the word, or the word and a "/". */
  idAfter?: '=' | '/';
  /** Where the page opens. */
  tab: Tab;
  page: PageOf;
  /** Takes the place of opening the page there. */
  open?: Open;
}

function openPage(...page: Destination): void {
  navigate(...page);
  onceClosed(forgetOpeningLink);
}

function openOn(tab: Tab, page: Destination): void {
  onNavigateScreen(() => {
    if (tab !== 'HomeTab' || !isWorkOpen()) navigate(tab);
    setTimeout(() => openPage(...page), tab === 'HomeTab' ? HOME_TAB_OPENS_IN : 0);
  });
}

/** Nothing is left for the buyer to do. */
const isSettled = (order: Partial<OrderRecord>) =>
  order.orderPaymentMode === 'SelfPayment' && isProcessed(order);

/** An order that a seller made for a buyer outside of a call. */
const openOfflineOrder: Open = (linkId, account) => {
  const show = (order: Partial<OrderRecord> = {}) => {
    const { _id: id = '', vendorId: shop } = order;
    // Shops open the links that they have sent, too.
    openOn(
      'ShopTab',
      isSettled(order) || isSameAccount(shop?._id, account._id)
        ? ['OrderPayment', { id, store_orders: true }]
        : ['DeepLinkOrderDetail', { id: linkId, isBack: true }],
    );
  };
  // Only by then the store surely knows who asks: a question of nobody would sign the account out.
  onNavigateScreen(async () => {
    await store.dispatch(getOrderDetailById(linkId, (_outcome, order) => show(order)));
    const { status } = deepLinkOrderDetailSlice.read(store.getState())[
      AppConstants.DEEP_LINK_ORDER_DETAIL_REQUEST_STATUS
    ];
    // The page says why there is no order, and asks again.
    if (status === AppConstants.ERROR) show();
  });
};

const linkOrder = {
  idAfter: '=',
  tab: 'ShopTab',
  page: (id) => ['DeepLinkOrderDetail', { id, isBack: true }],
  open: openOfflineOrder,
} satisfies Partial<DeepLinkRoute>;

const openRewards: Open = () => onNavigateScreen(() => openPage('RewardsTab'));

const orderRoute: DeepLinkRoute = {
  word: 'order',
  idAfter: '/',
  tab: 'HomeTab',
  page: targets.order,
};

/** The first whose word is in a link opens it, so the longer of two words comes before the other. */
const deepLinkRoutes: DeepLinkRoute[] = [
  { word: 'videos', idAfter: '=', tab: 'HomeTab', page: targets.video },
  { word: 'video', idAfter: '/', tab: 'HomeTab', page: targets.video },
  { word: 'stores', idAfter: '=', tab: 'ShopTab', page: targets.store },
  { word: 'store', idAfter: '/', tab: 'ShopTab', page: targets.store },
  { word: 'users', idAfter: '=', tab: 'HomeTab', page: targets.user },
  { word: 'user', idAfter: '/', tab: 'HomeTab', page: targets.user },
  { word: 'offlineorder', ...linkOrder },
  { word: 'oo', ...linkOrder },
  orderRoute,
  { word: 'uevent', idAfter: '/', tab: 'ZavuTab', page: targets.uevent },
  { word: 'levent', idAfter: '/', tab: 'ZavuTab', page: targets.levent },
  { word: 'event', idAfter: '=', tab: 'ZavuTab', page: targets.uevent },
  { word: 'rewards', tab: 'RewardsTab', page: targets.reward, open: openRewards },
  { word: 'rproducts', idAfter: '/', tab: 'RewardsTab', page: targets.rproduct },
];

const routesOf: Record<UserRole, DeepLinkRoute[]> = {
  user: deepLinkRoutes,
  influencer: deepLinkRoutes,
  vendor: deepLinkRoutes,
  semivendor: deepLinkRoutes,
  agent: [orderRoute],
};

/** Other apps add parameters of their own to the links that are shared in them. */
function idIn(link: string, { word, idAfter }: DeepLinkRoute): string {
  const rest =
    idAfter === '/' ? link.split(`${word}/`)[1] : link.slice(link.indexOf(word)).split('=')[1];
  const id = rest?.split(/[/?&#]/)[0] ?? '';
  try {
    return decodeURIComponent(id);
  } catch {
    return id;
  }
}

/** What a link names, for an account that is signed in. */
function read(link: string, account: LoginRecord) {
  if (!account.userId || !account.role) return undefined;
  const route = routesOf[account.role]?.find(({ word }) => link.includes(word));
  return route && { ...route, id: idIn(link, route) };
}

/** The page that a link leads to, which can load before it opens. */
export function linkedPage(link: string, account: LoginRecord): string | undefined {
  const route = read(link, account);
  return route?.page(route.id, account)[0];
}

/** Opens what a link names. */
export async function deepLinkNavigatorHandler(link: string): Promise<void> {
  const account = await storedAccount();
  const route = read(link, account);
  if (!route) return;
  const { id, tab, page, open = () => openOn(tab, page(id, account)) } = route;
  open(id, account);
}

/** Keeps the invitation that a link ends with: the next sign-in or visit tells the server of it. */
export async function handleDynamicLink(link: string): Promise<void> {
  const code = link.slice(link.lastIndexOf('/') + 1);
  if (link.includes('taskbucks')) return plainRecords.referredBy.set(code);
  if (link.includes('referredby')) return plainRecords.referredByVodaZaRiza.set(code);
  if (code) await plainRecords.inviteId.set(code);
  await ToviStorage.storeToviInviteId({ [AppConstants.TOVI_INVITE_ID_DATA]: code });
}

/** Opens the link that started the app. */
export async function initialDeepLinkingUrl(): Promise<void> {
  const link = await openingLink();
  if (link) setTimeout(() => void deepLinkNavigatorHandler(link), ROUTE_AFTER);
}

/** Opens the links that come while the app runs, until the result is called. */
export const watchDeepLinks = () => watchLinks((link) => void deepLinkNavigatorHandler(link));
