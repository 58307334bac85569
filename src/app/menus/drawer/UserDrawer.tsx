/*
 * Shows a signed-in account outside the seller side its logout row and the support bar, with the
 * name from the store.
 */
import { connect, type ConnectedProps } from 'react-redux';

import { signedIn } from '@/state/signedIn';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';

import { LogoutEntry } from './LogoutEntry';
import { SupportBar } from './SupportBar';

const connector = connect((state: RootState) => ({ name: signedIn(state).name }));

/**
 * The default keeps the word "undefined" out of the support message.
 */
export const UserDrawer = connector(function UserDrawer({
  name = '',
}: ConnectedProps<typeof connector>) {
  return (
    <>
      <LogoutEntry />
      <SupportBar sender={`Buyer ${name}`} callColor={Colors.buyerAppPrimary} />
    </>
  );
});
