/*
 * Shows the categories as a strip, with a popup that holds all of them in a searchable grid. The
 * categories come from the store, while the label to mark, the search text and the popup's
 * visibility are kept in the component. A choice in either view ends in onSelect, which puts the
 * category's value into the store, where the shop list queries read it, and then closes the popup.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, webEngageEventsLog } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { UserRole } from '@/model/records/accounts';
import type { CategoryOption } from '@/model/records/shops';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import { shoppingSlice, updateShoppingUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CategoryPopup } from '@/ui/alerts';
import { Colors, Images, textSize } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { CategoryGrid } from './CategoryGrid';
import { CategoryStrip } from './CategoryStrip';

/**
 * Both the first selection and the entry that is sorted to the front. It has to equal the label
 * that getShopCategoryList puts before the fetched categories.
 */
const ALL = 'All';

const buyerEvents = {
  select: 'Shop_zavu_category_select',
  more: 'shop_zavu_category_more',
} as const;
const sellerEvents = {
  select: 'Shop_zavu1_category_select',
  more: 'shop_zavu1_category_more',
} as const;
/**
 * A role that is not listed here, like a missing one, yields no event name, and the handlers then
 * skip the Firebase event.
 */
const eventsOf: Partial<Record<UserRole, typeof buyerEvents | typeof sellerEvents>> = {
  user: buyerEvents,
  influencer: buyerEvents,
  vendor: sellerEvents,
  semivendor: sellerEvents,
};

const connector = connect(
  (state: RootState) => ({
    categories: shoppingSlice.read(state)[AppConstants.SHOPPING_CATEGORY_DATA],
    role: signedIn(state).role,
  }),
  { firebaseAnalyticsAction, updateShoppingUIConstraints, webEngageEventsLog },
);

interface CategoryListProps extends ConnectedProps<typeof connector> {
  /** Called after each choice. */
  setActiveTab?: () => void;
}

interface State {
  /** The label of the chosen category. */
  selectedCategoryIndex: string;
  category_popup_visible: boolean;
  searchTxt: string;
}

/** The category that stands for all comes first, the others by their label. */
const inOrder = (categories: readonly CategoryOption[]) =>
  [...categories].sort((one, other) => {
    // Grocery, Fashion, All becomes All, Fashion, Grocery. The labels are compared by character
    // code, so capitals come before small letters. The sort works on a copy because the array
    // belongs to the store.
    if (one.label === ALL || other.label === ALL) return one.label === ALL ? -1 : 1;
    return one.label < other.label ? -1 : 1;
  });

/** Narrows the shop lists down to a category, from the next time that they are asked for. */
class CategoryListView extends Component<CategoryListProps, State> {
  override state: State = {
    selectedCategoryIndex: ALL,
    category_popup_visible: false,
    searchTxt: '',
  };

  openPopup = () => {
    const event = this.props.role && eventsOf[this.props.role]?.more;
    this.setState({ category_popup_visible: true });
    if (event) this.props.firebaseAnalyticsAction(event, 'Shopping', '', buyerEvents.more);
  };

  /**
   * Drops the search text as well, so that the popup shows all categories when it is next opened.
   */
  closePopup = () => this.setState({ category_popup_visible: false, searchTxt: '' });

  onSearch = (searchTxt: string) => this.setState({ searchTxt });

  /**
   * Serves the strip and the grid alike. An arrow function in a field keeps its `this` when it is
   * handed down as a prop.
   */
  onSelect = ({ label, value }: CategoryOption) => {
    const event = this.props.role && eventsOf[this.props.role]?.select;
    const type = 'Shop_zavu_category_select_allstore';
    if (event) this.props.firebaseAnalyticsAction(event, 'Shopping', value, type);
    // The store gets the value, which the queries send, and not the label, which only serves to
    // mark the choice on screen.
    this.props.updateShoppingUIConstraints({ [AppConstants.SHOPPING_SELECTED_CATEGORY]: value });
    this.props.webEngageEventsLog('Category viewed', {
      'Category Id': value,
      'Category Name': value,
    });
    // Runs after the store update, so a callback that asks for the shops again finds the new
    // category in the state.
    this.props.setActiveTab?.();
    this.setState({ selectedCategoryIndex: label });
    // Also runs after a choice in the strip, where the popup is already closed and this changes
    // nothing on screen.
    this.closePopup();
  };

  override render() {
    // Until the categories have arrived, the heading and the popup stay away too.
    if (!this.props.categories.length) return null;
    const { selectedCategoryIndex, category_popup_visible, searchTxt } = this.state;
    // Spread into both views, so that their order, mark and handler cannot drift apart. The
    // sorting is done anew on each render.
    const choice = {
      categories: inOrder(this.props.categories),
      selected: selectedCategoryIndex,
      onSelect: this.onSelect,
    };
    return (
      <WView backgroundColor={Colors.lightPurple}>
        <WRow dial={4} spaceBetween style={styles.bar}>
          <WText
            type="title"
            fontSize={textSize(13)}
            accessibilityRole="header"
            color={Colors.primary}
          >
            CATEGORIES
          </WText>
          <WTouchable onPress={this.openPopup} style={styles.more}>
            <WText type="name" fontSize={textSize(12)} color={Colors.primary}>
              See all
            </WText>
            {Images.DoubleArrowBlackIcon}
          </WTouchable>
        </WRow>
        <CategoryStrip {...choice} />
        <CategoryPopup
          visible={category_popup_visible}
          popupTitle="SELECT CATEGORY"
          onClose={this.closePopup}
          component={<CategoryGrid {...choice} search={searchTxt} onSearch={this.onSearch} />}
        />
      </WView>
    );
  }
}

export const CategoryList = connector(CategoryListView);

const styles = StyleSheet.create({
  bar: { paddingTop: Utils.scaleSize(4), paddingHorizontal: Utils.scaleSize(8) },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Utils.scaleSize(4),
    height: Utils.scaleSize(25),
  },
});
