/*
 * Translates between the flat form of a product and the nested item of the catalogue, led by the
 * field table in productForm. itemOf walks that table to fill the item and its blocks, then lays
 * the derived texts over the blocks that exist. productOf walks the same table backwards and takes
 * the dates apart again, so a change to a field's entry there affects both directions.
 */
import type { ONDCCatalogItem, ONDCCatalogStatus } from '@/model/records/ondcCatalog';

import {
  productFields,
  type ProductField,
  type ProductFieldName,
  type ProductValues,
} from './productForm';
import { blockOf, hasSection } from './sections';

type Values = Record<string, unknown>;

const fields = Object.entries(productFields) as [ProductFieldName, ProductField][];

const INDIA = 'IND';

/** Months and years are kept as one text, "03/2026". */
const dateText = (month: string, year: number | string) => `${month}/${year}`;

/**
 * An empty month stays empty instead of being padded to '00'; '5/2026' gives '05' and '2026'.
 */
const dateOf = (text = '') => {
  const [month = '', year = ''] = text.split('/');
  return { month: month && month.padStart(2, '0'), year };
};

/** What the catalogue keeps in other words than the form, by the part of the item that holds it. */
function derivedValues(product: ProductValues, weight: unknown): Record<string, Values> {
  const expiry = { expiryDate: dateText(product.expiry_month, product.expiry_year) };
  return {
    bpcProps: expiry,
    hwProps: expiry,
    statutory_reqs_packaged_commodities: {
      net_quantity_or_measure_of_commodity_in_pkg: `${String(weight)}${product.product_net_weight_unit}`,
      month_year_of_manufacture_packing_import: dateText(
        product.manufacturer_month,
        product.manufacturer_year || 0,
      ),
      imported_product_country_of_origin: INDIA,
    },
    statutory_reqs_prepackaged_food: { imported_product_country_of_origin: INDIA },
  };
}

/** The item as the catalogue service takes it. */
export function itemOf(
  product: ProductValues,
  status: ONDCCatalogStatus,
  userId: string,
): ONDCCatalogItem {
  const item: Values = { status, userId };
  for (const [name, { section, sent, empty = '', toItem }] of fields) {
    // A field without a sent name stays in the form, and one whose section doesn't apply to the
    // product leaves no trace in the item.
    if (!sent || (section && !hasSection(product, section))) continue;
    const value = product[name] === '' ? empty : product[name];
    const block = section && blockOf(section);
    // The first field of a block creates it and later ones join it, so a block exists just when
    // one of its fields was sent.
    const holder = block ? ((item[block] ??= {}) as Values) : item;
    holder[sent] = toItem ? toItem(value as never) : value;
  }
  // This has to follow the loop: it needs the converted weight, and it must not create blocks that
  // the product's categories left out.
  for (const [block, values] of Object.entries(derivedValues(product, item.weight))) {
    if (item[block]) Object.assign(item[block], values);
  }
  return item as unknown as ONDCCatalogItem;
}

/** What a stored item says of its product. It doesn't tell the variants. */
export function productOf(item: ONDCCatalogItem): Partial<ProductValues> {
  const values: Values = { varients_data: null };
  for (const [name, { section, sent, fromItem }] of fields) {
    const block = section && blockOf(section);
    const holder = (block ? item[block] : item) as Values | undefined;
    const value = sent && holder?.[sent];
    // Only null and undefined are skipped, so a stored false, 0 or empty text still reaches the
    // form.
    if (value == null || name === 'varients_data') continue;
    values[name] = fromItem ? fromItem(value as never) : value;
  }
  const { statutory_reqs_packaged_commodities: packaged, hwProps, bpcProps } = item;
  const made = dateOf(packaged?.month_year_of_manufacture_packing_import);
  const expiry = dateOf(hwProps?.expiryDate ?? bpcProps?.expiryDate);
  return {
    ...values,
    manufacturer_month: made.month,
    manufacturer_year: made.year,
    expiry_month: expiry.month,
    expiry_year: expiry.year,
  };
}
