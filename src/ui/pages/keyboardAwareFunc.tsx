/*
 * Wraps a screen in a scrolling container and hands its props through unchanged. Each call returns
 * a new component type, so call it once per screen outside rendering; otherwise React would
 * remount the screen and drop its state.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardScroll } from '@/platform/scrolling/keyboardScroll';
import { Colors } from '@/ui/assets';

/** Makes a screen scroll, so that the on-screen keyboard never covers the focused input. */
export function keyboardAwareFunc<Props extends object>(Screen: ComponentType<Props>) {
  const KeyboardAware = (props: Props) => (
    <KeyboardScroll
      bounces={false}
      nestedScrollEnabled
      keyboardShouldPersistTaps="always"
      style={styles.window}
      contentContainerStyle={styles.body}
    >
      <Screen {...props} />
    </KeyboardScroll>
  );
  return KeyboardAware;
}

/**
 * `flexGrow` lets a short screen fill the window, while a longer one grows past it and scrolls.
 */
const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: Colors.white },
  body: { flexGrow: 1 },
});
