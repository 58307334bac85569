/*
 * Shows an icon, a title, an optional text and an "Ok" button in one column. It keeps no state,
 * and what a press leads to is entirely up to the caller.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WButton, WText, WView } from '@/ui/widgets';

interface OrderNoticeProps {
  icon: ReactElement;
  title: string;
  /**
   * Left out of the layout when it is undefined or empty, so no gap remains for it.
   */
  text?: string;
  /**
   * The notice doesn't hide itself; the caller has to stop rendering it.
   */
  onPress: () => void;
}

/** What stands in place of the order's form while there is nothing to fill in. */
export const OrderNotice = ({ icon, title, text, onPress }: OrderNoticeProps) => (
  <WView dial={5} style={styles.notice}>
    {icon}
    <WText type="heading" center lines={0}>
      {title}
    </WText>
    {!!text && (
      <WText type="body" center lines={0} color={Colors.gray}>
        {text}
      </WText>
    )}
    <WButton label="Ok" onPress={onPress} containerStyle={styles.button} />
  </WView>
);

const styles = StyleSheet.create({
  notice: {
    gap: Utils.scaleSize(10),
    paddingHorizontal: Utils.scaleSize(24),
    paddingVertical: Utils.scaleSize(28),
  },
  button: {
    minWidth: Utils.scaleSize(120),
    minHeight: Utils.scaleSize(42),
    marginTop: Utils.scaleSize(8),
    borderRadius: Utils.scaleSize(21),
    backgroundColor: Colors.primary,
  },
});
