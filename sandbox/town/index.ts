import { createBuyers, type Account } from './accounts';
import { createShops } from './shops';

export type { Account };

/** The one-time code that every phone gets. */
export const CODE = '123456';

interface Session {
  account: Account;
  /** Where push messages go. */
  deviceToken?: string;
}

/** What the stand-in servers know. Each call makes the same town anew. */
export function createTown() {
  const accounts = [...createBuyers(), ...createShops()];
  const withNumber = (mobile: string) => {
    const account = accounts.find((other) => other.mobile === mobile);
    if (!account) throw new Error(`Nobody has the number ${mobile}`);
    return account;
  };
  let lastNumber = 0;
  return {
    accounts,
    buyer: withNumber('5000000001'),
    seller: withNumber('5100000001'),
    /** By sign-in token. */
    sessions: new Map<string, Session>(),
    newId: (kind: string) => `${kind}-${++lastNumber}`,
  };
}

export type Town = ReturnType<typeof createTown>;
