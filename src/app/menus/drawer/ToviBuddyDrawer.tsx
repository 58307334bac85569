/*
 * Shows a heading and two rows that lead to the events and the buddy rewards.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images, Strings } from '@/ui/assets';
import { WText } from '@/ui/widgets';

import { MenuEntries, type MenuEntry } from './MenuEntries';

/**
 * Both entries only navigate: without a run, a press dispatches nothing. The list sits outside the
 * component, so it is built once.
 */
const entries: MenuEntry[] = [
  { title: Strings.eventsHeader, icon: Images.EventIcon, to: ['EventList'] },
  { title: Strings.buddy_rewards, icon: Images.EventIcon, to: ['DrawerBuddyRewards'] },
];

export const ToviBuddyDrawer = () => (
  <>
    <WText type="name" accessibilityRole="header" style={styles.title}>
      BUDDY ZONE
    </WText>
    <MenuEntries entries={entries} />
  </>
);

const styles = StyleSheet.create({
  title: { padding: Utils.scaleSize(10), backgroundColor: Colors.lightGray },
});
