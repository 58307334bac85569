import { signedIn } from '@/state/signedIn';
import type { AppThunk } from '@/state/store';

import { MonthOptions } from '../options';
import { productForm } from '../productForm';

function firstValues() {
  const today = new Date();
  const month = MonthOptions[today.getMonth()]!.value;
  const year = today.getFullYear();
  return {
    is_package_product: true,
    manufacturer_month: month,
    manufacturer_year: year,
    expiry_month: month,
    expiry_year: year,
    hk_dimensions_unit: 'cm',
    hw_usgae_info: 'prescribed as per the physician',
  };
}

/** Fills in what is known of a product. What was chosen before a look at its category stays. */
export const startProduct = (): AppThunk => (dispatch, getState) => {
  const { catalogue_id, expiry_month } = productForm.read(getState());
  const { fssaiLicense } = signedIn(getState());
  dispatch(
    productForm.write({
      ...(!catalogue_id && !expiry_month && firstValues()),
      ...(fssaiLicense && { fssai_number: fssaiLicense }),
    }),
  );
};
