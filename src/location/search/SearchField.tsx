import { debounce } from 'es-toolkit';
import { Component, createRef } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { Utils } from '@/services/utils';
import { AppConstants } from '@/state/constants';
import { searchAddressSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { WRow, WSpinner, WTextInput, WTouchable } from '@/ui/widgets';

import { clearAutoComplete, getAutoCompleteApi } from '../SearchAddressActions';

const PAUSE = 500;
const SHORTEST = 3;

const connector = connect(
  (state: RootState) => ({
    isLoading:
      searchAddressSlice.read(state)[AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_LOADING] ?? false,
  }),
  { clearAutoComplete, getAutoCompleteApi },
);

interface SearchFieldProps extends ConnectedProps<typeof connector> {
  placeholder: string;
  autoFocus?: boolean;
  /** Suggests places near the device. */
  withPosition?: boolean;
  onFocus?: () => void;
  onSearch?: () => void;
}

interface State {
  text: string;
}

/** Suggests places, in the store, whenever a person stops typing. */
class SearchFieldView extends Component<SearchFieldProps, State> {
  override state: State = { text: '' };
  private readonly input = createRef<TextInput>();

  private readonly search = debounce((text: string) => {
    const { withPosition, onSearch } = this.props;
    void this.props.getAutoCompleteApi(text, withPosition);
    onSearch?.();
  }, PAUSE);

  override componentWillUnmount() {
    this.search.cancel();
    this.props.clearAutoComplete();
  }

  onChangeText = (text: string) => {
    this.setState({ text });
    this.search.cancel();
    if (text.length >= SHORTEST) this.search(text);
    if (!text) this.props.clearAutoComplete();
  };

  clear = () => {
    this.onChangeText('');
    this.input.current?.focus();
  };

  override render() {
    const { placeholder, autoFocus, onFocus, isLoading } = this.props;
    const { text } = this.state;
    return (
      <WRow dial={4} style={styles.box}>
        <WTextInput
          getFocus={this.input}
          placeholderName={placeholder}
          placeholderTextColor={Colors.grayType4}
          value={text}
          onChangeText={this.onChangeText}
          onSubmitEditing={this.search.flush}
          returnKeyType="search"
          autoCorrect={false}
          autoFocus={autoFocus}
          onFocus={onFocus}
        />
        <WTouchable
          dial={5}
          onPress={this.clear}
          accessibilityLabel={text ? 'Clear' : 'Search'}
          style={styles.button}
        >
          {isLoading ? (
            <WSpinner color={Colors.primary} />
          ) : text ? (
            Images.CloseGrayIcon
          ) : (
            Images.AddStoreLocationSearchIcon
          )}
        </WTouchable>
      </WRow>
    );
  }
}

const styles = StyleSheet.create({
  box: {
    height: 48,
    margin: Utils.scaleSize(14),
    paddingLeft: Utils.scaleSize(6),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 24,
    backgroundColor: Colors.white,
  },
  button: { width: 48, height: 48 },
});

export const SearchField = connector(SearchFieldView);
