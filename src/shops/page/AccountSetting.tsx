/*
 * Shows a titled bar and below it one row for deleting the account; a press is passed straight to
 * onDelete.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { WText, WTouchable } from '@/ui/widgets';

import { SectionBar } from './SectionBar';

/** Ends a seller's own page. */
export const AccountSetting = ({ onDelete }: { onDelete: () => void }) => (
  <>
    <SectionBar title="ACCOUNT SETTING" />
    <WTouchable onPress={onDelete} style={styles.entry}>
      <WText type="label">Account Delete</WText>
      {Images.DoubleArrowBlackIcon}
    </WTouchable>
  </>
);

/**
 * The minimum height is a plain 44, so unlike the padding it doesn't vary with scaleSize.
 */
const styles = StyleSheet.create({
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: Utils.scaleSize(14),
  },
});
