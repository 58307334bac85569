import type { ComponentType } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/** Browsers bring the focused input into view by themselves. */
export const KeyboardScroll: ComponentType<ScrollViewProps> = ScrollView;
