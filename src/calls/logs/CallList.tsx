/*
 * Shows one ListView of calls in a FlatList and leaves the loading to its owner. Pulling down
 * calls onRefresh, the handlers from nextPage lead to onLoadMore, and the flags in calls decide
 * which spinner or placeholder shows.
 */
import { Component, type ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { RefreshControl } from '@/platform/RefreshControl';
import type { CallLogEntry } from '@/state/records/calls';
import type { ListView } from '@/state/requests';
import { Colors } from '@/ui/assets';
import { nextPage } from '@/ui/nextPage';
import { WSpinner } from '@/ui/widgets';

interface CallListProps {
  calls: ListView<CallLogEntry>;
  renderCall: (call: CallLogEntry) => ReactElement;
  /** Stands in for the rows when there are none. */
  empty: ReactElement;
  onRefresh: () => void;
  onLoadMore: () => void;
}

const Line = () => <View style={styles.line} />;

/** Past calls, which arrive page by page. */
export class CallList extends Component<CallListProps> {
  /**
   * Made once for each instance. The arrow reads the props when it is called, so a later
   * onLoadMore is used without new paging handlers.
   */
  private readonly paging = nextPage(() => this.props.onLoadMore());

  override render() {
    const { calls, renderCall, empty, onRefresh } = this.props;
    // The placeholder waits until a refresh is over, so it doesn't stand beside the refresh
    // spinner.
    return (
      <FlatList
        data={calls.rows}
        renderItem={({ item }) => renderCall(item)}
        ItemSeparatorComponent={Line}
        refreshControl={<RefreshControl refreshing={calls.isRefreshing} onRefresh={onRefresh} />}
        {...this.paging}
        ListEmptyComponent={calls.isEmpty && !calls.isRefreshing ? empty : undefined}
        ListFooterComponent={calls.isLoadingMore ? <WSpinner color={Colors.primary} /> : undefined}
        contentContainerStyle={styles.content}
      />
    );
  }
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: Colors.light_color },
});
