/*
 * Saves the delivery area through the shared request helper, which keeps the loading flag, the
 * status and the reply in the service area slice.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { request } from '@/state/requests';
import { serviceAreaSlice } from '@/state/slices';

/** Tells the server where the shop delivers. */
export const updateReachArea = (reachType: string, values: string[]) =>
  request(serviceAreaSlice, {
    loading: AppConstants.SERVICE_AREA_REQUEST_LOADING,
    status: AppConstants.SERVICE_AREA_REQUEST_STATUS,
    once: 'save service area',
    about: 'Service area',
    isRepeatable: true,
    // The values travel as one string: ['400001', '400002'] becomes '400001,400002', and an empty
    // list becomes ''.
    send: ({ token }) =>
      ApiService.updateReachAreaApi({ token, reachType, reachValue: values.join(',') }),
    // A reply without data doesn't count as a success.
    success: ({ data }) => Boolean(data),
    announce: AppConstants.SUCCESS,
    write: ({ data }) => ({ [AppConstants.SERVICE_AREA_DATA]: data }),
    fallback: '',
  });
