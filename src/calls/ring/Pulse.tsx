import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';

import { Colors } from '@/ui/assets';
import { WView } from '@/ui/widgets';

const WAVE_MS = 1600;

/** Of what fills the circle, however small that has to be. */
export const inCircle = { width: '100%', height: '100%', borderRadius: 999 } as const;

/** Waves go out from a picture, which fills the circle, as long as a phone rings. */
export function Pulse({ size, children }: { size: number; children: ReactNode }) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web';
    const wave = Animated.timing(progress, { toValue: 1, duration: WAVE_MS, useNativeDriver });
    const waves = Animated.loop(wave);
    waves.start();
    return () => waves.stop();
  }, [progress]);

  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0.5, 0] });
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [1, 1.5] });
  return (
    <WView style={[styles.holder, { height: size }]}>
      <Animated.View style={[styles.wave, { opacity, transform: [{ scale }] }]} />
      {children}
    </WView>
  );
}

const styles = StyleSheet.create({
  holder: { flexShrink: 1, aspectRatio: 1 },
  wave: { ...inCircle, position: 'absolute', backgroundColor: Colors.white },
});
