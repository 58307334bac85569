/*
 * Animates a strip from no height to full height, holds it, shrinks it again and then tells the
 * parent, which is expected to unmount it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { Colors } from '@/ui/assets';
import { WText } from '@/ui/widgets';

const HEIGHT = 30;
const MOVE_TIME = 500;
const SHOWN_TIME = 3000;

/** Opens, and closes again after a moment. */
export function OnlineBanner({ onEnd }: { onEnd: () => void }) {
  const [height] = useState(() => new Animated.Value(0));
  // The parent may pass a new function at each render. This calls the latest one without
  // restarting the animation.
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    // Height is a layout property, which the native driver can't animate.
    const move = (toValue: number) =>
      Animated.timing(height, { toValue, duration: MOVE_TIME, useNativeDriver: false });
    const show = Animated.sequence([move(HEIGHT), Animated.delay(SHOWN_TIME), move(0)]);
    // A full run takes 500 + 3000 + 500 = 4000 ms. When the cleanup stops it early, `finished` is
    // false and `onEnd` isn't called.
    show.start(({ finished }) => finished && end());
    return () => show.stop();
  }, [height]);

  return (
    <Animated.View accessibilityRole="alert" style={[styles.banner, { height }]}>
      <WText type="label" color={Colors.buyerAppPrimary}>
        You are now online
      </WText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.lightGreenType,
  },
});
