/*
 * Collects a list of words as tags, with a text field after them for the next one. Typed text is
 * split at white space: finished words join the tags and the remainder stays in the field, while
 * emptying the field brings the last tag back for editing. Tags and word live in this component's
 * state, and the parent learns of changes through callbacks. A parent that holds a ref can also
 * call `complete` before it reads the list and `resetData` to empty it.
 */
import { Component } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images, TextStyles } from '@/ui/assets';

import { WText } from './WText';
import type { FieldError } from './WTextInput';
import { WTouchable } from '../buttons/WTouchable';
import { WRow, WView } from '../WView';

interface MultipleTextInputProps {
  placeholder?: string;
  /**
   * A set status turns the border red and shows "required" below the box.
   */
  isError?: FieldError;
  /** Receives the list when a tag was typed, or taken back to be edited. */
  onChange?: (tags: string[]) => void;
  /** Receives the list when a tag was removed with its cross. */
  onDelete?: (tags: string[]) => void;
  /** Receives the word that is being typed, which is no tag yet. */
  onType?: (word: string) => void;
}

interface MultipleTextInputState {
  tags: string[];
  /**
   * The word in the field. It holds no white space, since it comes from the split text or from an
   * earlier tag.
   */
  value: string;
  alert_message: string;
}

/** An input in which a space turns the typed word into a tag. */
export class MultipleTextInput extends Component<MultipleTextInputProps, MultipleTextInputState> {
  override state: MultipleTextInputState = { tags: [], value: '', alert_message: '' };

  /**
   * Goes through setTags, so the parent hears of it only where there was something to clear.
   */
  resetData = () => this.setTags([], '');

  /**
   * Changes the tags and the word together and reports just what changed. Tags are compared by
   * their number alone, which is enough while callers add or take away whole tags; swapping one
   * tag for another would go unreported.
   */
  private setTags(tags: string[], value: string) {
    // Kept before setState, so that the comparisons below see the old values even if the update is
    // applied at once.
    const before = this.state;
    this.setState({ tags, value });
    if (tags.length !== before.tags.length) this.props.onChange?.(tags);
    if (value !== before.value) this.props.onType?.(value);
  }

  private readonly onChangeText = (text: string) => {
    const { tags } = this.state;
    // With the tags "a" and "b", deleting the last letter in the field leaves the tag "a" and puts
    // "b" into the field. Without tags both simply end up empty.
    if (!text) return this.setTags(tags.slice(0, -1), tags.at(-1) ?? '');
    // "north south ea" gives the tags "north" and "south" and leaves "ea" in the field. "park "
    // splits into "park" and an empty remainder, so the field is cleared. A leading space yields
    // an empty word, which the filter drops. Pasted line breaks separate words as well.
    const words = text.split(/\s+/);
    const typed = words.pop() ?? '';
    this.setTags([...tags, ...words.filter(Boolean)], typed);
  };

  private readonly onFocus = () => {
    if (!this.state.value) this.setState({ alert_message: 'Use space to add areas.' });
  };

  /** Makes a tag of the word that is being typed, and gives all of them. */
  complete = (): string[] => {
    // Also runs when the field loses focus. The list is returned directly, because the new state
    // may not be applied yet when the caller goes on. With an empty field nothing changes and no
    // callback runs.
    const { tags, value } = this.state;
    if (!value) return tags;
    const all = [...tags, value];
    this.setTags(all, '');
    return all;
  };

  /**
   * Removes by position and not by word, as the same word may be there twice. It bypasses setTags,
   * so onDelete is called and onChange is not, and the word in the field stays.
   */
  private removeTag(position: number) {
    const tags = this.state.tags.filter((_, index) => index !== position);
    this.setState({ tags });
    this.props.onDelete?.(tags);
  }

  /**
   * The index in the key tells equal words apart. The cross is 20 points wide, and its hitSlop of
   * 12 on each side brings it to 44.
   */
  private readonly renderTag = (tag: string, index: number) => (
    <WView key={`${index}-${tag}`} style={styles.tag}>
      <WText type="label" color={Colors.primary}>
        {tag}
      </WText>
      <WTouchable
        removes
        dial={5}
        hitSlop={12}
        style={styles.cross}
        onPress={() => this.removeTag(index)}
        accessibilityLabel={`Remove ${tag}`}
      >
        {Images.CrossSmallIcon}
      </WTouchable>
    </WView>
  );

  /**
   * The field is controlled by `value`: what setTags stores is what it shows, and this is how a
   * finished word vanishes from it.
   */
  override render() {
    const { placeholder, isError } = this.props;
    const { tags, value, alert_message } = this.state;
    return (
      <WView>
        <WRow style={[styles.box, isError?.status && styles.boxWithError]}>
          {Images.locationPin}
          {tags.map(this.renderTag)}
          <TextInput
            accessibilityLabel={placeholder || 'Add an area'}
            value={value}
            placeholder={placeholder}
            placeholderTextColor={Colors.gray}
            onChangeText={this.onChangeText}
            onFocus={this.onFocus}
            onBlur={this.complete}
            underlineColorAndroid={Colors.transparent}
            style={styles.input}
          />
        </WRow>
        {!!alert_message && (
          <WText type="note" right margin={[2, 0]}>
            {alert_message}
          </WText>
        )}
        {isError?.status && (
          <WText type="label" right accessibilityRole="alert" color={Colors.red}>
            required
          </WText>
        )}
      </WView>
    );
  }
}

/**
 * The field grows into what is left of the row and wraps onto a new one when less than about 80
 * points remain. A tag is held to 85% of the box, so a long word can't push it past the edge.
 */
const styles = StyleSheet.create({
  box: {
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: Utils.scaleSize(10),
    minHeight: Math.max(44, Utils.scaleSize(42)),
    paddingHorizontal: Utils.scaleSize(12),
    paddingVertical: Utils.scaleSize(5),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: Utils.scaleSize(21),
    backgroundColor: Colors.white,
  },
  boxWithError: { borderColor: Colors.red },
  tag: {
    maxWidth: '85%',
    paddingVertical: Utils.scaleSize(5),
    paddingLeft: Utils.scaleSize(12),
    paddingRight: Utils.scaleSize(16),
    borderRadius: Utils.scaleSize(14),
    backgroundColor: Colors.backgroundPurple,
  },
  cross: {
    position: 'absolute',
    top: -6,
    right: -4,
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    backgroundColor: Colors.white,
  },
  input: {
    ...TextStyles.body,
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 80,
    minHeight: Utils.scaleSize(28),
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
