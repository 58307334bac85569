import { AppConstants } from '@/state/constants';
import { addressSlice } from '@/state/slices';
import { failureAlert, StatusAlert, type SeenStatus } from '@/state/statuses';
import { CustomAlert } from '@/ui/alerts';

/** What the list itself shows already. */
const UNTOLD = ['Address is delete successfully.', 'Address not found.'];

const successAlert = ({ status, message }: SeenStatus) =>
  status === AppConstants.SUCCESS && message
    ? {
        title: 'SUCCESS',
        description: message,
        alertType: AppConstants.SUCCESS_TICK,
        isShowSingleBtn: true,
      }
    : undefined;

const alertFor = (status: SeenStatus) =>
  UNTOLD.includes(status.message) ? undefined : (successAlert(status) ?? failureAlert(status));

/** Tells what became of a change to the address book, also over the pages that made it. */
export const AddressAlert = () => (
  <StatusAlert
    slice={addressSlice}
    field={AppConstants.ADDRESS_REQUEST_STATUS}
    show={CustomAlert}
    alertFor={alertFor}
  />
);
