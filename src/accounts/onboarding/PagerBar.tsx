/*
 * Draws the bar with Skip, a dot for each page and Next. It keeps no state: the pager passes the
 * index and handles both presses. The number of dots and the last page follow from `pages`.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { pages } from './pages';

interface PagerBarProps {
  activeIndex: number;
  onSkip: () => void;
  /**
   * Called on the last page as well, where the button reads "LET'S START"; the caller has to tell
   * the two cases apart.
   */
  onNext: () => void;
}

/** Lies over the lower edge of the pages. */
export function PagerBar({ activeIndex, onSkip, onNext }: PagerBarProps) {
  // Without a provider the context yields null, and the bar then simply gets no extra padding.
  const insets = use(SafeAreaInsetsContext);
  // On the last page Skip is disabled and its label empty, but the button stays: its share of 1.5
  // balances that of Next and keeps the dots in the middle.
  const isLast = activeIndex === pages.length - 1;
  return (
    <WRow dial={4} style={[styles.bar, { paddingBottom: insets?.bottom }]}>
      <WTouchable flex={1.5} dial={4} disabled={isLast} onPress={onSkip} style={styles.button}>
        <WText type="label" color={Colors.white}>
          {isLast ? '' : 'SKIP'}
        </WText>
      </WTouchable>
      <WRow flex={2} dial={5} style={styles.dots}>
        {pages.map(({ title }, index) => (
          <WView key={title} style={[styles.dot, index !== activeIndex && styles.otherDot]} />
        ))}
      </WRow>
      <WTouchable flex={1.5} dial={6} onPress={onNext} style={styles.button}>
        <WText type="label" lines={0} right color={Colors.white}>
          {isLast ? "LET'S START" : 'NEXT'}
        </WText>
      </WTouchable>
    </WRow>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingHorizontal: Utils.scaleSize(16),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  button: { minHeight: 52 },
  dots: { gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.white },
  otherDot: { opacity: 0.25 },
});
