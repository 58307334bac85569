import { openParams, params, service } from '../endpoint';

const { get, post } = service('base_url');

interface HelpTicket {
  name: string;
  email: string;
  description: string;
  issueType: string;
  mobile: string;
}

export const appEndpoints = {
  getMaintenanceFlagApi: post(
    '/accounts/app-maintenance-status',
    openParams<{ usersAppVersion: string }>(),
  ),
  SettingsApi: get('/settings'),
  VendorPermissionApi: get('/vendorpermission/{vendorId}'),
  getCityStateApi: get('/states', openParams()),
  firebaseTrackerApi: post('/tracker', openParams()),
  DynamicLinkApi: post(
    '/invite',
    openParams<{
      inviteCode: string;
      activity: string;
      deviceId: string;
      userType: 'visitor' | 'new' | 'visitor_new' | 'existing' | 'visitor_existing';
      userId?: string;
    }>(),
  ),

  contactusapi: post('/helpDesk', openParams<HelpTicket & { images?: string }>()),
  SupportCenterAPi: post(
    '/helpDesk/support-center',
    params<HelpTicket & { message: string; storeName: string; imageUrl?: string }>(),
  ),
};
