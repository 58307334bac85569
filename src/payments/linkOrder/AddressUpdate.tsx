/*
 * Puts a loader and a failure alert over a page, both driven by the request state that the link
 * order's slice keeps, so the page passes no props.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { useSelector } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { deepLinkOrderDetailSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomLoader, StatusAlert } from '@/ui/alerts';

const { DEEP_LINK_ORDER_DETAIL_REQUEST_LOADING, DEEP_LINK_ORDER_DETAIL_REQUEST_STATUS } =
  AppConstants;

/** For pages on which an order by link gets its address: covers them meanwhile, and tells of failures. */
export function AddressUpdate() {
  // Read from the context directly, as this gives undefined outside a navigator where
  // `useNavigation` would throw; hence the optional `goBack` below.
  const page = useContext(NavigationContext);
  const isRunning = useSelector(
    (state: RootState) =>
      deepLinkOrderDetailSlice.read(state)[DEEP_LINK_ORDER_DETAIL_REQUEST_LOADING],
  );
  return (
    <>
      <CustomLoader isShowModalLoader isModalVisible={isRunning} onBack={page?.goBack} />
      <StatusAlert slice={deepLinkOrderDetailSlice} field={DEEP_LINK_ORDER_DETAIL_REQUEST_STATUS} />
    </>
  );
}
