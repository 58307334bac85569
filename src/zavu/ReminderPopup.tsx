import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ZavuEvent } from '@/model/records/events';
import { isOffline } from '@/state/requests';
import { CustomUpcomingAlert, type CustomUpcomingAlertProps } from '@/ui/alerts';
import { Strings } from '@/ui/assets';

import { createNotification } from './ReminderActions';

const connector = connect(null, { createNotification });

interface ReminderPopupProps
  extends
    ConnectedProps<typeof connector>,
    Pick<
      CustomUpcomingAlertProps,
      | 'name'
      | 'mailId'
      | 'notifyMessage'
      | 'message'
      | 'proceedText'
      | 'OnPressProceed'
      | 'share'
      | 'isZavuScreen'
      | 'customBackgroundColor'
    > {
  /** The popup is open while there is one. */
  event: Partial<ZavuEvent> | undefined;
  onClose: () => void;
  /** Takes the place of the request, for who may not make one. */
  onRefuse?: (() => void) | undefined;
  /** The reminder was refused: an alert is about to say why. Without it, the popup closes. */
  onFail?: () => void;
  onPressShare: () => void;
  isEventPage?: boolean;
}

interface State {
  /** The event of which the person will be reminded. */
  reminded?: Partial<ZavuEvent> | undefined;
}

/** An event to come: the person can be reminded of it, or hand it on. */
class ReminderPopupView extends Component<ReminderPopupProps, State> {
  override state: State = {};

  override componentDidUpdate({ event }: ReminderPopupProps) {
    // Opened again, it offers the reminder again.
    if (event !== this.props.event) this.setState({ reminded: undefined });
  }

  notify = () => {
    const { event, onRefuse, isEventPage } = this.props;
    if (onRefuse) return onRefuse();
    void this.props.createNotification(
      event?._id ?? '',
      (outcome, reply) => {
        if (this.props.event !== event) return;
        if (outcome === AppConstants.SUCCESS) this.setState({ reminded: event });
        else if (!isOffline(reply)) (this.props.onFail ?? this.props.onClose)();
      },
      isEventPage,
    );
  };

  override render() {
    const { event, share = Strings.share, ...look } = this.props;
    return (
      <CustomUpcomingAlert
        {...look}
        isModalVisible={Boolean(event)}
        closeModal={this.props.onClose}
        imgIcon={event?.imageLink}
        imgSource={event?.imageLink}
        title={event?.title}
        eventTime={event?.eventTime}
        session_type={event?.sessionType}
        showNotificationMsg={Boolean(event) && this.state.reminded === event}
        discardBtn={Strings.notify_me}
        OnPressNotify={this.notify}
        share={share}
      />
    );
  }
}

export const ReminderPopup = connector(ReminderPopupView);
