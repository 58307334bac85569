/*
 * Draws a row of equally wide tabs, the active one underlined with dots. The parent holds the
 * active index and changes it when onPress reports a press. Colours come from one table, looked up
 * by the kind of row and by whether the tab is active.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';

import { Dots } from './Dots';
import { WText } from '../texts/WText';
import { WTouchable } from '../buttons/WTouchable';
import { WRow, WView } from '../WView';

interface TabsProps {
  /**
   * The title is the React key and must be unique. The line is given unscaled, since it goes
   * through scaleSize below.
   */
  tabs: readonly { title: string; /** The length of the dotted line. */ line: number }[];
  active: number;
  onPress: (index: number) => void;
  /** The active tab is a coloured field. */
  isFilled?: boolean;
}

/** Switches between the lists of a page. */
export const Tabs = ({ tabs, active, onPress, isFilled = false }: TabsProps) => (
  <WRow accessibilityRole="tablist" style={styles.tabs}>
    {tabs.map(({ title, line }, index) => {
      const isActive = index === active;
      // A filled row with this tab active gives looks.filled.active: white ink on the primary
      // colour.
      const look = looks[isFilled ? 'filled' : 'plain'][isActive ? 'active' : 'other'];
      return (
        <WTouchable
          key={title}
          flex
          dial={5}
          accessibilityRole="tab"
          selected={isActive}
          onPress={() => onPress(index)}
          backgroundColor={look.ground}
        >
          <WText type="name" color={look.ink}>
            {title}
          </WText>
          <WView style={styles.underline}>
            <Dots width={Utils.scaleSize(line)} isShow={isActive} dotsColor={look.ink} />
          </WView>
        </WTouchable>
      );
    })}
  </WRow>
);

/**
 * The ink colours the title and the dots alike. Both kinds need both entries, because the lookup
 * has no fallback.
 */
const looks = {
  plain: {
    active: { ink: Colors.primary, ground: Colors.white },
    other: { ink: Colors.gray, ground: Colors.white },
  },
  filled: {
    active: { ink: Colors.white, ground: Colors.primary },
    other: { ink: Colors.appleBlack, ground: Colors.lightPurple },
  },
};

/**
 * The underline has a fixed height, so a title keeps its place whether or not dots are drawn
 * beneath it.
 */
const styles = StyleSheet.create({
  tabs: {
    minHeight: Utils.scaleSize(46),
    borderBottomWidth: 1,
    borderColor: Colors.purpleLightBorder,
  },
  underline: { height: Utils.scaleSize(4) },
});
