/*
 * Puts the date or time wheel into a modal panel at the bottom of the screen. The parent holds
 * both the visibility and the value, and the wheel's own props pass straight through. Nothing here
 * keeps an earlier value, so closing the sheet can't undo a turn of the wheel.
 */
import { StyleSheet, View } from 'react-native';

import { DateTimeWheel } from '@/platform/inputs/DateTimeWheel';
import type { DateTimeWheelProps } from '@/platform/inputs/DateTimeWheel.types';
import { Utils } from '@/services/utils';
import { DIMMED } from '@/ui/alerts';
import { Colors, Strings } from '@/ui/assets';
import { ModalLayer, WRow, WText, WTouchable, WView } from '@/ui/widgets';

interface DateTimeSheetProps extends DateTimeWheelProps {
  visible: boolean;
  /**
   * Called by the done button and by going back alike, so it can't tell the two apart.
   */
  onDone: () => void;
  /** Offers to choose nothing. */
  onClear?: () => void;
}

/**
 * Calls `onPress` with no arguments, so a handler never receives the press event by accident.
 */
const SheetButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <WTouchable padding={Utils.scaleSize(14)} onPress={() => onPress()}>
    <WText type="name" color={Colors.primary}>
      {label}
    </WText>
  </WTouchable>
);

/** A panel that slides up with a date or time wheel; each turn of the wheel is reported at once. */
export const DateTimeSheet = ({ visible, onDone, onClear, ...wheel }: DateTimeSheetProps) => (
  <ModalLayer visible={visible} animationType="slide" onBack={onDone} label={wheel.mode}>
    <View style={styles.backdrop}>
      <View style={styles.panel}>
        <WRow dial={4}>
          {onClear && <SheetButton label="CLEAR" onPress={onClear} />}
          <WView flex />
          <SheetButton label={Strings.done} onPress={onDone} />
        </WRow>
        <DateTimeWheel {...wheel} />
      </View>
    </View>
  </ModalLayer>
);

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: DIMMED },
  panel: {
    paddingBottom: Utils.scaleSize(20),
    borderTopLeftRadius: Utils.scaleSize(20),
    borderTopRightRadius: Utils.scaleSize(20),
    backgroundColor: Colors.white,
  },
});
