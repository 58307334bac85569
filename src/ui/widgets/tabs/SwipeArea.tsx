import { useRef, type ReactNode } from 'react';
import { View, type GestureResponderEvent, type ViewStyle } from 'react-native';

const SHORTEST = 50;

/** For the list in the area: some browsers go back to the last page when it is swiped. */
export const swipedList = { flex: 1, touchAction: 'pan-y' } as ViewStyle;

interface SwipeAreaProps {
  /** 1 leads to the next page, -1 to the one before. */
  onSwipe: (step: 1 | -1) => void;
  children: ReactNode;
}

/** Tells of swipes to the side, over a list that scrolls up and down. */
export function SwipeArea({ onSwipe, children }: SwipeAreaProps) {
  const start = useRef({ x: 0, y: 0 });
  const read = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX: x = 0, pageY: y = 0 } = nativeEvent.changedTouches[0] ?? {};
    return { x, y };
  };
  return (
    <View
      style={{ flex: 1 }}
      onTouchStart={(event) => {
        start.current = read(event);
      }}
      onTouchEnd={(event) => {
        const end = read(event);
        const across = end.x - start.current.x;
        const isSwipe = Math.abs(across) > 2 * Math.abs(end.y - start.current.y);
        if (isSwipe && Math.abs(across) > SHORTEST) onSwipe(across < 0 ? 1 : -1);
      }}
    >
      {children}
    </View>
  );
}
