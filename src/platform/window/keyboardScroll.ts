import type { ComponentType } from 'react';
import type { ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

/** Scrolls the focused input clear of the on-screen keyboard. */
export const KeyboardScroll: ComponentType<ScrollViewProps> = KeyboardAwareScrollView;
