/*
 * Shows the labels of the chosen entries in a field and opens a searchable list in a modal to
 * change them. One inner component does the drawing and keeps two pieces of state, whether the
 * sheet is open and what is searched. The choice itself belongs to the caller: the two exported
 * wrappers turn it into a test for chosen entries and a handler for a press. A press goes through
 * that handler to the caller's onChange, and field and rows change when the new value comes back
 * as a prop.
 */
import { useState, type ReactNode } from 'react';
import { FlatList, Keyboard, StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { DIMMED } from '@/ui/alerts';
import { Colors, Images, Strings } from '@/ui/assets';
import { Line } from '@/ui/lists';
import { BaseModal, WButton } from '@/ui/widgets';

import { ChoiceBox, type Choice, type ChoiceFieldProps } from './ChoiceBox';
import { ChoiceRow } from './ChoiceRow';
import { ListMessage } from '../listParts';
import { SearchInput } from '../fields/SearchInput';

interface SelectorProps<Item extends Choice> extends ChoiceFieldProps {
  items: readonly Item[];
  /** Draws an entry of the list in place of its label. */
  renderItem?: (item: Item) => ReactNode;
  hasSearch?: boolean;
  onFocus?: () => void;
}

interface SelectorParts<Item extends Choice> extends SelectorProps<Item> {
  isChosen: (item: Item) => boolean;
  onPressItem: (item: Item) => void;
  multiple?: boolean;
}

/** A field whose choices are listed in a sheet, as a rule under a search field. */
function Selector<Item extends Choice>({
  items,
  renderItem,
  hasSearch = true,
  onFocus,
  isChosen,
  onPressItem,
  multiple = false,
  ...field
}: SelectorParts<Item>) {
  const [isOpen, setOpen] = useState(false);
  const [query, setQuery] = useState('');
  // Lowered like the labels it is compared with, so " Del " finds "Delhi". A blank query becomes
  // '', which each label contains; an entry without a label is dropped by the filter even then.
  const wanted = query.trim().toLowerCase();

  // The query outlives a closed sheet because this component stays mounted, so it is cleared here
  // to show the full list again.
  const open = () => {
    Keyboard.dismiss();
    setQuery('');
    setOpen(true);
    onFocus?.();
  };
  // With multiple set the sheet stays open for further presses, until the Done button or the
  // modal's own close.
  const press = (item: Item) => {
    onPressItem(item);
    if (!multiple) setOpen(false);
  };

  // The index in the row keys keeps them distinct where entries share a value or have neither
  // value nor label.
  const list = (
    <>
      {hasSearch && (
        <SearchInput
          placeholder="Search..."
          value={query}
          onChangeText={setQuery}
          onClear={() => setQuery('')}
          icon={Images.SearchGrayIcon}
          style={styles.search}
        />
      )}
      <FlatList
        data={items.filter(({ label }) => label?.toLowerCase().includes(wanted))}
        keyExtractor={({ value, label }, index) => `${index}-${value ?? label}`}
        keyboardShouldPersistTaps="handled"
        ItemSeparatorComponent={Line}
        ListEmptyComponent={<ListMessage>Not Found</ListMessage>}
        renderItem={({ item }) => (
          <ChoiceRow label={item.label} isChosen={isChosen(item)} onPress={() => press(item)}>
            {renderItem?.(item)}
          </ChoiceRow>
        )}
      />
      {multiple && (
        <WButton label={Strings.done} onPress={() => setOpen(false)} containerStyle={styles.done} />
      )}
    </>
  );

  // The field lists labels in the order of items, not in the order of choosing. A chosen value
  // that no entry carries adds no text.
  return (
    <>
      <ChoiceBox
        {...field}
        text={items
          .filter(isChosen)
          .map(({ label }) => label)
          .join(', ')}
        isOpen={false}
        onPress={open}
      />
      <BaseModal
        visible={isOpen}
        modalTitle={field.placeholder}
        component={list}
        backgroundColor={DIMMED}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

interface SelectInputProps<Item extends Choice> extends SelectorProps<Item> {
  /**
   * Left undefined, it matches an entry that has no value of its own.
   */
  value?: Item['value'];
  onChange: (item: Item) => void;
}

/** A field for one choice out of a long list. */
export const SelectInput = <Item extends Choice>({
  value,
  onChange,
  ...rest
}: SelectInputProps<Item>) => (
  <Selector {...rest} isChosen={(item) => item.value === value} onPressItem={onChange} />
);

type Value<Item extends Choice> = NonNullable<Item['value']>;

interface MultiSelectInputProps<Item extends Choice> extends SelectorProps<Item> {
  values: readonly Value<Item>[];
  onChange: (values: Value<Item>[]) => void;
}

/** A field for several choices out of a long list. */
export function MultiSelectInput<Item extends Choice>({
  values,
  onChange,
  ...rest
}: MultiSelectInputProps<Item>) {
  const isChosen = ({ value }: Item) => values.some((one) => one === value);
  // Passes on a new array and leaves values untouched: with ['a', 'b'] chosen, a press on b gives
  // ['a'], and one on c gives ['a', 'b', 'c'].
  const flip = (item: Item) => {
    const others = values.filter((one) => one !== item.value);
    onChange(isChosen(item) ? others : [...others, item.value as Value<Item>]);
  };
  return <Selector {...rest} multiple isChosen={isChosen} onPressItem={flip} />;
}

const styles = StyleSheet.create({
  search: { margin: Utils.scaleSize(12) },
  done: {
    margin: Utils.scaleSize(12),
    minHeight: 46,
    borderRadius: 23,
    backgroundColor: Colors.primary,
  },
});
