/*
 * Lays out rows as cards in equal columns under a given head, with pull to refresh. It works for
 * any kind of row, since the caller supplies the cards, the keys and the height. When there are no
 * rows, the outcome of the last load decides between a loader, a failure with a retry and a text.
 */
import { useCallback, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { AppConstants } from '@/model/constants';
import { RefreshControl } from '@/platform/scrolling/RefreshControl';
import { Utils } from '@/services/utils';
import type { Outcome } from '@/state/requests';
import { CustomLoader } from '@/ui/alerts';
import { Colors } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { RowList } from '@/ui/lists';
import { WText, WView } from '@/ui/widgets';

interface ProfileGridProps<Row> {
  rows: Row[];
  columns: number;
  /**
   * Height of one cell, its padding included.
   */
  height: number;
  /**
   * Where this gives undefined, the row's index becomes the key.
   */
  keyOf: (row: Row) => string | undefined;
  /** The cards are drawn again when this is another function. */
  renderCard: (row: Row) => ReactElement;
  /** How the last load ended, once it has. */
  outcome: Outcome | undefined;
  emptyText: string;
  head: ReactElement;
  isRefreshing: boolean;
  onRefresh: () => void;
}

/** Cards in columns below the head of a person's page. */
export function ProfileGrid<Row extends object>({
  rows,
  columns,
  height,
  outcome,
  renderCard,
  ...props
}: ProfileGridProps<Row>) {
  // The cells share the width evenly: 3 columns give about 33.3% each and 2 give 50%. The function
  // stays the same between renders as long as its inputs do, so callers should pass a `renderCard`
  // that isn't created anew in each render.
  const renderItem = useCallback(
    ({ item }: { item: Row }) => (
      <WView style={[styles.cell, { width: `${100 / columns}%`, height }]}>
        {renderCard(item)}
      </WView>
    ),
    [columns, height, renderCard],
  );
  // Seen in place of the cards while the list is empty. Rows that are already there stay visible
  // while loading or after a failure.
  const standIn = () => {
    // No outcome means that the load hasn't ended, so it is too early to call the list empty.
    if (!outcome) return <CustomLoader />;
    // The retry is the same refresh as the pull, so it loads the whole page again and not this
    // list alone.
    if (outcome === AppConstants.ERROR)
      return <Failure what="The list" onRetry={props.onRefresh} />;
    return (
      <WText type="label" center>
        {props.emptyText}
      </WText>
    );
  };
  return (
    <RowList
      // A list can't change its columns.
      key={columns}
      data={rows}
      numColumns={columns}
      keyExtractor={(row, index) => props.keyOf(row) ?? String(index)}
      renderItem={renderItem}
      ListHeaderComponent={props.head}
      ListEmptyComponent={
        <WView dial={5} style={styles.standIn}>
          {standIn()}
        </WView>
      }
      refreshControl={
        <RefreshControl
          refreshing={props.isRefreshing}
          onRefresh={props.onRefresh}
          colors={[Colors.primary]}
          tintColor={Colors.primary}
        />
      }
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * `flexGrow` lets short content fill the height of the list, and `standIn` reserves room so that
 * the loader and the texts aren't squeezed under the head.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: Utils.scaleSize(30) },
  cell: { padding: Utils.scaleSize(4) },
  standIn: { minHeight: Utils.scaleSize(160) },
});
