/*
 * Declares the main service's calls for settings, maintenance, permissions, invitations and help
 * tickets. Names in braces in a path are filled from the call's arguments, and answers<> gives the
 * type of the reply.
 */
import type { VendorPermissions } from '@/model/records/accounts';
import type { DynamicMessages, MaintenanceStatus, ServerSettings } from '@/model/records/settings';

import { openParams, params, service } from '../endpoint';

const { get, post } = service('base_url');

interface HelpTicket {
  name: string;
  email: string;
  description: string;
  issueType: string;
  mobile: string;
}

export interface ContactUsTicket extends HelpTicket {
  /** Of the screenshot. */
  images?: string;
}

/**
 * Names its screenshot imageUrl where the contact ticket says images, so the two kinds cannot be
 * swapped without renaming that field.
 */
export interface SupportTicket extends HelpTicket {
  message: string;
  storeName: string;
  /** Of the screenshot. */
  imageUrl?: string;
}

export const appEndpoints = {
  getMaintenanceFlagApi: post(
    '/accounts/app-maintenance-status',
    openParams<{ usersAppVersion: string }>(),
  ).answers<MaintenanceStatus>(),
  SettingsApi: get('/settings').answers<{
    setting: ServerSettings;
    dynamicMessages: DynamicMessages;
    pincodes: string[];
  }>(),
  VendorPermissionApi: get('/vendorpermission/{vendorId}').answers<{ data: VendorPermissions }>(),
  getCityStateApi: get('/states', openParams()),
  firebaseTrackerApi: post('/tracker', openParams()),
  DynamicLinkApi: post(
    '/invite',
    openParams<{
      /**
       * The key has to be present even when there is no code; null says so, whereas userId may be
       * left out.
       */
      inviteCode: string | null;
      activity: string;
      deviceId: string;
      userType: 'visitor' | 'new' | 'visitor_new' | 'existing' | 'visitor_existing';
      userId?: string;
    }>(),
  ),

  contactusapi: post('/helpDesk', openParams<ContactUsTicket>()),
  SupportCenterAPi: post('/helpDesk/support-center', params<SupportTicket>()),
};
