import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WText, WTouchable, WView } from '@/ui/widgets';

interface CallAddOrderBtnProps {
  onPress: () => void;
  /** Places the button. */
  style?: StyleProp<ViewStyle>;
  orderTxt?: StyleProp<TextStyle>;
}

export const CallAddOrderBtn = ({ onPress, style, orderTxt }: CallAddOrderBtnProps) => (
  <WView style={style}>
    <WTouchable dial={5} onPress={onPress} style={styles.button}>
      {Images.AgentAddOrder}
      <WText type="tag" style={[styles.label, orderTxt]}>
        ORDER
      </WText>
    </WTouchable>
  </WView>
);

const SIZE = Utils.scaleSize(45);

const styles = StyleSheet.create({
  button: {
    minWidth: SIZE,
    minHeight: SIZE,
    paddingHorizontal: Utils.scaleSize(2),
    borderRadius: Utils.scaleSize(10),
    backgroundColor: Colors.white,
  },
  label: { color: Colors.primary },
});
