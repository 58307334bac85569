import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardScroll } from '@/platform/window/keyboardScroll';
import { AppConstants } from '@/state/constants';
import { editProfileSlice } from '@/state/slices';
import { StatusAlert } from '@/state/statuses';
import { CustomAlert } from '@/ui/alerts';
import { Colors, Strings } from '@/ui/assets';
import { HeaderStrip } from '@/ui/pages';
import { WView, type HeaderProps } from '@/ui/widgets';

/** The frame around a profile form: its app bar above, and what went wrong in an alert. */
export const ProfilePage = ({ children, ...bar }: HeaderProps & { children: ReactNode }) => (
  <WView flex backgroundColor={Colors.white}>
    <HeaderStrip
      HeaderTitle={Strings.profileHeader}
      backgroundColor={Colors.buyerAppPrimary}
      {...bar}
    />
    <KeyboardScroll
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.column}
    >
      {children}
    </KeyboardScroll>
    <StatusAlert
      slice={editProfileSlice}
      field={AppConstants.EDIT_PROFILE_REQUEST_STATUS}
      show={CustomAlert}
    />
  </WView>
);

const styles = StyleSheet.create({ column: { width: '90%', alignSelf: 'center' } });
