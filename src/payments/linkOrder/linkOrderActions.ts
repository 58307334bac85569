import { AppConstants } from '@/model/constants';
import type { OrderRecord, OrderStatus } from '@/model/records/orders';
import { cancelOrder, updateOrderDetail } from '@/orders/OrderActions';
import { hasAddressOfSeller } from '@/orders/rules';
import type { Outcome } from '@/state/requests';
import { updateAddOrderUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

type Order = Partial<OrderRecord>;

const onSuccess = (act: () => void) => (outcome: Outcome) => {
  if (outcome === AppConstants.SUCCESS) act();
};

/** Makes it the order that changes go to. */
const hold = (order: Order) =>
  updateAddOrderUIConstraints({
    [AppConstants.ADD_ORDER_DATA]: order,
    // The way to an address of the seller is priced already: an estimate is that of another order.
    ...(hasAddressOfSeller(order) && { [AppConstants.ADD_ORDER_DELIVERY_ESTIMATE]: undefined }),
  });

/** Books the courier's charge on an order by link, and brings it to a status if one is given. */
export const bookLinkOrder =
  (order: Order, status: OrderStatus | undefined, onBooked: () => void): AppThunk =>
  (dispatch) => {
    dispatch(hold(order));
    void dispatch(updateOrderDetail(status, onSuccess(onBooked)));
  };

export const cancelLinkOrder =
  (order: Order, onCancelled: () => void): AppThunk =>
  (dispatch) => {
    dispatch(hold(order));
    void dispatch(cancelOrder(onSuccess(onCancelled)));
  };

/** The courier's charge is asked for to the place of the order's own address. */
export const takeAddressOf =
  ({ userAddress }: Order): AppThunk =>
  (dispatch) => {
    const { latitude, longitude } = userAddress ?? {};
    if (!latitude) return;
    const address = { ...userAddress, region: { latitude, longitude } };
    dispatch(updateAddOrderUIConstraints({ [AppConstants.ADD_ORDER_CUSTOMER_ADDRESS]: address }));
  };
