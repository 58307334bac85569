/*
 * Lays three coloured waves over a still picture and fades them in one after another. A single
 * animated value runs from 0 to 1 in each round, and each wave derives its opacity from it, so the
 * animation needs no React renders. The drawings are built once, when the module loads.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { Colors } from '@/ui/assets';
import { Artwork } from '@/ui/assets/images/Artwork';
import { circle, scene } from '@/ui/assets/images/drawing';

const ROUND = 2800;

/** Waves of a signal, from the inside out. */
const WAVES = [
  'M122 162a40 40 0 0 1 56 0',
  'M97 137a75 75 0 0 1 106 0',
  'M72 112a110 110 0 0 1 156 0',
];

const wave = (path: string, color: string) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="17" stroke-linecap="round"/>`;

const still = scene(
  300,
  300,
  ...WAVES.map((path) => wave(path, '#333')),
  circle(150, 190, 13, Colors.purpleButton),
  circle(212, 196, 25, Colors.red),
  `<path d="M203 187l18 18m0-18l-18 18" stroke="${Colors.white}" stroke-width="5" stroke-linecap="round"/>`,
);

/**
 * One drawing for each wave, so that each can fade by itself. The same paths and the same 300 by
 * 300 scene put them exactly over the grey ones.
 */
const sent = WAVES.map((path) => scene(300, 300, wave(path, Colors.purpleButton)));

/** A signal that is sent again and again, and finds nobody. */
export function OfflinePicture() {
  const [time] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const round = Animated.timing(time, {
      toValue: 1,
      duration: ROUND,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    });
    const rounds = Animated.loop(round);
    rounds.start();
    return () => rounds.stop();
  }, [time]);

  return (
    <View style={StyleSheet.absoluteFill}>
      <Artwork drawing={still} width="100%" height="100%" />
      {sent.map((drawing, index) => {
        // Wave 0 appears from 0.1 to 0.22, wave 1 from 0.28 to 0.4, wave 2 from 0.46 to 0.58. All
        // are gone by 0.95, so the jump back to 0 isn't seen. The range must not descend, so a
        // fifth wave (0.82 to 0.94) wouldn't fit before 0.8.
        const start = 0.1 + index * 0.18;
        const opacity = time.interpolate({
          inputRange: [start, start + 0.12, 0.8, 0.95],
          outputRange: [0, 1, 1, 0],
          extrapolate: 'clamp',
        });
        return (
          <Animated.View key={drawing.markup} style={[StyleSheet.absoluteFill, { opacity }]}>
            <Artwork drawing={drawing} width="100%" height="100%" />
          </Animated.View>
        );
      })}
    </View>
  );
}
