import { accountEndpoints } from './endpoints/accounts';
import { appEndpoints } from './endpoints/app';
import { callEndpoints } from './endpoints/calls';
import { earningEndpoints } from './endpoints/earnings';
import { eventEndpoints } from './endpoints/events';
import { locationEndpoints } from './endpoints/locations';
import { ondcCatalogEndpoints } from './endpoints/ondcCatalog';
import { ondcOrderEndpoints } from './endpoints/ondcOrders';
import { orderEndpoints } from './endpoints/orders';
import { profileEndpoints } from './endpoints/profiles';
import { shopEndpoints } from './endpoints/shops';
import { videoEndpoints } from './endpoints/videos';
import { walletEndpoints } from './endpoints/wallets';

/** Every request to the app's servers but the sign-in and the direct uploads. */
export const ApiService = {
  ...accountEndpoints,
  ...appEndpoints,
  ...callEndpoints,
  ...earningEndpoints,
  ...eventEndpoints,
  ...locationEndpoints,
  ...ondcCatalogEndpoints,
  ...ondcOrderEndpoints,
  ...orderEndpoints,
  ...profileEndpoints,
  ...shopEndpoints,
  ...videoEndpoints,
  ...walletEndpoints,
};

/** What an endpoint function resolves with: `ReplyOf<'GetOrders'>`. */
export type ReplyOf<Name extends keyof typeof ApiService> = Awaited<
  ReturnType<(typeof ApiService)[Name]>
>;
