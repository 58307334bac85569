/*
 * Draws a contact form with three fields and sends it through the state of `contactUsSlice`. A
 * press on SEND runs the form's own check through a ref, and `sendTicket` is dispatched when that
 * check passes. The request's loading flag comes back through `connect` as `isSending` for the
 * button, while `StatusAlert` is pointed at its status in the same slice.
 */
import { Component, createRef } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { defineForm, type ValuesOf } from '@/state/forms';
import { request } from '@/state/requests';
import { contactUsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { StatusAlert } from '@/ui/alerts';
import {
  findErrors,
  Form,
  FormLine,
  FormScroll,
  IndianCode,
  mobileError,
  mobileInput,
  type FormHandle,
} from '@/ui/forms';
import { Page } from '@/ui/pages';
import { MainButton, WText, WView } from '@/ui/widgets';

import { answer } from './standIn';

/**
 * The keys on the left are the names that `field('mobile')` and `values.mobile` use, the constants
 * on the right their places in the slice. A renamed key has to change in the `field` calls below
 * and in the gallery's `ticket.start` too.
 */
export const ticket = defineForm(contactUsSlice, {
  name: AppConstants.CONTACT_US_FULL_NAME,
  mobile: AppConstants.CONTACT_US_PHONE_NUMBER,
  message: AppConstants.CONTACT_US_MESSAGE,
});

/**
 * The number is the one field with a rule of its own, so its result is handed over beside the
 * names.
 */
const findTicketErrors = (values: ValuesOf<typeof ticket>) =>
  findErrors(values, ticket.names, { mobile: mobileError(values.mobile) });

const sendTicket = () =>
  request(contactUsSlice, {
    loading: AppConstants.CONTACT_US_REQUEST_LOADING,
    status: AppConstants.CONTACT_US_REQUEST_STATUS,
    send: () => answer({ data: 'ticket' }, { data: 'ticket' }),
    // The filled and the empty reply are alike, so `state=empty` sends successfully too. With
    // `state=failed` the reply has no `data`, which makes this false.
    success: ({ data }) => Boolean(data),
  });

const connector = connect(
  (state: RootState) => ({
    isSending: contactUsSlice.read(state)[AppConstants.CONTACT_US_REQUEST_LOADING],
  }),
  { sendTicket },
);

/** A seller's question to the support. */
class FormModelView extends Component<ConnectedProps<typeof connector>> {
  private readonly form = createRef<FormHandle>();

  onSend = () => {
    // The ref is null while no form is mounted; then nothing is sent.
    if (this.form.current?.check()) void this.props.sendTicket();
  };

  override render() {
    return (
      <Page title="CONTACT US">
        <FormScroll>
          <WView style={styles.form}>
            <WText type="body" lines={0}>
              We answer within a day, on weekends too.
            </WText>
            <Form ref={this.form} of={ticket} errorsOf={findTicketErrors}>
              {(field) => (
                <>
                  <FormLine {...field('name')} placeholder="Name" autoCapitalize="words" />
                  <FormLine
                    {...field('mobile')}
                    {...mobileInput()}
                    placeholder="Mobile Number"
                    prefix={<IndianCode />}
                  />
                  <FormLine {...field('message')} placeholder="Your question" multiline />
                </>
              )}
            </Form>
            <MainButton label="SEND" onPress={this.onSend} isLoading={this.props.isSending} />
          </WView>
        </FormScroll>
        <StatusAlert slice={contactUsSlice} field={AppConstants.CONTACT_US_REQUEST_STATUS} />
      </Page>
    );
  }
}

export const FormModel = connector(FormModelView);

const styles = StyleSheet.create({
  form: { gap: Utils.scaleSize(16), padding: Utils.scaleSize(16) },
});
