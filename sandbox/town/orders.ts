import type { OrderRecord } from '@/state/records/orders';

import { addressBooks } from './addresses';

const home = addressBooks['account-meera']?.[0];
const userAddress = home && {
  ...home,
  addressType: home.tag,
  latitude: home.region?.latitude,
  longitude: home.region?.longitude,
};

const fromAshaToMeera = {
  vendorId: { _id: 'account-asha', storeName: 'Asha Sweets', phone: '+915100000001' },
  userId: { _id: 'account-meera', name: 'Meera Talvadi', phone: '+915000000001' },
  buyerName: 'Meera Talvadi',
  buyerPhoneNumber: '5000000001',
  userAddress,
};

export interface StoredOrder extends OrderRecord {
  /** The call that it was taken in. */
  orderRoomId?: string;
}

export const orders: StoredOrder[] = [
  {
    ...fromAshaToMeera,
    _id: 'order-1',
    orderId: 'tovi_100001',
    orderStatus: 'order-delivered',
    orderMode: 'VideoCall',
    orderPaymentMode: 'SelfPayment',
    orderDeliveryMode: 'ToviDelivery',
    orderAmount: 710,
    orderQuantity: 2,
    productItemList: [
      { name: 'Milk fudge squares', price: 380 },
      { name: 'Saffron laddoo', price: 330 },
    ],
    totalWeight: 1,
    shippingAmount: 45,
    createdBy: 'account-asha',
    addressAddedBy: 'account-meera',
    roomDetails: { callEndAt: '2026-11-02T11:20:00.000Z' },
    createdAt: '2026-11-02T11:18:00.000Z',
    updatedAt: '2026-11-02T12:40:00.000Z',
  },
  {
    ...fromAshaToMeera,
    _id: 'order-2',
    orderId: 'tovi_100002',
    orderStatus: 'order-cancelled',
    cancelledBy: 'toviuser',
    orderMode: 'Offline',
    orderPaymentMode: 'ToviPayment',
    orderDeliveryMode: 'ToviDelivery',
    orderAmount: 180,
    orderQuantity: 1,
    productItemList: [{ name: 'Coconut cookies', price: 180 }],
    totalWeight: 0.25,
    shippingAmount: 40,
    createdBy: 'account-asha',
    addressAddedBy: 'account-asha',
    createdAt: '2026-11-20T08:05:00.000Z',
    updatedAt: '2026-11-20T08:30:00.000Z',
  },
];
