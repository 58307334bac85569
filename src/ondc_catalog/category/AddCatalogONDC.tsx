/*
 * Runs the two-step page for listing a product: categories and pictures first, then the details.
 * Each focus passes through init, which decides whether to start afresh, to show a product already
 * on the form for editing, or to carry on with unfinished work. The form itself lives in the
 * catalogue slice, shared with both steps; the page keeps just the open tab and the alert. Leaving
 * the page for good runs the cleanup that open has stored.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { watchBackButton } from '@/platform/window/backButton';
import type { ScreenProps } from '@/services/navigation';
import { AtWork, isAtWork } from '@/services/navigation/work';
import { resetOnLeave } from '@/state/resetOnLeave';
import { ondcCatalogSlice, resetOndcCatalogState } from '@/state/slices';
import { OnStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomAlert, CustomLoader } from '@/ui/alerts';
import { Page } from '@/ui/pages';
import { StepTabs, WView } from '@/ui/widgets';

import { ONDCCategories } from '../OndcCatalogActions';
import { AddProductDetailsONDC } from '../product/AddProductDetailsONDC';
import { productForm } from '../productForm';
import { AddShopCategoryONDC } from './AddShopCategoryONDC';
import { isCategoryChosen } from './categoryErrors';

const EDIT = 'editCatalogue';

/**
 * These are positions in STEPS, so the order there and the numbers here must change together.
 */
const CATEGORY = 0;
const DETAILS = 1;
const STEPS = [{ title: 'Select Category' }, { title: 'Add Product Details' }];

function mapStateToProps(state: RootState) {
  const product = productForm.read(state);
  const catalog = ondcCatalogSlice.read(state);
  // A product counts as an edit once the form holds a catalogue_id; a new one has none.
  return {
    isEdit: Boolean(product.catalogue_id),
    is_save_and_continue_enable: isCategoryChosen(product),
    loading: catalog[AppConstants.ONDC_CATALOG_REQUEST_LOADING],
    hasImages: product.product_images.length > 0,
    hasCategories: catalog[AppConstants.ONDC_CATALOG_CATEGORIES_ARRAY].length > 0,
  };
}

const connector = connect(mapStateToProps, {
  ONDCCategories,
  resetOndcCatalogState,
  resetOnLeave: () => resetOnLeave(ondcCatalogSlice),
});

type Props = ConnectedProps<typeof connector> & ScreenProps<'AddCatalogONDC'>;

interface State {
  activeTabIndex: number;
  isAlertModalVisible: boolean;
}

/** Where a seller lists a product, or changes one that the inventory has put on the form. */
class AddCatalogONDCView extends Component<Props, State> {
  override state: State = {
    activeTabIndex: this.props.route.params?.from === EDIT ? DETAILS : CATEGORY,
    isAlertModalVisible: false,
  };

  /**
   * Null means that no visit has happened yet. It differs from undefined, which is what a route
   * without parameters gives, so such a route still opens on its first focus.
   */
  private openedWith: Props['route']['params'] | null = null;
  private emptyForm?: () => void;

  override componentWillUnmount() {
    this.emptyForm?.();
  }

  init = () => {
    const { params } = this.props.route;
    // After a look at another page, the same product goes on, also if a menu asked for a new one there.
    const isFresh = !this.openedWith || !isAtWork(this.props.route);
    // Opening takes new parameters, and either a first visit or no work in progress. An edit also
    // needs a product on the form; without one, the page opens as for a new product. Otherwise the
    // form stays, and categories are fetched if a new product still lacks them.
    if (isFresh && params !== this.openedWith)
      this.open(params?.from === EDIT && this.props.isEdit);
    else if (!this.props.isEdit && !this.props.hasCategories) void this.props.ONDCCategories();
    // Remembered even if nothing was opened, so the same parameters don't empty the form at a
    // later focus.
    this.openedWith = params;
    return watchBackButton(this.backAction);
  };

  /**
   * An edit must not reset the slice, since the product to change is already in it.
   */
  open(isEdit: boolean) {
    this.setState({ activeTabIndex: isEdit ? DETAILS : CATEGORY, isAlertModalVisible: false });
    if (!isEdit) {
      this.props.resetOndcCatalogState();
      void this.props.ONDCCategories();
    }
    // Kept until unmount, where it is called to empty the form.
    this.emptyForm = this.props.resetOnLeave();
  }

  openNew = () => this.open(false);

  changeTab = (activeTabIndex: number) => this.setState({ activeTabIndex });

  /**
   * True tells React Native's back handling that the press is dealt with, so the page stays until
   * the seller confirms.
   */
  backAction = () => {
    this.setState({ isAlertModalVisible: true });
    return true;
  };

  /**
   * The page's own back control leaves the first step without asking, while the details step asks
   * first.
   */
  onBack = () => {
    if (this.state.activeTabIndex === CATEGORY) this.props.navigation.goBack();
    else this.backAction();
  };

  closeAlert = () => this.setState({ isAlertModalVisible: false });

  leave = () => {
    this.closeAlert();
    this.props.navigation.goBack();
  };

  isOpen = (index: number) => index === CATEGORY || this.props.is_save_and_continue_enable;

  /**
   * An edit shows the details as its sole tab, at index 0 of the shortened list, and no tab opens
   * on a press. A new product can reach the details only once categories and a picture are there.
   */
  renderTabs() {
    const { activeTabIndex } = this.state;
    return this.props.isEdit ? (
      <StepTabs
        steps={STEPS.slice(DETAILS)}
        active={0}
        isOpen={() => false}
        onPress={this.changeTab}
      />
    ) : (
      <StepTabs
        steps={STEPS}
        active={activeTabIndex}
        isOpen={this.isOpen}
        onPress={this.changeTab}
      />
    );
  }

  renderForms() {
    return this.state.activeTabIndex === CATEGORY ? (
      <AddShopCategoryONDC changeTab={() => this.changeTab(DETAILS)} />
    ) : (
      <>
        <AddProductDetailsONDC navigation={this.props.navigation} changeTab={this.openNew} />
        {this.props.loading && <CustomLoader isAbove />}
      </>
    );
  }

  override render() {
    return (
      <Page title="ADD SINGLE CATALOG" onFocus={this.init} onBack={this.onBack}>
        {this.props.hasImages && <AtWork />}
        {this.renderTabs()}
        <WView flex>{this.renderForms()}</WView>
        <CustomAlert
          isModalVisible={this.state.isAlertModalVisible}
          description="Are you sure you want to go back?"
          onPressProceed={this.leave}
          OnPressDiscard={this.closeAlert}
        />
        {/* An answer that comes meanwhile has an alert of its own. */}
        <OnStatus
          slice={ondcCatalogSlice}
          field={AppConstants.ONDC_CATALOG_REQUEST_STATUS}
          do={this.closeAlert}
        />
      </Page>
    );
  }
}

export const AddCatalogONDC = connector(AddCatalogONDCView);
