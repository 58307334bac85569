import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WTouchable } from '@/ui/widgets';

interface EndButtonProps {
  label?: string;
  onPress: () => void;
  disabled?: boolean;
}

export const EndButton = ({ label = 'End call', onPress, disabled }: EndButtonProps) => (
  <WTouchable
    dial={5}
    onPress={onPress}
    disabled={disabled}
    accessibilityLabel={label}
    style={[styles.button, disabled && styles.disabled]}
  >
    {Images.EndCallIcon}
  </WTouchable>
);

const SIZE = Utils.scaleSize(50);

const styles = StyleSheet.create({
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: Colors.red,
    transform: [{ rotate: '45deg' }],
  },
  disabled: { backgroundColor: Colors.gray },
});
