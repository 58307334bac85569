/*
 * Draws a row of equally wide tabs, marks the active one and reports presses by index. It keeps no
 * state: the parent decides which tab is active and which are disabled. Titles serve as keys, so
 * they must differ from each other.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WRow, WText, WTouchable } from '@/ui/widgets';

interface CatalogTabsProps {
  tabs: readonly string[];
  active: number;
  isDisabled: (index: number) => boolean;
  onPress: (index: number) => void;
}

/** The steps of a product's form. */
export const CatalogTabs = ({ tabs, active, isDisabled, onPress }: CatalogTabsProps) => (
  <WRow accessibilityRole="tablist">
    {tabs.map((title, index) => (
      <WTouchable
        key={title}
        flex
        dial={5}
        accessibilityRole="tab"
        selected={index === active}
        disabled={isDisabled(index)}
        onPress={() => onPress(index)}
        style={[styles.tab, index === active && styles.active]}
      >
        <WText
          type="name"
          center
          lines={2}
          color={index === active ? Colors.primary : Colors.grayType4}
        >
          {title}
        </WText>
      </WTouchable>
    ))}
  </WRow>
);

/**
 * Each tab has this border, transparent unless active, so the titles don't shift when the active
 * tab changes.
 */
const LINE = Utils.scaleSizeNew(3);

const styles = StyleSheet.create({
  tab: { minHeight: 48, borderBottomWidth: LINE, borderColor: Colors.transparent },
  active: { borderColor: Colors.green },
});
