/*
 * Collects a buddy application, has a new phone number verified where needed, and sends it. A
 * submit goes straight to the server if the number is the known one; otherwise the values wait in
 * the component until the store reports the number as verified, and componentDidUpdate then sends
 * them. The typed values live in the store, while the waiting ones and the number of a rejected
 * application are kept in the instance, as nothing drawn depends on them. ApplicationAlerts gets
 * the callbacks for applying anew and for leaving to the shop.
 */
import { Component, createRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { checkValidMobileNumber, stopVerification } from '@/accounts/mobile/VerifyMobileActions';
import { AppConstants } from '@/model/constants';
import type { BuddyApplicationStatus } from '@/model/records/earnings';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { withoutDialCode } from '@/services/typedNumbers';
import { signedIn } from '@/state/signedIn';
import { toviBuddySlice, updateTovibuddyUIConstraints, verifyMobileOtpSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { Form, FormScroll, type FormHandle } from '@/ui/forms';
import { Page } from '@/ui/pages';
import { MainButton, WView } from '@/ui/widgets';

import { ApplicationAlerts } from './ApplicationAlerts';
import { ApplicationFields } from './ApplicationFields';
import {
  applicationForm,
  findApplicationErrors,
  valuesOf,
  type ApplicationValues,
} from './applicationForm';
import { applyForToviBuddy, clearApplication, getToviBuddyStatus } from './ToviBuddyActions';

const connector = connect(
  (state: RootState) => {
    const buddy = toviBuddySlice.read(state);
    return {
      user: signedIn(state),
      loading: buddy[AppConstants.TOVI_BUDDY_REQUEST_LOADING],
      is_verified_number: buddy[AppConstants.TOVI_BUDDY_VERIFIED_NUMBER],
      isChecking: verifyMobileOtpSlice.read(state)[AppConstants.VERIFY_MOBILE_OTP_REQUEST_LOADING],
      values: applicationForm.read(state),
    };
  },
  {
    applyForToviBuddy,
    checkValidMobileNumber,
    clearApplication,
    getToviBuddyStatus,
    stopVerification,
    updateTovibuddyUIConstraints,
    writeForm: applicationForm.write,
  },
);

type Props = ConnectedProps<typeof connector> & ScreenProps<'ToviBuddy'>;

/** Where somebody applies to the buddy programme. */
class ToviBuddyView extends Component<Props> {
  private readonly form = createRef<FormHandle>();

  /** The number of the rejected application that is made anew. */
  private previousNumber: string | undefined;

  /** What is sent once its number is verified. */
  private waiting: ApplicationValues | undefined;

  /**
   * The previous props are compared too, so the application goes out just once, at the change to
   * 'verified', and not at later updates while it stays so. Without waiting values a verified
   * number sends nothing.
   */
  override componentDidUpdate({ is_verified_number }: Props) {
    const isVerified = this.props.is_verified_number === 'verified';
    if (isVerified && is_verified_number !== 'verified' && this.waiting) this.apply(this.waiting);
  }

  /** It needs neither a check nor a code. */
  get knownNumber() {
    // After `reApply` the number of the rejected application takes the place of the account's own,
    // which then has to be verified like any other.
    return this.previousNumber ?? withoutDialCode(this.props.user.mobile);
  }

  /**
   * Reads `knownNumber` at the time of the check, so a change made by `reApply` counts at once.
   */
  errorsOf = (values: ApplicationValues) => findApplicationErrors(values, this.knownNumber);

  /**
   * Starts a visit and hands back the function that ends it. The form is filled from the account
   * first, and the question about an earlier application is sent without waiting for its answer.
   */
  init = () => {
    const { name = '', mobile } = this.props.user;
    this.props.writeForm({ name, phone: withoutDialCode(mobile) });
    void this.props.getToviBuddyStatus();
    // The instance can outlive the visit, so its two fields are emptied by hand. A leftover
    // `waiting` could otherwise be sent by a verification in a later visit.
    return () => {
      this.previousNumber = undefined;
      this.waiting = undefined;
      this.props.stopVerification();
      this.props.clearApplication();
    };
  };

  submit = () => {
    const { values } = this.props;
    Keyboard.dismiss();
    // Nothing is sent or verified while the check fails, or while the form is not mounted.
    if (!this.form.current?.check()) return;
    if (values.phone === this.knownNumber) {
      this.apply(values);
      return;
    }
    // Holds the values as they were checked, so what is typed during the verification does not get
    // into the application.
    this.waiting = values;
    // Also takes back an earlier 'verified'. If that stayed, verifying a second number would bring
    // no change of the prop, and componentDidUpdate would not send.
    this.props.updateTovibuddyUIConstraints({
      [AppConstants.TOVI_BUDDY_VERIFIED_NUMBER]: 'pending',
    });
    void this.props.checkValidMobileNumber(values.phone, 'apply_for_buddy');
  };

  apply = (values: ApplicationValues) => {
    // Emptied before sending, so a later update cannot send the same values again.
    this.waiting = undefined;
    void this.props.applyForToviBuddy(values);
  };

  reApply = (application: BuddyApplicationStatus) => {
    const values = valuesOf(application);
    // Set before the form is written, so the number is already known when the new values arrive
    // there.
    this.previousNumber = values.phone;
    this.props.writeForm(values);
  };

  openShop = () => this.props.navigation.navigate('Shop');

  override render() {
    return (
      <Page title="TOVI BUDDY" onFocus={this.init}>
        <FormScroll>
          <WView style={styles.form}>
            <Form ref={this.form} of={applicationForm} errorsOf={this.errorsOf}>
              {(field) => <ApplicationFields field={field} />}
            </Form>
            <MainButton
              label="APPLY NOW"
              color={Colors.green}
              onPress={this.submit}
              isLoading={this.props.loading || this.props.isChecking}
            />
          </WView>
        </FormScroll>
        <ApplicationAlerts onReApply={this.reApply} onShop={this.openShop} />
      </Page>
    );
  }
}

export const ToviBuddy = connector(ToviBuddyView);

const styles = StyleSheet.create({
  form: { gap: Utils.scaleSize(14), padding: Utils.scaleSize(16) },
});
