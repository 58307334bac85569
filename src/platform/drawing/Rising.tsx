/*
 * Moves one animated value from about 0 to minus the height and takes both the shift and the
 * opacity from it, so the two can't drift apart.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';

import type { RisingProps } from './Rising.types';

/** Rises once and fades on its way. */
export function Rising({ height, duration, onEnd, label, style, children }: RisingProps) {
  const [position] = useState(() => new Animated.Value(0.01));
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    const rise = Animated.timing(position, {
      toValue: -height,
      duration,
      easing: Easing.ease,
      useNativeDriver: true,
    });
    // Stopping calls this too, with finished false, so an unmount or a new height doesn't count as
    // an end.
    rise.start(({ finished }) => finished && end());
    return () => rise.stop();
  }, [position, height, duration]);

  // Input ranges must ascend, so the end comes first: at a height of 100, a position of -50 gives
  // 0.5.
  const opacity = position.interpolate({ inputRange: [-height, 0], outputRange: [0, 1] });
  return (
    <Animated.View
      accessibilityLabel={label}
      style={[style, { opacity, transform: [{ translateY: position }] }]}
    >
      {children}
    </Animated.View>
  );
}
