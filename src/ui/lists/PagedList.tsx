import { useMemo, type ReactElement } from 'react';
import { FlatList, StyleSheet, type FlatListProps, type ListRenderItem } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { RefreshControl } from '@/platform/scrolling/RefreshControl';
import { scrollFrame } from '@/platform/scrolling/scrollFrame';
import { Utils } from '@/services/utils';
import type { ListView } from '@/state/requests';
import type { AppDispatch, AppThunk } from '@/state/store';
import { CustomLoader } from '@/ui/alerts';
import { Colors } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { WSpinner, WView } from '@/ui/widgets';

import { nextPage } from './nextPage';

/** What `pagedList` makes. */
interface Source<Row, Args extends unknown[]> {
  view: (state: object) => ListView<Row>;
  refresh: (...args: Args) => AppThunk<Promise<unknown>>;
  loadMore: () => AppThunk<Promise<unknown>>;
}

interface PagedListProps<Row, Args extends unknown[]> extends Omit<FlatListProps<Row>, 'data'> {
  source: Source<Row, Args>;
  /** What the source's `load` was called with. */
  args?: NoInfer<Args>;
  /** Stands in for the rows once the server said that there are none. */
  empty?: ReactElement;
  /** Reads what else the screen shows when the person pulls the list down. */
  onRefresh?: () => void;
  ListFooterComponent?: ReactElement | null;
}

type WithArgs<Args extends unknown[]> = [] extends Args ? unknown : { args: Args };

const keyOf = (row: { _id?: string; id?: string }, index: number) =>
  row._id ?? row.id ?? String(index);

/** Draws a row once, however often the list looks at it while others join. */
function drawOnce<Row extends object>(renderItem: ListRenderItem<Row>): ListRenderItem<Row> {
  const drawn = new WeakMap<Row, ReturnType<typeof renderItem>>();
  return (info) => {
    if (!drawn.has(info.item)) drawn.set(info.item, renderItem(info));
    return drawn.get(info.item) ?? null;
  };
}

/**
 * The rows of a `pagedList`, which its screen loads when it opens: pulled down they are asked for
 * anew, scrolled to their end they go on. It takes the props of a `FlatList` besides.
 */
export function PagedList<Row extends object, Args extends unknown[]>(
  props: PagedListProps<Row, Args> & WithArgs<Args>,
) {
  const {
    source,
    args,
    empty,
    onRefresh,
    ListFooterComponent,
    style,
    contentContainerStyle,
    ...list
  } = props;
  const dispatch = useDispatch<AppDispatch>();
  const view = useSelector(source.view);
  const { rows, isLoading, isLoadingMore, isRefreshing } = view;
  const paging = useMemo(
    () => nextPage(() => void dispatch(source.loadMore())),
    [dispatch, source],
  );
  // The props are new when the screen is drawn anew, which may change what its rows say.
  const renderRow = useMemo(() => props.renderItem && drawOnce(props.renderItem), [props]);
  const isFirstLoad = isLoading && !rows.length;
  const refresh = () => {
    void dispatch(source.refresh(...((args ?? []) as Args)));
    onRefresh?.();
  };

  const standIn = () => {
    if (isFirstLoad) return <CustomLoader />;
    if (view.hasFailed) return <Failure what="The list" onRetry={refresh} />;
    return view.isEmpty ? empty : undefined;
  };

  return (
    <FlatList
      data={rows}
      keyExtractor={keyOf}
      // More rows at once would hold up the finger that scrolls.
      initialNumToRender={4}
      maxToRenderPerBatch={1}
      updateCellsBatchingPeriod={16}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      refreshControl={
        <RefreshControl
          refreshing={isRefreshing && !isFirstLoad}
          onRefresh={refresh}
          colors={[Colors.primary]}
          tintColor={Colors.primary}
        />
      }
      ListEmptyComponent={standIn()}
      ListFooterComponent={
        <>
          {isLoadingMore && (
            <WView dial={5} style={styles.more}>
              <WSpinner color={Colors.primary} />
            </WView>
          )}
          {ListFooterComponent}
        </>
      }
      style={[scrollFrame.view, style]}
      contentContainerStyle={[styles.content, scrollFrame.content, contentContainerStyle]}
      {...list}
      {...paging}
      renderItem={renderRow}
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  more: { padding: Utils.scaleSize(15) },
});
