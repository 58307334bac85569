/** What the person's caller-id account holds. Each part may be missing. */
export interface Caller {
  /** With its country's code. */
  phoneNumber?: string;
  email?: string;
  firstName?: string;
  lastName?: string;
  avatarUrl?: string;
  /** Why there is no answer. */
  error?: string;
}

export interface CallerId {
  authenticate: () => Promise<Caller>;
}

interface CallerIdAccount {
  clientId: string;
  partnerKey: string;
  requestNonce: string;
  privacyUrl: string;
}

/** Resolves with the service that vouches for the phone's own number. Only Android has one. */
export const findCallerId = async (_account: CallerIdAccount): Promise<CallerId | undefined> =>
  undefined;
