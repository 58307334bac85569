/*
 * Shows the accounts that the user has blocked in a searchable, paged list, with a way to unblock
 * them. Typing updates the field at once and loads matching rows through a debounced search, while
 * clearing the field loads the full list immediately. The rows live in the store behind
 * `blockedUsers`; the component itself holds the typed text and the time of the last unblocking.
 * The outcomes of loading and of unblocking are reported by one StatusAlert.
 */
import { debounce } from 'es-toolkit/function/debounce';
import { Component } from 'react';
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { BlockedUserRecord } from '@/model/records/profiles';
import { Utils } from '@/services/utils';
import { blockUserSlice } from '@/state/slices';
import { StatusAlert } from '@/ui/alerts';
import { Images } from '@/ui/assets';
import { BlockUserItem, ListComponent } from '@/ui/cards';
import { SearchInput } from '@/ui/forms';
import { Line, PagedList } from '@/ui/lists';
import { Page } from '@/ui/pages';

import { blockedUsers, UnBlockThisUser } from './blockedUsers';

const connector = connect(null, { loadUsers: blockedUsers.load, UnBlockThisUser });

const PAUSE = 500;

/** Nobody finds a person that fast who has just come under the finger. */
const TOO_SOON_MS = 300;

interface State {
  text: string;
}

/** Whom the user has blocked, and a way to end that. */
class BlockUserListView extends Component<ConnectedProps<typeof connector>, State> {
  override state: State = { text: '' };

  /**
   * Waits for 500 ms without typing, so "ann" typed quickly sends one request with the whole text
   * instead of three.
   */
  private readonly search = debounce((text: string) => this.props.loadUsers(text), PAUSE);

  /**
   * When the last unblocking finished, in milliseconds since the epoch; 0 lets the first tap
   * through.
   */
  private movedAt = 0;

  init = () => {
    this.clearSearch();
    // Drops a search that is still waiting, which would otherwise load after this cleanup has run.
    return () => this.search.cancel();
  };

  onChangeText = (text: string) => {
    this.setState({ text });
    this.search(text);
  };

  clearSearch = () => {
    // A pending search for the old text would otherwise run after the full load and narrow the
    // list again.
    this.search.cancel();
    this.setState({ text: '' });
    void this.props.loadUsers();
  };

  unblock = async (id: string) => {
    // After a successful unblocking the await below ends once the list is reloaded, so another row
    // may now lie under the finger. If that was at 10000, a tap at 10200 is ignored and one at
    // 10300 goes through.
    if (Date.now() - this.movedAt < TOO_SOON_MS) return;
    await this.props.UnBlockThisUser(id);
    this.movedAt = Date.now();
  };

  renderUser = ({ item: blocked }: ListRenderItemInfo<BlockedUserRecord>) => (
    <BlockUserItem data={blocked.user} onUnblock={() => void this.unblock(blocked.otherUserId)} />
  );

  override render() {
    return (
      <Page title="BLOCKED USERS" onFocus={this.init}>
        <PagedList
          source={blockedUsers}
          renderItem={this.renderUser}
          ItemSeparatorComponent={Line}
          ListHeaderComponent={
            <SearchInput
              placeholder="Search Users..."
              value={this.state.text}
              icon={Images.SearchGrayIcon}
              onChangeText={this.onChangeText}
              onClear={this.clearSearch}
              style={styles.search}
            />
          }
          empty={<ListComponent label="No Users Found!" />}
        />
        <StatusAlert
          slice={blockUserSlice}
          field={[
            AppConstants.BLOCK_USER_LIST_REQUEST_STATUS,
            AppConstants.BLOCK_USER_REQUEST_STATUS,
          ]}
        />
      </Page>
    );
  }
}

export const BlockUserList = connector(BlockUserListView);

const styles = StyleSheet.create({ search: { margin: Utils.scaleSize(14) } });
