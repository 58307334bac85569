/*
 * Turns a coin entry into the icon, title, details and signed amount of a history row. The
 * activity picks a look from a table, and whatever the look leaves open is filled from the entry
 * itself: its message as title, the length of its event as details.
 */
import type { ReactElement } from 'react';

import type { CoinHistoryEntry } from '@/model/records/rewards';
import { formatDate, formatSpan } from '@/services/dates';
import { Images } from '@/ui/assets';

interface Look {
  /**
   * Without a title, the entry's activityMessage is shown, as for customer orders and their
   * refunds.
   */
  title?: string;
  icon: ReactElement;
  /** The coins were earned. */
  isPlus?: boolean;
  /**
   * Without this function, durationOf supplies the details.
   */
  details?: (entry: CoinHistoryEntry) => string;
}

/** How long the live event was. */
const durationOf = ({ eventId: event }: CoinHistoryEntry) =>
  formatSpan(event?.eventTime, event?.eventEndTime, '');

/** Which live event the gift was for, and when. */
const giftDetails = ({ eventId: event, createdAt }: CoinHistoryEntry) =>
  `Event : ${event?.title ?? ''}\n${event ? formatDate(createdAt, 'MMM,DD    h:mm a') : ''}`;

/**
 * A gift has no isPlus, so its coins are shown with a minus.
 */
const gift = (things: string, icon: ReactElement): Look => ({
  title: `Coins used for gifting ${things}`,
  icon,
  details: giftDetails,
});

const looks: Partial<Record<string, Look>> = {
  zavuStreamView: {
    title: 'Coins earned in Riri stream view',
    icon: Images.CoinHistoryZavuStreamIcon,
    isPlus: true,
  },
  signUp: {
    title: 'Coins earned in Log-in/Sign up',
    icon: Images.CoinHistorySignUpIcon,
    isPlus: true,
    // A fixed text, which also keeps durationOf from being used for a sign-up.
    details: () => 'On 1st log-in/sign up',
  },
  cakeCount: gift('cakes', Images.CoinHistoryCakeIcon),
  heartCount: gift('hearts', Images.CoinHistoryHeartIcon),
  crakersCount: gift('crakers', Images.CoinHistoryCrackerIcon),
  flowerCount: gift('flowers', Images.CoinHistoryFlowerIcon),
  refundCustomerOrder: { icon: Images.ToviDeliveryRefundIcon, isPlus: true },
  customerOrder: { icon: Images.CoinHistoryCreateOrderIcon },
};

/**
 * The empty title is not nullish, so an unknown activity gets no title even if it has an
 * activityMessage.
 */
const other: Look = { title: '', icon: Images.ToviDeliveryRefundIcon };

/** What the history says of an entry. */
export function describeEntry(entry: CoinHistoryEntry) {
  // A missing activity is looked up as an empty key, which the table lacks, and so ends at other.
  // Without coins its amount reads '-0'.
  const look = looks[entry.activity ?? ''] ?? other;
  return {
    icon: look.icon,
    title: look.title ?? entry.activityMessage ?? '',
    details: (look.details ?? durationOf)(entry),
    amount: `${look.isPlus ? '+' : '-'}${entry.coins ?? 0}`,
  };
}
