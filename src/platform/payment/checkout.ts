import { standInOrigin } from '../network/standIn';
import { askBeforeClose } from '../window/pageClose';
import { failed, type CheckoutOptions, type CheckoutResult } from './checkout.types';
import { payAtGateway } from './gateway';
import { payAtStandIn } from './standInGateway';

export type { CheckoutOptions, CheckoutResult } from './checkout.types';

/** Shows the payment gateway's sheet above the app, and resolves once it has closed. */
export async function openCheckout(options: CheckoutOptions): Promise<CheckoutResult> {
  const stopAsking = askBeforeClose();
  try {
    return await (standInOrigin ? payAtStandIn : payAtGateway)(options);
  } catch {
    return failed();
  } finally {
    stopAsking();
  }
}
