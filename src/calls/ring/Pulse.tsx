import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { circle, WView } from '@/ui/widgets';

const WAVE_MS = 1600;

/** Waves go out from a round picture as long as a phone rings. */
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
    <WView style={styles.holder}>
      <Animated.View style={[styles.wave, circle(size), { opacity, transform: [{ scale }] }]} />
      {children}
    </WView>
  );
}

const styles = StyleSheet.create({
  holder: { marginVertical: Utils.scaleSize(20) },
  wave: { position: 'absolute', backgroundColor: Colors.white },
});
