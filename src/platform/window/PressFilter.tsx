import { View } from 'react-native';

import type { PressFilterProps } from './PressFilter.types';

/** Keeps presses that aren't meant for its content away from it. */
export const PressFilter = ({ isMeant, children }: PressFilterProps) => (
  <View
    onStartShouldSetResponderCapture={({ nativeEvent: { timestamp, pageX, pageY } }) =>
      !isMeant({ time: timestamp, x: pageX, y: pageY })
    }
    style={{ flex: 1 }}
  >
    {children}
  </View>
);
