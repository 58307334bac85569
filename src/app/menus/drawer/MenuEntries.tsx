/*
 * Turns a list of entries into pressable rows, where each entry holds data rather than a handler.
 * The list component builds the handler from the entry's action and destination, and the row can
 * also be used alone with a handler of its own, as the logout entry does.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { onNavigate, type Destination } from '@/services/navigation';
import { Utils } from '@/services/utils';
import type { AppDispatch, AppThunk } from '@/state/store';
import { Colors, Images, textSize } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

export interface MenuEntry {
  title: string;
  icon: ReactElement;
  /** Done first on a press. */
  run?: () => AppThunk<unknown>;
  /** Where a press leads. */
  to?: Destination;
}

interface MenuRowProps extends Pick<MenuEntry, 'title' | 'icon'> {
  onPress: () => void;
}

export const MenuRow = ({ title, icon, onPress }: MenuRowProps) => (
  <WTouchable onPress={onPress} style={styles.row}>
    <WRow dial={4} style={styles.line}>
      <WView dial={5} style={styles.icon}>
        {icon}
      </WView>
      <WText
        type="label"
        lines={2}
        fontSize={textSize(12)}
        color={Colors.primary}
        style={styles.title}
      >
        {title}
      </WText>
      {Images.RightArrowIcon}
    </WRow>
  </WTouchable>
);

export function MenuEntries({ entries }: { entries: readonly MenuEntry[] }) {
  const dispatch = useDispatch<AppDispatch>();
  // The action is dispatched before the navigation, so state it sets at once is there for the new
  // page. It is not awaited.
  const open = ({ run, to }: MenuEntry) => {
    if (run) dispatch(run());
    if (to) onNavigate(...to);
  };
  // The title serves as the React key, so titles must be unique within one list.
  return entries.map((entry) => (
    <MenuRow key={entry.title} {...entry} onPress={() => open(entry)} />
  ));
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'center',
    width: '90%',
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightPrimaryBorder,
  },
  line: { minHeight: 48, gap: Utils.scaleSize(10) },
  icon: { width: Utils.scaleSize(22) },
  title: { flex: 1 },
});
