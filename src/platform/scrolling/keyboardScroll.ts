import type { ComponentType, RefAttributes } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

/** Scrolls the focused input clear of the on-screen keyboard. */
export const KeyboardScroll = KeyboardAwareScrollView as ComponentType<
  ScrollViewProps & RefAttributes<ScrollView>
>;
