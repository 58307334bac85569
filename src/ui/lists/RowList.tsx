import { useMemo, type ReactElement } from 'react';
import { FlatList, type FlatListProps, type ListRenderItem } from 'react-native';

import { rowByRow } from './rowByRow';

/** Draws a row once, however often the list looks at it while others join. */
function drawOnce<Row extends object>(renderItem: ListRenderItem<Row>): ListRenderItem<Row> {
  const drawn = new WeakMap<Row, ReactElement | null>();
  return (info) => {
    if (!drawn.has(info.item)) drawn.set(info.item, renderItem(info));
    return drawn.get(info.item) ?? null;
  };
}

/**
 * A `FlatList` for many rows. They are drawn again only when they change themselves, or `renderItem`
 * or `extraData` does: what else they show of their screen belongs in `extraData`.
 */
export function RowList<Row extends object>({
  renderItem,
  extraData,
  ...list
}: Omit<FlatListProps<Row>, 'extraData'> & { extraData?: unknown }) {
  const renderRow = useMemo(
    () => renderItem && drawOnce(renderItem),
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [renderItem, extraData],
  );
  return <FlatList {...rowByRow} {...list} extraData={extraData} renderItem={renderRow} />;
}
