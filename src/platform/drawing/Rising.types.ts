import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface RisingProps {
  /** How far it goes. */
  height: number;
  /** Milliseconds. */
  duration: number;
  onEnd: () => void;
  /** For screen readers. */
  label: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
