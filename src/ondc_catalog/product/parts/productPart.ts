import type { ReactNode } from 'react';

import type { FieldsOf } from '@/ui/forms';

import type { ProductValues } from '../../productForm';

type ProductFields = FieldsOf<ProductValues>;

interface ProductPartProps {
  field: ProductFields;
}

/** A part of the form that asks for several things at once, or in its own way. */
export type ProductPart = (props: ProductPartProps) => ReactNode;

/** What decides which sections the product has. */
export const kindOf = (field: ProductFields) => ({
  main_category: field('main_category').value,
  sub_category: field('sub_category').value,
  is_package_product: field('is_package_product').value,
});
