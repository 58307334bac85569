/*
 * Shows an event in a reminder popup, next to the alert for the request status kept in the event
 * slice. The parent decides which event is shown and passes undefined for none; closing and "GOT
 * IT" both just call its `onClose`. The store adds whether there is a token, and with it a guest's
 * refusal leads to the sign-in prompt.
 */
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { EventReminder } from '@/model/records/profiles';
import { askToSignIn } from '@/session/askToSignIn';
import { signedIn } from '@/state/signedIn';
import { eventSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { StatusAlert } from '@/ui/alerts';
import { ReminderPopup } from '@/zavu/ReminderPopup';
import { shareEvent } from '@/zavu/shareEvent';

const connector = connect((state: RootState) => ({ isSignedIn: Boolean(signedIn(state).token) }), {
  askToSignIn,
});

interface SavedEventPopupProps extends ConnectedProps<typeof connector> {
  event: EventReminder | undefined;
  onClose: () => void;
}

/** An event that the shown person saved: the viewer can be reminded of it too, or hand it on. */
export const SavedEventPopup = connector(function SavedEventPopup({
  event,
  onClose,
  isSignedIn,
  ...props
}: SavedEventPopupProps) {
  // Without an event both parts are undefined, so the name and the mail address become 'NA'.
  const { eventData, userData } = event ?? {};
  return (
    <>
      <ReminderPopup
        event={eventData}
        onClose={onClose}
        onRefuse={isSignedIn ? undefined : props.askToSignIn}
        name={userData?.userName || 'NA'}
        mailId={eventData?.user_info?.email || 'NA'}
        notifyMessage="You will get notification."
        proceedText="GOT IT"
        OnPressProceed={onClose}
        onPressShare={() => void shareEvent(eventData?._id ?? '')}
      />
      <StatusAlert slice={eventSlice} field={AppConstants.EVENT_REQUEST_STATUS} />
    </>
  );
});
