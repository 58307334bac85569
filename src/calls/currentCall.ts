import { AppConstants } from '@/model/constants';
import type { CallData } from '@/model/records/calls';
import { shoppingSlice } from '@/state/slices';

/** The call that this device is in or places, as the call service told last. */
export const currentCall = (state: object): CallData | undefined =>
  shoppingSlice.read(state)[AppConstants.SHOPPING_VENDOR_CALLING_DATA];

/** Only two rooms that are known can tell two calls apart. */
export const isOfOtherCall = ({ room }: CallData, call: CallData = {}): boolean =>
  Boolean(room && call.room) && room !== call.room;
