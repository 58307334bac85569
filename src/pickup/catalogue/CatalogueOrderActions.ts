/*
 * Asks the courier's price for a cart and creates the order, taking the shop and the delivery
 * address from the seller catalogue slice. The estimate leaves its amount in the slice, but
 * createOrder does not read it there: amounts and items come from the caller in OrderInput.
 * catalogueOrder joins that input with the state into one request body, which createOrder sends
 * through sendOrder before storing the reply.
 */
import { orderAddress } from '@/location/book/savedAddress';
import { isKnown } from '@/location/regions';
import { AppConstants } from '@/model/constants';
import type { DeliveryEstimate, OrderPaymentMode } from '@/model/records/orders';
import type { CatalogueSection } from '@/model/records/pickup';
import { orderCreation } from '@/orders/orderCreation';
import { goodsAmount, rupees } from '@/orders/rules';
import { sendOrder } from '@/payments/notes/earlierPayments';
import { ApiService } from '@/services/api';
import type { OfflineOrderRequest } from '@/services/api/endpoints/orders';
import { noRecord } from '@/state/noRecord';
import { request, type Outcome } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import { sellerCatalogSlice } from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';

import { courierQuestion } from '../courierQuestion';
import { productsOf } from './cartRules';

const {
  ERROR,
  SELLER_CATALOG_DELIVERY_ADDRESS,
  SELLER_CATALOG_DELIVERY_AMOUNT,
  SELLER_CATALOG_ORDER_DATA,
  SUCCESS,
} = AppConstants;

/**
 * Adds the case in which the courier answered properly but does not deliver to the address.
 */
export type EstimateOutcome = Outcome | 'AreaNotServiceable';

type EstimateCallback = (
  outcome: EstimateOutcome,
  estimate: DeliveryEstimate | undefined,
  text: string | undefined,
) => void;

/**
 * Asks what the courier takes for the cart. Tells whether it could ask: some addresses are not on
 * the map.
 */
export const sellerCataloguesDeliveryEstimate =
  (weight: number, callback: EstimateCallback): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { shop, [SELLER_CATALOG_DELIVERY_ADDRESS]: address } =
      sellerCatalogSlice.read(getState());
    // Returns before a request is made, so the callback is not called. The caller has to act on
    // the false itself.
    if (!isKnown(address.region)) return false;
    await dispatch(
      request(sellerCatalogSlice, {
        loading: AppConstants.SELLER_CATALOG_DELIVERY_ESTIMATION_LOADING,
        fills: SELLER_CATALOG_DELIVERY_AMOUNT,
        send: ({ token, _id: userId = '' }) =>
          ApiService.offlineOrderToviDeliveryStatus({
            token,
            userId,
            vendorId: shop?._id ?? '',
            ...courierQuestion(orderAddress(address), weight),
          }),
        // Both flags are needed. A proper answer that declines the delivery is a failure here too,
        // and so sets the amount to 0.
        success: ({ success, data }) => success === true && data?.toviDelivery === true,
        write: ({ data }) => ({ [SELLER_CATALOG_DELIVERY_AMOUNT]: rupees(data?.price) }),
        writeFailure: () => ({ [SELLER_CATALOG_DELIVERY_AMOUNT]: 0 }),
        // Tells the two failures apart by the reply: success true with toviDelivery false gives
        // 'AreaNotServiceable' and the courier's reason, while success false gives ERROR and the
        // message.
        callback(outcome, { success, data, message }) {
          if (success !== true) callback(ERROR, data, message);
          else callback(outcome === SUCCESS ? SUCCESS : 'AreaNotServiceable', data, data?.reason);
        },
      }),
    );
    // Means only that the question was sent. How it went is told through the callback.
    return true;
  };

/**
 * The amounts are taken as given and not worked out from cart_data, so the caller must pass
 * figures that belong to the same cart.
 */
interface OrderInput {
  cart_data: CatalogueSection[];
  paymentType: OrderPaymentMode;
  /** Rupees for the goods. */
  orderAmount: number;
  /** Kilograms. */
  orderWeight: number;
  /** Rupees for the delivery. */
  estimationCost?: number;
}

function catalogueOrder(state: RootState, input: OrderInput): OfflineOrderRequest {
  // A delivery cost left out counts as 0, both in the shipping amounts and in the settlement.
  const { orderAmount, orderWeight, paymentType, estimationCost = 0 } = input;
  const { shop, [SELLER_CATALOG_DELIVERY_ADDRESS]: address } = sellerCatalogSlice.read(state);
  const { _id: createdBy = '', name = '', mobile = '' } = signedIn(state);
  const sellerId = shop?._id ?? '';
  // The shop's id serves as agentId and vendorId alike. 'SelfPayment' is marked as paid from the
  // start, while other modes begin as 'drafted'. The items come from the cart passed in and not
  // from the slice, and one without a discounted price is sent with price 0.
  return {
    agentId: sellerId,
    buyerName: name,
    buyerPhoneNumber: mobile,
    orderAmount,
    orderDeliveryMode: null,
    orderExpiresTime: 1440,
    orderMode: 'Offline',
    orderPaymentMode: paymentType,
    orderQuantity: 0,
    productItemList: [],
    totalWeight: orderWeight,
    vendorId: sellerId,
    addressAddedBy: 'buyer',
    orderStatus: paymentType === 'SelfPayment' ? 'payment-completed' : 'drafted',
    createdBy,
    shippingAmount: estimationCost,
    orderDescription: '',
    coinAmount: '0',
    freeDelivery: false,
    actualShippingAmount: estimationCost,
    shippingAmountDiscount: 0,
    createdFrom: 'microwebsite',
    websiteOrderServiceability: shop?.websiteOrderServiceability ?? {},
    settlementData: {
      amount: goodsAmount([{ price: orderAmount }, { price: estimationCost }]),
      status: 'pending',
    },
    cartItem: productsOf(input.cart_data).map(({ _id: id, quantity: count, discountedPrice }) => ({
      id,
      quantity: { count },
      price: discountedPrice ?? 0,
    })),
    userAddress: { ...orderAddress(address), addressType: 'HOME' },
  };
}

export const createOrder =
  (
    input: OrderInput,
    callback: (outcome: Outcome, reply: object) => void = () => undefined,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Built once, before the request, so that the once key, orderCreation and sendOrder work from
    // the same order even if the slice changes meanwhile. The key contains the shop's id, so
    // orders at two shops do not share one.
    const order = catalogueOrder(getState(), input);
    await dispatch(
      request(sellerCatalogSlice, {
        loading: AppConstants.SELLER_CATALOG_REQUEST_LOADING,
        status: AppConstants.SELLER_CATALOG_REQUEST_STATUS,
        once: `create catalogue order at ${order.vendorId}`,
        keepsPage: true,
        creates: orderCreation(order),
        send: ({ token }) => dispatch(sendOrder('microwebsite', { token, ...order })),
        success: { success: true },
        announce: SUCCESS,
        // A reply without data stores an empty record, as a failure does, so the data of an
        // earlier order does not linger.
        write: ({ data }) => ({ [SELLER_CATALOG_ORDER_DATA]: data ?? noRecord() }),
        writeFailure: () => ({ [SELLER_CATALOG_ORDER_DATA]: noRecord() }),
        callback,
      }),
    );
  };
