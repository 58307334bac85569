import type { Amount } from '@/model/records/money';
import type { ONDCCatalogVariant } from '@/model/records/ondcCatalog';

/** The parts of a variant that the seller fills in. */
export type VariantField = Exclude<keyof ONDCCatalogVariant, '_id' | 'userId'>;

export const newVariant = (weightUnit: string): ONDCCatalogVariant => ({
  productId: '',
  weight: '',
  price: '',
  weightUnit,
  availableQuantity: '',
  discountedPrice: '',
});

export const isMissing = (variant: ONDCCatalogVariant, field: VariantField) =>
  (variant[field] ?? '') === '';

const rupees = (amount: Amount) => Number.parseFloat(String(amount));

export const isAboveMrp = ({ discountedPrice, price }: ONDCCatalogVariant) =>
  rupees(discountedPrice) > rupees(price);

const SENT: VariantField[] = [
  'weight',
  'weightUnit',
  'price',
  'discountedPrice',
  'availableQuantity',
];

/** Whether a product can't be sent with it. Only the next variant has to wait for its number. */
export const isVariantIncomplete = (variant: ONDCCatalogVariant) =>
  isAboveMrp(variant) || SENT.some((field) => isMissing(variant, field));
