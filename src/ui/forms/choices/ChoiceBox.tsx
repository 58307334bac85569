/*
 * Draws the closed state of a choice field: an optional left slot, the chosen text or placeholder,
 * and an arrow. It keeps no state. The owner passes `isOpen`, which changes the look, and gets
 * presses through `onPress`. `DropDownInput` also passes a ref through it, which the open list
 * measures to find its place.
 */
import { useContext, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WTouchable, WView, type FieldError } from '@/ui/widgets';

import { ChosenText, FIELD_HEIGHT, FieldAlert, TitleContext } from '../fields/fieldParts';

/** An entry of a drop-down or selector. */
export interface Choice {
  /**
   * May be missing: `DropDownInput` resets with an empty choice, and the box then falls back to
   * the placeholder.
   */
  label?: string;
  /**
   * The open list ticks rows by this alone, so two entries with the same value would both be
   * ticked.
   */
  value?: string | number;
}

export interface ChoiceFieldProps {
  placeholder?: string;
  /**
   * Blocks the press and fades the text, but not the icons, to half opacity.
   */
  disabled?: boolean;
  /**
   * Test its `status`, not the object: `{ status: false }` is truthy too. The text under the box
   * comes from `problem`, not from here.
   */
  isError?: FieldError;
  /** What a wrong one says. */
  problem?: string;
  style?: StyleProp<ViewStyle>;
}

interface ChoiceBoxProps extends ChoiceFieldProps {
  /** The choice; the placeholder shows while there is none. */
  text?: string;
  isOpen: boolean;
  onPress: () => void;
  left?: ReactNode;
  right?: ReactNode;
  /**
   * Sits on the box alone, without the error line below it, so a list placed by it touches the box
   * itself.
   */
  boxRef?: Ref<View>;
  /**
   * Applied last, so it can override the failed and open looks. `style` goes on the outer view,
   * error line included.
   */
  boxStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The closed field of a drop-down or selector, with its error under it. */
export function ChoiceBox({
  text,
  placeholder,
  isOpen,
  onPress,
  disabled,
  isError,
  problem = 'required',
  left,
  right = Images.RewardDownArrowIcon,
  boxRef,
  style,
  boxStyle,
  textStyle,
}: ChoiceBoxProps) {
  // An empty title also falls back to the placeholder. Name and choice are then read together, as
  // in "Category: Grocery", or the name alone while nothing is chosen.
  const name = useContext(TitleContext) || placeholder;
  return (
    <WView style={style}>
      <View ref={boxRef} collapsable={false}>
        <WTouchable
          disabled={disabled}
          onPress={onPress}
          accessibilityLabel={[name, text].filter(Boolean).join(': ')}
          aria-expanded={isOpen}
          style={[styles.box, isError?.status && styles.failed, isOpen && styles.open, boxStyle]}
        >
          {left && <View style={[styles.slot, styles.icon]}>{left}</View>}
          <View style={[styles.text, disabled && styles.disabled]}>
            <ChosenText text={text} placeholder={placeholder} style={textStyle} />
          </View>
          <View style={[styles.slot, isOpen && styles.flipped]}>{right}</View>
        </WTouchable>
      </View>
      {isError?.status && <FieldAlert>{problem}</FieldAlert>}
    </WView>
  );
}

/**
 * Half the minimum height as radius gives round ends. `open` follows `failed` in the style array,
 * so an open field with an error has the primary border, not the red one.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: FIELD_HEIGHT,
    // For a choice of two lines under its label.
    paddingVertical: 5,
    paddingHorizontal: Utils.scaleSize(12),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: FIELD_HEIGHT / 2,
    backgroundColor: Colors.white,
  },
  failed: { borderColor: Colors.red },
  open: { borderColor: Colors.primary, borderRadius: 0 },
  slot: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  /** In line with the icons and texts of text fields. */
  icon: {
    width: Utils.scaleSize(32),
    marginLeft: -Utils.scaleSize(6),
    marginRight: Utils.scaleSize(6),
  },
  flipped: { transform: 'scaleY(-1)' },
  text: { flex: 1, marginLeft: Utils.scaleSize(2), marginRight: 6 },
  disabled: { opacity: 0.5 },
});
