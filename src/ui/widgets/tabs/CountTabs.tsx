/*
 * Draws a strip of tabs that scrolls sideways, each with its title and either a count in brackets
 * or a red dot. The strip holds no state: the parent passes the active index and gets the pressed
 * index back through onPress.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';

import { WText } from '../texts/WText';
import { WTouchable } from '../buttons/WTouchable';
import { WRow, WView } from '../WView';

interface CountTab {
  /**
   * Also serves as the React key, so no two tabs of a strip may share a title.
   */
  title: string;
  /** Without one a red dot stands in its place. "–" while it isn't known. */
  count?: number | '–';
}

interface CountTabsProps {
  tabs: readonly CountTab[];
  /**
   * An index outside the list leaves every tab unselected.
   */
  active: number;
  onPress: (index: number) => void;
}

/** Switches between lists and tells how much each holds. More tabs than fit can be pulled into view. */
export const CountTabs = ({ tabs, active, onPress }: CountTabsProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    accessibilityRole="tablist"
    style={styles.strip}
    contentContainerStyle={styles.tabs}
  >
    {tabs.map(({ title, count }, index) => {
      // Pressing the active tab reports its index again, so onPress has to bear repeats.
      const isActive = index === active;
      const color = isActive ? Colors.primary : Colors.gray;
      // The count is compared with undefined and not tested for truth, so a list with 0 entries
      // shows "(0)" and no dot.
      return (
        <WTouchable
          key={title}
          dial={5}
          accessibilityRole="tab"
          selected={isActive}
          onPress={() => onPress(index)}
          style={[styles.tab, isActive && styles.active]}
        >
          <WRow dial={5} style={styles.title}>
            <WText type="label" color={color}>
              {title}
            </WText>
            {count === undefined && <WView style={styles.dot} />}
          </WRow>
          {count !== undefined && (
            <WText type="tag" color={color}>
              ({count})
            </WText>
          )}
        </WTouchable>
      );
    })}
  </ScrollView>
);

/**
 * The strip must not grow, or the ScrollView would take up free height of the page, while its
 * content does grow, so that a few tabs fill the whole width. Every tab has the 3 point border,
 * transparent unless active, so that a title doesn't move when its tab is chosen.
 */
const styles = StyleSheet.create({
  strip: {
    flexGrow: 0,
    flexShrink: 0,
    borderBottomWidth: 1,
    borderColor: Colors.purpleLightBorder,
  },
  tabs: { flexGrow: 1 },
  tab: {
    flexGrow: 1,
    paddingHorizontal: Utils.scaleSize(8),
    minWidth: Utils.scaleSize(56),
    minHeight: 52,
    borderBottomWidth: 3,
    borderColor: Colors.transparent,
  },
  active: { borderColor: Colors.green },
  title: { gap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.red },
});
