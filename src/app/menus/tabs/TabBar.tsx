/*
 * Draws a bottom tab bar from a list of buttons that the caller supplies, and hides it for the
 * keyboard or for certain pages. The navigator's state gives the open tab and the page focused
 * inside it; these two decide both whether the bar shows and which button is marked. A press only
 * reports the tab's name, and the caller does the navigation.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { memo, useEffect, useState } from 'react';
import { StyleSheet, type ColorValue } from 'react-native';

import { watchKeyboard } from '@/platform/inputs/keyboard';
import { pages, type PageName } from '@/services/navigation/pages';
import { Utils } from '@/services/utils';
import { Colors, textSize } from '@/ui/assets';
import { Artwork } from '@/ui/assets/images/Artwork';
import { glyph, type GlyphName } from '@/ui/assets/images/drawing';
import { at } from '@/ui/assets/images/sized';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

type Icon = readonly [shape: GlyphName, size: number];

export interface TabButton<Tab extends string> {
  tab: Tab;
  label: string;
  icon: Icon;
  activeIcon: Icon;
  /** Between the icon and the label. */
  gap: number;
  /** Whether the open tab shows a page that the button stands for. */
  isActiveOn: (page?: string) => boolean;
}

interface TabBarProps<Tab extends string> extends BottomTabBarProps {
  buttons: readonly TabButton<Tab>[];
  onPress: (tab: Tab) => void;
  /** A page that hides this bar alone. */
  hiddenOn?: PageName;
  backgroundColor: ColorValue;
}

type FaceProps = Omit<TabButton<string>, 'tab' | 'isActiveOn'> & { isActive: boolean };

/**
 * Memo compares the props one by one, so a face is drawn again only when its button becomes active
 * or inactive. That needs icon tuples that keep their identity, as those of a list declared
 * outside a component do.
 */
const Face = memo(function Face({ label, icon, activeIcon, gap, isActive }: FaceProps) {
  const [shape, size] = isActive ? activeIcon : icon;
  const color = isActive ? Colors.secondary : Colors.white;
  return (
    <>
      <Artwork drawing={at(glyph(shape, color), size)} />
      <WText
        type="tag"
        allowFontScaling={false}
        fontSize={textSize(9)}
        color={color}
        style={{ marginTop: Utils.scaleSize(gap) }}
      >
        {label}
      </WText>
    </>
  );
});

function useKeyboardShown() {
  const [isShown, setShown] = useState(false);
  // Subscribes once on mount; what watchKeyboard returns serves as the effect's cleanup.
  useEffect(() => watchKeyboard(setShown), []);
  return isShown;
}

/** The buttons at the foot of the screen. */
export function TabBar<Tab extends string>(props: TabBarProps<Tab>) {
  const { state, insets, buttons, onPress, hiddenOn, backgroundColor } = props;
  const isKeyboardShown = useKeyboardShown();
  const openTab = state.routes[state.index];
  // Undefined while the tab's nested navigator has no known page yet, so the code below has to
  // work without a name.
  const page = openTab && getFocusedRouteNameFromRoute(openTab);
  // An unknown or missing page falls back to an empty object: it neither hides the bar nor sets a
  // ground colour.
  const { hidesTabs, ground } = pages[page as PageName] ?? {};

  // The page is checked first because hiddenOn is optional: with both undefined, a bare comparison
  // would hide the bar. The keyboard hook runs above this return, as hooks must run on every
  // render.
  if (isKeyboardShown || hidesTabs || (page && page === hiddenOn)) return null;
  return (
    <WView backgroundColor={ground && Colors[ground]} style={styles.ground}>
      <WRow
        accessibilityRole="tablist"
        backgroundColor={backgroundColor}
        style={[styles.bar, { paddingBottom: styles.bar.padding + insets.bottom }]}
      >
        {buttons.map(({ tab, isActiveOn, ...face }) => {
          // Both must hold, so it is possible that no button is active: when the shop's tab shows
          // "Orders", its own test fails and the profile button belongs to another tab.
          const isActive = openTab?.name === tab && isActiveOn(page);
          return (
            <WTouchable
              key={tab}
              dial={8}
              flex
              accessibilityRole="tab"
              selected={isActive}
              onPress={() => onPress(tab)}
              style={styles.button}
            >
              <Face {...face} isActive={isActive} />
            </WTouchable>
          );
        })}
      </WRow>
    </WView>
  );
}

/**
 * The bar adds the bottom inset to its padding, so a padding of 3 and an inset of 34 give 37. The
 * button height scales with the screen but doesn't drop below 44.
 */
const styles = StyleSheet.create({
  /** Screens that cut a point in two would show a white line above it. */
  ground: { marginTop: -1 },
  bar: {
    padding: Utils.scaleSize(3),
    borderTopLeftRadius: Utils.scaleSize(25),
    borderTopRightRadius: Utils.scaleSize(25),
  },
  button: { height: Math.max(Utils.scaleSize(44), 44), paddingBottom: Utils.scaleSize(3) },
});
