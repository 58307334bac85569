/*
 * Holds the typed text and turns it into requests for suggestions, whose results go to the store
 * and not to the parent. Each change cancels the waiting request and may start a new wait, so a
 * burst of letters leads to one request. Leaving the field empties the suggestions again.
 */
import { debounce } from 'es-toolkit/function/debounce';
import { Component, createRef } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { searchAddressSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Images } from '@/ui/assets';
import { SearchInput } from '@/ui/forms';

import { clearAutoComplete, getAutoCompleteApi } from '../SearchAddressActions';

/**
 * Shorter texts start no request. One or two letters leave the present suggestions alone; an empty
 * text clears them.
 */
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
  /** How long to wait for further letters, in ms. */
  pause: number;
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

  /**
   * The pause is read once, when the component is created, so a later change of that prop has no
   * effect. The other props are read when the wait ends.
   */
  private readonly search = debounce((text: string) => {
    const { withPosition, onSearch } = this.props;
    void this.props.getAutoCompleteApi(text, withPosition);
    onSearch?.();
  }, this.props.pause);

  override componentWillUnmount() {
    // A request still waiting would otherwise go out after the field is gone and fill the list
    // that the next line clears.
    this.search.cancel();
    this.props.clearAutoComplete();
  }

  onChangeText = (text: string) => {
    this.setState({ text });
    this.search.cancel();
    if (text.length >= SHORTEST) this.search(text);
    if (!text) this.props.clearAutoComplete();
  };

  /**
   * Goes through onChangeText so that the waiting request is cancelled too, then gives the focus
   * back for new typing.
   */
  clear = () => {
    this.onChangeText('');
    this.input.current?.focus();
  };

  /**
   * Submitting flushes the debounce, so a waiting search runs at once instead of after the pause.
   */
  override render() {
    return (
      <SearchInput
        getFocus={this.input}
        placeholder={this.props.placeholder}
        value={this.state.text}
        onChangeText={this.onChangeText}
        onClear={this.clear}
        onSubmit={this.search.flush}
        onFocus={this.props.onFocus}
        isLoading={this.props.isLoading}
        icon={Images.AddStoreLocationSearchIcon}
        autoFocus={this.props.autoFocus}
        style={styles.field}
      />
    );
  }
}

const styles = StyleSheet.create({ field: { margin: Utils.scaleSize(14) } });

export const SearchField = connector(SearchFieldView);
