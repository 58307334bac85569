/*
 * Draws the round red button that ends a call, or a grey one while it is disabled.
 */
import { StyleSheet } from 'react-native';

import { Colors, Images } from '@/ui/assets';
import { circle, WTouchable } from '@/ui/widgets';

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

/**
 * The rotation turns the icon along with the button. `disabled` comes later in the style array, so
 * its grey replaces the red and the rest stays.
 */
const styles = StyleSheet.create({
  button: {
    ...circle(50),
    backgroundColor: Colors.red,
    transform: [{ rotate: '45deg' }],
  },
  disabled: { backgroundColor: Colors.gray },
});
