/*
 * A controlled input with a send button: the text and the sending state belong to the parent,
 * which hears of edits and presses through callbacks.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images, Strings } from '@/ui/assets';
import { WRow, WSpinner, WTextInput, WTouchable } from '@/ui/widgets';

/**
 * The parent must pass the changed text back, or the input won't keep what was typed.
 */
interface CommentBarProps {
  text: string;
  onChange: (text: string) => void;
  /** This very text is on its way. */
  isSending: boolean;
  /**
   * Called only with a text that isn't empty, by the keyboard's key or the button. The spinner
   * doesn't disable either, so it can be called again while the same text is on its way.
   */
  onSend: () => void;
}

/** Where a comment is written. */
export const CommentBar = ({ text, onChange, isSending, onSend }: CommentBarProps) => (
  <WRow dial={4} style={styles.bar}>
    <WTextInput
      value={text}
      onChangeText={onChange}
      placeholderName={Strings.comment_placeholder}
      placeholderTextColor={Colors.gray}
      returnKeyType="send"
      onSubmitEditing={() => text && onSend()}
      inputContainerStyle={styles.input}
    />
    <WTouchable
      dial={5}
      disabled={!text}
      onPress={onSend}
      accessibilityLabel="Send"
      aria-busy={isSending}
      style={styles.send}
    >
      {isSending ? <WSpinner color={Colors.green} /> : Images.SendIcon}
    </WTouchable>
  </WRow>
);

const styles = StyleSheet.create({
  bar: { gap: Utils.scaleSize(6), padding: Utils.scaleSize(10) },
  input: {
    height: 44,
    paddingHorizontal: Utils.scaleSize(14),
    borderWidth: 1,
    borderColor: Colors.tagLightGray,
    borderRadius: 22,
  },
  send: { width: 44, height: 44 },
});
