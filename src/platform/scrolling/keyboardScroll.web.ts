import type { ComponentType, RefAttributes } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/** Browsers bring the focused input into view by themselves. */
export const KeyboardScroll: ComponentType<ScrollViewProps & RefAttributes<ScrollView>> =
  ScrollView;
