/*
 * Narrows the touchable's props to the two that finger room handles.
 */
import type { TouchableOpacityProps } from 'react-native';

export type TouchProps = Pick<TouchableOpacityProps, 'hitSlop' | 'onLayout'>;
