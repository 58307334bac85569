/*
 * Shows a popup whose visibility is held in the store, so other screens can raise it by setting a
 * flag. Both answers clear the flags: signing in also runs the sign-out, and staying a guest may
 * lead to the home tab. The back action counts as staying a guest.
 */
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { onNavigate } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { logout } from '@/session/signOut';
import { skipLoginSlice, updateSkipLoginUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { AlertLayer } from '@/ui/alerts/AlertLayer';
import { Colors, Images, Strings } from '@/ui/assets';
import { WButton, WText, WTouchable, WView } from '@/ui/widgets';

/**
 * Binding `logout` here makes `props.logout()` dispatch it; called by itself it would do nothing
 * but return a function.
 */
const connector = connect(
  (state: RootState) => {
    const skipLogin = skipLoginSlice.read(state);
    return {
      isVisible: skipLogin[AppConstants.SKIP_LOGIN_IS_MODAL_VISIBLE],
      isFullVisible: skipLogin[AppConstants.SKIP_LOGIN_IS_FULL_MODAL_VISIBLE],
    };
  },
  { updateSkipLoginUIConstraints, logout },
);

/** Invites a guest to sign in, over whatever screen the guest tried to use. */
export const SkipLoginPopup = connector(function SkipLoginPopup(
  props: ConnectedProps<typeof connector>,
) {
  // Both flags are cleared together, or a leftover full flag would send the guest to the home tab
  // the next time.
  const close = () =>
    props.updateSkipLoginUIConstraints({
      [AppConstants.SKIP_LOGIN_IS_MODAL_VISIBLE]: false,
      [AppConstants.SKIP_LOGIN_IS_FULL_MODAL_VISIBLE]: false,
    });
  const signIn = () => {
    // Not awaited, so the popup closes at once, however long the sign-out takes.
    void props.logout();
    close();
  };
  const stayGuest = () => {
    close();
    // The props are those of the last render, so the flag still has its old value here although
    // `close` has just cleared it in the store.
    if (props.isFullVisible) onNavigate('HomeTab');
  };

  return (
    <AlertLayer visible={props.isVisible} label={Strings.login_signup} onBack={stayGuest}>
      <WView dial={5} style={styles.body}>
        {Images.ErrorImageIcon}
        <WText type="heading" center lines={0} accessibilityRole="header">
          {Strings.login_signup}
        </WText>
        <WButton
          label={Strings.login_signup_text}
          onPress={signIn}
          containerStyle={styles.signIn}
        />
        <WTouchable dial={5} onPress={stayGuest} style={styles.later}>
          <WText type="label" color={Colors.primary} style={styles.laterText}>
            {Strings.i_will_do_it_later}
          </WText>
        </WTouchable>
      </WView>
    </AlertLayer>
  );
});

const styles = StyleSheet.create({
  body: { gap: Utils.scaleSize(14), paddingTop: Utils.scaleSize(6) },
  signIn: {
    width: '100%',
    minHeight: 48,
    borderRadius: Utils.scaleSize(8),
    backgroundColor: Colors.primary,
  },
  later: { minHeight: 44, paddingHorizontal: Utils.scaleSize(10) },
  laterText: { textDecorationLine: 'underline' },
});
