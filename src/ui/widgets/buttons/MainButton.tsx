import { createContext, useContext } from 'react';
import { StyleSheet, type ColorValue } from 'react-native';

import { Colors, inkOn } from '@/ui/assets';

import { WButton, type WButtonProps } from './WButton';

/** The colour of a page's app bar and buttons. */
export const PageColor = createContext<ColorValue>(Colors.primary);

interface MainButtonProps extends Pick<
  WButtonProps,
  'label' | 'icon' | 'onPress' | 'isLoading' | 'disabled'
> {
  /** Red is for what ends or deletes something. */
  color?: ColorValue;
}

/** What a page is there for. Each page has one at most. */
export function MainButton({ color, ...button }: MainButtonProps) {
  const pageColor = useContext(PageColor);
  const ground = color ?? pageColor;
  return (
    <WButton
      {...button}
      color={inkOn(ground)}
      containerStyle={[styles.button, { backgroundColor: ground }]}
    />
  );
}

/** What else can be done on a page. */
export function SideButton({ color, ...button }: MainButtonProps) {
  const pageColor = useContext(PageColor);
  const ink = color ?? pageColor;
  return (
    <WButton
      {...button}
      color={ink}
      containerStyle={[styles.button, styles.outlined, { borderColor: ink }]}
    />
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 48, paddingHorizontal: 12, borderRadius: 24 },
  outlined: { borderWidth: 1.5 },
});
