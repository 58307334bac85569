import type { DeliveryAddress } from '@/model/records/locations';
import { getPosition } from '@/platform/device/position';
import { log } from '@/services/utils/log';

const POSITION_TIMEOUT = 30_000;

const NOWHERE: DeliveryAddress = {
  city: '',
  state: '',
  zipcode: '',
  contactName: '',
  contactPhone: '',
  addressType: '',
  address_line1: '',
  landmark: '',
  address_line2: '',
  latitude: 0,
  longitude: 0,
};

/** Where the maker of an order is, as orders take it: without an address, and 0, 0 until that is known. */
export class OwnPlace {
  current = NOWHERE;

  async find() {
    try {
      const { latitude, longitude } = await getPosition(POSITION_TIMEOUT);
      this.current = { ...NOWHERE, latitude: String(latitude), longitude: String(longitude) };
    } catch (error) {
      log('No position ===> ', error);
    }
  }
}
