import { AppConstants } from '@/model/constants';
import type { Amount } from '@/model/records/money';
import { PAISE, paise } from '@/orders/rules';
import { settingsSlice } from '@/state/slices';

const USUAL_FEE = 5;

/** What the platform keeps of a price, in percent. */
export const readPlatformFee = (state: object) =>
  settingsSlice.read(state)[AppConstants.SETTINGS_DATA].platform_fee_percentage || USUAL_FEE;

/** What the seller gets of a price: "95.00" */
export function settlementAmount(price: Amount, platformFee: number): string {
  const settled = Math.round((paise(price) * (100 - platformFee)) / 100);
  return settled > 0 ? (settled / PAISE).toFixed(2) : '0';
}
