import { createContext, useRef, type ReactNode } from 'react';
import { View, type ScrollView, type ScrollViewProps } from 'react-native';

import { KeyboardScroll } from '@/platform/scrolling/keyboardScroll';
import { scrollFrame } from '@/platform/scrolling/scrollFrame';
import { focusControl } from '@/platform/window/fieldControl';

/** An input, or the frame of a field without one. */
export type Revealable = Pick<View, 'measureLayout' | 'focus'>;

type Reveal = (field: Revealable | null | undefined) => void;

/** Leads to a field of the page. */
export const RevealContext = createContext<Reveal>((field) => field && focusControl(field));

/** What stays in sight above such a field. */
const ABOVE = 40;

/** The page around a form. It keeps the focused field clear of the keyboard. */
export function FormScroll({
  children,
  style,
  ...props
}: ScrollViewProps & { children: ReactNode }) {
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const reveal: Reveal = (field) => {
    if (!field || !content.current) return;
    field.measureLayout(content.current, (_x, y) => scroll.current?.scrollTo({ y: y - ABOVE }));
    focusControl(field);
  };
  return (
    <RevealContext value={reveal}>
      <KeyboardScroll
        ref={scroll}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        {...props}
        style={[scrollFrame.view, style]}
      >
        <View ref={content} collapsable={false}>
          {children}
        </View>
      </KeyboardScroll>
    </RevealContext>
  );
}
