import type { DeliveryAddress } from '@/model/records/locations';

/** Kilograms: the courier is asked for no more. */
const HEAVIEST = 6;

/** What the courier is asked about an order from a shop's catalogue, whichever side asks. */
export const courierQuestion = (address: DeliveryAddress, weight: number) =>
  ({
    userLatitude: address.latitude,
    userLongitude: address.longitude,
    usersAddress: address.address_line2,
    userPincode: address.zipcode,
    totalWeight: Math.min(weight, HEAVIEST),
    requestByVendor: false,
    freeDelivery: false,
    orderCreatedBy: 'buyer',
  }) as const;
