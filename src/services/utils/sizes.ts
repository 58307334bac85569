import { PixelRatio, Platform } from 'react-native';

import { windowSize } from '@/platform/window/window';

const DESIGN_WIDTH = 320;

/** Of the column in public/index.html, which takes the place of a window that is widened later. */
const COLUMN = Platform.OS === 'web' ? 412 : Infinity;

const atLoad = windowSize();
const factor = Math.min(atLoad.width, atLoad.height, COLUMN) / DESIGN_WIDTH;

/** Layouts were drawn on Android with sizes this much smaller, and rely on it at every size. */
const androidOffset = (points: number) => (Platform.OS === 'android' ? points : 0);

const scaled = (size: number) => Math.round(PixelRatio.roundToNearestPixel(size * factor));

/** A length of the 320-point design on this screen. */
export const scaleSize = (size: number): number => scaled(size) - androidOffset(2);

export const scaleSizeNew = (size: number): number => scaled(size) - androidOffset(1);

export const getHeightInPortraitMode = Math.max(atLoad.width, atLoad.height);

export const getDeviceDimentions = windowSize;

export function isPortrait(): boolean {
  const { width, height } = windowSize();
  return height > width;
}
