/*
 * Shows the page on which an event is made or changed, and holds the host there while his request
 * is under way. An event in the route's params fills the form once, on mounting. After that the
 * form does the work and writes its flag and status to the slice, from which this page reads
 * whether to show the work, ask for patience or report the outcome.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { watchBackButton } from '@/platform/window/backButton';
import type { ScreenProps } from '@/services/navigation';
import { AtWork } from '@/services/navigation/work';
import { vendorEventSlice } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomAlert, failureAlert, StatusAlert } from '@/ui/alerts';
import { Page } from '@/ui/pages';

import { step } from '../eventFiles';
import { eventForm, valuesOf } from '../hostForm';
import { CreateEventForm } from './CreateEventForm';

const connector = connect(
  (state: RootState) => ({ isSending: vendorEventSlice.read(state)[step.loading] }),
  { startForm: eventForm.start },
);

type Props = ConnectedProps<typeof connector> & ScreenProps<'CreateEvent'>;

interface State {
  /**
   * Set by an attempt to leave too early. The alert needs `isSending` as well, so it goes by
   * itself once the request has ended.
   */
  isAskedToWait: boolean;
}

/** Where a host makes an event, or changes one. */
class CreateEventView extends Component<Props, State> {
  override state: State = { isAskedToWait: false };

  override componentDidMount() {
    const { event } = this.props.route.params ?? {};
    if (event) this.props.startForm(valuesOf(event));
  }

  /**
   * The phone's back button takes the same way as the page's own, so neither leaves during a
   * request. By React Native's convention, true means that the press is dealt with.
   */
  init = () =>
    watchBackButton(() => {
      this.onBack();
      return true;
    });

  onBack = () => {
    if (this.props.isSending) this.setState({ isAskedToWait: true });
    else this.props.navigation.goBack();
  };

  closeAlert = () => this.setState({ isAskedToWait: false });

  alertFor = (status: SeenStatus) =>
    status.status === AppConstants.SUCCESS
      ? {
          title: AppConstants.MESSAGE_SUCCESS,
          description: status.message,
          alertType: AppConstants.SUCCESS_TICK,
          isShowSingleBtn: true,
          // Only a success leaves the page; after a failure the host stays with his form and can
          // press again.
          onPressSingleClose: () => this.props.navigation.goBack(),
        }
      : failureAlert(status);

  override render() {
    // `headerType` changes only the wording. Whether the form edits or creates depends on the id,
    // where '' means a new event.
    const { id = '', headerType, video_meta_data } = this.props.route.params ?? {};
    const isEdit = headerType === 'edit';
    return (
      <Page title={isEdit ? 'EDIT EVENT' : 'CREATE EVENT'} onBack={this.onBack} onFocus={this.init}>
        <CreateEventForm
          event_id={id}
          label={isEdit ? 'UPDATE EVENT' : 'CREATE EVENT'}
          video_meta_data={video_meta_data}
        />
        {this.props.isSending && <AtWork />}
        <CustomAlert
          isModalVisible={this.state.isAskedToWait && this.props.isSending}
          title="Alert!"
          description="We are processing your event request, please wait."
          isShowSingleBtn
          onPressSingleClose={this.closeAlert}
        />
        <StatusAlert slice={vendorEventSlice} field={step.status} alertFor={this.alertFor} />
      </Page>
    );
  }
}

export const CreateEvent = connector(CreateEventView);
