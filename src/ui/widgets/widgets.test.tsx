/*
 * Checks the layout helpers, the loading button, the tag input and the toast by rendering them
 * without a device. Each test mounts its element through show, which leaves the renderer in
 * `screen` for the helpers to search, and a shared hook unmounts it afterwards. Handlers are
 * called straight from the props of the rendered elements, inside act when they change state.
 */
import { createRef } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { MultipleTextInput, Toast, WButton, WRow, WStyles, WTouchable, WView } from '.';

let screen: ReactTestRenderer;
const show = (element: React.ReactElement) =>
  act(() => {
    screen = create(element);
  });
afterEach(() => act(() => screen.unmount()));
/**
 * What the screen says at this moment; an empty list when nothing is drawn.
 */
const texts = () => screen.root.findAllByType(Text).map(({ props }) => props.children as string);

describe('placement', () => {
  // The dial is laid out like a phone's keys: 3 is the upper right, 8 the lower middle. A row and
  // a column swap the two properties to reach the same corner, and 10, which is off the dial, sets
  // neither. The cases also fix which option wins: spaceBetween over spaceAround, stretch over the
  // dial's alignment. A flex of 0 must survive as 0 and not be dropped as falsy.
  it.each([
    ['column', { dial: 3 }, { justifyContent: 'flex-start', alignItems: 'flex-end' }],
    ['row', { dial: 3 }, { justifyContent: 'flex-end', alignItems: 'flex-start' }],
    ['row', { dial: 8 }, { justifyContent: 'center', alignItems: 'flex-end' }],
    ['column', { dial: 10 }, { justifyContent: undefined, alignItems: undefined }],
    [
      'row',
      { dial: 9, spaceBetween: true, spaceAround: true },
      { justifyContent: 'space-between', alignItems: 'flex-end' },
    ],
    [
      'column',
      { dial: 3, stretch: true, reverse: true },
      { justifyContent: 'flex-start', alignItems: 'stretch', flexDirection: 'column-reverse' },
    ],
    ['column', { flex: 0 }, { flex: 0 }],
    ['column', { flex: true, backgroundColor: 'red' }, { flex: 1, backgroundColor: 'red' }],
  ])('lays out a %s with %j', (axis, props, style) => {
    show(axis === 'row' ? <WRow {...props} /> : <WView {...props} />);
    const view = screen.root.findByType(View);
    expect(StyleSheet.flatten(view.props.style as object)).toMatchObject(style);
  });

  // Lists follow the order of CSS, with one exception: a list of one sets only top and bottom,
  // while a bare number sets all four sides. Lists that are empty or longer than four set nothing.
  it.each([
    [10, { marginTop: 10, marginRight: 10, marginBottom: 10, marginLeft: 10 }],
    [[10], { marginTop: 10, marginBottom: 10 }],
    [[1, 2], { marginTop: 1, marginRight: 2, marginBottom: 1, marginLeft: 2 }],
    [[1, 2, 3], { marginTop: 1, marginRight: 2, marginBottom: 3, marginLeft: 2 }],
    [[1, 2, 3, 4], { marginTop: 1, marginRight: 2, marginBottom: 3, marginLeft: 4 }],
    [[], {}],
    [[1, 2, 3, 4, 5], {}],
  ])('reads the margin %j', (margin, edges) => {
    expect(WStyles(margin)).toEqual(edges);
  });
});

it('ignores presses of a button while it loads', () => {
  const onPress = jest.fn();
  show(<WButton label="PAY" onPress={onPress} isLoading />);
  // Looks the handler up anew on each call, because the update below replaces the props. While
  // loading there is no handler at all.
  const press = () => screen.root.findByType(WTouchable).props.onPress as (() => void) | undefined;
  expect(press()).toBeUndefined();
  act(() => screen.update(<WButton label="PAY" onPress={onPress} />));
  press()?.();
  expect(onPress).toHaveBeenCalledTimes(1);
});

describe('tag input', () => {
  const onChange = jest.fn();
  const onDelete = jest.fn();
  const type = (text: string) =>
    act(() =>
      (screen.root.findByType(TextInput).props.onChangeText as (text: string) => void)(text),
    );
  const typed = () => screen.root.findByType(TextInput).props.value as string;

  beforeEach(() => {
    // The two mocks are shared by the tests of this group, so earlier calls must be forgotten.
    jest.clearAllMocks();
    show(<MultipleTextInput onChange={onChange} onDelete={onDelete} />);
  });

  it('makes a tag of each word that a space ends and keeps the rest', () => {
    // A space with no word before it makes no tag.
    type(' ');
    expect(onChange).not.toHaveBeenCalled();
    type('400001 400002');
    expect(onChange).toHaveBeenLastCalledWith(['400001']);
    expect(typed()).toBe('400002');
    // Leaving the field ends the last word as a space would.
    act(() => (screen.root.findByType(TextInput).props.onBlur as () => void)());
    expect(onChange).toHaveBeenLastCalledWith(['400001', '400002']);
  });

  it('takes the last tag back when the text is deleted', () => {
    // The space turns Pune into a tag and empties the field. Once the G is typed and deleted, Pune
    // returns to the field as text and the list of tags is empty.
    type('Pune ');
    type('G');
    type('');
    expect(typed()).toBe('Pune');
    expect(onChange).toHaveBeenLastCalledWith([]);
  });

  it('reports a removal with the cross to onDelete alone', () => {
    type('Pune Goa ');
    // Typing has already reported both tags to onChange; without this the last check would fail.
    onChange.mockClear();
    const [cross] = screen.root.findAllByType(WTouchable);
    act(() => (cross?.props.onPress as () => void)());
    // The first cross belongs to Pune, and onDelete receives the tags that remain, not the removed
    // one.
    expect(onDelete).toHaveBeenCalledWith(['Goa']);
    expect(onChange).not.toHaveBeenCalled();
  });
});

describe('toast', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

  it('goes when the first message has had its time, whatever came after it', () => {
    const toast = createRef<Toast>();
    show(<Toast ref={toast} />);
    const say = (message: string) => act(() => toast.current?.ShowToastFunction(message));
    say('Copied');
    pass(1500);
    say('Copied again');
    expect(texts()).toEqual(['Copied again']);
    // Now at 2400 ms: the first message's 2000 ms and the 300 ms of sinking are over, though the
    // second message is only 900 ms old.
    pass(900);
    expect(texts()).toEqual([]);
    say('Once more');
    // Still there after 1900 ms, so the new message got a full timer of its own.
    pass(1900);
    expect(texts()).toEqual(['Once more']);
  });
});
