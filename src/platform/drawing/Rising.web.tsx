/*
 * Hands two keyframes to the browser's animation API and reports the end once they have played.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import type { RisingProps } from './Rising.types';

/** Rises once and fades on its way. The browser moves it without running any script. */
export function Rising({ height, duration, onEnd, label, style, children }: RisingProps) {
  const box = useRef<View>(null);
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    const element = box.current as unknown as HTMLElement;
    // Filling forwards keeps the box invisible at the top after the end, instead of letting it
    // jump back until the parent removes it.
    const rise = element.animate(
      [
        { transform: 'none', opacity: 1 },
        { transform: `translateY(${-height}px)`, opacity: 0 },
      ],
      { duration, easing: 'ease-in', fill: 'forwards' },
    );
    rise.onfinish = () => end();
    // A cancelled animation never fires finish, so unmounting doesn't call onEnd.
    return () => rise.cancel();
  }, [height, duration]);

  return (
    <View ref={box} accessibilityLabel={label} style={style}>
      {children}
    </View>
  );
}
