import { deviceId } from '@/platform/device/deviceId';
import { ApiService } from '@/services/api';
import { plainRecords } from '@/services/storage';
import { request } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import { deviceSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

const { inviteId, visitCount } = plainRecords;

/** Tells the server of a device's first visit without an account, and of who came by an invitation. */
export const dynamicLinkApi = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { token, _id: userId = '', isNew } = signedIn(getState());
  const [id, inviteCode, hasVisited] = await Promise.all([
    deviceId(),
    inviteId.get(),
    visitCount.get(),
  ]);
  if (token ? !inviteCode : hasVisited) return;

  const account = isNew === false ? 'existing' : 'new';
  const userType = !token ? 'visitor' : hasVisited ? (`visitor_${account}` as const) : account;
  const reply = await dispatch(
    request(deviceSlice, {
      send: () =>
        ApiService.DynamicLinkApi({
          inviteCode,
          activity: 'dashboard visit',
          deviceId: id,
          userType,
          ...(token && { userId }),
        }),
      success: {},
    }),
  );
  if (!token && reply) await visitCount.set('one');
  if (token && reply?.message === 'invite created successfully!') await inviteId.remove();
};
