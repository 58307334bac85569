/*
 * Edits a list of hashtags in which the finished tags belong to the parent and the one being typed
 * is local `text`. A blank or the loss of focus moves the text into the list, and emptying the
 * field moves the last tag back out. While the field has focus its text begins with the sign, and
 * the deletion of that sign is what calls for the previous tag.
 */
import { useState, type Ref } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, TextStyles } from '@/ui/assets';
import { FIELD_HEIGHT } from '@/ui/forms';
import { useTyping, WRow, WText, WView } from '@/ui/widgets';

const HASH = '#';

interface TagInputProps {
  ref?: Ref<TextInput>;
  placeholder: string;
  value: string[];
  onChange: (tags: string[]) => void;
}

/** A line of hashtags: a blank ends each, and deleting past it brings it back. */
export function TagInput({ ref, placeholder, value: tags, onChange }: TagInputProps) {
  const [text, setText] = useState('');
  const [isFocused, setFocused] = useState(false);

  /** Up to the first blank, if there is more than the sign. */
  const addTag = (typed: string) => {
    // '#fun day' gives '#fun' and drops the rest. A lone '#' or a leading blank adds nothing.
    const [tag = ''] = typed.split(' ');
    if (tag && tag !== HASH) onChange([...tags, tag]);
  };

  const begin = () => {
    setFocused(true);
    // Without the sign in the field, deleting in an empty field would change no text, and `change`
    // would not hear of it.
    setText(HASH);
  };

  const change = useTyping(undefined, (typed) => {
    // Two signs become one, so '##fun' turns into '#fun'. A single character is replaced by the
    // sign itself.
    if (typed.includes(' ')) {
      addTag(typed);
      setText(HASH);
    } else if (typed) {
      // Some type the sign though it is there already.
      setText(typed.length === 1 ? HASH : typed.replace(/^#+/, HASH));
    } else {
      // With ['#a', '#b'], deleting the sign puts '#b' into the field and leaves ['#a']. With no
      // tags, the sign just returns.
      setText(tags.at(-1) ?? HASH);
      if (tags.length) onChange(tags.slice(0, -1));
    }
  });

  const end = () => {
    setFocused(false);
    // A tag without a closing blank is kept too. Submitting relies on this, as hiding the keyboard
    // takes the focus away. The emptied text then lets the placeholder show again if there are no
    // tags.
    addTag(text);
    setText('');
  };

  // Tags may repeat, so their position is the key; that holds because the list grows and shrinks
  // at its end.
  return (
    <WView>
      <WRow dial={4} style={[styles.box, isFocused && styles.focused]}>
        {tags.map((tag, index) => (
          <WText key={index} type="label" style={styles.tag}>
            {tag}
          </WText>
        ))}
        <TextInput
          ref={ref}
          value={text}
          onFocus={begin}
          onChangeText={change}
          onBlur={end}
          placeholder={tags.length ? undefined : placeholder}
          accessibilityLabel={placeholder}
          placeholderTextColor={Colors.gray}
          autoCapitalize="none"
          autoCorrect={false}
          underlineColorAndroid={Colors.transparent}
          style={styles.input}
        />
      </WRow>
      {isFocused && (
        <WText type="note" style={styles.hint}>
          Use space to create tags.
        </WText>
      )}
    </WView>
  );
}

const styles = StyleSheet.create({
  box: {
    flexWrap: 'wrap',
    alignContent: 'center',
    gap: 6,
    minHeight: FIELD_HEIGHT,
    paddingHorizontal: Utils.scaleSize(12),
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: FIELD_HEIGHT / 2,
  },
  focused: { borderColor: Colors.primary },
  tag: {
    maxWidth: '100%',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: Colors.tagLightGray,
  },
  input: {
    ...TextStyles.body,
    flexGrow: 1,
    minWidth: 90,
    // In line with the texts of other fields.
    marginHorizontal: Utils.scaleSize(2),
    padding: 0,
    // The box shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  hint: { marginTop: 3, marginHorizontal: Utils.scaleSize(12) },
});
