import {
  openCheckout,
  type CheckoutOptions,
  type CheckoutResult,
} from '@/platform/payment/checkout';
import { signedIn } from '@/state/signedIn';
import type { AppThunk } from '@/state/store';
import { Colors } from '@/ui/assets';

type GatewayPayment = Pick<CheckoutOptions, 'key' | 'order_id' | 'amount' | 'config'>;

/** Lets the signed-in account pay an order of the payment gateway. */
export const openGateway =
  (payment: GatewayPayment): AppThunk<Promise<CheckoutResult>> =>
  (_dispatch, getState) => {
    const { email = '', phone = '', name = '' } = signedIn(getState());
    return openCheckout({
      description: '',
      currency: 'INR',
      name: 'Tovi Riri',
      prefill: { email, contact: phone, name },
      theme: { color: Colors.primary },
      ...payment,
    });
  };
