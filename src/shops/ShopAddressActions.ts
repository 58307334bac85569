/*
 * Fills the shop address from a lookup of the internet address, without asking for the device's
 * position.
 */
import { toRegion } from '@/location/regions';
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { request, type Outcome } from '@/state/requests';
import { shopAddressSlice } from '@/state/slices';

/**
 * Leaves out a second part that is empty or repeats the first.
 */
const joined = (text: string, next = '') => (next && next !== text ? `${text} ${next}` : text);

/** Looks for shops in the town that the device's internet address belongs to. */
export const GetAddressFromIP = (callback?: (outcome: Outcome) => void) =>
  request(shopAddressSlice, {
    send: () => ApiService.IPAddressApi(),
    // A reply without both coordinates, or with a zero, is no success.
    success: ({ latitude, longitude }) => Boolean(latitude && longitude),
    write({ latitude, longitude, city = '', region = '', country_name, postal = '' }) {
      // Delhi in Delhi, India gives the title "Delhi" and the details "Delhi India".
      const title = joined(city, region);
      return {
        [AppConstants.SHOP_ADDRESS_REGION]: toRegion({ latitude, longitude }),
        [AppConstants.SHOP_ADDRESS_TITLE]: title,
        [AppConstants.SHOP_ADDRESS_DETAILS]: joined(title, country_name),
        [AppConstants.SHOP_ADDRESS_CITY]: city,
        [AppConstants.SHOP_ADDRESS_STATE]: region,
        [AppConstants.SHOP_ADDRESS_PINCODE]: postal,
      };
    },
    callback,
  });
