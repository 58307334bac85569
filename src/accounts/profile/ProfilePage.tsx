import { StyleSheet } from 'react-native';

import { AppConstants } from '@/model/constants';
import { editProfileSlice } from '@/state/slices';
import { StatusAlert } from '@/ui/alerts';
import { Colors, Strings } from '@/ui/assets';
import { FormScroll } from '@/ui/forms';
import { Page, type PageProps } from '@/ui/pages';

/** The frame around a profile form: its app bar above, and what went wrong in an alert. */
export const ProfilePage = ({ children, ...page }: PageProps) => (
  <Page title={Strings.profileHeader} color={Colors.buyerAppPrimary} {...page}>
    <FormScroll contentContainerStyle={styles.column}>{children}</FormScroll>
    <StatusAlert slice={editProfileSlice} field={AppConstants.EDIT_PROFILE_REQUEST_STATUS} />
  </Page>
);

const styles = StyleSheet.create({ column: { marginHorizontal: '5%' } });
