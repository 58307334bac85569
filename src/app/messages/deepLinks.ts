import { AppConstants } from '@/model/constants';
import type { LoginRecord, UserRole } from '@/model/records/accounts';
import type { OrderRecord } from '@/model/records/orders';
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
import { targets } from './targets';

/** Sellers' tabs are built anew when they open, so a page on one waits until it is there. */
const HOME_TAB_OPENS_IN = 500;

type Open = (id: string, account: LoginRecord) => void;

interface DeepLinkRoute {
  /** What the link holds. */
  word: string;
  /** Whether the id follows the next "=" behind the word, or the word and a "/". */
  idAfter?: '=' | '/';
  open: Open;
}

function openPage(...page: Destination): void {
  navigate(...page);
  onceClosed(forgetOpeningLink);
}

function openOn(
  tab: 'HomeTab' | 'RewardsTab' | 'ShopTab' | 'ZavuTab',
  page: Destination,
  opensIn = 0,
): void {
  onNavigateScreen(() => {
    if (tab !== 'HomeTab' || !isWorkOpen()) navigate(tab);
    setTimeout(() => openPage(...page), opensIn);
  });
}

const openOnHome =
  (target: keyof typeof targets): Open =>
  (id, account) =>
    openOn('HomeTab', targets[target](id, account), HOME_TAB_OPENS_IN);

const openStore: Open = (id, account) => openOn('ShopTab', targets.store(id, account));
const openEvent: Open = (id, account) => openOn('ZavuTab', targets.uevent(id, account));
const openProduct: Open = (id, account) => openOn('RewardsTab', targets.rproduct(id, account));

/** Nothing is left for the buyer to do. */
const isSettled = (order: Partial<OrderRecord>) =>
  order.orderPaymentMode === 'SelfPayment' && isProcessed(order);

/** An order that a seller made for a buyer outside of a call. */
const openOfflineOrder: Open = (linkId) => {
  const show = (order: Partial<OrderRecord> = {}) => {
    const { _id: id = '' } = order;
    openOn(
      'ShopTab',
      isSettled(order)
        ? ['OrderPayment', { id, store_orders: true, screen: '', agent_id: '', fromScreen: '' }]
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

const orderRoute: DeepLinkRoute = { word: 'order', idAfter: '/', open: openOnHome('order') };

/** The first whose word is in a link opens it, so the longer of two words comes before the other. */
const deepLinkRoutes: DeepLinkRoute[] = [
  { word: 'videos', idAfter: '=', open: openOnHome('video') },
  { word: 'video', idAfter: '/', open: openOnHome('video') },
  { word: 'stores', idAfter: '=', open: openStore },
  { word: 'store', idAfter: '/', open: openStore },
  { word: 'users', idAfter: '=', open: openOnHome('user') },
  { word: 'user', idAfter: '/', open: openOnHome('user') },
  { word: 'offlineorder', idAfter: '=', open: openOfflineOrder },
  { word: 'oo', idAfter: '=', open: openOfflineOrder },
  orderRoute,
  { word: 'uevent', idAfter: '/', open: openEvent },
  { word: 'levent', idAfter: '/', open: openEvent },
  { word: 'event', idAfter: '=', open: openEvent },
  { word: 'rewards', open: () => onNavigateScreen(() => openPage('RewardsTab')) },
  { word: 'rproducts', idAfter: '/', open: openProduct },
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

/** Opens what a link names, for an account that is signed in. */
export async function deepLinkNavigatorHandler(link: string): Promise<void> {
  const account = await storedAccount();
  if (!account.userId || !account.role) return;
  const route = routesOf[account.role]?.find(({ word }) => link.includes(word));
  route?.open(idIn(link, route), account);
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
