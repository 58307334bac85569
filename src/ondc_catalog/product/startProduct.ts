import { signedIn } from '@/state/signedIn';
import type { AppThunk } from '@/state/store';

import { MonthOptions } from '../options';
import { productForm } from '../productForm';

function firstValues() {
  const today = new Date();
  const month = MonthOptions[today.getMonth()]!.value;
  const year = today.getFullYear();
  return {
    made: { manufacturer_month: month, manufacturer_year: year },
    others: {
      is_package_product: true,
      expiry_month: month,
      expiry_year: year,
      hk_dimensions_unit: 'cm',
      hw_usgae_info: 'prescribed as per the physician',
    },
  };
}

/** Fills in what is known of a product. What was chosen before a look at its category stays. */
export const startProduct = (): AppThunk => (dispatch, getState) => {
  const { catalogue_id, expiry_month, manufacturer_month } = productForm.read(getState());
  const { fssaiLicense } = signedIn(getState());
  const { made, others } = firstValues();
  dispatch(
    productForm.settle({
      // A stored product without a date can still become a packaged one.
      ...(!manufacturer_month && made),
      ...(!catalogue_id && !expiry_month && others),
      ...(fssaiLicense && { fssai_number: fssaiLicense }),
    }),
  );
};
