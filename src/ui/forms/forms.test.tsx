/*
 * Renders form inputs with the test renderer and drives them through the props of their inner
 * components instead of real touches. `show` mounts an element into the shared `screen`, which the
 * helpers search and which is unmounted after each test. The drop-down tests also share one list
 * of events, so that the order of callbacks can be checked.
 */
import { createRef } from 'react';
import { TextInput } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { ChoiceBox } from './choices/ChoiceBox';
import { DropDownList } from './choices/DropDownList';
import { DropDownInput, MultiSelectInput, TextField } from '.';
import { ChoiceRow } from './choices/ChoiceRow';

let screen: ReactTestRenderer;
/**
 * `act` lets effects and state updates finish before a test looks at the result.
 */
const show = (element: React.ReactElement) =>
  act(() => {
    screen = create(element);
  });
afterEach(() => act(() => screen.unmount()));

it('shows only what the screen accepts of a typed text', () => {
  // Plays the parent's state. Changing it renders nothing by itself, so `field()` has to be called
  // again for an update.
  let phone = '12';
  const field = () => (
    <TextField placeholder="Phone" value={phone} onChange={(text) => (phone = text.slice(0, 3))} />
  );
  const shown = () => screen.root.findByType(TextInput).props.value as string;
  show(field());
  act(() =>
    (screen.root.findByType(TextInput).props.onChangeText as (text: string) => void)('1234'),
  );
  // "1234" was typed, but the parent kept three characters, so "123" must be shown.
  act(() => screen.update(field()));
  expect(shown()).toBe('123');
  phone = '';
  act(() => screen.update(field()));
  expect(shown()).toBe('');
});

describe('drop-down', () => {
  const categories = [
    { label: 'Groceries', value: 'g' },
    { label: 'Fashion', value: 'f' },
  ];
  // Labels, positions and the words for opening and closing land in one flat list.
  const events: unknown[] = [];
  const field = createRef<DropDownInput>();
  const text = () => screen.root.findByType(ChoiceBox).props.text as string | undefined;
  const list = () => screen.root.findByType(DropDownList).props;
  const dropDown = (props: Partial<DropDownInput['props']> = {}) => (
    <DropDownInput
      ref={field}
      categories={categories}
      onChange={(item, position) => events.push(item.label, position)}
      onPress={() => events.push('opened')}
      onClose={() => events.push('closed')}
      {...props}
    />
  );
  // Empties the same array that the handlers close over. `void` drops the removed items, as a Jest
  // hook may return only nothing or a promise.
  beforeEach(() => void events.splice(0));

  it('shows a held choice without reporting it', () => {
    show(dropDown({ value: categories[1] }));
    expect(text()).toBe('Fashion');
    // A value of null must clear the text, and like the choice before it, cause no callback.
    act(() => screen.update(dropDown({ value: null })));
    expect(text()).toBeUndefined();
    expect(events).toEqual([]);
  });

  it("reports the user's choice with its position, then that it closed", () => {
    show(dropDown());
    act(() => field.current?.toggle());
    expect(list().visible).toBe(true);
    act(() => (list().onChoose as (item?: object) => void)(categories[1]));
    expect(list().visible).toBe(false);
    expect(text()).toBe('Fashion');
    expect(events).toEqual(['opened', 'Fashion', 1, 'closed']);
  });

  it('takes a choice that is not in the list, and gives it up', () => {
    show(dropDown());
    act(() => field.current?.initValue({ label: 'Toys', value: 't' }));
    expect(text()).toBe('Toys');
    act(() => field.current?.resetData());
    expect(text()).toBeUndefined();
    // Unlike a changed `value`, both methods report: -1 stands for a position outside the list,
    // and a reset gives an undefined label. There is no "opened", as the list was never toggled.
    expect(events).toEqual(['Toys', -1, 'closed', undefined, -1, 'closed']);
  });

  it('stays closed while it is disabled', () => {
    show(dropDown({ disabled: true }));
    act(() => field.current?.toggle());
    expect(list().visible).toBe(false);
    expect(events).toEqual([]);
  });
});

it('adds a choice to several and takes it out again', () => {
  const items = ['Vegan', 'Organic', 'Natural'].map((label) => ({ label, value: label }));
  const onChange = jest.fn();
  show(<MultiSelectInput items={items} values={['Vegan', 'Natural']} onChange={onChange} />);
  act(() => (screen.root.findByType(ChoiceBox).props.onPress as () => void)());
  // Rows come in the order of `items`, so the first two are "Vegan" and "Organic".
  const [vegan, organic] = screen.root.findAllByType(ChoiceRow);
  act(() => (vegan?.props.onPress as () => void)());
  act(() => (organic?.props.onPress as () => void)());
  // `values` is never updated between the presses, so the second call starts from "Vegan" and
  // "Natural" again. An added choice goes to the end, not to its place in the list.
  expect(onChange.mock.calls).toEqual([[['Natural']], [['Vegan', 'Natural', 'Organic']]]);
});
