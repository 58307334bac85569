/*
 * Shows the product form and saves it as a draft or submits it for approval. The blocks decide
 * which fields appear, depending on the kind of product that the present values describe. Both
 * buttons end in onSubmit, which checks the form, saves through createCatalog and then either
 * closes the page or opens the alert with the next steps. Values and request flags live in the
 * store; the component itself holds just whether that alert is open. Refusals by the server are
 * shown through the StatusAlert.
 */
import { Component, createRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { closePage, onNavigate, type ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { ondcCatalogSlice, resetInventoryState } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { failureAlert, StatusAlert } from '@/ui/alerts';
import { Images } from '@/ui/assets';
import { Form, FormScroll, type FieldsOf, type FormHandle } from '@/ui/forms';
import { MainButton, SideButton, WRow, WText, WView } from '@/ui/widgets';

import { Guidelines } from '../Guidelines';
import { createCatalog } from '../OndcCatalogActions';
import { productForm, type ProductValues } from '../productForm';
import { hasSection } from '../sections';
import { blocks } from './blocks';
import { findProductErrors } from './checks';
import { ProductInput } from './fields/ProductInput';
import { kindOf } from './parts/productPart';
import { startProduct } from './startProduct';
import { SubmittedAlert } from './SubmittedAlert';

function mapStateToProps(state: RootState) {
  // Busy covers the upload of images as well as the save, so both buttons show that they are
  // loading until the pictures are through. A catalogue_id marks a product that exists already.
  const catalog = ondcCatalogSlice.read(state);
  return {
    isEdit: Boolean(productForm.read(state).catalogue_id),
    isBusy:
      catalog[AppConstants.ONDC_CATALOG_REQUEST_LOADING] ||
      catalog[AppConstants.ONDC_CATALOG_PRODUCT_IMAGES_LOADING],
  };
}

const connector = connect(mapStateToProps, { createCatalog, resetInventoryState, startProduct });

interface Props extends ConnectedProps<typeof connector> {
  navigation: ScreenProps<'AddCatalogONDC'>['navigation'];
  /** Leads to the first step of a new product. */
  changeTab: () => void;
}

/** What a seller tells of a product, and the buttons that save it or have it approved. */
class AddProductDetailsView extends Component<Props> {
  /**
   * Set after a successful submission and cleared by either button of the alert.
   */
  override state = { isSubmitted: false };

  /**
   * Gives onSubmit access to the form's check(). It is null while no form is mounted, which
   * onSubmit treats like a failed check.
   */
  private readonly form = createRef<FormHandle>();

  /**
   * Prepares the product once per mount, not on each render, so later typing isn't overwritten by
   * it.
   */
  override componentDidMount() {
    this.props.startProduct();
  }

  /**
   * The check runs first, so a form with errors never reaches createCatalog. A falsy result of the
   * save stops here too and leaves the page open with what was typed. After that 'drafted' closes
   * the page, while 'pending' keeps it open beneath the alert.
   */
  onSubmit = async (status: 'drafted' | 'pending') => {
    Keyboard.dismiss();
    if (!this.form.current?.check() || !(await this.props.createCatalog(status))) return;
    if (status === 'pending') this.setState({ isSubmitted: true });
    else closePage(this.props.navigation);
  };

  /**
   * The alert is hidden before the page beneath it closes. The inventory's state is reset ahead of
   * the navigation, so the tab doesn't open with the old list.
   */
  openInventory = () => {
    this.setState({ isSubmitted: false });
    this.props.resetInventoryState();
    closePage(this.props.navigation);
    onNavigate('InventoryTab');
  };

  /**
   * Stays on this page and leaves the step to the parent, unlike openInventory, which closes it.
   */
  openNext = () => {
    this.setState({ isSubmitted: false });
    this.props.changeTab();
  };

  /**
   * Blocks without a section are always kept; the others depend on the kind of product, worked out
   * anew from the current values. A part given as a string becomes a ProductInput of that name,
   * anything else is drawn as a component with access to all fields. flatMap puts everything into
   * one list of siblings, so a name used as a key must not occur twice among the blocks shown
   * together.
   */
  renderFields = (field: FieldsOf<ProductValues>) =>
    blocks
      .filter(({ section }) => !section || hasSection(kindOf(field), section))
      .flatMap(({ parts }, block) =>
        parts.map((Part, place) =>
          typeof Part === 'string' ? (
            <ProductInput key={Part} name={Part} {...field(Part)} />
          ) : (
            <Part key={`${block}-${place}`} field={field} />
          ),
        ),
      );

  /**
   * A product being edited can't be put back to a draft from here: its only button submits it.
   */
  renderButtons() {
    const { isEdit, isBusy } = this.props;
    return (
      <WRow style={styles.buttons}>
        {!isEdit && (
          <WView style={styles.save}>
            <SideButton
              label="Save And Go Back"
              isLoading={isBusy}
              onPress={() => void this.onSubmit('drafted')}
            />
          </WView>
        )}
        <WView flex>
          <MainButton
            label="Submit Catalog"
            isLoading={isBusy}
            onPress={() => void this.onSubmit('pending')}
          />
        </WView>
      </WRow>
    );
  }

  override render() {
    return (
      <FormScroll>
        <WView style={styles.form}>
          <WText type="heading" accessibilityRole="header">
            Product Details
          </WText>
          <Form ref={this.form} of={productForm} errorsOf={findProductErrors}>
            {this.renderFields}
          </Form>
          <Guidelines />
          {this.renderButtons()}
        </WView>
        <SubmittedAlert
          visible={this.state.isSubmitted}
          onInventory={this.openInventory}
          onNext={this.openNext}
        />
        <StatusAlert
          slice={ondcCatalogSlice}
          field={AppConstants.ONDC_CATALOG_REQUEST_STATUS}
          alertFor={refusalAlert}
        />
      </FormScroll>
    );
  }
}

/**
 * Adds a picture to the usual failure alert and puts the status text in as title; it comes last in
 * the spread and so wins. When failureAlert gives nothing, that is returned unchanged and no alert
 * is made up.
 */
function refusalAlert(status: SeenStatus) {
  const alert = failureAlert(status);
  const picture = { storeAlert: true, storeComponent: Images.ErrorImageIcon };
  return alert && { ...alert, ...picture, title: status.status };
}

export const AddProductDetailsONDC = connector(AddProductDetailsView);

const styles = StyleSheet.create({
  form: { gap: Utils.scaleSize(14), padding: Utils.scaleSize(16) },
  buttons: { gap: Utils.scaleSize(10) },
  /** Has the longer label. */
  save: { flex: 1.2 },
});
