import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import {
  deviceSlice,
  settingsSlice,
  updateUserUIConstraints,
  vendorPermissionSlice,
} from '@/state/slices';
import { createToviStore } from '@/state/store';

import { getDeviceMaintenanceFlag } from './DeviceActions';
import { getSettingsData } from './SettingsActions';
import { getVendorPermission } from './VendorPermissionActions';

const OFFLINE = { status: 'error' };

test('the permissions are those of the own shop, or of the one that an agent works for', async () => {
  const send = jest.spyOn(ApiService, 'VendorPermissionApi');
  const store = createToviStore();
  const permissions = () =>
    vendorPermissionSlice.read(store.getState())[AppConstants.VENDOR_PERMISSION_DATA];
  const account = { token: 'token', _id: 'me', agentVendor: 'shop' };
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: account }));

  const data = { toviDelivery: true };
  send.mockResolvedValue({ message: 'Vendor permissions!', data });
  await store.dispatch(getVendorPermission());
  expect(send).toHaveBeenLastCalledWith({ token: 'token', vendorId: 'me' });
  expect(permissions()).toEqual(data);

  const newer = { toviDelivery: false };
  send.mockResolvedValue({ message: 'Permissions of the shop', data: newer });
  await store.dispatch(getVendorPermission('agent'));
  expect(send).toHaveBeenLastCalledWith({ token: 'token', vendorId: 'shop' });
  expect(permissions()).toEqual(newer);

  send.mockResolvedValue(new TypeError('Failed to fetch'));
  await store.dispatch(getVendorPermission());
  expect(permissions()).toEqual(newer);

  send.mockResolvedValue(OFFLINE);
  await store.dispatch(getVendorPermission());
  expect(permissions()).toEqual({});
});

test('settings stay when the next reading of them fails', async () => {
  const send = jest.spyOn(ApiService, 'SettingsApi');
  const store = createToviStore();
  const callback = jest.fn();
  const reply: object = { success: true, setting: { timeout: 7 }, pincodes: ['110001'] };
  send.mockResolvedValue(reply);
  await store.dispatch(getSettingsData(callback));
  send.mockResolvedValue(OFFLINE);
  await store.dispatch(getSettingsData(callback));

  expect(callback.mock.calls.map(([outcome]) => outcome as string)).toEqual(['success', 'error']);
  expect(settingsSlice.read(store.getState())).toMatchObject({
    [AppConstants.SETTINGS_DATA]: { timeout: 7 },
    [AppConstants.SETTINGS_DATA_DYNAMIC_MESSAGES]: {},
    [AppConstants.SETTINGS_DATA_SERVICEABLE_PINCODES]: ['110001'],
  });
});

test.each([
  [{ maintenanceFlag: true, iosVersion: '1.0.0' }, true],
  [OFFLINE, undefined],
])('the maintenance question answered with %j', async (reply, flag) => {
  jest.spyOn(ApiService, 'getMaintenanceFlagApi').mockResolvedValue(reply);
  const store = createToviStore();
  const asking = store.dispatch(getDeviceMaintenanceFlag());
  const device = () => deviceSlice.read(store.getState());
  expect(device()[AppConstants.DEVICE_EXTRA_DATA_LOADING]).toBe(true);
  await asking;
  expect(device()[AppConstants.DEVICE_EXTRA_DATA_LOADING]).toBe(false);
  expect(device()[AppConstants.DEVICE_EXTRA_DATA]?.maintenanceFlag).toBe(flag);
});
