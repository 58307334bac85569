import {
  openCheckout,
  type CheckoutOptions,
  type CheckoutResult,
} from '@/platform/payment/checkout';
import type { ScreenProps } from '@/services/navigation';
import { signedIn } from '@/state/signedIn';
import type { AppThunk } from '@/state/store';
import { isCallAbove } from '@/state/useCallAbove';
import { Colors } from '@/ui/assets';

export interface GatewayPayment extends Pick<CheckoutOptions, 'key' | 'order_id' | 'config'> {
  /** Who pays, where that is not as the account says. */
  prefill?: Partial<CheckoutOptions['prefill']>;
}

export type PayingPage = Pick<ScreenProps<'PaymentMethod'>['navigation'], 'isFocused'>;

/** Whether the gateway's sheet would cover nothing but the page that asked for it: no call, above all. */
export const mayOpenGateway =
  (page: PayingPage): AppThunk<boolean> =>
  (_dispatch, getState) =>
    page.isFocused() && !isCallAbove(getState());

/** Lets the signed-in account pay an order of the payment gateway. */
export const openGateway =
  ({ prefill, ...payment }: GatewayPayment): AppThunk<Promise<CheckoutResult>> =>
  (_dispatch, getState) => {
    const { email = '', phone = '', name = '' } = signedIn(getState());
    return openCheckout({
      description: '',
      currency: 'INR',
      name: 'Tovi Riri',
      prefill: { email, contact: phone, name, ...prefill },
      theme: { color: Colors.primary },
      ...payment,
    });
  };
