/*
 * Shows the chosen place and the fields that complete it, checks them and starts the save. The
 * values live in the store, which is why this component holds only the reason of a failure and the
 * id of an address it has added. The host receives the promise of the save at once and decides
 * where to go. Failures come back by another way, through the status that the address slice
 * reports.
 */
import { Component, createRef, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import type { ValuesOf } from '@/state/forms';
import { isUnderWay } from '@/state/requests';
import { addressSlice } from '@/state/slices';
import { OnStatus, type SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { Images } from '@/ui/assets';
import {
  Form,
  FormLine,
  FormScroll,
  IndianCode,
  mobileInput,
  pincodeInput,
  Problem,
  type FieldsOf,
  type FormHandle,
} from '@/ui/forms';
import { MainButton, WView } from '@/ui/widgets';

import { addAddress, checkAppLocation, updateAdress, type SaveReply } from '../AddressActions';
import { addressForm, findAddressErrors } from './addressForm';
import { LabelChips } from './LabelChips';
import { PlaceBar } from './PlaceBar';

const connector = connect(
  (state: RootState) => {
    const address = addressSlice.read(state);
    return {
      title: address[AppConstants.ADDRESS_CURRENT_TITLE],
      address: address[AppConstants.ADDRESS_FORMATTED_ADDRESS],
      // The address book below may be loading, too.
      isSaving: address[AppConstants.ADDRESS_REQUEST_LOADING] && isUnderWay(addressSlice),
    };
  },
  { addAddress, checkAppLocation, updateAdress },
);

type MapParams = NonNullable<ScreenProps<'AddressMapView'>['route']['params']>;

/**
 * The three picked parameters belong to the map page. The form doesn't show the two titles itself
 * but passes them on when the place of a saved address is changed.
 */
interface AddressFormProps extends Pick<
  MapParams,
  'addressAddedBy' | 'headerTitle' | 'selectTitle'
> {
  navigation: Pick<ScreenProps<'AddressDetailsConfirm'>['navigation'], 'navigate' | 'goBack'>;
  /** Its label is required, and chosen among three. */
  addingOwnAddress: boolean;
  /** The saved address that is changed; none for a new one. */
  editAddressId?: string;
  /** Shows `mapComponent`; another place is then the host's affair. */
  enableMap?: boolean;
  /**
   * Ignored unless `enableMap` is set.
   */
  mapComponent?: ReactNode;
  /**
   * Called only with `enableMap`; otherwise the form navigates by itself.
   */
  onChangeAddress?: () => void;
  /** The address is on its way to the address book. */
  onSaveButtonPress: (saving: Promise<SaveReply | undefined>) => void;
}

/**
 * Kept here and not in the store, so it goes when the form is unmounted.
 */
interface State {
  /** Why the address could not be saved. */
  failure: string;
}

/** Completes an address whose place is chosen. What is typed lives in the store. */
class AddressFormView extends Component<
  AddressFormProps & ConnectedProps<typeof connector>,
  State
> {
  override state: State = { failure: '' };

  /**
   * Gives `confirm` access to the form's check. It is null until the form has mounted, and
   * `confirm` then does nothing.
   */
  private readonly form = createRef<FormHandle>();

  /** The address that this form has added. The page can stay open on it, when an order fails. */
  private addedId?: string | undefined;

  /**
   * Nothing is sent while a field is wrong. An id means a change, no id a new address: the first
   * press on a new one adds it, say as 'address-9', and a second press on the same page updates
   * 'address-9' instead of adding a twin. The promise is handed over without waiting, so that the
   * host can move on at once.
   */
  confirm = () => {
    if (!this.form.current?.check()) return;
    const id = this.props.editAddressId || this.addedId;
    this.props.onSaveButtonPress(id ? this.props.updateAdress(id) : this.add());
  };

  /**
   * The id is noted before the host's wait on this promise ends, so it is in place when the host
   * goes on. A reply without an id leaves none, and the next press adds again.
   */
  add = async () => {
    const reply = await this.props.addAddress();
    this.addedId = reply?.addedId;
    return reply;
  };

  /** Only a change has an outcome: the address book can fail to load meanwhile. */
  onStatus = ({ status, message, isOutcome }: SeenStatus) =>
    this.setState({ failure: status === AppConstants.ERROR && isOutcome ? message : '' });

  /**
   * With a map of its own the host alone handles the change, and no location check is made.
   * Otherwise the check has to pass first. A new address goes back to the page where its place was
   * chosen, while a saved one opens the map.
   */
  changePlace = async () => {
    const { enableMap, onChangeAddress, editAddressId, navigation } = this.props;
    if (enableMap) return onChangeAddress?.();
    if (!(await this.props.checkAppLocation())) return;
    if (!editAddressId) return navigation.goBack();
    const { addressAddedBy, headerTitle, selectTitle } = this.props;
    // The id travels along so that the map page knows which saved address is being changed.
    navigation.navigate('AddressMapView', {
      screenType: 'EditAddress',
      addressId: editAddressId,
      addressAddedBy,
      headerTitle,
      selectTitle,
    });
  };

  /**
   * The spread of `field` comes first, so the props for numbers after it win where both set the
   * same one. Chips and free text are bound to the same `label` field, and only one of them is
   * shown.
   */
  renderFields = (field: FieldsOf<ValuesOf<typeof addressForm>>) => (
    <>
      <FormLine {...field('name')} placeholder="Name" autoCapitalize="words" />
      <FormLine
        {...field('mobile')}
        {...mobileInput()}
        placeholder="Mobile Number"
        prefix={<IndianCode />}
      />
      <FormLine {...field('address')} placeholder="Main Address" multiline />
      <FormLine {...field('flat')} placeholder="Flat No./Block (Optional)" />
      <FormLine {...field('landmark')} placeholder="Landmark (Optional)" />
      <FormLine {...field('pincode')} {...pincodeInput} placeholder="Pincode" />
      {this.props.addingOwnAddress ? (
        <LabelChips {...field('label')} />
      ) : (
        <FormLine {...field('label')} placeholder="Save as (Optional)" />
      )}
    </>
  );

  /**
   * `addingOwnAddress` reaches both the check and the fields, which keeps the two in step: the
   * label is required exactly where the chips are shown. The failure stands above the button,
   * apart from the errors of single fields.
   */
  override render() {
    const { enableMap, mapComponent, addingOwnAddress, isSaving } = this.props;
    return (
      <FormScroll>
        {enableMap && mapComponent}
        <PlaceBar
          icon={Images.AddressTargetWhiteIcon}
          title={this.props.title}
          address={this.props.address}
          onChange={() => void this.changePlace()}
        />
        <WView style={styles.fields}>
          <Form
            ref={this.form}
            of={addressForm}
            errorsOf={(values) => findAddressErrors(values, { isLabelRequired: addingOwnAddress })}
          >
            {this.renderFields}
          </Form>
          <OnStatus
            slice={addressSlice}
            field={AppConstants.ADDRESS_REQUEST_STATUS}
            do={this.onStatus}
          />
          {!!this.state.failure && <Problem text={this.state.failure} />}
          <MainButton label="CONFIRM ADDRESS" onPress={this.confirm} isLoading={isSaving} />
        </WView>
      </FormScroll>
    );
  }
}

const styles = StyleSheet.create({
  fields: { gap: Utils.scaleSize(8), padding: Utils.scaleSize(16) },
});

export const AddressFormComponent = connector(AddressFormView);
