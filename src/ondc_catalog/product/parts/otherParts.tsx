/*
 * Holds the smaller parts of the product form, which mostly tie one or two fields to their inputs.
 * What they add is context: a lock that depends on the account, or wording that depends on the
 * kind of product.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import { WRow, WView } from '@/ui/widgets';

import { hasSection } from '../../sections';
import { ProductVariants } from '../../variants/ProductVariants';
import { ProductInput } from '../fields/ProductInput';
import { kindOf, type ProductPart } from './productPart';

/** The seller's own, where the account has it. */
export const FoodLicence: ProductPart = ({ field }) => {
  // Decides about the lock alone; the number shown is the one in the product's own field.
  const { fssaiLicense } = useSelector(signedIn);
  return (
    <ProductInput name="fssai_number" isLocked={Boolean(fssaiLicense)} {...field('fssai_number')} />
  );
};

/**
 * Replaces the usual title and placeholder for products with the health section. For others the
 * spread of false adds nothing.
 */
const remarks = { title: 'Remarks*', placeholder: 'Enter Remarks' };

export const Description: ProductPart = ({ field }) => (
  <ProductInput
    name="product_description"
    {...(hasSection(kindOf(field), 'health') && remarks)}
    {...field('product_description')}
  />
);

export const ReturnRules: ProductPart = ({ field }) => (
  <WRow style={styles.pair}>
    <WView flex>
      <ProductInput name="product_is_cancellable" {...field('product_is_cancellable')} />
    </WView>
    <WView flex>
      <ProductInput name="product_is_returnable" {...field('product_is_returnable')} />
    </WView>
  </WRow>
);

/**
 * Hands over the whole list of variants as one field.
 */
export const Variants: ProductPart = ({ field }) => <ProductVariants {...field('varients_data')} />;

const styles = StyleSheet.create({ pair: { gap: Utils.scaleSize(8) } });
