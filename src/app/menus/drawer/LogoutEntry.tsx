/*
 * Shows the logout row and the question that follows it. A press only logs an event and opens the
 * alert; signing out happens when the person proceeds.
 */
import { useState } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, type AnalyticsName } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { UserRole } from '@/model/records/accounts';
import { logout } from '@/session/signOut';
import { signedIn } from '@/state/signedIn';
import type { RootState } from '@/state/store';
import { CustomAlert } from '@/ui/alerts/CustomAlert';
import { Images, Strings } from '@/ui/assets';

import { MenuRow } from './MenuEntries';

/**
 * Partial on purpose of its type: a role that is not listed, such as agent or semivendor, logs
 * nothing on confirmation.
 */
const confirmedEvents: { [Role in UserRole]?: AnalyticsName } = {
  user: 'side_menu_log_out',
  vendor: 'side_menu_1_log_out',
  influencer: 'side_menu_2_log_out',
};

const connector = connect((state: RootState) => ({ role: signedIn(state).role }), {
  firebaseAnalyticsAction,
  logout,
});

/** Signs out once the person has confirmed it. */
export const LogoutEntry = connector(function LogoutEntry(props: ConnectedProps<typeof connector>) {
  const [isAsking, setAsking] = useState(false);
  // Logged for each role alike, even if the person then declines.
  const ask = () => {
    props.firebaseAnalyticsAction('side_menu_2_log_out');
    setAsking(true);
  };
  const signOut = () => {
    // A vendor yields side_menu_1_log_out; a missing or unlisted role yields a falsy value and
    // skips the log.
    const event = props.role && confirmedEvents[props.role];
    if (event) props.firebaseAnalyticsAction(event);
    setAsking(false);
    // True asks for the sign-out on the server as well. The result is not awaited.
    void props.logout(true);
  };
  return (
    <>
      <MenuRow title={Strings.logoutHeader} icon={Images.LogoutIcon} onPress={ask} />
      <CustomAlert
        isModalVisible={isAsking}
        isLogoutAlert
        title="LOG OUT OF TOVI?"
        proceedText={AppConstants.LOGOUT}
        onPressProceed={signOut}
        OnPressDiscard={() => setAsking(false)}
      />
    </>
  );
});
