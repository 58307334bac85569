import { accounts } from './accounts';
import { earnings } from './earnings';
import { events } from './events';
import { feed } from './feed';
import { general } from './general';
import { locations } from './locations';
import { ondc } from './ondc';
import { orders } from './orders';
import { payments } from './payments';
import { profiles } from './profiles';
import { rewards } from './rewards';
import { seller } from './seller';
import { shell } from './shell';
import { shops } from './shops';
import { support } from './support';

/** Names of slices, fields, actions, statuses, events and stored records, and texts they share. */
export const AppConstants = Object.freeze({
  ...general,
  ...shell,
  ...accounts,
  ...locations,
  ...shops,
  ...orders,
  ...payments,
  ...feed,
  ...profiles,
  ...events,
  ...rewards,
  ...earnings,
  ...seller,
  ...ondc,
  ...support,
});
