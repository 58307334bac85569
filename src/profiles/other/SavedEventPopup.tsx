import { useState } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { shareLink } from '@/services/shareLink';
import { askToSignIn } from '@/session/askToSignIn';
import { AppConstants } from '@/state/constants';
import type { EventReminder } from '@/state/records/profiles';
import { signedIn } from '@/state/signedIn';
import { eventSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomUpcomingAlert, StatusAlert } from '@/ui/alerts';
import { Strings } from '@/ui/assets';
import { createNotification } from '@/zavu/ReminderActions';

const connector = connect((state: RootState) => ({ isSignedIn: Boolean(signedIn(state).token) }), {
  askToSignIn,
  createNotification,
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
  const [isReminderSet, setReminderSet] = useState(false);
  const { eventData, userData } = event ?? {};
  const _id = eventData?._id ?? '';

  const close = () => {
    setReminderSet(false);
    onClose();
  };

  const notify = () => {
    if (!isSignedIn) return props.askToSignIn();
    void props.createNotification(_id, (outcome) =>
      outcome === AppConstants.SUCCESS ? setReminderSet(true) : close(),
    );
  };

  const shareEvent = () =>
    void shareLink({
      title: 'Event Link',
      text: 'Check out this upcoming live event on Tovi Riri: ',
      kind: 'event',
      id: _id,
    });

  return (
    <>
      <CustomUpcomingAlert
        isModalVisible={Boolean(event)}
        closeModal={close}
        imgIcon={eventData?.imageLink}
        imgSource={eventData?.imageLink}
        name={userData?.userName || 'NA'}
        mailId={eventData?.user_info?.email || 'NA'}
        title={eventData?.title || 'NA'}
        eventTime={eventData?.eventTime}
        session_type={eventData?.sessionType}
        showNotificationMsg={isReminderSet}
        notifyMessage="You will get notification."
        proceedText="GOT IT"
        OnPressProceed={close}
        discardBtn={Strings.notify_me}
        OnPressNotify={notify}
        share={Strings.share}
        onPressShare={shareEvent}
      />
      <StatusAlert slice={eventSlice} field={AppConstants.EVENT_REQUEST_STATUS} />
    </>
  );
});
