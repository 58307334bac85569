/*
 * Shows the platform's activity indicator, small and white by default, with a label for screen
 * readers.
 */
import { ActivityIndicator, type ColorValue } from 'react-native';

import { Colors } from '@/ui/assets';

interface WSpinnerProps {
  size?: 'small' | 'large';
  color?: ColorValue;
}

export const WSpinner = ({ size = 'small', color = Colors.white }: WSpinnerProps) => (
  <ActivityIndicator size={size} color={color} accessibilityLabel="Loading" />
);
