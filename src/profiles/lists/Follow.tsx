/*
 * Shows the followers and the followings of one account on two tabs, with a search on the active
 * one. The route decides whose lists they are and which tab opens first. On focus both lists are
 * loaded into the store, from which the PagedList of the active tab shows its source; typing then
 * reloads just the active list with the text. Switching tabs or clearing the field loads both
 * lists again without a text, and leaving empties them.
 */
import { debounce } from 'es-toolkit/function/debounce';
import { Component } from 'react';
import { Keyboard, StyleSheet, type ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { FollowRecord } from '@/model/records/profiles';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { EnvironmentConfig } from '@/services/config';
import { signedIn } from '@/state/signedIn';
import { myProfileSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { StatusAlert } from '@/ui/alerts';
import { FollowList, ListComponent } from '@/ui/cards';
import { SearchInput } from '@/ui/forms';
import { Line, PagedList } from '@/ui/lists';
import { Page } from '@/ui/pages';
import { Tabs } from '@/ui/widgets';

import { FollowListBtn } from '../follow';
import { getUserDetail } from '../own/MyProfileActions';
import { followers, followings } from './followLists';

const connector = connect((state: RootState) => ({ ownId: signedIn(state).userId }), {
  clearFollowers: followers.clear,
  clearFollowings: followings.clear,
  getUserDetail,
  loadFollowers: followers.load,
  loadFollowings: followings.load,
});

const PAUSE = 500;

const tabs = [
  { title: 'FOLLOWERS', line: 75, source: followers, placeholder: 'Search Followers' },
  { title: 'FOLLOWING', line: 75, source: followings, placeholder: 'Search Following' },
] as const;

interface State {
  active: 0 | 1;
  text: string;
}

/** Who follows an account, and whom it follows. */
class FollowView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'Follow'>,
  State
> {
  override state: State = {
    active: this.props.route.params?.type === 'following' ? 1 : 0,
    text: '',
  };

  /**
   * The tab is read when the pause ends, not when the key is pressed. That stays correct because
   * `showTab` cancels a waiting search through `loadLists`.
   */
  private readonly search = debounce((text: string) => {
    const { loadFollowers, loadFollowings } = this.props;
    void (this.state.active ? loadFollowings : loadFollowers)(this.userId, text);
  }, PAUSE);

  /** Nobody for the signed-in account's own lists. */
  get userId() {
    // An empty id makes the query of the lists fall back to the signed-in account, so an id in the
    // route counts only together with this screen name.
    const { screen, userId = '' } = this.props.route.params ?? {};
    return screen === 'other_user_profile' ? userId : '';
  }

  init = () => {
    this.loadLists();
    return () => {
      this.search.cancel();
      // The lists are kept in the store and not in this component, so the rows of this account
      // would otherwise still be there when another account's lists are opened.
      this.props.clearFollowers();
      this.props.clearFollowings();
      this.setState({ text: '' });
      if (this.props.ownId) void this.props.getUserDetail();
    };
  };

  loadLists = () => {
    // These loads carry no search text. A search still waiting would run after them and narrow one
    // list again while the field is empty.
    this.search.cancel();
    void this.props.loadFollowers(this.userId);
    void this.props.loadFollowings(this.userId);
  };

  showTab = (index: number) => {
    Keyboard.dismiss();
    // Any index but 1 becomes 0, which keeps `active` a valid index of `tabs`. The text is emptied
    // with it, so both lists must be loaded again: the one being left may hold search results.
    this.setState({ active: index === 1 ? 1 : 0, text: '' });
    this.loadLists();
  };

  onChangeText = (text: string) => {
    this.setState({ text });
    this.search(text);
  };

  clearSearch = () => {
    this.setState({ text: '' });
    this.loadLists();
  };

  /**
   * The person of a row is found differently on each tab: a follower is `user.userId`, a followed
   * account is the row's own `otherUserId`. `followLists` picks the ids in the same way when it
   * reports who is followed, so the two must change together.
   */
  renderUser = ({
    item: { user = {}, isFollow = false, otherUserId },
  }: ListRenderItemInfo<FollowRecord>) => (
    <FollowList
      FollowListBtn={FollowListBtn}
      profilePic={user.photo || EnvironmentConfig.dummyImgUrl}
      userName={user.userName}
      name={user.name}
      otherUserId={this.state.active ? otherUserId : user.userId}
      followStatus={isFollow}
      isShowFollowBtn={user.userId !== this.props.ownId}
    />
  );

  override render() {
    const { active, text } = this.state;
    const { title, source, placeholder } = tabs[active];
    // The list is keyed by the tab, so a switch mounts a new list instead of handing another
    // source to the old one.
    return (
      <Page title={title} onFocus={this.init}>
        <Tabs tabs={tabs} active={active} onPress={this.showTab} />
        <SearchInput
          placeholder={placeholder}
          value={text}
          onChangeText={this.onChangeText}
          onClear={this.clearSearch}
          style={styles.search}
        />
        <PagedList
          key={active}
          source={source}
          args={[this.userId]}
          renderItem={this.renderUser}
          ItemSeparatorComponent={Line}
          empty={<ListComponent label="No List Found" />}
        />
        <StatusAlert slice={myProfileSlice} field={AppConstants.MY_PROFILE_FOLLOW_REQUEST_STATUS} />
      </Page>
    );
  }
}

export const Follow = connector(FollowView);

const styles = StyleSheet.create({ search: { margin: Utils.scaleSize(14) } });
