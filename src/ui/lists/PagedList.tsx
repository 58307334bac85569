import { memo, useDeferredValue, useMemo, type ReactElement } from 'react';
import { StyleSheet, type FlatListProps } from 'react-native';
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
import { RowList } from './RowList';

/** What `pagedList` makes. */
interface Source<Row, Args extends unknown[]> {
  view: (state: object, ...args: Args | []) => ListView<Row>;
  refresh: (...args: Args) => AppThunk<Promise<unknown>>;
  loadMore: () => AppThunk<Promise<unknown>>;
}

interface PagedListProps<Row, Args extends unknown[]> extends Omit<
  FlatListProps<Row>,
  'data' | 'extraData'
> {
  extraData?: unknown;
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

type Props<Row, Args extends unknown[]> = PagedListProps<Row, Args> & WithArgs<Args>;

interface DrawnProps<Row> {
  view: ListView<Row>;
  isRefreshing: boolean;
}

/** What the list shows. Nothing in it is drawn again while its inputs stay the same. */
const DrawnList = memo(function DrawnList<Row extends object, Args extends unknown[]>(
  props: Props<Row, Args> & DrawnProps<Row>,
) {
  const {
    source,
    view,
    isRefreshing,
    args,
    empty,
    onRefresh,
    ListFooterComponent,
    style,
    contentContainerStyle,
    ...list
  } = props;
  const { rows, isLoading, isLoadingMore } = view;
  const dispatch = useDispatch<AppDispatch>();
  const paging = useMemo(() => nextPage(() => dispatch(source.loadMore())), [dispatch, source]);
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
    <RowList
      data={rows}
      keyExtractor={keyOf}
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
    />
  );
}) as <Row extends object, Args extends unknown[]>(
  props: Props<Row, Args> & DrawnProps<Row>,
) => ReactElement;

/**
 * The rows of a `pagedList`, which its screen loads when it opens: pulled down they are asked for
 * anew, scrolled to their end they go on. It takes the props of a `FlatList` besides.
 */
export function PagedList<Row extends object, Args extends unknown[]>(props: Props<Row, Args>) {
  const { source } = props;
  const args: Args | [] = props.args ?? [];
  const view = useSelector((state: object) => source.view(state, ...args));
  // What has come is drawn bit by bit, so that the page stays smooth meanwhile. A list that is pulled
  // down needs its answer at once.
  const drawn = useDeferredValue(view);
  // Another list's rows are not for this one's `renderItem`.
  const isSameList = useDeferredValue(source) === source;
  return <DrawnList {...props} view={isSameList ? drawn : view} isRefreshing={view.isRefreshing} />;
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  more: { padding: Utils.scaleSize(15) },
});
