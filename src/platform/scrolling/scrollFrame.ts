import type { ViewStyle } from 'react-native';

/** The styles of a scroll view and of its content that make it quick to lay out. */
export const scrollFrame: { view?: ViewStyle; content?: ViewStyle } = {};
