import type { ComponentType } from 'react';

import { ConnectionInfo } from '@/ui/overlays/ConnectionInfo';
import { lateOverlay } from '@/ui/overlays/lateOverlay';

import { SignOutLoader } from './SignOutLoader';

/** What stands above every screen, from bottom to top. */
export const overlays: ComponentType[] = [
  ConnectionInfo,
  lateOverlay(async () => (await import('@/calls')).EventInfo),
  lateOverlay(async () => (await import('@/accounts/mobile')).VerifyMobileOtpModal),
  lateOverlay(async () => (await import('../menus/SkipLoginPopup')).SkipLoginPopup),
  lateOverlay(async () => (await import('@/accounts/mobile')).MobileNumberPrompt),
  lateOverlay(async () => (await import('@/calls')).CallContainer),
  lateOverlay(async () => (await import('@/calls')).CallNotRespondingModal),
  lateOverlay(async () => (await import('@/location/device/TurnOnGPSModal')).TurnOnGPSModal),
  lateOverlay(async () => (await import('@/calls')).RingingCall),
  lateOverlay(async () => (await import('@/payments/notes/PaymentWatch')).PaymentWatch),
  SignOutLoader,
];
