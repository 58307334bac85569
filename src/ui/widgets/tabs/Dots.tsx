/*
 * Draws a centred row of small round dots whose number follows from the width. The row keeps its
 * width while it is hidden; only the dots are left out.
 */
import { useState } from 'react';
import { Platform, StyleSheet, View, type ColorValue } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';

const [STEP, DIAMETER, GAP] = (Platform.OS === 'android' ? [6, 4, 2] : [5, 2, 1]).map(
  Utils.scaleSize,
) as [number, number, number];
const EDGE = Utils.scaleSize(2);

const upToStep = (length: number) => length + (length % STEP);

/** Dots are narrower than their step, so a line of whole steps gets more of them to fill it. */
function dotCount(length: number): number {
  // Were the scaled sizes 5, 2 and 1, a length of 50 would make 10 steps and a rest of 50 - 9 * 4
  // = 14, which brings the count to 13.6, rounded up to 14 dots.
  const count = length / STEP;
  const rest = length - (count - 1) * (DIAMETER + 2 * GAP);
  const isShort = Number.isInteger(count) && count > 1 && rest > 0;
  return Math.ceil(isShort ? count + upToStep(rest) / STEP : count);
}

interface DotsProps {
  width: number;
  isShow?: boolean;
  dotsColor?: ColorValue;
}

/** A dotted line under the active tab. */
export function Dots({ width, isShow = false, dotsColor = Colors.primary }: DotsProps) {
  const length = upToStep(width);
  // Counted once, at mounting: a later width changes the line but not the number of dots.
  const [count] = useState(() => dotCount(length));
  return (
    <View style={[styles.line, { width: length + EDGE }]}>
      {isShow &&
        Array.from({ length: count }, (_, index) => (
          <View key={index} style={[styles.dot, { backgroundColor: dotsColor }]} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'center', paddingHorizontal: EDGE },
  dot: { width: DIAMETER, height: DIAMETER, borderRadius: DIAMETER / 2, marginHorizontal: GAP },
});
