import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/state/constants';
import { userSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';

import { LogoutEntry } from './LogoutEntry';
import { SupportBar } from './SupportBar';

const connector = connect((state: RootState) => ({
  user_name: userSlice.read(state)[AppConstants.USER_DATA]?.name,
}));

export const UserDrawer = connector(function UserDrawer({
  user_name = '',
}: ConnectedProps<typeof connector>) {
  return (
    <>
      <LogoutEntry />
      <SupportBar sender={`Buyer ${user_name}`} callColor={Colors.buyerAppPrimary} />
    </>
  );
});
