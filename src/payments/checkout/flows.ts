import type { ReactElement } from 'react';

import { AppConstants } from '@/model/constants';
import type { OrderRecord } from '@/model/records/orders';
import { ordersFromShops, ordersOfBuyer, type OpenOrders } from '@/orders/openOrders';
import { updateOrderStatus } from '@/orders/OrderActions';
import { updateOrder } from '@/pickup/catalogue/CataloguePaymentActions';
import type { RouteParams } from '@/services/navigation';
import {
  addOrderSlice,
  deepLinkOrderDetailSlice,
  sellerCatalogSlice,
  userPickUpOrderSlice,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';
import { Images } from '@/ui/assets';

import { addMoneyForWallet, orderPayment, type AskForPayment } from './gatewayOrders';

export interface PaidOrder {
  order: Partial<OrderRecord>;
  razorpayId: string;
  transactionFee: number;
}

interface Steps {
  ask: AskForPayment;
  /** Tells the server what to do once it is paid; a text says why it does not. */
  follow?: (paid: PaidOrder) => AppThunk<Promise<string | undefined>>;
  /** `follow` can be tried again. Otherwise the order's own page has a button for it. */
  isFollowedAgain?: boolean;
  /** The alert after a payment. Without one, the order's page opens. */
  success?: {
    picture: ReactElement;
    title?: string;
    description?: string;
    /** Offers to send the order's link to its buyer. */
    hasLink?: boolean;
  };
  cancelled?: string;
  /** How many pages close with the alert of a failure; without it, one can try again. */
  leaving?: number;
  /** Where the paid order is listed. */
  orders?: OpenOrders;
}

/** What differs between the payments of the page. Who has paid goes to the list, or back by `leaving`. */
export type PaymentFlow = Steps & ({ orders: OpenOrders } | { leaving: number });

const { SELLER_CATALOG_REQUEST_STATUS, USER_PICK_UP_ORDER_REQUEST_STATUS } = AppConstants;

/** The request layer has no text for this. */
const OFFLINE = 'No internet connection.';

const askCourier =
  ({ order: { _id = '' } }: PaidOrder): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const change = { orderId: _id, pickUpBy: 'User', from: 'PaymentMethod' } as const;
    let hasStarted = false;
    await dispatch(
      updateOrderStatus(change, 'order-ready-to-pickup', (outcome) => {
        hasStarted = outcome === AppConstants.SUCCESS;
      }),
    );
    if (hasStarted) return undefined;
    return (
      userPickUpOrderSlice.read(getState())[USER_PICK_UP_ORDER_REQUEST_STATUS].message || OFFLINE
    );
  };

const recordPayment =
  ({ order: { orderId = '' }, ...payment }: PaidOrder): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    if (await dispatch(updateOrder({ ...payment, orderId }))) return undefined;
    return sellerCatalogSlice.read(getState())[SELLER_CATALOG_REQUEST_STATUS].message || OFFLINE;
  };

type Params = NonNullable<RouteParams['PaymentMethod']>;

/** What is paid, as the page's parameters name it. */
export type OrderKind = NonNullable<Params[Exclude<keyof Params, 'amount'>]>;

const flows: Record<OrderKind | 'topUp', PaymentFlow> = {
  vendor: {
    ask: orderPayment({
      orderOf: (state) => addOrderSlice.read(state)[AppConstants.ADD_ORDER_DATA],
      requestedBy: 'vendor',
    }),
    success: { picture: Images.PackageBlueIcon, hasLink: true },
    orders: { fromScreen: 'SellerZone', customerOrders: false, tabIndex: 0 },
  },
  buyer: {
    ask: orderPayment({
      orderOf: (state) =>
        deepLinkOrderDetailSlice.read(state)[AppConstants.DEEP_LINK_ORDER_DETAIL_DATA],
      requestedBy: 'buyer',
    }),
    success: { picture: Images.SuccessIcon, description: 'Payment Successfully completed.' },
    orders: ordersFromShops,
  },
  /** A pick-up. */
  User: {
    ask: orderPayment({
      orderOf: (state) =>
        userPickUpOrderSlice.read(state)[AppConstants.USER_PICK_UP_ORDER_DATA] ?? {},
      requestedBy: 'buyer',
      mode: 'SelfPayment',
      refusal: 'ERROR',
    }),
    follow: askCourier,
    orders: ordersOfBuyer,
  },
  /** An order from a shop's catalogue. */
  microwebsite: {
    ask: orderPayment({
      orderOf: (state) => sellerCatalogSlice.read(state)[AppConstants.SELLER_CATALOG_ORDER_DATA],
      mode: 'ToviPayment',
      refusal: 'ERROR',
    }),
    follow: recordPayment,
    isFollowedAgain: true,
    success: {
      picture: Images.SuccessTickIcon,
      title: AppConstants.SUCCESS,
      description: 'Order Placed Successfully!',
    },
    leaving: 3,
    orders: ordersOfBuyer,
  },
  topUp: {
    ask: addMoneyForWallet,
    success: {
      picture: Images.SuccessIcon,
      description: 'Money has been successfully added to your wallet',
    },
    cancelled: 'You have cancelled the payment',
    leaving: 3,
  },
};

/** What the page was opened for, if not for a top-up. */
export const kindOf = ({ amount: _, ...kind }: Params = {}): OrderKind | undefined =>
  Object.values(kind).find(Boolean);

export const flowOf = (params?: Params): PaymentFlow => flows[kindOf(params) ?? 'topUp'];
