import { useEffect, useLayoutEffect, useState } from 'react';
import { Animated, Keyboard, StyleSheet, useWindowDimensions } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import { useLayerShown } from '@/services/navigation/useInView';

import type { ModalLayerProps } from './ModalLayer.types';

const MOVE_TIME = 250;

/**
 * The toolkit's own modal shows nothing here while another one is open, so layers are views over
 * the whole window. What opens later lies above them, a picker or share sheet too.
 */
export function ModalLayer({ visible: isOpen, ...rest }: ModalLayerProps) {
  const [shown, setShown] = useState(false);
  const visible = useLayerShown(isOpen, shown);
  if (visible && !shown) setShown(true);
  return shown && <Layer {...rest} visible={visible} onHidden={() => setShown(false)} />;
}

interface LayerProps extends ModalLayerProps {
  onHidden: () => void;
}

function Layer({ visible, animationType = 'fade', onBack, label, children, onHidden }: LayerProps) {
  const { height } = useWindowDimensions();
  const [progress] = useState(() => new Animated.Value(0));

  useLayoutEffect(() => Keyboard.dismiss(), []);
  useEffect(() => {
    const toValue = Number(visible);
    const move = Animated.timing(progress, { toValue, duration: MOVE_TIME, useNativeDriver: true });
    move.start(({ finished }) => finished && !visible && onHidden());
    return () => move.stop();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only a change of `visible` moves it
  }, [visible]);

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <FullWindowOverlay>
      <Animated.View
        accessibilityViewIsModal
        accessibilityLabel={label}
        onAccessibilityEscape={onBack}
        pointerEvents={visible ? 'auto' : 'none'}
        style={[
          StyleSheet.absoluteFill,
          animationType === 'fade' ? { opacity: progress } : { transform: [{ translateY }] },
        ]}
      >
        {children}
      </Animated.View>
    </FullWindowOverlay>
  );
}
