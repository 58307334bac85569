import { useSelector } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { useIsRinging } from '@/platform/call/callScreen';

import { deviceSlice } from './slices';

/** Whether a call lies over the page, which stays in view all the same. */
export function useCallAbove(): boolean {
  const isRinging = useIsRinging();
  const isInCall = useSelector(
    (state: object) => deviceSlice.read(state)[AppConstants.DEVICE_IS_VIDEO_CALL],
  );
  return isRinging || isInCall;
}
