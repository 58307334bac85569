/*
 * Checks that each kind of order payment asks for the right gateway account, key and order id.
 * Each row fills a new store with four orders, one per slice, runs the `ask` step that `flowOf`
 * picks for the parameters, and compares both the request sent and the answer resolved. The API
 * call is replaced, so nothing leaves the test.
 */
import { AppConstants } from '@/model/constants';
import type { OrderPaymentMode, OrderRecord } from '@/model/records/orders';
import { ApiService } from '@/services/api';
import type { RouteParams } from '@/services/navigation';
import {
  updateAddOrderUIConstraints,
  updateCataloguesUIConstraints,
  updateDeepLinkOrderDetailUIConstraints,
  updateSettingsUIConstraints,
  updateUserPickUpOrderUIConstraints,
} from '@/state/slices';
import { createToviStore } from '@/state/store';

import { flowOf } from './flows';

/**
 * Both ids come back in every reply, so the `order_id` asserted shows which one the flow picked.
 */
const GOODS = { razorPayOrderId: 'goods', deliveryRazorPayOrderId: 'courier' };
const main = { account: 'old-account', key: 'main' };
const nodal = { account: 'noddle-account', key: 'nodal' };

type Case = [
  params: RouteParams['PaymentMethod'],
  mode: OrderPaymentMode | undefined,
  gateway: typeof main,
  order_id: string,
];

// The last two rows give an order mode that the flow overrides: a pick-up counts as 'SelfPayment'
// and a microwebsite order as 'ToviPayment', whatever the order says. An order without a mode
// falls to the nodal account.
test.each<Case>([
  [{ paymentBy: 'vendor' }, 'SelfPayment', main, 'courier'],
  [{ paymentBy: 'vendor' }, 'ToviPayment', nodal, 'courier'],
  [{ paymentBy: 'vendor' }, undefined, nodal, 'courier'],
  [{ paymentBy: 'buyer' }, 'SelfPayment', main, 'courier'],
  [{ paymentBy: 'buyer' }, 'ToviPayment', nodal, 'goods'],
  [{ pickUpBy: 'User' }, 'ToviPayment', main, 'courier'],
  [{ from: 'microwebsite' }, 'SelfPayment', nodal, 'goods'],
])('%j of a %s order goes to its account', async (params, mode, gateway, order_id) => {
  const store = createToviStore();
  // The id equals the parameter value that selects the slice, so the `_id` in the request proves
  // which slice was read.
  const order = (_id: string): OrderRecord => ({ _id, orderId: _id, orderPaymentMode: mode });
  const settings = { razor_key_id: 'main', razorpay_noddle_key: 'nodal' };
  store.dispatch(updateSettingsUIConstraints({ [AppConstants.SETTINGS_DATA]: settings }));
  store.dispatch(updateAddOrderUIConstraints({ [AppConstants.ADD_ORDER_DATA]: order('vendor') }));
  store.dispatch(
    updateDeepLinkOrderDetailUIConstraints({
      [AppConstants.DEEP_LINK_ORDER_DETAIL_DATA]: order('buyer'),
    }),
  );
  store.dispatch(
    updateUserPickUpOrderUIConstraints({ [AppConstants.USER_PICK_UP_ORDER_DATA]: order('User') }),
  );
  store.dispatch(
    updateCataloguesUIConstraints({
      [AppConstants.SELLER_CATALOG_ORDER_DATA]: order('microwebsite'),
    }),
  );
  const send = jest
    .spyOn(ApiService, 'UpdateOrderAmountAPI')
    .mockImplementation(async ({ _id }) => ({ data: { ...order(_id), ...GOODS } }));

  // The expected sum below is the same unrounded addition the flow makes, so the two
  // floating-point results match exactly.
  const asked = await store.dispatch(flowOf(params).ask({ amount: 99.99, transactionFee: 1.9998 }));
  expect(asked).toMatchObject({ key: gateway.key, order_id });
  expect(send).toHaveBeenLastCalledWith(
    expect.objectContaining({
      _id: Object.values(params ?? {})[0],
      payableAmount: 99.99 + 1.9998,
      razorpayAccount: gateway.account,
    }),
  );
});
