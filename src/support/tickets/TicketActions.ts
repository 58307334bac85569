/*
 * Fills a ticket form from the signed-in account and later sends what the form holds. Both actions
 * work for any TicketKind, which supplies the slice, the form, the checks and the API call. A
 * sending goes from check to upload to post, and its outcome lands in the status field of the
 * kind's slice.
 */
import { pick } from 'es-toolkit/object/pick';

import { AppConstants } from '@/model/constants';
import type { PickedFile } from '@/platform/media/pictures';
import { Refusal } from '@/services/api/failures';
import { withoutDialCode } from '@/services/typedNumbers';
import { request } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import type { AppThunk } from '@/state/store';
import { isUnsent, storeFile } from '@/state/uploads';

import type { TicketKind } from './ticketKinds';

/** Begins a ticket with what the account tells of its sender. */
export const startTicket =
  <Fields extends object>({ form }: TicketKind<Fields>): AppThunk =>
  (dispatch, getState) => {
    const { name, phone, email, storeName } = signedIn(getState());
    // Fields that the account lacks become empty text, since the form's fields hold strings.
    const sender = {
      name: name ?? '',
      mobile: withoutDialCode(phone),
      email: email ?? '',
      storeName: storeName ?? '',
    };
    // Only fields that the form has are written. The contact form has no storeName, so it is
    // dropped there. Whatever these fields held before is overwritten.
    dispatch(form.write(pick(sender, form.names as (keyof typeof sender)[])));
  };

/** Each ticket has an upload of its own. Resolves with its address. */
const uploadScreenShot =
  (picture: PickedFile): AppThunk<Promise<string>> =>
  async (dispatch) => {
    const stored = await dispatch(storeFile({ ...picture }));
    // Throwing makes the send below fail before the ticket is posted, so no ticket goes out
    // without the picture that its sender chose.
    if (!stored) throw new Refusal('No internet connection.');
    return stored.file_url;
  };

/** Sends the ticket that is on the form now, unless something is wrong with it. */
export const sendTicket =
  <Fields extends object>(kind: TicketKind<Fields>): AppThunk =>
  (dispatch, getState) => {
    const { slice, loading, status } = kind;
    // Read once, so the same values are checked, keyed and sent.
    const values = kind.form.read(getState());
    const { picture } = values;
    const problem = kind.findProblem(values);
    if (problem) {
      // The refusal goes into the same status field as a failed request, so the form's alert shows
      // both alike. No request is started.
      const refusal = { [status]: { status: AppConstants.ERROR, message: problem } };
      dispatch(slice.update(refusal as Partial<Fields>));
      return;
    }
    const post = request(slice, {
      loading,
      status,
      once: `send ticket ${values.issueType} ${values.message}`,
      about: 'Support ticket',
      // The upload is part of the send, so it falls under the same request as the post. Without an
      // unsent picture the address is '' and nothing is uploaded.
      send: async (sender) => {
        const address = isUnsent(picture) ? await dispatch(uploadScreenShot(picture)) : '';
        return kind.send(values, address, sender);
      },
      success: { message: 'Ticket has been successfully created in help desk.' },
      announce: AppConstants.SUCCESS,
    });
    void dispatch(post);
  };
