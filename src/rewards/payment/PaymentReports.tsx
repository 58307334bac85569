import { useEffect } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { useInUse } from '@/platform/window/inUse';
import { repeatOnline } from '@/services/repeatOnline';
import { signedIn } from '@/state/signedIn';
import { deviceSlice } from '@/state/slices';
import type { RootState } from '@/state/store';

import { reportEarlierPayments } from './reportPayment';

const connector = connect(
  (state: RootState) => ({
    isOnline: deviceSlice.read(state)[AppConstants.DEVICE_IS_INTERNET_CONNECTED],
    isSignedIn: Boolean(signedIn(state).token),
  }),
  { reportEarlierPayments },
);

/** An order whose payment nobody knows of is cancelled after half an hour. */
const REPEAT_MS = 60_000;

/**
 * Reports the payments that the server doesn't know of, as long as somebody is signed in and uses the
 * app. It draws nothing.
 */
export const PaymentReports = connector(function PaymentReports(
  props: ConnectedProps<typeof connector>,
) {
  const { isOnline, isSignedIn, reportEarlierPayments: report } = props;
  const isActive = useInUse() && isOnline && isSignedIn;
  useEffect(() => {
    if (!isActive) return undefined;
    void report();
    return repeatOnline(REPEAT_MS, () => void report());
  }, [isActive, report]);
  return null;
});
