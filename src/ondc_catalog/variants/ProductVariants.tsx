/*
 * Lists the variants of a product inside the product form and lets the seller add, edit and delete
 * them. The list belongs to the form field: it comes in as value, and every change goes out
 * through onChange as a new array. A null value means the list has not been read yet, so mounting
 * starts a read, and a spinner or a failure with a retry stands in its place. Deleting takes the
 * variant off the list at once and puts it back if the server call does not succeed.
 */
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ONDCCatalogVariant } from '@/model/records/ondcCatalog';
import { StillOpen } from '@/platform/StillOpen';
import { Utils } from '@/services/utils';
import { inventorySlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { StatusAlert } from '@/ui/alerts';
import { Colors } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import type { Field } from '@/ui/forms';
import { Gradually } from '@/ui/pages';
import { WButton, WRow, WSpinner, WText, WView } from '@/ui/widgets';

import { catalogueVarient } from '../OndcCatalogActions';
import { productForm } from '../productForm';
import { readPlatformFee } from '../settlement';
import { deleteVariant } from './deleteVariant';
import { VariantCard } from './VariantCard';
import { isMissing, isVariantIncomplete, newVariant, type VariantField } from './variantRules';

const connector = connect(
  (state: RootState) => ({
    product_net_weight_unit: productForm.read(state).product_net_weight_unit,
    platform_fee_percentage: readPlatformFee(state),
  }),
  { catalogueVarient, deleteVariant },
);

type Variants = ONDCCatalogVariant[];

/**
 * Null and an empty list differ: null shows the spinner and disables adding, an empty list is
 * ready for its first variant.
 */
type VariantsField = Field<Variants | null>;

/**
 * The ref is left out because ProductVariants puts it on the surrounding View. On a class
 * component it would give the instance instead.
 */
type Props = ConnectedProps<typeof connector> & Omit<VariantsField, 'ref'>;

interface State {
  /** The list that can't get another variant as it is. */
  checked?: Variants;
  hasReadFailed: boolean;
}

/** The further packs and sizes of a product. */
class ProductVariantsView extends Component<Props, State> {
  override state: State = { hasReadFailed: false };

  /**
   * Tells after an await whether the view is still there, so that a late reply does not change the
   * field of a closed form.
   */
  private readonly stillOpen = createRef<true>();

  override componentDidMount() {
    if (!this.props.value) void this.read();
  }

  /**
   * Clears the failure first, so a retry shows the spinner again. Only whether a reply came is
   * kept here; the list itself has to arrive through the value prop.
   */
  read = async () => {
    this.setState({ hasReadFailed: false });
    const reply = await this.props.catalogueVarient();
    this.setState({ hasReadFailed: !reply });
  };

  get variants() {
    return this.props.value ?? [];
  }

  addVarients = () => {
    const { variants } = this;
    const isOpen = (variant: ONDCCatalogVariant) =>
      isMissing(variant, 'productId') || isVariantIncomplete(variant);
    // Remembers the very array that was refused. Any edit makes a new array, so the marks on the
    // cards vanish with the next change without being reset.
    if (variants.some(isOpen)) this.setState({ checked: variants });
    else this.props.onChange([...variants, newVariant(this.props.product_net_weight_unit)]);
  };

  /**
   * Only the edited variant is copied, the others remain the same objects.
   */
  onVarientTextChange = (field: VariantField, value: string, index: number) =>
    this.props.onChange(
      this.variants.map((variant, place) =>
        place === index ? { ...variant, [field]: value } : variant,
      ),
    );

  onDeleteVariants = async (index: number) => {
    // Taken before the list changes, as the index may point to another variant afterwards.
    const variant = this.variants[index];
    this.props.onChange(this.variants.filter((one) => one !== variant));
    // A variant without an _id was never stored, so taking it off the list is enough. Otherwise
    // the work ends here if the deletion succeeds.
    if (!variant?._id || (await this.props.deleteVariant(variant._id))) return;
    if (!this.stillOpen.current) return;
    // Read again, because the list can have changed during the wait, and an older copy would undo
    // those edits.
    const { variants } = this;
    // With a, b and c and index 1, the list was a and c and becomes a, b, c again. If it has grown
    // shorter than the index, slice puts the variant at the end.
    this.props.onChange([...variants.slice(0, index), variant, ...variants.slice(index)]);
  };

  renderAddButton = () => (
    <WButton
      label="+ Add Variants"
      color={Colors.primary}
      disabled={!this.props.value}
      onPress={this.addVarients}
      containerStyle={styles.add}
    />
  );

  /**
   * Cards are keyed by _id, or by position while a variant has none.
   */
  renderVarientsView() {
    const { value, isError, product_net_weight_unit, platform_fee_percentage } = this.props;
    if (!value) {
      return this.state.hasReadFailed ? (
        <Failure what="The variants" onRetry={() => void this.read()} />
      ) : (
        <WSpinner color={Colors.primary} />
      );
    }
    // Compares the arrays by identity, not by content. Until an attempt to add is refused, checked
    // is undefined and cannot equal a list that has been read.
    const isMarked = isError.status || this.state.checked === value;
    return (
      <Gradually standIn={<WSpinner color={Colors.primary} />}>
        {value.map((variant, index) => (
          <VariantCard
            key={variant._id ?? index}
            variant={variant}
            index={index}
            productUnit={product_net_weight_unit}
            platformFee={platform_fee_percentage}
            isMarked={isMarked}
            onVarientTextChange={this.onVarientTextChange}
            onDeleteVariants={this.onDeleteVariants}
          />
        ))}
      </Gradually>
    );
  }

  override render() {
    return (
      <WView style={styles.section}>
        <StillOpen ref={this.stillOpen} />
        <WRow dial={4} spaceBetween style={styles.head}>
          <WText type="heading" lines={2} accessibilityRole="header" style={styles.title}>
            Add Product Variants
          </WText>
          {this.renderAddButton()}
        </WRow>
        {this.renderVarientsView()}
        {this.variants.length > 0 && this.renderAddButton()}
        <StatusAlert slice={inventorySlice} field={AppConstants.INVENTORY_CATALOG_REQUEST_STATUS} />
      </WView>
    );
  }
}

const ConnectedVariants = connector(ProductVariantsView);

export const ProductVariants = ({ ref, ...field }: VariantsField) => (
  <View ref={ref} collapsable={false}>
    <ConnectedVariants {...field} />
  </View>
);

const styles = StyleSheet.create({
  section: { gap: Utils.scaleSize(12) },
  head: { gap: Utils.scaleSize(8) },
  title: { flexShrink: 1 },
  add: {
    alignSelf: 'flex-end',
    minHeight: 44,
    paddingHorizontal: Utils.scaleSize(8),
    borderWidth: 1,
    borderColor: Colors.primary,
    borderRadius: 22,
  },
});
