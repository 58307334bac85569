import type { ReactElement } from 'react';
import type { TouchableOpacityProps } from 'react-native';

export type TouchProps = Pick<TouchableOpacityProps, 'hitSlop' | 'onLayout'>;

export interface FingerRoom extends TouchProps {
  /** Takes the presses beside the control, as its first child. */
  area?: ReactElement;
}
