import { useEffect } from 'react';

import type { WindowMetrics } from '@/platform/window/window';
import { isReadyRef, navigationRef } from '@/services/navigation';
import { BelowCalls } from '@/ui/overlays/BelowCalls';

import { DrawerStack, type DrawerStackProps } from './DrawerStack';
import { RouteSet } from './RouteSet';
import { ScreenStack } from './ScreenStack';

/** Handed to every set of routes. No screen needs it so far. */
interface OfWindow {
  screenProps?: WindowMetrics;
}

export const RNPreLoginRoutes = (_: OfWindow) => (
  <RouteSet>
    <ScreenStack stack="preLogin" initial="SigninScreen" />
  </RouteSet>
);

/** For a new seller, whose shop has yet to be registered. */
export const RNSemiVendorProfileRoutes = (_: OfWindow) => (
  <RouteSet>
    <ScreenStack stack="preLogin" initial="SellerStoreInfoProfile" />
  </RouteSet>
);

/** For a buyer or buddy without a complete profile. */
export const UserInfluencerProfileRoutes = (_: OfWindow) => (
  <RouteSet>
    <ScreenStack stack="buyerProfile" initial="CreateProfile" />
  </RouteSet>
);

export const RNInternetRoutes = (_: OfWindow) => (
  <RouteSet>
    <ScreenStack stack="offline" initial="NoInternet" />
  </RouteSet>
);

export const RNRoutes = (_: OfWindow) => (
  <RouteSet>
    <ScreenStack stack="onboarding" initial="Onboard" />
  </RouteSet>
);

const setReady = (isReady: boolean) => {
  isReadyRef.current = isReady;
};

/** The only set that code outside the screens can steer. */
export function RNPostLoginRoutes({ screenProps: _, ...props }: DrawerStackProps & OfWindow) {
  useEffect(() => () => setReady(false), []);
  return (
    <BelowCalls>
      <RouteSet containerRef={navigationRef} onReady={() => setReady(true)}>
        <DrawerStack {...props} />
      </RouteSet>
    </BelowCalls>
  );
}
