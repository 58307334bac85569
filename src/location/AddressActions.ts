import { differenceBy } from 'es-toolkit/array/differenceBy';
import { Platform } from 'react-native';

import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { Coordinate, PlaceResult, SavedAddress } from '@/model/records/locations';
import { getPosition } from '@/platform/device/position';
import { ApiService, type ReplyOf } from '@/services/api';
import { navigationRef } from '@/services/navigation';
import { says } from '@/services/storedTexts';
import { Utils } from '@/services/utils';
import {
  isOffline,
  request,
  silence,
  type Creation,
  type Findable,
  type RequestOptions,
} from '@/state/requests';
import {
  addOrderSlice,
  addressSlice,
  updateAddOrderUIConstraints,
  updateCartAddressUIConstraints,
  updateDeviceUIConstraints,
  updateShopAddressUIConstraints,
  type AddressState,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { isLocationOff } from './device/isLocationOff';
import { mayLocate } from './device/mayLocate';
import { geocode } from './geocoder';
import { positionTimeout, toRegion } from './regions';
import type { RegionCallback } from './SearchAddressActions';

const { ERROR, SUCCESS } = AppConstants;

/** What the servers say of an address book without addresses, too. */
export const NOT_FOUND = 'Address not found.';

export type BookReply = ReplyOf<'GetAddressApi'>;

/** The address book, with the id that a new address has there. */
export type SaveReply = BookReply & { addedId?: string | undefined };

type BookRequest = Findable &
  Pick<
    RequestOptions<AddressState, SaveReply>,
    'once' | 'changes' | 'creates' | 'find' | 'isRepeatable' | 'send' | 'writeFailure'
  > & {
    /** The outcome shows without a word. */
    isQuiet?: boolean;
    write?: (book: SavedAddress[], fields: Readonly<AddressState>) => Partial<AddressState>;
  };

/** Every reply holds the whole address book. */
const bookRequest = ({ isQuiet, write, ...options }: BookRequest) =>
  request(addressSlice, {
    ...options,
    loading: AppConstants.ADDRESS_REQUEST_LOADING,
    status: AppConstants.ADDRESS_REQUEST_STATUS,
    success: ({ data }) => Boolean(data),
    announce: isQuiet ? undefined : SUCCESS,
    write: ({ data = [] }, fields) => ({
      [AppConstants.ADDRESS_DATA]: data,
      ...write?.(data, fields),
    }),
  });

let changeCount = 0;

const changeRequest = ({ write, ...rest }: BookRequest) =>
  bookRequest({
    ...rest,
    write(book, fields) {
      changeCount += 1;
      return write?.(book, fields) ?? {};
    },
  });

export function getAddress() {
  const count = changeCount;
  // The reply to a change that came meanwhile has brought a newer list.
  const write = (book: SavedAddress[], fields: Readonly<AddressState>) => ({
    [AppConstants.ADDRESS_DATA]: count === changeCount ? book : fields[AppConstants.ADDRESS_DATA],
  });
  return bookRequest({
    send: ({ token }) => ApiService.GetAddressApi({ token }),
    write,
    writeFailure: ({ message }, fields) => (message === NOT_FOUND ? write([], fields) : {}),
  });
}

/** The address that is being entered, as the servers take it. */
const enteredAddress = (fields: Readonly<AddressState>) => ({
  contactName: fields[AppConstants.ADDRESS_NAME],
  contactPhone: `+91${fields[AppConstants.ADDRESS_NUMBER]}`,
  city: fields[AppConstants.ADDRESS_CITY_NAME],
  state: fields[AppConstants.ADDRESS_STATE_NAME],
  zipcode: fields[AppConstants.ADDRESS_PIN_CODE],
  address_line1: fields[AppConstants.ADDRESS_DETAILS],
  address_line2: fields[AppConstants.ADDRESS_FORMATTED_ADDRESS],
  landmark: fields[AppConstants.ADDRESS_LANDMARK],
  tag: fields[AppConstants.ADDRESS_TYPE].toUpperCase(),
  region: fields[AppConstants.ADDRESS_CURRENT_REGION],
});

type EnteredAddress = ReturnType<typeof enteredAddress>;

const isAt = (saved: SavedAddress, { region }: EnteredAddress) =>
  says(saved.region, region, ['latitude', 'longitude']);

/** The address that has come into the address book since an earlier reading. */
const addedTo = (book: SavedAddress[], earlier: SavedAddress[], address: EnteredAddress) =>
  differenceBy(book, earlier, ({ _id }) => _id).find(
    (saved) => isAt(saved, address) && says(saved, address, ['address_line1', 'address_line2']),
  );

/** What replaces an earlier address, which keeps its PIN code if none is entered. */
const changeOf = ({ zipcode, ...address }: EnteredAddress, addressId: string) => ({
  ...address,
  ...(zipcode && { zipcode }),
  addressId,
});

/** How an address is added once. One that was corrected meanwhile takes the place of the first. */
function addressCreation(address: EnteredAddress, book: SavedAddress[]) {
  let earlier = book;
  const withId = (reply: SaveReply): SaveReply =>
    Object.assign(reply, { addedId: addedTo(reply.data ?? [], earlier, address)?._id });
  const creates: Creation<SaveReply> = {
    record: address,
    async find({ token }) {
      const reply = withId(await ApiService.GetAddressApi({ token }));
      return reply.addedId ? reply : silence(reply);
    },
    replace({ data = [], addedId = '' }) {
      const added = data.find(({ _id }) => _id === addedId);
      // Somebody who has seen it in his address book by now means another one.
      const isSeen = book.some(({ _id }) => _id === addedId);
      if (!added || isSeen || !isAt(added, address)) return undefined;
      const change = changeOf(address, addedId);
      return async ({ token }) =>
        Object.assign(await ApiService.UpdateAddressApi({ ...change, token }), { addedId });
    },
  };
  return {
    creates,
    async send({ token }: LoginRecord) {
      // Not every way here leads past the address book.
      if (!book.length) {
        const reply = await ApiService.GetAddressApi({ token });
        if (isOffline(reply)) return reply;
        earlier = reply.data ?? [];
      }
      return withId(await ApiService.AddAddressApi({ ...address, token }));
    },
  };
}

/** Saves the entered address, which becomes the customer's in the order that a seller is writing. */
export const addAddress =
  (): AppThunk<Promise<SaveReply | undefined>> => async (dispatch, getState) => {
    const fields = addressSlice.read(getState());
    const address = enteredAddress(fields);
    const customerAddress = () =>
      addOrderSlice.read(getState())[AppConstants.ADD_ORDER_CUSTOMER_ADDRESS];
    const earlier = customerAddress();
    const reply = await dispatch(
      changeRequest({
        once: 'add address',
        ...addressCreation(address, fields[AppConstants.ADDRESS_DATA]),
      }),
    );
    const current = customerAddress();
    const hasChosenAnother = current !== earlier && current?.region !== address.region;
    if (reply && !hasChosenAnother) {
      dispatch(updateAddOrderUIConstraints({ [AppConstants.ADD_ORDER_CUSTOMER_ADDRESS]: address }));
    }
    return reply;
  };

/** Saves the entered address in place of an earlier one. */
export const updateAdress =
  (addressId: string): AppThunk<Promise<BookReply | undefined>> =>
  (dispatch, getState) => {
    const change = changeOf(enteredAddress(addressSlice.read(getState())), addressId);
    return dispatch(
      changeRequest({
        once: `edit ${addressId}`,
        isRepeatable: true,
        send: ({ token }) => ApiService.UpdateAddressApi({ ...change, token }),
      }),
    );
  };

export const deleteAddress = (addressId: string) =>
  changeRequest({
    once: `delete ${addressId}`,
    send: ({ token }) => ApiService.DeleteAddressApi({ addressId, token }),
    async find({ token }) {
      const book = await ApiService.GetAddressApi({ token });
      if (book.message === NOT_FOUND) return { data: [] };
      return book.data?.some(({ _id }) => _id === addressId) ? {} : book;
    },
    // Another device has deleted it before.
    writeFailure: ({ message }, fields) =>
      message === NOT_FOUND
        ? {
            [AppConstants.ADDRESS_DATA]: fields[AppConstants.ADDRESS_DATA].filter(
              ({ _id }) => _id !== addressId,
            ),
          }
        : {},
  });

const defaultAddressFields = (address: SavedAddress): Partial<AddressState> => ({
  [AppConstants.ADDRESS_TYPE]: address.tag ?? '',
  [AppConstants.ADDRESS_DETAILS]: [
    address.address_line1,
    address.address_line2,
    address.city,
    address.state,
    address.zipcode,
  ]
    .filter(Boolean)
    .join(', '),
  [AppConstants.ADDRESS_CURRENT_REGION]: toRegion(address.region),
});

/** Makes a saved address the default, and the chosen one unless another was chosen meanwhile. */
export const addDefaultAddress =
  (addressId: string): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const chosen = addressSlice.read(getState())[AppConstants.ADDRESS_CURRENT_REGION];
    return dispatch(
      changeRequest({
        once: `default ${addressId}`,
        changes: 'default address',
        isRepeatable: true,
        send: ({ token }) => ApiService.UpdateAddressApi({ addressId, status: 'Default', token }),
        isQuiet: true,
        write(book, fields) {
          const address = book.find(({ _id }) => _id === addressId);
          const isStillChosen = fields[AppConstants.ADDRESS_CURRENT_REGION] === chosen;
          return address && isStillChosen ? defaultAddressFields(address) : {};
        },
      }),
    );
  };

/** The kinds of parts that have a field; a part counts for the first of its kinds. */
const GEOCODED = {
  postal_code: AppConstants.ADDRESS_PIN_CODE,
  administrative_area_level_2: AppConstants.ADDRESS_CITY_NAME,
  administrative_area_level_1: AppConstants.ADDRESS_STATE_NAME,
} as const;

function geocodedFields(
  components: NonNullable<PlaceResult['address_components']>,
): Partial<AddressState> {
  const names = components.map(({ long_name }) => long_name);
  const fields = components.flatMap(({ types = [], long_name }) => {
    const kind = Object.entries(GEOCODED).find(([name]) => types.includes(name));
    return kind ? [[kind[1], long_name]] : [];
  });
  return {
    ...(Object.fromEntries(fields) as Partial<AddressState>),
    [AppConstants.ADDRESS_CURRENT_TITLE]: names[0] ?? '',
    [AppConstants.ADDRESS_CURRENT_DETAILS]: names.join(', '),
  };
}

/** Writes what the geocoder says of a point into the address that is being entered. */
export const getGeoCode = (latitude: Coordinate, longitude: Coordinate) =>
  request(addressSlice, {
    loading: AppConstants.ADDRESS_SEARCH_LOADER,
    fills: AppConstants.ADDRESS_CURRENT_TITLE,
    send: () => geocode(latitude, longitude),
    success: ({ results }) => Boolean(results?.[0]?.address_components?.length),
    write: ({ results }) => geocodedFields(results![0]!.address_components!),
  });

/** Where the device is, for the reward cart's new address; the address itself follows. */
export const getCurrentLocation =
  (callback: RegionCallback = () => undefined, kind?: 'cart'): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(updateShopAddressUIConstraints({ [AppConstants.SHOP_ADDRESS_SEARCH_LOADER]: true }));
    const position = await getPosition(positionTimeout(getState())).catch((error: unknown) =>
      Utils.log('No position ===> ', error),
    );
    if (position) {
      const region = toRegion(position);
      if (kind === 'cart') {
        dispatch(updateCartAddressUIConstraints({ [AppConstants.CART_ADDRESS_REGION]: region }));
      }
      callback(SUCCESS, region);
      await dispatch(getGeoCode(region.latitude, region.longitude));
    } else {
      callback(ERROR, null);
    }
    dispatch(updateShopAddressUIConstraints({ [AppConstants.SHOP_ADDRESS_SEARCH_LOADER]: false }));
  };

/** Whether Android's location service is on. If not, the prompt to turn it on opens. */
export const checkGPSLocationAndroid =
  (): AppThunk<Promise<boolean | undefined>> => async (dispatch) => {
    const isOff = await isLocationOff();
    if (isOff === undefined) return undefined;
    dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_TURN_ON_GPS_LOCTION_POPUP]: isOff }));
    return !isOff;
  };

/**
 * Whether a screen that needs the device's position may go on; tells the user what is missing. Nobody is
 * led away from another page that has opened while he was asked.
 */
export const checkAppLocation = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  // A browser asks when the position is read, and its maps are of use without one.
  if (Platform.OS === 'web') return true;
  const pageInView = () => navigationRef.getCurrentRoute()?.key;
  const asking = pageInView();
  const isAllowed =
    (await mayLocate()) &&
    (Platform.OS === 'ios' || Boolean(await dispatch(checkGPSLocationAndroid())));
  return isAllowed && asking === pageInView();
};
