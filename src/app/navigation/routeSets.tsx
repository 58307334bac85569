import { useEffect, type ReactNode } from 'react';

import { isReadyRef, navigationRef } from '@/services/navigation';
import { UnderCall } from '@/services/navigation/useInView';
import { useCallAbove } from '@/state/useCallAbove';

import { DrawerStack, type DrawerStackProps } from './DrawerStack';
import { RouteSet } from './RouteSet';
import { ScreenStack } from './ScreenStack';

export const RNPreLoginRoutes = () => (
  <RouteSet>
    <ScreenStack stack="preLogin" />
  </RouteSet>
);

/** For a new seller, whose shop has yet to be registered. */
export const RNSemiVendorProfileRoutes = () => (
  <RouteSet>
    <ScreenStack stack="preLogin" initial="SellerStoreInfoProfile" />
  </RouteSet>
);

/** For a buyer or buddy without a complete profile. */
export const UserInfluencerProfileRoutes = () => (
  <RouteSet>
    <ScreenStack stack="buyerProfile" initial="CreateProfile" />
  </RouteSet>
);

export const RNInternetRoutes = () => (
  <RouteSet>
    <ScreenStack stack="offline" />
  </RouteSet>
);

export const RNRoutes = () => (
  <RouteSet>
    <ScreenStack stack="onboarding" />
  </RouteSet>
);

const setReady = (isReady: boolean) => {
  isReadyRef.current = isReady;
};

const Callable = ({ children }: { children: ReactNode }) => (
  <UnderCall value={useCallAbove()}>{children}</UnderCall>
);

/** The only set that code outside the screens can steer. */
export function RNPostLoginRoutes(props: DrawerStackProps) {
  useEffect(() => () => setReady(false), []);
  return (
    <Callable>
      <RouteSet containerRef={navigationRef} onReady={() => setReady(true)}>
        <DrawerStack {...props} />
      </RouteSet>
    </Callable>
  );
}
