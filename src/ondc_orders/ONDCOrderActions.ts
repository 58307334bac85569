import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type {
  ONDCFulfilmentCode,
  ONDCOrderDetail,
  ONDCOrderItem,
  ONDCPartnerReply,
  ONDCSellerOrder,
} from '@/model/records/ondcOrders';
import { ApiService, type ReplyOf } from '@/services/api';
import { dropReplies, request, type RequestOptions } from '@/state/requests';
import {
  ondcOrdersSlice,
  updateOrdersONDCUIConstraints,
  type ONDCOrdersState,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';
import { addressOf } from '@/state/uploads';

import { isActiveLine, isFromOla } from './orderRules';
import { hasNetworkPartners, serviceFor } from './serviceFor';

const {
  ORDERS_ONDC_ORDER_DELIVERY_IMAGE: PHOTO,
  ORDERS_ONDC_ORDER_DETAIL_DELIVERY_TYPE: MODE,
  ORDERS_ONDC_ORDER_ID: ID,
  ORDERS_ONDC_ORDER_VERSION: VERSION,
  ORDERS_ONDC_PARTIAL_CANCEL_ITEMS: CANCEL_ITEMS,
  ORDERS_ONDC_REQUEST_STATUS: STATUS,
  ORDERS_ONDC_SINGLE_ORDER_DATA: LINES,
  ORDERS_ONDC_SINGLE_ORDER_DETAILS: DETAILS,
} = AppConstants;

/** The order that is shown and changed from now on. Nothing of an earlier one stays or still comes. */
export const chooseONDCOrder =
  (order: ONDCSellerOrder): AppThunk =>
  (dispatch) => {
    dispatch(dropReplies(ondcOrdersSlice, DETAILS, {}));
    dispatch(
      updateOrdersONDCUIConstraints({
        [AppConstants.ORDERS_ONDC_ORDER_ITEM]: order,
        [ID]: order._id,
        [VERSION]: order.context?.core_version ?? '',
        [LINES]: [],
        [PHOTO]: '',
      }),
    );
  };

const readOrder = ({ token }: LoginRecord, { [ID]: orderId, [VERSION]: version }: Chosen) =>
  serviceFor(version, 'GetSingleONDCOrderApi')({ token, orderId });

type Chosen = Readonly<ONDCOrdersState>;

/** Loads the chosen order with its lines. */
export const getSingleONDCOrderDetails = () =>
  request(ondcOrdersSlice, {
    loading: AppConstants.ORDERS_ONDC_ORDER_DETAILS_LOADING,
    status: STATUS,
    fills: DETAILS,
    send: (account, state) => readOrder(account, ondcOrdersSlice.read(state)),
    success: ({ data }) => Boolean(data?.otherData),
    write: ({ data: { itemRes = [], otherData = {} } = {} }): Partial<ONDCOrdersState> => ({
      [LINES]: itemRes,
      [DETAILS]: otherData,
      [MODE]: isFromOla(otherData) ? 'OnNetworkDelivery' : 'SelfDelivery',
    }),
  });

type Change<Reply extends { success?: boolean }> = Omit<
  RequestOptions<ONDCOrdersState, Reply>,
  'status' | 'once' | 'creates' | 'find' | 'isRepeatable' | 'send' | 'success'
> & {
  send: (account: LoginRecord) => Promise<Reply>;
  /** What shows that the server acted though its reply was lost. Without it, asking again is harmless. */
  isMade?: (order: ONDCOrderDetail) => boolean;
  success?: RequestOptions<ONDCOrdersState, Reply>['success'];
};

/** Changes the chosen order, whichever is chosen when the reply comes. */
const change =
  <Reply extends { success?: boolean }>(
    name: string,
    optionsFor: (order: Chosen) => Change<Reply>,
  ): AppThunk<Promise<Reply | undefined>> =>
  (dispatch, getState) => {
    const order = { ...ondcOrdersSlice.read(getState()) };
    const { send, isMade, ...options } = optionsFor(order);
    const find = async (account: LoginRecord) => {
      const { data } = await readOrder(account, order);
      return (data && isMade?.(data) ? { success: true } : {}) as Reply;
    };
    return dispatch(
      request(ondcOrdersSlice, {
        status: STATUS,
        success: { success: true } as Partial<Reply>,
        ...options,
        once: `${name} ${order[ID]}`,
        about: `Order ${order[AppConstants.ORDERS_ONDC_ORDER_ITEM].orderId}`,
        send,
        ...(isMade ? { find } : { isRepeatable: true }),
      }),
    );
  };

/** Accepts the chosen order, or marks it as packed. */
export const updateONDCOrderStatus = (isPacked: boolean) =>
  change(isPacked ? 'pack' : 'accept', ({ [ID]: _id, [VERSION]: version }) => ({
    loading: AppConstants.ORDERS_ONDC_UPDATE_LOADING,
    send: ({ token }) =>
      serviceFor(
        version,
        'updateONDCStatusApi',
      )({
        token,
        _id,
        ...(isPacked
          ? { isPacked }
          : { ondcOrderStatus: 'Accepted' as const, orderStatus: 'Accepted' as const }),
      }),
  }));

/** Has the chosen order brought in the chosen mode, unless the wallet is short of the charge. */
export const pickUpONDCOrder = () =>
  change('pick up', ({ [ID]: orderId, [VERSION]: version, [MODE]: orderDeliveryMode }) => ({
    loading: AppConstants.ORDERS_ONDC_PICK_UP_LOADING,
    send: ({ token, _id: vendorId = '' }) =>
      serviceFor(
        version,
        'pickUpONDCOrderApi',
      )({ token, orderId, vendorId, pickupType: 'order', orderDeliveryMode }),
    isMade: ({ otherData }) => otherData?.orderDeliveryMode === orderDeliveryMode,
    success: ({ success, insufficientWalletBalance }) => success || !!insufficientWalletBalance,
    write: ({ success, message = '' }) =>
      success ? { [STATUS]: { status: 'ORDERPICKEDUP', message } } : {},
    announceFailure: 'PICKUPREJECTED',
  }));

/** The list with news of one order, which the server has not sent yet. */
const listedWith = (
  { [AppConstants.ORDERS_ONDC_DATA]: orders }: Chosen,
  _id: string,
  news: Partial<ONDCSellerOrder>,
) => ({
  [AppConstants.ORDERS_ONDC_DATA]: orders.map((order) =>
    order._id === _id ? { ...order, ...news } : order,
  ),
});

/** Tells how far the chosen order is; for one that returns to the shop also why. */
export const updateONDCDeliveryStatus = (withReason: boolean, deliveryStatus: ONDCFulfilmentCode) =>
  change(deliveryStatus, ({ [ID]: orderId, [VERSION]: version, ...order }) => ({
    loading: AppConstants.ORDERS_ONDC_DELIVERY_STATUS_LOADING,
    changes: `delivery of ${orderId}`,
    send: ({ token }) =>
      serviceFor(
        version,
        'updateONDCDeliveryStatusApi',
      )({
        token,
        orderId,
        deliveryStatus,
        ...(withReason && { rtoInitiatedReason: order[AppConstants.ORDERS_ONDC_RTO_REASON] }),
      }),
    success: ({ success, sucess }) => success || !!sucess,
  }));

/** The list shows a step of its chosen order at once, and takes it back if the server doesn't know. */
export const reportONDCStep =
  (order: ONDCSellerOrder, code: ONDCFulfilmentCode): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const show = (fulfillments: ONDCSellerOrder['fulfillments']) => {
      const fields = ondcOrdersSlice.read(getState());
      dispatch(updateOrdersONDCUIConstraints(listedWith(fields, order._id, { fulfillments })));
    };
    show([{ state: { descriptor: { code } } }]);
    const reply = await dispatch(updateONDCDeliveryStatus(false, code));
    if (!reply) show(order.fulfillments);
    return Boolean(reply);
  };

/** Cancels the chosen order whole. */
export const cancelOrder = () =>
  change('cancel', ({ [ID]: orderId, [VERSION]: version }) => ({
    loading: AppConstants.ORDERS_ONDC_ORDER_CANCEL_LOADING,
    send: ({ token }) =>
      serviceFor(
        version,
        'cancleONDCOrderApi',
      )({ token, orderId, deliveryPanelCancellation: true, cancelledBy: 'seller' }),
    isMade: ({ otherData }) => otherData?.ondcOrderStatus === 'Cancelled',
    announce: 'CANCELLED',
  }));

/** How many of a product are still to be delivered. */
const countOf = (lines: ONDCOrderItem[] = [], id: string) =>
  lines
    .filter((line) => line.itemId === id && isActiveLine(line))
    .reduce((sum, { quantity }) => sum + Number(quantity?.count), 0);

/** Cancels the products of the chosen order that the seller has picked. */
export const partialCancelOrder = () =>
  change(
    'cancel part of',
    ({ [ID]: orderId, [VERSION]: version, [CANCEL_ITEMS]: items, [LINES]: lines }) => ({
      loading: AppConstants.ORDERS_ONDC_PARTIAL_CANCEL_LOADING,
      send: ({ token }) =>
        serviceFor(version, 'partialCancleONDCOrderApi')({ token, orderId, items }),
      isMade: ({ itemRes }) =>
        items.every(
          ({ id, quantity }) => countOf(itemRes, id) <= countOf(lines, id) - quantity.count,
        ),
      announce: AppConstants.SUCCESS,
    }),
  );

/** Loads the seller's own record, which tells what is in the wallet. */
export const getSellerDetails = () =>
  request(ondcOrdersSlice, {
    fills: AppConstants.ORDERS_ONDC_SELLER_DETAILS,
    send: ({ token, _id = '' }) => ApiService.getSellerDetailsApi({ token, _id }),
    success: { success: true },
    write: ({ result = {} }) => ({ [AppConstants.ORDERS_ONDC_SELLER_DETAILS]: result }),
  });

/** Puts the uploaded photo on the chosen order, as the proof of its delivery. */
export const updateDeliveryImage = () =>
  change('prove', ({ [ID]: _id, [PHOTO]: photo }) => {
    const proof = { productDeliveryImage: addressOf(photo) };
    return {
      loading: AppConstants.ORDERS_ONDC_ORDER_DELIVERY_IMAGE_UPDATE_LOADING,
      send: ({ token }) => ApiService.updateDeliveryImageApi({ token, _id, ...proof }),
      write: (_, fields) => listedWith(fields, _id, proof),
    };
  });

type PartnerReply = ReplyOf<'searchLogisticsAPI'>;
type PartnerRequest = Pick<
  RequestOptions<ONDCOrdersState, PartnerReply>,
  'loading' | 'once' | 'find' | 'send'
>;

const NO_PARTNERS =
  'Logistics partners of the network do not take this order. Please select another option.';

/** Resolves with the partner, or with the reason why there is none. */
const askPartner =
  (optionsFor: (order: Chosen) => PartnerRequest): AppThunk<Promise<ONDCPartnerReply>> =>
  async (dispatch, getState) => {
    const order = { ...ondcOrdersSlice.read(getState()) };
    if (!hasNetworkPartners(order[VERSION])) return { status: false, message: NO_PARTNERS };
    let answer: ONDCPartnerReply = {};
    const reply = await dispatch(
      request(ondcOrdersSlice, {
        ...optionsFor(order),
        success: { status: true },
        callback: (_, { message, ...told }) => {
          answer = { ...told, message: message || 'Please try again' };
        },
      }),
    );
    return { ...answer, status: Boolean(reply) };
  };

/** Looks for a partner of the network who brings the chosen order. */
export const searchLogisticPartner = () =>
  askPartner(({ [DETAILS]: { ondcOrderId: orderId = '' } }) => ({
    loading: AppConstants.ORDERS_ONDC_UPDATE_LOADING,
    send: ({ token }) => ApiService.searchLogisticsAPI({ token, orderId }),
  }));

/** Has the partner who was found bring the chosen order. The seller's wallet pays him. */
export const initLogisticPartner = () =>
  askPartner((order) => {
    const { ondcOrderId: orderId = '' } = order[DETAILS];
    return {
      loading: AppConstants.ORDERS_ONDC_PICK_UP_LOADING,
      once: `book partner ${orderId}`,
      send: ({ token }) => ApiService.initLogisticsAPI({ token, orderId }),
      async find(account) {
        const { data } = await readOrder(account, order);
        return data?.otherData?.orderDeliveryMode === 'OnNetworkDelivery'
          ? { status: true, message: 'Your pickup has been initiated.' }
          : {};
      },
    };
  });
