/*
 * Draws one entry of the rail, an icon with an optional count below it, and reads both out as a
 * single label.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { Helper } from '@/services/helper';
import { Utils } from '@/services/utils';
import { Colors, textSize } from '@/ui/assets';
import { WText, WTouchable } from '@/ui/widgets';

interface RailButtonProps {
  icon: ReactElement;
  label: string;
  count?: number;
  selected?: boolean;
  /** Without one, the count is there to be read only. */
  onPress?: () => void;
}

export function RailButton({ icon, label, count, selected, onPress }: RailButtonProps) {
  // Only a missing count is left out; a count of 0 is still converted. Without a count the label
  // would end in a space, which trim removes, so "Share " becomes "Share".
  const shown = count === undefined ? '' : Helper.convertCounts(count);
  return (
    <WTouchable
      dial={5}
      disabled={!onPress}
      onPress={onPress}
      selected={selected}
      accessibilityRole={onPress ? 'button' : 'text'}
      accessibilityLabel={`${label} ${shown}`.trim()}
      style={styles.button}
    >
      {icon}
      {shown !== '' && (
        <WText type="name" fontSize={textSize(9)} color={Colors.white}>
          {shown}
        </WText>
      )}
    </WTouchable>
  );
}

/**
 * The 44 is not scaled, so the area to press keeps that height on small screens.
 */
const styles = StyleSheet.create({ button: { minHeight: 44, gap: Utils.scaleSize(2) } });
