import { createContext, useContext, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, fieldGrowth, textSize } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

export const FIELD_HEIGHT = Math.max(44, Utils.scaleSize(42));

/** Stands under a field and tells what is wrong with it. */
export const FieldAlert = ({ children }: { children?: string }) => (
  <WText
    type="label"
    lines={0}
    right
    accessibilityRole="alert"
    color={Colors.red}
    style={styles.message}
  >
    {children}
  </WText>
);

/** Tells in a filled field what its placeholder told before. */
export const FieldLabel = ({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) => (
  <WText
    type="note"
    fontSize={textSize(9)}
    maxFontSizeMultiplier={fieldGrowth.label}
    aria-hidden
    style={[styles.label, style]}
  >
    {text}
  </WText>
);

/** Pushes the text of a filled field below its label. */
export const UNDER_LABEL = 12;

/** The name that stands above a field, which then needs no label within. */
export const TitleContext = createContext('');

interface TitledProps {
  ref?: Ref<View>;
  title: string;
  children: ReactNode;
}

/** A field under its name, where its placeholder is an example or a request. */
export const Titled = ({ ref, title, children }: TitledProps) => (
  <View ref={ref} collapsable={false}>
    {!!title && (
      <WText type="label" lines={2} aria-hidden style={styles.title}>
        {title}
      </WText>
    )}
    <TitleContext value={title}>{children}</TitleContext>
  </View>
);

interface ChosenTextProps {
  text?: string | null;
  placeholder?: string;
  style?: StyleProp<TextStyle>;
}

/** What was chosen in a list or sheet, under its label; before that, its placeholder. */
export function ChosenText({ text, placeholder, style }: ChosenTextProps) {
  const hasLabel = !useContext(TitleContext) && !!placeholder && !!text;
  return (
    <WView flex style={hasLabel && styles.chosen}>
      {hasLabel && <FieldLabel text={placeholder} style={styles.top} />}
      <WText
        type="body"
        lines={2}
        maxFontSizeMultiplier={fieldGrowth.text}
        color={text ? Colors.text_color : Colors.gray}
        style={style}
      >
        {text || placeholder}
      </WText>
    </WView>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 4 },
  message: { marginTop: 3, marginHorizontal: Utils.scaleSize(12) },
  chosen: { paddingTop: UNDER_LABEL },
  /** As high as in text fields. */
  top: { top: -Utils.scaleSize(3) },
  label: {
    position: 'absolute',
    top: 4,
    right: 0,
    left: 0,
    pointerEvents: 'none',
  },
});
