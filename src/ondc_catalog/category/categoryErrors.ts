import type { FormErrors } from '@/ui/forms/formErrors';

import type { ProductValues } from '../productForm';

export type CategoryStep = Pick<ProductValues, 'main_category' | 'sub_category' | 'product_images'>;

/** What is still to be chosen before the details of a product: pictures once it has its categories. */
export function findCategoryErrors({
  main_category,
  sub_category,
  product_images,
}: CategoryStep): FormErrors<CategoryStep> {
  if (!main_category || !sub_category) {
    return {
      main_category: main_category ? undefined : 'Please Select Main Category!',
      sub_category: sub_category ? undefined : 'Please Select Sub Category!',
    };
  }
  return product_images.length ? {} : { product_images: 'Please Upload Product Front Image!' };
}

export const isCategoryChosen = (product: CategoryStep) =>
  !Object.keys(findCategoryErrors(product)).length;
