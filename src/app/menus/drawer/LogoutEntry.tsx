import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { AppConstants } from '@/state/constants';
import type { AppDispatch } from '@/state/store';
import { CustomAlert } from '@/ui/alerts';
import { Images, Strings } from '@/ui/assets';

import { logout } from '../../session/SessionActions';
import { MenuRow } from './MenuEntries';

/** Signs out once the person has confirmed it. */
export function LogoutEntry() {
  const [isAsking, setAsking] = useState(false);
  const dispatch = useDispatch<AppDispatch>();
  const signOut = () => {
    setAsking(false);
    void dispatch(logout(true));
  };
  return (
    <>
      <MenuRow
        title={Strings.logoutHeader}
        icon={Images.LogoutIcon}
        onPress={() => setAsking(true)}
      />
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
}
