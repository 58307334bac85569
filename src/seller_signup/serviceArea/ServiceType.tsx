/*
 * Lets a seller pick a kind of area, enter its values and save them. The kind, the entered values
 * and the word being typed are local state; the loading flag and the outcome come from the service
 * area slice. Save takes the list from the input and sends it with the kind. `StatusAlert` watches
 * the status in the slice, so a missing kind and a failed request are reported the same way.
 */
import { Component, createRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { closePage, type ScreenProps } from '@/services/navigation';
import { optionsOf } from '@/services/options';
import { Utils } from '@/services/utils';
import { serviceAreaSlice, updateReachAreaUIConstraints } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { failureAlert, StatusAlert } from '@/ui/alerts';
import { Colors, Images, Strings } from '@/ui/assets';
import { DropDownInput, FormScroll } from '@/ui/forms';
import { Page } from '@/ui/pages';
import { MainButton, MultipleTextInput, WView } from '@/ui/widgets';

import { updateReachArea } from './ServiceAreaActions';

/**
 * These words also appear in the placeholder, and `save` sends them in lower case: 'Pincode'
 * becomes 'pincode'. Renaming one changes what the server gets.
 */
const kinds = optionsOf(['Pincode', 'City', 'State', 'Country']);

const connector = connect(
  (state: RootState) => ({
    isSaving: serviceAreaSlice.read(state)[AppConstants.SERVICE_AREA_REQUEST_LOADING],
  }),
  { firebaseAnalyticsAction, updateReachArea, updateReachAreaUIConstraints },
);

interface State {
  /**
   * Empty until one is chosen, which `save` takes as missing.
   */
  kind: string;
  /**
   * A copy of the input's list, kept for the placeholder and the Save button; `save` doesn't send
   * it.
   */
  values: string[];
  /** The value that is being typed. */
  word: string;
}

/** A seller tells where the shop can deliver. */
class ServiceTypeView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'ServiceType'>,
  State
> {
  override state: State = { kind: '', values: [], word: '' };

  private readonly areas = createRef<MultipleTextInput>();

  /**
   * An option without a value resets the kind to ''. Only the choice of Country is reported to
   * analytics.
   */
  chooseKind = ({ value: kind = '' }) => {
    this.setState({ kind });
    if (kind !== 'Country') return;
    this.props.firebaseAnalyticsAction('service_area_type_country', 'countrySelect');
  };

  /**
   * Serves adding and deleting alike, since the input hands over the list in both cases.
   */
  enter = (values: string[]) => this.setState({ values });

  /**
   * Kept so that Save is enabled before the first word has become a value.
   */
  type = (word: string) => this.setState({ word });

  save = () => {
    const { kind } = this.state;
    // Asked of the input rather than read from `values`, because Save can be pressed while a word
    // is still being typed and isn't in the state yet.
    const values = this.areas.current?.complete() ?? [];
    Keyboard.dismiss();
    // A kind is needed before anything is sent. The `return` keeps the error below from being
    // written after a good start.
    if (kind) return void this.props.updateReachArea(kind.toLowerCase(), values);
    // Has the shape of a request's status and goes into the same field, so `alertFor` passes it to
    // `failureAlert`. No request is made.
    const missing = { status: AppConstants.ERROR, message: 'Please select service type!' };
    this.props.updateReachAreaUIConstraints({
      [AppConstants.SERVICE_AREA_REQUEST_STATUS]: missing,
    });
  };

  /**
   * Only a success with a message gets the success alert; any other status goes to `failureAlert`.
   */
  alertFor = (status: SeenStatus) =>
    status.status === AppConstants.SUCCESS && status.message
      ? {
          title: Strings.success,
          description: status.message,
          isShowSingleBtn: true,
          // The page closes when the seller dismisses the alert, not as soon as the reply arrives,
          // so the message can be read.
          onPressSingleClose: () => closePage(this.props.navigation),
        }
      : failureAlert(status);

  /**
   * With ['400001'] entered there is no hint, with City chosen and no values it is 'Enter City',
   * and with neither it is 'Select Service Area'.
   */
  get placeholder() {
    const { kind, values } = this.state;
    if (values.length) return '';
    return kind ? `Enter ${kind}` : 'Select Service Area';
  }

  override render() {
    // With no values and the word '4000' this is false, so Save is enabled. The kind isn't looked
    // at here; `save` reports a missing one.
    const isEmpty = !this.state.values.length && !this.state.word;
    return (
      <Page
        title="SERVICE AREA"
        foot={
          <MainButton
            label={Strings.save}
            onPress={this.save}
            disabled={isEmpty}
            isLoading={this.props.isSaving}
            color={isEmpty ? Colors.orderExpiredGrayColor : Colors.green}
          />
        }
      >
        <FormScroll>
          <WView style={styles.form}>
            <DropDownInput
              categories={kinds}
              onChange={this.chooseKind}
              placeholder="Where can you deliver"
              rightIconComp={Images.RewardDownArrowIcon}
            />
            <MultipleTextInput
              ref={this.areas}
              placeholder={this.placeholder}
              onChange={this.enter}
              onDelete={this.enter}
              onType={this.type}
            />
          </WView>
        </FormScroll>
        <StatusAlert
          slice={serviceAreaSlice}
          field={AppConstants.SERVICE_AREA_REQUEST_STATUS}
          alertFor={this.alertFor}
        />
      </Page>
    );
  }
}

export const ServiceType = connector(ServiceTypeView);

const styles = StyleSheet.create({
  form: { gap: Utils.scaleSize(16), padding: Utils.scaleSize(16) },
});
