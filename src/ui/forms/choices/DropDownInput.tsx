import { Component, createRef, type ReactNode } from 'react';
import {
  Keyboard,
  type EmitterSubscription,
  type StyleProp,
  type TextStyle,
  type View,
  type ViewStyle,
} from 'react-native';

import { ChoiceBox, type Choice, type ChoiceFieldProps } from './ChoiceBox';
import { DropDownList } from './DropDownList';

interface DropDownInputProps<Item extends Choice> extends ChoiceFieldProps {
  categories: readonly Item[];
  /** The choice that the caller holds; null for none. Without it the field keeps the user's own. */
  value?: Choice | null;
  /** Receives the user's choice and its position in `categories`, or -1. */
  onChange?: (item: Partial<Item>, position: number) => void;
  loading?: boolean;
  /** Stands in for missing categories in the open list. */
  emptyText?: string;
  onPress?: () => void;
  onClose?: () => void;
  iconComp?: ReactNode;
  rightIconComp?: ReactNode;
  dropdownPickerStyle?: StyleProp<ViewStyle>;
  textOptionStyle?: StyleProp<TextStyle>;
  /** Opens the list above the box. */
  openDropDownAtBottom?: boolean;
}

const LOADING = 'Loading...';

interface DropDownInputState {
  isOpen: boolean;
  chosen?: Choice;
}

/** A field for one choice out of a short list. */
export class DropDownInput<Item extends Choice = Choice> extends Component<
  DropDownInputProps<Item>,
  DropDownInputState
> {
  override state: DropDownInputState = { isOpen: false };

  private readonly box = createRef<View>();
  private keyboard?: EmitterSubscription;

  override componentWillUnmount() {
    this.keyboard?.remove();
  }

  /** Chooses as the user would, `onChange` included; to show a held choice give `value`. */
  initValue = (item: Item) => this.choose(item);

  toggle = () => (this.state.isOpen ? this.close() : this.openWithoutKeyboard());

  resetData = () => this.choose({});

  /** The box moves while the keyboard goes, and the list is placed beside it. */
  private readonly openWithoutKeyboard = () => {
    if (this.props.disabled) return;
    if (!Keyboard.isVisible()) return this.open();
    this.keyboard ??= Keyboard.addListener('keyboardDidHide', this.open);
    Keyboard.dismiss();
  };

  private readonly open = () => {
    this.keyboard?.remove();
    this.keyboard = undefined;
    this.setState({ isOpen: true });
    this.props.onPress?.();
  };

  private readonly close = () => {
    this.setState({ isOpen: false });
    this.props.onClose?.();
  };

  private readonly choose = (item: Partial<Item>) => {
    const { categories, onChange } = this.props;
    const isSame = ({ label, value }: Item) => label === item.label && value === item.value;
    this.setState({ chosen: item });
    onChange?.(item, categories.findIndex(isSame));
    this.close();
  };

  override render() {
    const { categories, value, placeholder, loading, ...rest } = this.props;
    const { isOpen } = this.state;
    const chosen = value === undefined ? this.state.chosen : value;
    return (
      <>
        <ChoiceBox
          text={chosen?.label}
          placeholder={loading ? LOADING : placeholder}
          isOpen={isOpen}
          onPress={this.toggle}
          disabled={rest.disabled}
          isError={rest.isError}
          problem={rest.problem}
          left={rest.iconComp}
          right={rest.rightIconComp}
          boxRef={this.box}
          style={rest.style}
          boxStyle={rest.dropdownPickerStyle}
          textStyle={rest.textOptionStyle}
        />
        <DropDownList
          visible={isOpen}
          placeholder={placeholder}
          box={this.box}
          alwaysUpwards={rest.openDropDownAtBottom}
          items={categories}
          emptyText={loading ? LOADING : rest.emptyText}
          chosen={chosen}
          onChoose={this.choose}
          onClose={this.close}
        />
      </>
    );
  }
}
