import { EnvironmentConfig } from '@/services/config';
import type { ProfileRecord } from '@/state/records/profiles';

/** How a profile's card writes the account. */
export const cardOf = ({ name, userName, userId, photo }: ProfileRecord) => ({
  userImgUrl: photo || EnvironmentConfig.dummyImgUrl,
  name: name || 'NA',
  userName: userName ? `@${userName}` : userId ? `tovi_${userId}` : 'NA',
});
