/*
 * Shows the first step of a new product, where the seller picks a main category, a sub category
 * and pictures. The choices go straight into the catalogue slice and come back as props, so they
 * outlast this component when the tab changes; error texts and the open state of the picture panel
 * stay local. Save & Continue checks the props with the rules of categoryErrors and either moves
 * on or shows what is missing.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { optionOf, optionsOf } from '@/services/options';
import { Utils } from '@/services/utils';
import { ondcCatalogSlice, updateOndcCatalogUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { DropDownInput, FieldAlert, FormScroll, Titled, type FormErrors } from '@/ui/forms';
import { MainButton, SideButton, WText, WView } from '@/ui/widgets';

import { Guidelines } from '../Guidelines';
import { ProductImage } from '../images/ProductImage';
import { ONDCCategories } from '../OndcCatalogActions';
import { productForm } from '../productForm';
import { findCategoryErrors, isCategoryChosen, type CategoryStep } from './categoryErrors';
import { ImagesPanel } from './ImagesPanel';

const {
  ERROR,
  MESSAGE,
  ONDC_CATALOG_CATEGORIES_ARRAY,
  ONDC_CATALOG_MAIN_CATEGORY,
  ONDC_CATALOG_MAIN_CATEGORY_OPTIONS,
  ONDC_CATALOG_REQUEST_LOADING,
  ONDC_CATALOG_REQUEST_STATUS,
  ONDC_CATALOG_SUB_CATEGORY,
  ONDC_CATALOG_SUB_CATEGORY_OPTIONS,
  STATUS,
} = AppConstants;

function mapStateToProps(state: RootState) {
  const catalog = ondcCatalogSlice.read(state);
  const status = catalog[ONDC_CATALOG_REQUEST_STATUS];
  const { main_category, sub_category, product_images } = productForm.read(state);
  const options = catalog[ONDC_CATALOG_MAIN_CATEGORY_OPTIONS];
  // An error in the request status counts as a failed loading of categories only while there are
  // no options. Once the list is there, an error in that status doesn't mark the dropdown.
  const hasFailed = !options.length && status[STATUS] === ERROR;
  return {
    main_category,
    sub_category,
    product_images,
    loading: catalog[ONDC_CATALOG_REQUEST_LOADING],
    main_category_options: options,
    sub_category_options: catalog[ONDC_CATALOG_SUB_CATEGORY_OPTIONS],
    categories_array: catalog[ONDC_CATALOG_CATEGORIES_ARRAY],
    failure: hasFailed ? status[MESSAGE] || 'Please try again' : undefined,
  };
}

const connector = connect(mapStateToProps, { ONDCCategories, updateOndcCatalogUIConstraints });

type Props = ConnectedProps<typeof connector> & {
  /** Leads on to the details. */
  changeTab: () => void;
};

interface State {
  errors: FormErrors<CategoryStep>;
  isPhotoUploadModalVisible: boolean;
}

/** The step in which a new product gets its categories and pictures. */
class AddShopCategoryView extends Component<Props, State> {
  override state: State = { errors: {}, isPhotoUploadModalVisible: false };

  /**
   * Pressing the empty dropdown asks for the categories again, which is the way out after a
   * failure. The loading check keeps repeated presses from starting a second request.
   */
  onPressMainCategory = () => {
    const { main_category_options, loading } = this.props;
    if (!main_category_options.length && !loading) void this.props.ONDCCategories();
  };

  onChangeMainCategory = ({ value = '' }: { value?: string }) => {
    // An unknown or cleared category finds no entry, which leaves the sub category list empty.
    const entry = this.props.categories_array.find(({ category }) => category === value);
    const titles = (entry?.sub_category ?? []).map(({ title }) => title);
    this.setState({ errors: {} });
    // All three go in one update, because a sub category belongs to its main category. Keeping the
    // old one would let a pair such as 'Fashion' with 'Rice' pass the check, which looks only for
    // empty values.
    this.props.updateOndcCatalogUIConstraints({
      [ONDC_CATALOG_MAIN_CATEGORY]: value,
      [ONDC_CATALOG_SUB_CATEGORY_OPTIONS]: optionsOf(titles),
      [ONDC_CATALOG_SUB_CATEGORY]: '',
    });
  };

  /**
   * Without a main category there is nothing to choose from, so the press points at the field
   * above. The error for the sub category itself is left out until the seller tries to continue.
   */
  onPressSubCategory = () => {
    const { main_category } = findCategoryErrors(this.props);
    if (main_category) this.setState({ errors: { main_category } });
  };

  onChangeSubCategory = ({ value = '' }: { value?: string }) => {
    this.setState({ errors: {} });
    this.props.updateOndcCatalogUIConstraints({ [ONDC_CATALOG_SUB_CATEGORY]: value });
  };

  /**
   * Serves both to open and to close the panel, so it relies on being called once for each change.
   */
  modalToggle = () =>
    this.setState(({ isPhotoUploadModalVisible }) => ({
      isPhotoUploadModalVisible: !isPhotoUploadModalVisible,
    }));

  /**
   * With both categories chosen but no picture, the errors hold one key, product_images, and the
   * step stays. If a category is missing, the picture isn't mentioned yet, so the seller meets the
   * errors in two rounds.
   */
  checkValidation = () => {
    if (isCategoryChosen(this.props)) this.props.changeTab();
    else this.setState({ errors: findCategoryErrors(this.props) });
  };

  renderCategories() {
    const { main_category, sub_category, main_category_options, loading, failure } = this.props;
    const { errors } = this.state;
    // An error from validation goes before the failed request, as both share the one line under
    // the dropdown.
    const problem = errors.main_category ?? failure;
    return (
      <>
        <Titled title="Main Category">
          <DropDownInput
            placeholder="Main Category"
            categories={main_category_options}
            value={optionOf(main_category)}
            loading={loading}
            emptyText={failure}
            isError={{ status: Boolean(problem) }}
            problem={problem}
            onPress={this.onPressMainCategory}
            onChange={this.onChangeMainCategory}
          />
        </Titled>
        <Titled title="Sub Category">
          <DropDownInput
            placeholder="Sub Category"
            categories={this.props.sub_category_options}
            value={optionOf(sub_category)}
            isError={{ status: Boolean(errors.sub_category) }}
            problem={errors.sub_category}
            onPress={this.onPressSubCategory}
            onChange={this.onChangeSubCategory}
          />
        </Titled>
      </>
    );
  }

  /**
   * The picture error is also tied to the empty list, because adding pictures in the panel doesn't
   * clear the errors held here. The main button turns gray while something is missing but can
   * still be pressed, since that press is what brings up the errors.
   */
  override render() {
    const { product_images } = this.props;
    const { errors, isPhotoUploadModalVisible } = this.state;
    return (
      <FormScroll>
        <WView style={styles.page}>
          {this.renderCategories()}
          <WText type="heading" accessibilityRole="header" style={styles.heading}>
            Upload Product Images
          </WText>
          <WText type="note" lines={0}>
            Please provide only front image for each product
          </WText>
          <ProductImage image={product_images[0]} label="Front image" />
          {!!errors.product_images && !product_images.length && (
            <FieldAlert>{errors.product_images}</FieldAlert>
          )}
          <SideButton label="Add Product Images" onPress={this.modalToggle} />
          <MainButton
            label="Save & Continue"
            color={isCategoryChosen(this.props) ? Colors.greenType2 : Colors.orderExpiredGrayColor}
            onPress={this.checkValidation}
          />
          <Guidelines withGeneral />
        </WView>
        <ImagesPanel visible={isPhotoUploadModalVisible} onClose={this.modalToggle} />
      </FormScroll>
    );
  }
}

export const AddShopCategoryONDC = connector(AddShopCategoryView);

const styles = StyleSheet.create({
  page: { gap: Utils.scaleSize(10), padding: Utils.scaleSize(16) },
  heading: { marginTop: Utils.scaleSize(10) },
});
