import { useLayoutEffect, type ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { unlockSounds } from '../media/browserSound';
import { dragByMouse } from '../scrolling/mouseDrag';
import { windowSize } from './window';

/** With these, the first drawing needn't wait until the edges have been measured. */
const initialMetrics = {
  frame: { x: 0, y: 0, ...windowSize() },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** Tells the screens in it of the display's unsafe edges. A browser tells all else by itself. */
export function AppFrame({ children }: { children: ReactNode }) {
  useLayoutEffect(unlockSounds, []);
  useLayoutEffect(dragByMouse, []);
  return <SafeAreaProvider initialMetrics={initialMetrics}>{children}</SafeAreaProvider>;
}
