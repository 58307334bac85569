import { useNavigation } from '@react-navigation/native';

import { AppConstants } from '@/model/constants';
import { addressSlice } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import { failureAlert, StatusAlert } from '@/ui/alerts';

import { NOT_FOUND } from '../AddressActions';

/** What the list itself shows already. */
const UNTOLD = ['Address is delete successfully.', NOT_FOUND];

const successAlert = ({ status, message }: SeenStatus) =>
  status === AppConstants.SUCCESS && message
    ? {
        title: 'SUCCESS',
        description: message,
        alertType: AppConstants.SUCCESS_TICK,
        isShowSingleBtn: true,
      }
    : undefined;

/** Tells what became of a change to the address book. */
export function AddressAlert() {
  const page = useNavigation();
  const alertFor = (status: SeenStatus) => {
    if (UNTOLD.includes(status.message)) return undefined;
    // A form above shows by itself why it could not be saved.
    return successAlert(status) ?? (page.isFocused() ? failureAlert(status) : undefined);
  };
  return (
    <StatusAlert
      slice={addressSlice}
      field={AppConstants.ADDRESS_REQUEST_STATUS}
      alertFor={alertFor}
    />
  );
}
