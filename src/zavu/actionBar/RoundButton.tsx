/*
 * Draws an icon as a round button on a half-transparent dark ground, and fades it while it is
 * disabled.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { WTouchable } from '@/ui/widgets';

interface RoundButtonProps {
  label: string;
  icon: ReactElement;
  onPress?: () => void;
  disabled?: boolean;
}

/** Stands over the picture of an event. */
export const RoundButton = ({ label, icon, onPress, disabled }: RoundButtonProps) => (
  <WTouchable
    dial={5}
    onPress={onPress}
    disabled={disabled}
    accessibilityLabel={label}
    style={[styles.button, disabled && styles.disabled]}
  >
    {icon}
  </WTouchable>
);

/**
 * The radius is half of the side, which makes the circle; change 40 and 20 together.
 */
const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  disabled: { opacity: 0.4 },
});
