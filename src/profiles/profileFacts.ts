import type { ProfileRecord } from '@/model/records/profiles';
import { EnvironmentConfig } from '@/services/config';

/** How a profile's card writes the account. */
export const cardOf = ({ name, userName, userId, photo }: ProfileRecord) => ({
  userImgUrl: photo || EnvironmentConfig.dummyImgUrl,
  name: name || 'NA',
  userName: userName ? `@${userName}` : userId ? `tovi_${userId}` : 'NA',
});
