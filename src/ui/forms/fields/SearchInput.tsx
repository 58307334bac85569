import type { ReactNode, Ref } from 'react';
import { StyleSheet, type StyleProp, type TextInput, type ViewStyle } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WSpinner, WTextInput, WTouchable } from '@/ui/widgets';

interface SearchInputProps {
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
  /** Empties the field, and what was found. */
  onClear: () => void;
  onSubmit?: () => void;
  onFocus?: () => void;
  isLoading?: boolean;
  /** Stands where the cross comes once there is a text. */
  icon?: ReactNode;
  autoFocus?: boolean;
  /** Receives the toolkit's input, to focus it. */
  getFocus?: Ref<TextInput>;
  style?: StyleProp<ViewStyle>;
}

/** A text to search for, with a cross that clears it. */
export const SearchInput = (props: SearchInputProps) => (
  <WRow dial={4} style={[styles.box, props.style]}>
    <WTextInput
      getFocus={props.getFocus}
      placeholderName={props.placeholder}
      placeholderTextColor={Colors.gray}
      value={props.value}
      onChangeText={props.onChangeText}
      onSubmitEditing={() => props.onSubmit?.()}
      returnKeyType="search"
      autoCorrect={false}
      autoFocus={props.autoFocus}
      onFocus={props.onFocus}
      style={styles.text}
    />
    <WTouchable
      dial={5}
      onPress={props.onClear}
      accessibilityLabel={props.value ? 'Clear' : 'Search'}
      style={styles.button}
    >
      {props.isLoading ? (
        <WSpinner color={Colors.primary} />
      ) : props.value ? (
        Images.CloseGrayIcon
      ) : (
        props.icon
      )}
    </WTouchable>
  </WRow>
);

const SIZE = 48;

const styles = StyleSheet.create({
  box: {
    height: SIZE,
    paddingLeft: Utils.scaleSize(6),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: SIZE / 2,
    backgroundColor: Colors.white,
  },
  /** Long placeholders reach into the room around the button's icon. */
  text: { marginRight: -10, paddingRight: 0 },
  button: { width: SIZE, height: SIZE },
});
