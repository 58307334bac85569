/*
 * Checks that a picture's failed upload still reaches the host after his page is closed, with the
 * event named before the text of the failure.
 */
import { AppConstants } from '@/model/constants';
import { showAlert } from '@/platform/dialogs/alerts';
import { uploadFile } from '@/services/api/uploads';
import { createPageStore } from '@/state/pageStore';
import { updateUserUIConstraints, vendorEventSlice } from '@/state/slices';
import { store } from '@/state/store';

import { IMAGE_ISSUE, step, uploadEventImage } from './eventFiles';

// The upload and the alert are mocked; the store, the slice and the thunk between them are the
// real ones.
jest.mock('@/services/api/uploads');
jest.mock('@/platform/dialogs/alerts');
jest.mock('@/platform/network/network', () => ({ isConnected: async () => true }));

test('a host who has left the form learns that a file of his event was not stored', async () => {
  jest.mocked(uploadFile).mockRejectedValue(new Error('Network request failed'));
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: { token: 'T' } }));
  const page = createPageStore(store);
  const image = { path: 'fudge.png', mime: 'image/png', filename: 'fudge.png' };
  const stored = page.dispatch(uploadEventImage(vendorEventSlice, step, image as never));
  // The page closes before the upload is awaited, so its failure arrives when no form is left to
  // show it.
  page.close();
  expect(await stored).toBeUndefined();
  expect(showAlert).toHaveBeenCalledWith(
    expect.objectContaining({ message: `Event: ${IMAGE_ISSUE}` }),
  );
});
