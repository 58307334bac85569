import { useEffect } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { useInUse } from '@/platform/window/inUse';
import { repeatOnline } from '@/services/repeatOnline';
import { signedIn } from '@/state/signedIn';
import { deviceSlice } from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';

import { paymentNotes } from './paymentNotes';

/** Most often there is none, and what follows it needn't load. */
const followNoted = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (!Object.keys(await paymentNotes.read()).length) return;
  const { followPayments } = await import('./earlierPayments');
  await dispatch(followPayments());
};

const connector = connect(
  (state: RootState) => ({
    isOnline: deviceSlice.read(state)[AppConstants.DEVICE_IS_INTERNET_CONNECTED],
    account: signedIn(state)._id,
  }),
  { followNoted },
);

/** A reward whose payment nobody knows of is cancelled after half an hour. */
const REPEAT_MS = 60_000;

/**
 * Follows the payments whose outcome nobody has heard, as long as their payer uses the app. It draws
 * nothing.
 */
export const PaymentWatch = connector(function PaymentWatch(
  props: ConnectedProps<typeof connector>,
) {
  const { isOnline, account, followNoted: follow } = props;
  const isActive = useInUse() && isOnline && Boolean(account);
  useEffect(() => {
    if (!isActive) return undefined;
    const look = () => void follow().catch(() => undefined);
    look();
    return repeatOnline(REPEAT_MS, look);
  }, [account, isActive, follow]);
  return null;
});
