import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';

import { Colors } from '@/ui/assets';

const ROUND = 2800;

/** Waves of a signal, from the inside out. */
const WAVES = [
  'M122 162a40 40 0 0 1 56 0',
  'M97 137a75 75 0 0 1 106 0',
  'M72 112a110 110 0 0 1 156 0',
];

const Wave = ({ d, color }: { d: string; color: string }) => (
  <Path d={d} fill="none" stroke={color} strokeWidth={17} strokeLinecap="round" />
);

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
      <Svg width="100%" height="100%" viewBox="0 0 300 300">
        {WAVES.map((d) => (
          <Wave key={d} d={d} color="#333" />
        ))}
        <Circle cx={150} cy={190} r={13} fill={Colors.purpleButton} />
        <Circle cx={212} cy={196} r={25} fill={Colors.red} />
        <Path
          d="M203 187l18 18m0-18l-18 18"
          stroke={Colors.white}
          strokeWidth={5}
          strokeLinecap="round"
        />
      </Svg>
      {WAVES.map((d, index) => {
        const start = 0.1 + index * 0.18;
        const opacity = time.interpolate({
          inputRange: [start, start + 0.12, 0.8, 0.95],
          outputRange: [0, 1, 1, 0],
          extrapolate: 'clamp',
        });
        return (
          <Animated.View key={d} style={[StyleSheet.absoluteFill, { opacity }]}>
            <Svg width="100%" height="100%" viewBox="0 0 300 300">
              <Wave d={d} color={Colors.purpleButton} />
            </Svg>
          </Animated.View>
        );
      })}
    </View>
  );
}
