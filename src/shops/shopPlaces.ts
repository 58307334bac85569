import { toRegion } from '@/location/regions';
import { AppConstants } from '@/model/constants';
import { signedIn } from '@/state/signedIn';
import { deviceSlice, searchAddressSlice, shopAddressSlice } from '@/state/slices';
import type { RootState } from '@/state/store';

/** The place that was chosen to look for shops in. Its position is 0 while there is none. */
export function chosenPlace(state: RootState) {
  const address = shopAddressSlice.read(state);
  const { latitude, longitude } = toRegion(address[AppConstants.SHOP_ADDRESS_REGION]);
  return {
    latitude,
    longitude,
    city: address[AppConstants.SHOP_ADDRESS_CITY],
    state: address[AppConstants.SHOP_ADDRESS_STATE],
    country: 'india',
    pincode: address[AppConstants.SHOP_ADDRESS_PINCODE],
  };
}

export const hasPosition = ({ latitude, longitude }: { latitude: number; longitude: number }) =>
  Boolean(latitude && longitude);

/** The position of the chosen place, else of the device when it was last known. */
export function buyerPosition(state: RootState) {
  const device = searchAddressSlice.read(state)[AppConstants.SEARCH_USER_CURRENT_REGION];
  const chosen = chosenPlace(state);
  const { latitude, longitude } = hasPosition(chosen) ? chosen : toRegion(device);
  return { latitude, longitude };
}

/** Lets the servers mark the favourites of whoever asks. Guests stay unnamed. */
export function asker(state: RootState): { userId?: string } {
  const isGuest = deviceSlice.read(state)[AppConstants.DEVICE_IS_LOGIN_SKIPPED];
  return isGuest ? {} : { userId: signedIn(state)._id ?? '' };
}
