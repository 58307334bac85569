/*
 * Follows an alert through the app's one shared store, with the dialog itself mocked.
 */
import { AppConstants } from '@/model/constants';
import { showAlert } from '@/platform/dialogs/alerts';

import { updateDeviceUIConstraints } from './slices';
import { store } from './store';
import { alertAfterCalls } from './alertAfterCalls';

jest.mock('@/platform/dialogs/alerts', () => ({ showAlert: jest.fn() }));

test('what happened elsewhere is told at once, or once when a call is over', () => {
  const setInCall = (isInCall: boolean) =>
    store.dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_IS_VIDEO_CALL]: isInCall }));
  alertAfterCalls({ title: 'Oops!' });
  expect(showAlert).toHaveBeenCalledTimes(1);

  setInCall(true);
  alertAfterCalls({ title: 'Oops!' });
  // A dispatch during the call wakes the subscriber, which must go on waiting.
  setInCall(true);
  expect(showAlert).toHaveBeenCalledTimes(1);
  setInCall(false);
  // The second end of a call proves that the subscription was dropped: the count stays at 2, not
  // 3.
  setInCall(false);
  expect(showAlert).toHaveBeenCalledTimes(2);
});
