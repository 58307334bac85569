/*
 * Reads the window's size from React Native, either rounded with derived values or as it is, and
 * passes on changes. No size is stored, so each call measures anew.
 */
import { Dimensions, Platform } from 'react-native';

interface WindowSize {
  width: number;
  height: number;
}

/** Of the app bar. */
const HEADER = Platform.OS === 'ios' ? 64 : 56;

export interface WindowMetrics {
  isPortrait: boolean;
  screenWidth: number;
  screenHeight: number;
  /**
   * The rounded height less the app bar: 800 gives 736 on iOS and 744 elsewhere.
   */
  screenHeightWithHeader: number;
  scale: number;
  fontScale: number;
}

export function windowMetrics(): WindowMetrics {
  const { width, height, scale, fontScale } = Dimensions.get('window');
  const screenHeight = Math.round(height);
  return {
    isPortrait: height > width,
    screenWidth: Math.round(width),
    screenHeight,
    screenHeightWithHeader: screenHeight - HEADER,
    scale,
    fontScale,
  };
}

/** Tells of each change, until the result is called. */
export function watchWindow(listener: (metrics: WindowMetrics) => void): () => void {
  // The event's own sizes are left aside, so that listeners get the same rounded form as callers
  // of windowMetrics.
  const subscription = Dimensions.addEventListener('change', () => listener(windowMetrics()));
  return () => subscription.remove();
}

export function windowSize(): WindowSize {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}
