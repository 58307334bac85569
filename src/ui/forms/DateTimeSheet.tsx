/*
 * Wraps the date and time wheel in a modal that the caller opens and closes through `visible`. The
 * sheet holds no value: the wheel's props pass straight through to it, and its changes go directly
 * to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { DateTimeWheel } from '@/platform/window/DateTimeWheel';
import type { DateTimeWheelProps } from '@/platform/window/DateTimeWheel.types';
import { Utils } from '@/services/utils';
import { DIMMED } from '@/ui/alerts';
import { Colors, Strings } from '@/ui/assets';
import { ModalLayer, WText, WTouchable } from '@/ui/widgets';

interface DateTimeSheetProps extends DateTimeWheelProps {
  visible: boolean;
  /**
   * Called by the Done button and by the back action alike, so there is no cancel: values already
   * reported stand either way. The caller must clear `visible` here, or the sheet stays open.
   */
  onDone: () => void;
}

/** A panel that slides up with a date or time wheel; each turn of the wheel is reported at once. */
export const DateTimeSheet = ({ visible, onDone, ...wheel }: DateTimeSheetProps) => (
  <ModalLayer visible={visible} animationType="slide" onBack={onDone} label={wheel.mode}>
    <View style={styles.backdrop}>
      <View style={styles.panel}>
        <WTouchable alignSelf="flex-end" padding={Utils.scaleSize(14)} onPress={() => onDone()}>
          <WText type="name" color={Colors.primary}>
            {Strings.done}
          </WText>
        </WTouchable>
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
