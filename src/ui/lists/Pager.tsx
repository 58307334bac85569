/*
 * Draws a horizontal list of pages and a row of dots under it. When the list reports a page in
 * view, its index goes into `shown`, the dots take their colours from that, and `onTurn` is
 * called. The list itself is the one source of the index, so the dots follow a swipe and can't
 * start one: they let touches through.
 */
import { useCallback, useState, type ReactElement } from 'react';
import {
  FlatList,
  StyleSheet,
  useWindowDimensions,
  type ColorValue,
  type StyleProp,
  type ViewStyle,
  type ViewToken,
} from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { circle, WRow, WView } from '@/ui/widgets';

interface PagerProps<Item> {
  items: readonly Item[];
  /**
   * Must draw exactly `width` wide, since `getItemLayout` reckons with pages of that size: in a
   * window 400 wide, index 2 starts at 800.
   */
  renderPage: (item: Item, width: number) => ReactElement;
  onTurn?: () => void;
  dotColor?: ColorValue;
  shownDotColor?: ColorValue;
  dotsStyle?: StyleProp<ViewStyle>;
}

/** Pages as wide as the window, to swipe between. A dot for each tells which one is shown. */
export function Pager<Item>({
  items,
  renderPage,
  onTurn,
  dotColor = Colors.purpleBorder,
  shownDotColor = Colors.primary,
  dotsStyle,
}: PagerProps<Item>) {
  const { width } = useWindowDimensions();
  const [shown, setShown] = useState(0);

  // Changes only with `onTurn`, so the redraw that moves the dot hands the list the same function
  // again.
  const onViewableItemsChanged = useCallback(
    ({ viewableItems: [first] }: { viewableItems: ViewToken<Item>[] }) => {
      // Between two pages none may be in view enough; the dot then stays where it was.
      if (typeof first?.index !== 'number') return;
      setShown(first.index);
      onTurn?.();
    },
    [onTurn],
  );

  return (
    <>
      <FlatList
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        data={items}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => renderPage(item, width)}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        onViewableItemsChanged={onViewableItemsChanged}
        viewabilityConfig={VIEWABLE}
      />
      <WRow dial={5} pointerEvents="none" style={[styles.dots, dotsStyle]}>
        {items.map((_, index) => (
          <WView
            key={index}
            style={[styles.dot, { backgroundColor: index === shown ? shownDotColor : dotColor }]}
          />
        ))}
      </WRow>
    </>
  );
}

/**
 * Two neighbours share the window's width, so no more than one can reach 60%: at 55 to 45 neither
 * does. It stands outside the component because a `FlatList` refuses another config once it is
 * mounted.
 */
const VIEWABLE = { itemVisiblePercentThreshold: 60 };

const styles = StyleSheet.create({
  dots: { gap: Utils.scaleSize(6), marginTop: Utils.scaleSize(8) },
  dot: circle(7),
});
