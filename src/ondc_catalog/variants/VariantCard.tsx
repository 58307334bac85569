/*
 * Draws the form fields of one product variant and reports each edit to its parent with the
 * field's name and the card's index; the card keeps no state of its own. Plain text fields come
 * from a table of texts through one helper, while the unit drop-down and the settlement amount are
 * laid out by hand. Empty fields are flagged only once the parent marks the card, but a selling
 * price above the MRP is reported at once. The component is memoised, so the parent's callbacks
 * must keep their identity for an unchanged card to be skipped.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

import type { ONDCCatalogVariant } from '@/model/records/ondcCatalog';
import { optionOf } from '@/services/options';
import { Utils } from '@/services/utils';
import { Colors, Images, textSize } from '@/ui/assets';
import {
  amountInput,
  countInput,
  DropDownInput,
  FieldAlert,
  REQUIRED,
  TextField,
  Titled,
} from '@/ui/forms';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { variantUnitOptions } from '../options';
import { settlementAmount } from '../settlement';
import { isAboveMrp, isMissing, type VariantField } from './variantRules';

interface VariantCardProps {
  variant: ONDCCatalogVariant;
  /**
   * Counted from zero and handed back unchanged to both callbacks; only the spoken label adds one,
   * so index 0 is read out as "Delete variant 1".
   */
  index: number;
  productUnit: string;
  platformFee: number;
  /** Says which fields are empty. */
  isMarked: boolean;
  onVarientTextChange: (field: VariantField, value: string, index: number) => void;
  onDeleteVariants: (index: number) => void;
}

interface TextLine {
  field: VariantField;
  title: string;
  placeholder: string;
  input?: typeof amountInput | typeof countInput;
}

/**
 * `satisfies` checks each entry against TextLine yet keeps the exact keys, so a misspelt `texts.`
 * name doesn't compile.
 */
const texts = {
  ean: { field: 'productId', title: 'EAN Number*', placeholder: 'Enter EAN Number' },
  weight: {
    field: 'weight',
    title: 'Net Weight*',
    placeholder: 'Enter weight',
    input: amountInput,
  },
  mrp: { field: 'price', title: 'Product MRP*', placeholder: 'Enter MRP', input: amountInput },
  price: {
    field: 'discountedPrice',
    title: 'Selling Price*',
    placeholder: 'Enter selling price',
    input: amountInput,
  },
  quantity: {
    field: 'availableQuantity',
    title: 'Available Quantity*',
    placeholder: 'Enter quantity',
    input: countInput,
  },
} satisfies Record<string, TextLine>;

/**
 * The tuple type demands exactly two children, which is why the settlement label and its amount
 * are wrapped in one fragment.
 */
const Pair = ({ children }: { children: [ReactNode, ReactNode] }) => (
  <WRow style={styles.pair}>
    <WView flex>{children[0]}</WView>
    <WView flex>{children[1]}</WView>
  </WRow>
);

/** A further pack or size of a product. It is drawn again only when it changes itself. */
export const VariantCard = memo(function VariantCard(props: VariantCardProps) {
  const { variant, index, productUnit, isMarked, onVarientTextChange } = props;

  // A field counts as missing when it is undefined, null or ''. A quantity of 0 is filled in and
  // raises no error.
  const errorOf = (field: VariantField) => ({
    status: isMarked && isMissing(variant, field),
    message: REQUIRED,
  });
  // Called as a function, not used as a component: a component type made anew on each render would
  // remount the input and lose the focus while typing. `input` is spread last, so its props win
  // over those above it.
  const text = ({ field, title, placeholder, input }: TextLine) => (
    <Titled title={title}>
      <TextField
        is_icon={false}
        placeholder={placeholder}
        value={String(variant[field] ?? '')}
        onChange={(typed) => onVarientTextChange(field, typed, index)}
        isError={errorOf(field)}
        style={styles.field}
        textStyle={isMissing(variant, field) && styles.hint}
        {...input}
      />
    </Titled>
  );

  // The price alert compares parsed numbers: '120' against 100 shows it, while an empty price
  // parses to NaN and shows none.
  return (
    <WView style={styles.card}>
      <WTouchable
        removes
        dial={5}
        accessibilityLabel={`Delete variant ${index + 1}`}
        onPress={() => props.onDeleteVariants(index)}
        style={styles.delete}
      >
        {Images.DeleteBinRedIcon}
      </WTouchable>
      {text(texts.ean)}
      <Pair>
        {text(texts.weight)}
        <Titled title="Unit*">
          <DropDownInput
            placeholder="UNIT"
            categories={variantUnitOptions(productUnit)}
            value={optionOf(variant.weightUnit)}
            onChange={({ value = '' }) => onVarientTextChange('weightUnit', value, index)}
            isError={errorOf('weightUnit')}
            problem={REQUIRED}
          />
        </Titled>
      </Pair>
      <Pair>
        {text(texts.mrp)}
        {text(texts.price)}
      </Pair>
      {isAboveMrp(variant) && (
        <FieldAlert>selling price must be less or equal to price!</FieldAlert>
      )}
      <Pair>
        {text(texts.quantity)}
        <>
          <WText type="label" lines={2}>
            Settlement Amount
          </WText>
          <WText type="name" style={styles.amount}>
            ₹{settlementAmount(variant.discountedPrice, props.platformFee)}
          </WText>
        </>
      </Pair>
    </WView>
  );
});

/** Browsers lay out and paint only the cards in view, which keeps typing quick below many of them. */
const skippedUnseen = {
  contentVisibility: 'auto',
  containIntrinsicHeight: 'auto 420px',
} as ViewStyle;

/**
 * The delete button lies outside the card's flow, and its zIndex keeps it above the first field,
 * whose row it overlaps.
 */
const styles = StyleSheet.create({
  card: {
    gap: Utils.scaleSize(10),
    padding: Utils.scaleSize(8),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 10,
    ...skippedUnseen,
  },
  delete: { position: 'absolute', top: 0, right: 0, zIndex: 1, width: 44, height: 44 },
  field: { paddingRight: 0 },
  /** Fits into half a card. */
  hint: { fontSize: textSize(12) },
  pair: { gap: Utils.scaleSize(10) },
  amount: { marginTop: Utils.scaleSize(12) },
});
