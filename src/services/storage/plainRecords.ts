import { secureStorage } from '@/platform/storage/secureStorage';
import { storage, type KeyValueStorage } from '@/platform/storage/storage';

const plainRecord = (key: string, store: KeyValueStorage = storage) => ({
  get: () => store.getItem(key),
  set: (text: string) => store.setItem(key, text),
  remove: () => store.removeItem(key),
});

export type PlainRecord = ReturnType<typeof plainRecord>;

/** Records kept as they are, each written and removed by its owner. */
export const plainRecords = {
  /** The incoming call that may still be answered. It holds the call's tokens. */
  callData: plainRecord('call_data', secureStorage),
  /** The side of the app last signed in to: "seller" or "buyer". */
  screenType: plainRecord('screen_type'),
  /** Referral codes, sent with the next sign-in. */
  referredBy: plainRecord('referredBy'),
  referredByVodaZaRiza: plainRecord('referredByVodaZaRiza'),
  inviteId: plainRecord('inviteId'),
  /** "one" once a signed-out visitor's first visit was reported. */
  visitCount: plainRecord('visitCount'),
  /** Set while the push token of an account that has left is still to be deleted. */
  leftPushToken: plainRecord('leftPushToken'),
  /** The payments whose outcome nobody has heard yet. */
  payments: plainRecord('payments'),
  /** The orders that no server has answered yet, with their addresses. */
  sentOrders: plainRecord('sentOrders', secureStorage),
};
