import { useSelector } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { isRinging, useIsRinging } from '@/platform/call/callScreen';

import { deviceSlice } from './slices';

const isInCall = (state: object) => deviceSlice.read(state)[AppConstants.DEVICE_IS_VIDEO_CALL];

/** Whether a call lies over the page, which stays in view all the same. */
export function useCallAbove(): boolean {
  const isRingingNow = useIsRinging();
  return useSelector(isInCall) || isRingingNow;
}

/** The same for code that draws nothing. */
export const isCallAbove = (state: object): boolean => isRinging() || isInCall(state);
