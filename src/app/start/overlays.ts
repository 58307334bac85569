import type { ComponentType } from 'react';

import { firstPage } from '@/services/navigation';
import { ConnectionInfo } from '@/ui/overlays/ConnectionInfo';
import { lateOverlay } from '@/ui/overlays/lateOverlay';

import { SignOutLoader } from './SignOutLoader';

/** One that shows nothing before the first page is there. */
const hidden = (load: () => Promise<ComponentType>) =>
  lateOverlay(async () => {
    await firstPage();
    return load();
  });

/** What stands above every screen, from bottom to top. */
export const overlays: ComponentType[] = [
  ConnectionInfo,
  // Without it, nobody is rung.
  lateOverlay(async () => (await import('@/calls/events/EventInfo')).EventInfo),
  hidden(async () => (await import('@/accounts/mobile')).VerifyMobileOtpModal),
  hidden(async () => (await import('../menus/SkipLoginPopup')).SkipLoginPopup),
  hidden(async () => (await import('@/accounts/mobile')).MobileNumberPrompt),
  hidden(async () => (await import('@/calls')).CallContainer),
  hidden(async () => (await import('@/calls')).CallNotRespondingModal),
  hidden(async () => (await import('@/location/device/TurnOnGPSModal')).TurnOnGPSModal),
  hidden(async () => (await import('@/calls')).RingingCall),
  hidden(async () => (await import('@/payments/notes/PaymentWatch')).PaymentWatch),
  SignOutLoader,
];
