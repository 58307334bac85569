import { StyleSheet } from 'react-native';

import { KeyboardScroll } from '@/platform/window/keyboardScroll';
import { AppConstants } from '@/state/constants';
import { editProfileSlice } from '@/state/slices';
import { StatusAlert } from '@/ui/alerts';
import { Colors, Strings } from '@/ui/assets';
import { Page, type PageProps } from '@/ui/pages';

/** The frame around a profile form: its app bar above, and what went wrong in an alert. */
export const ProfilePage = ({ children, ...page }: PageProps) => (
  <Page title={Strings.profileHeader} color={Colors.buyerAppPrimary} {...page}>
    <KeyboardScroll
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.column}
    >
      {children}
    </KeyboardScroll>
    <StatusAlert slice={editProfileSlice} field={AppConstants.EDIT_PROFILE_REQUEST_STATUS} />
  </Page>
);

const styles = StyleSheet.create({ column: { width: '90%', alignSelf: 'center' } });
