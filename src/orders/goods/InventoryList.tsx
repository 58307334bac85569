/*
 * Shows the product rows of the order form with an add button, an editable number of items and the
 * total amount. Rows and number come from the Redux store, and edits go back to it as actions; the
 * component's own state only remembers which rows show their missing fields. Adding a row marks
 * the earlier ones, dispatches the action and raises a flag, which the next change of the
 * content's size uses to scroll to the end. Unless `is_edit_detail` is set, an empty list gets its
 * first row shortly after mounting.
 */
import { Component, createRef } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { InventoryItem } from '@/model/records/orders';
import { Utils } from '@/services/utils';
import { addOrderSlice, updateAddOrderUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, textSize } from '@/ui/assets';
import { countInput } from '@/ui/forms';
import { WButton, WRow, WText, WTextInput, WView } from '@/ui/widgets';

import { goodsAmount } from '../rules';
import { createInventoryList, removeInventoryList } from './GoodsActions';
import { isCounted, wholeNumber } from './goodsForm';
import { InventoryForm } from './InventoryForm';

/**
 * One shared array for a form without rows. A new `[]` at each call would look like a changed prop
 * to `connect` and render the list again at every change of the store.
 */
const NO_ROWS: InventoryItem[] = [];
/**
 * Milliseconds from mounting until the list is checked for a first row.
 */
const FIRST_ROW_AFTER = 1000;

/**
 * The number becomes text for the input. A missing one turns into '', which also keeps the warning
 * about the number away.
 */
function mapStateToProps(state: RootState) {
  const form = addOrderSlice.read(state);
  return {
    rows: form[AppConstants.ADD_ORDERS] ?? NO_ROWS,
    count: String(form[AppConstants.ADD_ORDER_COUNT] ?? ''),
  };
}

const connector = connect(mapStateToProps, {
  createInventoryList,
  firebaseAnalyticsAction,
  removeInventoryList,
  updateAddOrderUIConstraints,
});

interface InventoryListProps {
  /** The order that is changed: it brings its own rows. */
  is_edit_detail?: string;
  /** Every row says what it lacks. */
  isChecked?: boolean;
  list_style?: StyleProp<ViewStyle>;
}

interface State {
  /** The rows that have been looked at for missing fields, by their index. */
  checked: number[];
}

/** The products of the order that is being put together, with their number and their sum. */
class InventoryListView extends Component<
  InventoryListProps & ConnectedProps<typeof connector>,
  State
> {
  override state: State = { checked: [] };

  private readonly list = createRef<ScrollView>();
  private firstRow?: ReturnType<typeof setTimeout>;
  /**
   * Links `addOrderInIventoryList` to `showNewRow`. It is a plain field because nothing that is
   * drawn depends on it.
   */
  private isAdding = false;

  override componentDidMount() {
    if (!this.props.is_edit_detail) this.firstRow = setTimeout(this.addFirstRow, FIRST_ROW_AFTER);
  }

  override componentWillUnmount() {
    // Without this the timer could add a row to the form after the list has gone. Clearing an
    // undefined timer does nothing, so an edited order needs no check.
    clearTimeout(this.firstRow);
  }

  addFirstRow = () => {
    // The rows are read when the timer fires, so rows that arrived during the wait prevent an
    // extra empty one.
    if (!this.props.rows.length) this.addOrderInIventoryList();
  };

  addOrderInIventoryList = () => {
    // Read before the action is dispatched, so the new row isn't among the marked ones and starts
    // without a complaint. With rows 0 and 2 present, exactly these two are marked.
    this.setState({ checked: this.props.rows.map(({ index }) => index) });
    this.isAdding = true;
    this.props.createInventoryList({ product_description: '', price: 0 });
    this.props.firebaseAnalyticsAction('Offline_add_product', 'OrderFormAddProduct');
  };

  showNewRow = () => {
    // The content's size also changes when a message appears or a row is removed; the flag keeps
    // those changes from moving the list. Scrolling waits for this event because the new row has
    // no height before it is laid out.
    if (this.isAdding) this.list.current?.scrollToEnd();
    this.isAdding = false;
  };

  onRowChange = (item: InventoryItem) => {
    // Typing in a row hides its message until the next product is added: with 0 and 2 marked, an
    // edit of row 2 leaves 0. The `isChecked` prop still overrides this.
    this.setState(({ checked }) => ({ checked: checked.filter((index) => index !== item.index) }));
    this.props.createInventoryList(item);
  };

  /**
   * Only digits are stored: '12a' becomes '12'. Clearing the field stores '0', since an empty text
   * counts as zero.
   */
  onCountChange = (text: string) =>
    this.props.updateAddOrderUIConstraints({
      [AppConstants.ADD_ORDER_COUNT]: String(wholeNumber(text)),
    });

  /**
   * The warning needs a number that is present and lower than the number of rows: 2 items for 3
   * rows show it, and so does '0' for one row, but an empty text doesn't.
   */
  renderTotals() {
    const { rows, count } = this.props;
    return (
      <>
        <WRow dial={4} spaceBetween style={styles.foot}>
          <WButton
            label="+ ADD PRODUCT"
            onPress={this.addOrderInIventoryList}
            color={Colors.primary}
            fontSize={textSize(12)}
            containerStyle={styles.add}
          />
          <WRow dial={4} style={styles.total}>
            <WText type="label">Total items :</WText>
            <WRow style={styles.count}>
              <WTextInput
                placeholderName="Count"
                value={count}
                {...countInput}
                onChangeText={this.onCountChange}
                style={styles.countText}
              />
            </WRow>
          </WRow>
        </WRow>
        {!!count && !isCounted(rows, count) && (
          <WText type="tag" lines={0} accessibilityRole="alert" style={styles.wrongCount}>
            Total Items count should be greater than or equal to inventory list count
          </WText>
        )}
        <WRow dial={4} spaceBetween style={styles.sum}>
          <WText type="label">Total Amount :</WText>
          <WText type="heading">₹{goodsAmount(rows)}</WText>
        </WRow>
      </>
    );
  }

  /**
   * Rows are keyed by their lasting index but numbered by position. When row 1 of 0, 1 and 2 is
   * removed, the others show 1 and 2 while their inputs stay tied to 0 and 2.
   */
  override render() {
    const { rows, isChecked, list_style } = this.props;
    return (
      <WView>
        <ScrollView
          ref={this.list}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          onContentSizeChange={this.showNewRow}
          style={[styles.list, list_style]}
        >
          {rows.map((item, position) => (
            <InventoryForm
              key={item.index}
              item={item}
              count={position + 1}
              inventory_count={rows.length}
              isChecked={isChecked || this.state.checked.includes(item.index)}
              onChange={this.onRowChange}
              onRemove={this.props.removeInventoryList}
            />
          ))}
        </ScrollView>
        {this.renderTotals()}
      </WView>
    );
  }
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, maxHeight: Utils.scaleSize(120) },
  foot: { flexWrap: 'wrap', columnGap: Utils.scaleSize(6), paddingBottom: Utils.scaleSize(6) },
  add: { minHeight: 44, justifyContent: 'center' },
  total: { gap: Utils.scaleSize(6) },
  count: {
    width: Utils.scaleSize(56),
    minHeight: Utils.scaleSize(34),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: Utils.scaleSize(8),
  },
  countText: { textAlign: 'center' },
  wrongCount: { marginBottom: Utils.scaleSize(4), color: Colors.red },
  sum: {
    paddingTop: Utils.scaleSize(8),
    borderTopWidth: 1,
    borderTopColor: Colors.purpleBorder,
  },
});

export const InventoryList = connector(InventoryListView);
