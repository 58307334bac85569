import { requestCallPermissions } from '@/platform/permissions/callPermissions';
import { Utils } from '@/services/utils';

/** The same as the platform's, with nothing for a request that fails. */
export const GetAllPermissions = () =>
  requestCallPermissions().catch((error: unknown) => Utils.log('Call permissions ===> ', error));
