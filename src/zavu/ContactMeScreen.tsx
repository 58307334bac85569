/*
 * Collects a viewer's name, phone number and message and sends them to the host of an event. The
 * submit button runs the form's check and then SubmitEventLead, which reads the typed fields from
 * the store and reports its progress through the event slice. The loading flag there drives the
 * button, and the status drives the alert. If the page is closed before the reply, onSubmit
 * announces a success itself.
 */
import { Component, createRef } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { StillOpen } from '@/platform/StillOpen';
import type { ScreenProps } from '@/services/navigation';
import { INDIA } from '@/services/typedNumbers';
import { Utils } from '@/services/utils';
import type { ValuesOf } from '@/state/forms';
import { eventSlice } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { alertAfterCalls } from '@/state/alertAfterCalls';
import { failureAlert, StatusAlert } from '@/ui/alerts';
import { Images, Strings } from '@/ui/assets';
import { findMissing, Form, FormScroll, PhoneField, TextField, type FormHandle } from '@/ui/forms';
import { Page } from '@/ui/pages';
import { MainButton, WView } from '@/ui/widgets';

import { SubmitEventLead } from './EngagementActions';
import { leadForm } from './leadForm';

/**
 * Goes through all of the form's names, so a field added to leadForm becomes required here too.
 */
const findLeadErrors = (values: ValuesOf<typeof leadForm>) =>
  findMissing(values, leadForm.names, '*required');

const connector = connect(
  (state: RootState) => ({
    isSending:
      eventSlice.read(state)[AppConstants.EVENT_ZAVU_VIEW_CONTACT_US_REQUEST_LOADING] ?? false,
  }),
  { SubmitEventLead },
);

const THANKS = 'Your response was successfully submitted';

interface State {
  dialCode: string;
}

/** Where a viewer of a live event leaves his contact for the host. */
class ContactMeScreenView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'ContactMeScreen'>,
  State
> {
  /**
   * The dial code lives in this component and not in the form, so it has to be handed to
   * SubmitEventLead, which puts it in front of the number.
   */
  override state: State = { dialCode: INDIA.dial_code };

  private readonly form = createRef<FormHandle>();
  /**
   * Set while the page is mounted; React empties it when the page goes, which onSubmit relies on
   * after its wait.
   */
  private readonly stillOpen = createRef<true>();

  selectCountry = (dialCode: string) => this.setState({ dialCode });

  onSubmit = async () => {
    const { eventId = '', slot_id } = this.props.route.params ?? {};
    // Nothing is sent while the check fails.
    if (!this.form.current?.check()) return;
    const isSent = await this.props.SubmitEventLead(eventId, this.state.dialCode, slot_id);
    // Read after the wait, since the viewer may have gone back meanwhile. The StatusAlert below is
    // then gone with the page and can't tell him of the success. While the page is open it does,
    // and a second alert here would repeat it. A failure after leaving is not announced here.
    if (isSent && !this.stillOpen.current) {
      alertAfterCalls({ title: AppConstants.RESPONSE_SUBMITTED, message: THANKS });
    }
  };

  /**
   * Closing the alert of a success also leaves the page. Any other status gets the failure alert,
   * without that step back.
   */
  alertFor = (seen: SeenStatus) =>
    seen.status === AppConstants.SUCCESS
      ? {
          title: AppConstants.RESPONSE_SUBMITTED,
          description: THANKS,
          alertType: AppConstants.SUCCESS_TICK,
          isShowSingleBtn: true,
          onPressSingleClose: this.props.navigation.goBack,
        }
      : failureAlert(seen);

  override render() {
    return (
      <Page title={Strings.ContactMe}>
        <StillOpen ref={this.stillOpen} />
        <FormScroll>
          <WView style={styles.form}>
            <Form ref={this.form} of={leadForm} errorsOf={findLeadErrors}>
              {(field) => (
                <>
                  <TextField
                    {...field('name')}
                    icon={Images.UserAvatarIcon}
                    placeholder={Strings.full_name}
                    autoCapitalize="words"
                  />
                  <PhoneField
                    {...field('number')}
                    dialCode={this.state.dialCode}
                    onDialCode={this.selectCountry}
                  />
                  <TextField
                    {...field('message')}
                    icon={Images.InfoIcon}
                    placeholder={Strings.message_placeholder}
                    isMultiple
                  />
                </>
              )}
            </Form>
            <MainButton
              label={Strings.submit}
              onPress={() => void this.onSubmit()}
              isLoading={this.props.isSending}
            />
          </WView>
        </FormScroll>
        <StatusAlert
          slice={eventSlice}
          field={AppConstants.EVENT_ZAVU_VIEW_CONTACT_US_REQUEST_STATUS}
          alertFor={this.alertFor}
        />
      </Page>
    );
  }
}

export const ContactMeScreen = connector(ContactMeScreenView);

const styles = StyleSheet.create({
  form: { gap: Utils.scaleSize(16), padding: Utils.scaleSize(16) },
});
