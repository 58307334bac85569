import type { CoinHistoryEntry } from '@/model/records/rewards';
import type { ContactUsTicket, SupportTicket } from '@/services/api/endpoints/app';
import type { EventLeadRequest } from '@/services/api/endpoints/events';
import type { FlagReport } from '@/services/api/endpoints/videos';
import type { TelemetryCall } from '@/platform/telemetry/telemetry.types';

import { calls } from './calls';
import { ondcOrdersAt } from './ondc/orders';
import { ordersAt } from './orders';
import { coinHistory } from './payments/coins';
import { earningsAt } from './payments/earnings';
import type { GatewayOrder } from './payments/gateway';
import { rewards } from './payments/rewards';
import { movementsAt, walletSettings } from './payments/wallets';
import { buyers, fans, type Account } from './people/accounts';
import { addressBooks } from './people/addresses';
import { places, serviceablePincodes } from './places';
import { dynamicMessages, maintenance, orderTerms, settings } from './settings';
import { catalogue, catalogueCategories } from './shops/catalogue';
import { categories } from './shops/categories';
import { reviews } from './shops/reviews';
import { sellers, type ServiceArea } from './shops/shops';
import { eventComments, eventsNow } from './watching/events';
import { comments, videosOf } from './watching/videos';

export type { Account };

/** The one-time code that every phone gets. */
export const CODE = '123456';

export interface Session {
  account: Account;
  /** Where push messages go. */
  deviceToken?: string;
}

/** To a phone without the app. Its link opens there. */
export interface TextMessage {
  to: string;
  text: string;
  link: string;
}

export interface StoredFile {
  type: string;
  content: Buffer;
}

const MAKERS = ['vendor', 'influencer'];

const beginning = {
  accounts: [...buyers, ...sellers, ...fans],
  addressBooks,
  /** The public ids of whom they don't want to see, by their own. */
  blocked: {} as Record<string, string[]>,
  calls,
  catalogue,
  catalogueCategories,
  categories,
  /** What was collected and spent, newest first, by the `_id` of the account. */
  coinHistories: { 'account-meera': coinHistory(25) } as Record<string, CoinHistoryEntry[]>,
  /** On videos, newest first. */
  comments,
  dynamicMessages,
  /** On live events, newest first. */
  eventComments,
  /** The `_id`s of favourite shops, by the `_id` of the buyer. */
  favourites: { 'account-meera': ['account-asha', 'account-sushila'] } as Record<string, string[]>,
  /** The public ids of whom they follow, by the followers' own. */
  follows: {
    meera: ['tara'],
    tara: ['asha', 'meera'],
    ...Object.fromEntries(fans.map(({ userId }) => [userId, ['tara']])),
  } as Record<string, string[]>,
  /** The short ids of liked videos, by the public id of who likes them. */
  likes: {} as Record<string, string[]>,
  maintenance,
  /** The `_id`s of saved events, by the `_id` of who wants to be reminded. */
  reminders: { 'account-tara': ['event-1', 'event-3'] } as Record<string, string[]>,
  orderTerms,
  places,
  reviews,
  rewards,
  /** By the `_id` of the seller. */
  serviceAreas: {} as Record<string, ServiceArea>,
  serviceablePincodes,
  settings,
  videos: videosOf([...buyers, ...sellers].filter(({ role }) => MAKERS.includes(role))),
  walletSettings,
  /** The `_id`s of events that got a wow, by the `_id` of who sent it. */
  wows: {} as Record<string, string[]>,
};

/** What the stand-in servers know. Each call makes the same town anew. */
export function createTown() {
  const town = structuredClone(beginning);
  const account = (id: string) => {
    const found = town.accounts.find(({ _id }) => _id === id);
    if (!found) throw new Error(`Nobody is called ${id}`);
    return found;
  };
  // Above the numbers of the records that are there from the beginning.
  let lastNumber = 1000;
  const seller = account('account-asha');
  return {
    ...town,
    /** The short ids of videos that people don't want to see again, by their public ids. */
    hiddenVideos: {} as Record<string, string[]>,
    events: eventsNow(),
    earnings: earningsAt(Date.now()),
    /** What viewers left for the hosts of live events, oldest first. */
    eventLeads: [] as EventLeadRequest[],
    orders: ordersAt(Date.now()),
    /** Of the ONDC network, newest first. */
    ondcOrders: ondcOrdersAt(Date.now()),
    /** Of all shops' wallets, newest first. */
    walletMovements: movementsAt(Date.now(), Number(seller.walletBalance)),
    /** Oldest first. */
    gatewayOrders: [] as GatewayOrder[],
    reports: [] as (FlagReport & { reportedBy: string })[],
    buyer: account('account-meera'),
    seller,
    /** Has a number and no shop yet. */
    newSeller: account('account-tovi_ravi'),
    /** By sign-in token. */
    sessions: new Map<string, Session>(),
    /** What people wrote to the help desk, oldest first. */
    tickets: [] as (ContactUsTicket | SupportTicket)[],
    /** What the app told the analytics, app-event, engagement and crash services, oldest first. */
    telemetry: [] as TelemetryCall[],
    /** By file name. */
    uploads: new Map<string, StoredFile>(),
    /** Where text messages go: nowhere, until somebody wants to read them. */
    sendText: (_message: TextMessage): void => undefined,
    newNumber: () => ++lastNumber,
    newId: (kind: string) => `${kind}-${++lastNumber}`,
  };
}

export type Town = ReturnType<typeof createTown>;
