/*
 * Draws one tab of equal width for each step, with an optional icon above the title. Which step is
 * active and which ones can be pressed is decided by the parent, and a press only reports the
 * index.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';

import { WText } from '../texts/WText';
import { WTouchable } from '../buttons/WTouchable';
import { WRow } from '../WView';

interface StepTabsProps {
  /**
   * Titles double as React keys and as names for screen readers, so they must differ from each
   * other.
   */
  steps: readonly { title: string; icon?: ReactElement }[];
  active: number;
  /**
   * Asked for every step at each drawing, so it should be quick and free of side effects. A step
   * for which it gives false is disabled.
   */
  isOpen: (index: number) => boolean;
  onPress: (index: number) => void;
}

/** Shows how far a form of several steps is, and leads to those that are open. */
export const StepTabs = ({ steps, active, isOpen, onPress }: StepTabsProps) => (
  <WRow accessibilityRole="tablist" style={styles.tabs}>
    {steps.map(({ title, icon }, index) => {
      // Being active doesn't open a step: the active tab is disabled too if isOpen denies its
      // index.
      const isActive = index === active;
      return (
        <WTouchable
          key={title}
          flex
          dial={5}
          accessibilityRole="tab"
          accessibilityLabel={title}
          selected={isActive}
          disabled={!isOpen(index)}
          onPress={() => onPress(index)}
          style={[styles.tab, isActive && styles.active]}
        >
          {icon}
          <WText type="label" center lines={2} color={isActive ? Colors.primary : Colors.gray}>
            {title}
          </WText>
        </WTouchable>
      );
    })}
  </WRow>
);

/**
 * The transparent border holds the place of the green one, so that the content stays put when the
 * active step changes.
 */
const styles = StyleSheet.create({
  tabs: {
    paddingHorizontal: Utils.scaleSize(8),
    borderBottomWidth: 1,
    borderColor: Colors.lighterGray,
    backgroundColor: Colors.white,
  },
  tab: {
    gap: 4,
    minHeight: 48,
    paddingVertical: Utils.scaleSize(8),
    borderBottomWidth: 3,
    borderColor: Colors.transparent,
  },
  active: { borderColor: Colors.green },
});
