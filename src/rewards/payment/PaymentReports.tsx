import { useEffect } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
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

/** Reports the payments that the app closed upon, once somebody is signed in. It draws nothing. */
export const PaymentReports = connector(function PaymentReports(
  props: ConnectedProps<typeof connector>,
) {
  const { isOnline, isSignedIn, reportEarlierPayments: report } = props;
  useEffect(() => {
    if (isOnline && isSignedIn) void report();
  }, [isOnline, isSignedIn, report]);
  return null;
});
