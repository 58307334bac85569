/*
 * Draws a boxed form input with optional icon, dial code, label, trailing button and error text.
 * The parent owns `value`: typing only calls `onChange`, and the box changes when a new value
 * comes back. The focus is the one piece of state kept here, for the border. A title from
 * `TitleContext` replaces the label within the box, both on screen and as the name for screen
 * readers.
 */
import { useContext, useState, type ReactNode, type Ref } from 'react';
import {
  StyleSheet,
  type StyleProp,
  type TextInput,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, fieldGrowth, textSize } from '@/ui/assets';
import {
  WRow,
  WText,
  WTextInput,
  WTouchable,
  WView,
  type FieldError,
  type WTextInputProps,
} from '@/ui/widgets';

import { FIELD_HEIGHT, FieldAlert, FieldLabel, TitleContext, UNDER_LABEL } from './fieldParts';

/**
 * Apart from `placeholderTextColor`, `onBlur` and `onFocus`, which the component takes out, these
 * go on to the `WTextInput` unchanged.
 */
type InputProps = Pick<
  WTextInputProps,
  | 'editable'
  | 'keyboardType'
  | 'returnKeyType'
  | 'maxLength'
  | 'autoCapitalize'
  | 'placeholderTextColor'
  | 'onBlur'
  | 'onFocus'
  | 'read'
>;

export interface TextFieldProps extends InputProps {
  /**
   * Handed on as `getFocus`, so it refers to the text input and not to the box around it.
   */
  ref?: Ref<TextInput>;
  placeholder: string;
  /** What the filled field is called, where its placeholder is an example. */
  label?: string;
  value?: string;
  onChange?: (text: string) => void;
  icon?: ReactNode;
  /**
   * True unless told otherwise. The icon's room is kept even when `icon` is missing; pass false to
   * let the text start further left.
   */
  is_icon?: boolean;
  isMultiple?: boolean;
  /** Shows the dial code `selectedCountry` before the text. */
  isCountryPicker?: boolean;
  selectedCountry?: string;
  /**
   * Without it the dial code is still shown, but can't be pressed.
   */
  onCountrySelect?: () => void;
  /** Shows `lockIcon` after the text: a lock, or a cross that clears the field. */
  is_lock_icon?: boolean;
  lockIcon?: ReactNode;
  /**
   * Belongs to the button around `lockIcon`, not to the whole field; without it that button is
   * disabled.
   */
  onPress?: () => void;
  /**
   * Has no effect together with `is_lock_icon`, whose button takes the place of the star.
   */
  is_star_required?: boolean;
  isError?: FieldError;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A labelled text of a form. It shows exactly `value`, whatever was typed. */
export function TextField({
  ref,
  placeholder,
  label = placeholder,
  value,
  onChange,
  icon,
  is_icon = true,
  isMultiple = false,
  isCountryPicker,
  selectedCountry,
  onCountrySelect,
  is_lock_icon,
  lockIcon,
  onPress,
  is_star_required,
  isError,
  textStyle,
  style,
  placeholderTextColor = Colors.gray,
  onFocus,
  onBlur,
  ...inputProps
}: TextFieldProps) {
  const [focused, setFocused] = useState(false);
  // Empty outside of a `Titled` or another provider, which brings the label back.
  const title = useContext(TitleContext);
  // An empty field shows its placeholder, so the label appears with the first character. The dial
  // code and the text both move down by `UNDER_LABEL` then, which keeps them on one line.
  const hasLabel = !title && !!value;
  // Only read here, not taken out, so `inputProps` still carries it to the input. It also names
  // the trailing button: "Clear" when editable, "Locked" when not.
  const { editable = true } = inputProps;
  const failed = isError?.status;
  return (
    <WView>
      <WView
        style={[
          styles.box,
          isMultiple ? styles.tall : styles.pill,
          !editable && styles.locked,
          focused && styles.focused,
          failed && styles.failed,
          style,
        ]}
      >
        <WRow flex dial={isMultiple ? 1 : 4}>
          {is_icon && (
            <WView dial={5} style={styles.icon}>
              {icon}
            </WView>
          )}
          {isCountryPicker && (
            <WTouchable
              disabled={!onCountrySelect}
              onPress={() => onCountrySelect?.()}
              style={[styles.dialCode, hasLabel && styles.underLabel]}
              accessibilityLabel={`Dial code ${selectedCountry ?? ''}`}
            >
              <WText type="label" maxFontSizeMultiplier={fieldGrowth.text}>
                {selectedCountry}
              </WText>
            </WTouchable>
          )}
          {hasLabel && (
            <FieldLabel
              text={label}
              style={[styles.label, is_icon && styles.besideIcon, isMultiple && styles.aboveLines]}
            />
          )}
          <WTextInput
            {...inputProps}
            getFocus={ref}
            placeholderName={placeholder}
            accessibilityLabel={title || label}
            placeholderTextColor={placeholderTextColor}
            value={value}
            onChangeText={(text) => onChange?.(text)}
            multiline={isMultiple}
            onFocus={(event) => {
              // The border needs this state and the caller may have a handler of its own, so both
              // are served.
              setFocused(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setFocused(false);
              onBlur?.(event);
            }}
            style={[
              hasLabel && (isMultiple ? styles.linesUnderLabel : styles.underLabel),
              textStyle,
            ]}
          />
          {is_lock_icon ? (
            <WTouchable
              dial={5}
              style={styles.icon}
              disabled={!onPress}
              onPress={() => onPress?.()}
              accessibilityLabel={editable ? 'Clear' : 'Locked'}
            >
              {lockIcon}
            </WTouchable>
          ) : (
            is_star_required && (
              <WText fontSize={textSize(14)} color={Colors.black}>
                *
              </WText>
            )
          )}
        </WRow>
      </WView>
      {failed && <FieldAlert>{isError.message}</FieldAlert>}
    </WView>
  );
}

/**
 * The order in which the box applies these matters: `failed` comes after `focused`, so the error
 * colour wins, and the caller's `style` comes last and overrides both. `besideIcon` is the icon's
 * width of 32 plus the 8 of `label`, so change them together.
 */
const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    backgroundColor: Colors.white,
    paddingRight: Utils.scaleSize(12),
    paddingLeft: Utils.scaleSize(6),
  },
  pill: { height: FIELD_HEIGHT, borderRadius: FIELD_HEIGHT / 2 },
  tall: {
    height: Utils.scaleSize(130),
    paddingVertical: Utils.scaleSize(10),
    borderRadius: Utils.scaleSize(10),
  },
  locked: { backgroundColor: Colors.videoContainerLightGray },
  focused: { borderColor: Colors.primary },
  failed: { borderColor: Colors.red },
  /** In line with the texts of fields without one. */
  dialCode: { marginLeft: Utils.scaleSize(8) },
  label: { left: Utils.scaleSize(8) },
  besideIcon: { left: Utils.scaleSize(40) },
  aboveLines: { top: -4 },
  underLabel: { paddingTop: UNDER_LABEL },
  /** Lines that are scrolled away would show behind the label in a padding. */
  linesUnderLabel: { borderTopWidth: UNDER_LABEL, borderColor: Colors.transparent },
  icon: { width: Utils.scaleSize(32), minHeight: Utils.scaleSize(22) },
});
