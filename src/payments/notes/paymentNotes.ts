import { takeUp } from '@/platform/window/tabs';
import { serverNow } from '@/services/serverClock';
import { notebook, plainRecords } from '@/services/storage';
import { signedIn } from '@/state/signedIn';
import type { AppThunk } from '@/state/store';

import type { OrderKind } from '../checkout/flows';

export type PaidKind = OrderKind | 'reward';

/** A payment whose outcome nobody has heard yet. Phones end an app that lies behind that of a bank. */
export interface PaymentNote {
  kind: PaidKind;
  /** The `_id` of the account. */
  payer: string | undefined;
  /** When the gateway opened, in milliseconds of the servers' clock. */
  at: number;
  /** The gateway's id of the payment, where the server waits for the app to report it. */
  id?: string;
}

/** By the `_id` of what is paid. */
export const paymentNotes = notebook<PaymentNote>(plainRecords.payments);

/** Whoever is at work on a payment tells of it. */
export const payingFor = (orderId: string) => `payment ${orderId}`;

export interface NotedPayment {
  /** An earlier payment of this order may still be under way. */
  isRepeated: boolean;
  /** Notes the gateway's id for the report. */
  pay: (id: string) => Promise<unknown>;
  /** It has come to nothing. */
  drop: () => void;
  /** Somebody has heard how it went. */
  settle: () => void;
  /** Its page has closed: what becomes of it is told elsewhere. */
  leave: () => void;
}

/** Remembers a payment from before the gateway opens. */
export const notePayment =
  (orderId: string, kind: PaidKind): AppThunk<Promise<NotedPayment>> =>
  async (_dispatch, getState) => {
    const leave = takeUp(payingFor(orderId));
    const payer = signedIn(getState())._id;
    const earlier = (await paymentNotes.read())[orderId];
    const isRepeated = earlier?.payer === payer && earlier?.kind === kind;
    const note = isRepeated ? earlier : { kind, payer, at: serverNow() };
    if (!isRepeated) await paymentNotes.write(orderId, note);
    const settle = () => {
      void paymentNotes.remove(orderId);
      leave();
    };
    const pay = (id: string) => paymentNotes.write(orderId, { ...note, id });
    return { isRepeated, pay, leave, settle, drop: isRepeated ? leave : settle };
  };
