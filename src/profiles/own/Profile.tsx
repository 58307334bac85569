/*
 * Shows the signed-in user's card with a menu, or a prompt to log in if there is no token. On
 * focus it loads the profile, the videos and the saved events through the thunks of
 * MyProfileActions, whose replies land in the own-profile slice and come back as props. A pull
 * repeats the same load under another flag. Editing starts from the record on show, which is
 * copied into the form before the edit page opens.
 */
import { isEmptyObject } from 'es-toolkit/predicate/isEmptyObject';
import { Component } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { RefreshControl } from '@/platform/scrolling/RefreshControl';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { refreshProfileForm } from '@/session/signIn/fillProfileForm';
import { logout } from '@/session/signOut';
import { signedIn } from '@/state/signedIn';
import { myProfileSlice, updateMyProfileScreenUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { StatusAlert } from '@/ui/alerts';
import { Colors, Strings } from '@/ui/assets';
import { ListComponent, UserCard } from '@/ui/cards';
import { Page } from '@/ui/pages';
import { WSpinner, WView } from '@/ui/widgets';

import { OptionsBox } from '../OptionsBox';
import { cardOf } from '../profileFacts';
import {
  clearProfile,
  getProfileVideos,
  getUpcomingEventVideos,
  getUserDetail,
} from './MyProfileActions';

const connector = connect(
  (state: RootState) => {
    const own = myProfileSlice.read(state);
    return {
      user: signedIn(state),
      profile: own[AppConstants.MY_PROFILE_DATA],
      isLoading: own[AppConstants.MY_PROFILE_SCREEN_LOADING],
      isRefreshing: own[AppConstants.MY_PROFILE_PULL_TO_REFRESH],
    };
  },
  {
    clearProfile,
    firebaseAnalyticsAction,
    getProfileVideos,
    getUpcomingEventVideos,
    getUserDetail,
    logout,
    refreshProfileForm,
    updateMyProfileScreenUIConstraints,
  },
);

interface State {
  isMenuOpen: boolean;
}

/** The signed-in user's own page. */
class ProfileView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'Profile'>,
  State
> {
  override state: State = { isMenuOpen: false };

  /** Until the server has said more, what is known since signing in. */
  get record() {
    // The profile is an empty object until its reply arrives and again after `clearProfile`, and
    // then the sign-in record stands in. After that the sign-in country code fills a gap: with
    // '+91' there and no such key in the profile, the result has '+91'; a code in the profile
    // wins, as it is spread later.
    const { user, profile } = this.props;
    return isEmptyObject(profile) ? user : { countryCode: user.countryCode, ...profile };
  }

  /**
   * Returns the cleanup that belongs to the load. A guest loads nothing and so has nothing to
   * clean up.
   */
  init = () => {
    if (!this.props.user.token) return undefined;
    this.load();
    return () => this.props.clearProfile();
  };

  /** Nothing here shows the videos and the events, or waits for them. */
  load() {
    void this.props.getUpcomingEventVideos();
    void this.props.getUserDetail();
    void this.props.getProfileVideos();
  }

  refresh = () => {
    // This has to come before `load`, because `getUserDetail` reads the pull flag as soon as it is
    // dispatched. Set later, the page's spinner would replace the card during a pull. The videos
    // are emptied at once, but the profile isn't, so the card stays visible while the reply is
    // awaited.
    this.props.updateMyProfileScreenUIConstraints({
      [AppConstants.MY_PROFILE_PULL_TO_REFRESH]: true,
      [AppConstants.MY_PROFILE_VIDEOS]: [],
    });
    this.load();
  };

  onEditProfile = () => {
    this.props.firebaseAnalyticsAction('My_profile_edit', 'myProfile');
    // The form is filled before the page changes. `record` serves even if the profile hasn't
    // arrived, since it falls back to the sign-in data.
    this.props.refreshProfileForm(this.record);
    this.props.navigation.navigate('EditProfile');
  };

  /**
   * Works from the previous state, so that two calls in one batch undo each other instead of both
   * reading the same old value. It also serves as the menu's `onClose`.
   */
  toggleMenu = () => this.setState(({ isMenuOpen }) => ({ isMenuOpen: !isMenuOpen }));

  /**
   * Relies on the menu being open, as it is when its option is pressed: the toggle then shuts it,
   * and it isn't still open on the way back.
   */
  openBlockedUsers = () => {
    this.props.firebaseAnalyticsAction('my_profile_blocked_users');
    this.toggleMenu();
    this.props.navigation.navigate('BlockedUserList');
  };

  renderGuest() {
    return (
      <ListComponent
        label={AppConstants.LOGIN_TO_CONTINUE}
        ButtonText={AppConstants.LOGIN}
        onPress={() => void this.props.logout()}
      />
    );
  }

  /**
   * The spinner takes the place of the card alone, inside the scroll view, so the list can still
   * be pulled. The menu lies outside the scroll view and doesn't move with it.
   */
  renderAccount() {
    const { navigation, isLoading, isRefreshing } = this.props;
    return (
      <WView flex>
        <ScrollView
          refreshControl={
            <RefreshControl
              refreshing={isRefreshing}
              onRefresh={this.refresh}
              colors={[Colors.primary]}
              tintColor={Colors.primary}
            />
          }
        >
          {isLoading ? (
            <WView dial={5} style={styles.loading}>
              <WSpinner size="large" color={Colors.primary} />
            </WView>
          ) : (
            <UserCard
              {...cardOf(this.record)}
              onEdit={this.onEditProfile}
              navigation={navigation}
            />
          )}
        </ScrollView>
        <OptionsBox
          isOpen={this.state.isMenuOpen}
          options={[{ label: Strings.blocked_users, onPress: this.openBlockedUsers }]}
          onClose={this.toggleMenu}
        />
      </WView>
    );
  }

  override render() {
    // The token decides on the body and the header together. A guest gets no menu handler, because
    // the menu itself is rendered by `renderAccount` only.
    const isSignedIn = Boolean(this.props.user.token);
    return (
      <Page
        title={Strings.profileHeader}
        color={Colors.buyerAppPrimary}
        hasMenu
        onFocus={this.init}
        showOptionIcon={isSignedIn}
        onPressHeaderRight={isSignedIn ? this.toggleMenu : undefined}
      >
        {isSignedIn ? this.renderAccount() : this.renderGuest()}
        <StatusAlert slice={myProfileSlice} field={AppConstants.MY_PROFILE_SCREEN_REQUEST_STATUS} />
      </Page>
    );
  }
}

export const Profile = connector(ProfileView);

const styles = StyleSheet.create({
  loading: { height: Utils.scaleSize(110) },
});
