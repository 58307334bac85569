import { Component, createRef, type ReactNode } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { KeyboardScroll } from '@/platform/window/keyboardScroll';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { AppConstants } from '@/state/constants';
import { addressSlice, updateAddressUIConstraints } from '@/state/slices';
import { OnStatus, type SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { WButton, WView } from '@/ui/widgets';

import { addAddress, checkAppLocation, updateAdress, type BookReply } from '../AddressActions';
import { FormLine, Problem } from './FormLine';
import { LabelChips } from './LabelChips';
import {
  isShortNumber,
  isShortPincode,
  MobileLine,
  PincodeLine,
  SHORT_NUMBER,
  SHORT_PINCODE,
} from './NumberLines';
import { PlaceBar } from './PlaceBar';

function mapStateToProps(state: RootState) {
  const address = addressSlice.read(state);
  return {
    title: address[AppConstants.ADDRESS_CURRENT_TITLE],
    name: address[AppConstants.ADDRESS_NAME],
    mobile: address[AppConstants.ADDRESS_NUMBER],
    address: address[AppConstants.ADDRESS_FORMATTED_ADDRESS],
    flat: address[AppConstants.ADDRESS_DETAILS],
    landmark: address[AppConstants.ADDRESS_LANDMARK],
    pincode: String(address[AppConstants.ADDRESS_PIN_CODE]),
    label: address[AppConstants.ADDRESS_TYPE],
    isSaving: address[AppConstants.ADDRESS_REQUEST_LOADING],
  };
}

const connector = connect(mapStateToProps, {
  addAddress,
  checkAppLocation,
  updateAddressUIConstraints,
  updateAdress,
});

type MapParams = NonNullable<ScreenProps<'AddressMapView'>['route']['params']>;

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
  mapComponent?: ReactNode;
  onChangeAddress?: () => void;
  /** The address is on its way to the address book. */
  onSaveButtonPress: (saving: Promise<BookReply | undefined>) => void;
}

interface State {
  nameError: boolean;
  mobileError: boolean;
  addressError: boolean;
  pincodeError: boolean;
  numberLengthError: boolean;
  pincodeLengthError: boolean;
  otherAddressError: boolean;
  /** Why the address could not be saved. */
  failure: string;
}

const REQUIRED = 'Required!';

/** Completes an address whose place is chosen. What is typed lives in the store. */
class AddressFormView extends Component<
  AddressFormProps & ConnectedProps<typeof connector>,
  State
> {
  override state: State = {
    nameError: false,
    mobileError: false,
    addressError: false,
    pincodeError: false,
    numberLengthError: false,
    pincodeLengthError: false,
    otherAddressError: false,
    failure: '',
  };

  private readonly inputs = {
    name: createRef<TextInput>(),
    mobile: createRef<TextInput>(),
    address: createRef<TextInput>(),
    pincode: createRef<TextInput>(),
  };

  onNameChange = (name: string) => {
    this.props.updateAddressUIConstraints({ [AppConstants.ADDRESS_NAME]: name });
    this.setState({ nameError: false });
  };

  onMobileChange = (number: string) => {
    this.props.updateAddressUIConstraints({ [AppConstants.ADDRESS_NUMBER]: number });
    this.setState({ mobileError: false });
  };

  onAddressChange = (address: string) => {
    this.props.updateAddressUIConstraints({ [AppConstants.ADDRESS_FORMATTED_ADDRESS]: address });
    this.setState({ addressError: false });
  };

  onFlatChange = (flat: string) =>
    this.props.updateAddressUIConstraints({ [AppConstants.ADDRESS_DETAILS]: flat });

  onLandmarkChange = (landmark: string) =>
    this.props.updateAddressUIConstraints({ [AppConstants.ADDRESS_LANDMARK]: landmark });

  onPincodeChange = (pincode: string) => {
    this.props.updateAddressUIConstraints({ [AppConstants.ADDRESS_PIN_CODE]: pincode });
    this.setState({ pincodeError: false });
  };

  onLabelChange = (label: string) => {
    this.props.updateAddressUIConstraints({ [AppConstants.ADDRESS_TYPE]: label });
    this.setState({ otherAddressError: false });
  };

  /** Marks the fields that are missing, or else the first that is too short, and leads there. */
  validate(): boolean {
    const { name, mobile, address, pincode, label, addingOwnAddress } = this.props;
    if (!name || !mobile || !address || !pincode) {
      this.setState({
        nameError: !name,
        mobileError: !mobile,
        addressError: !address,
        pincodeError: !pincode,
      });
      this.focus(!name ? 'name' : !mobile ? 'mobile' : !address ? 'address' : 'pincode');
    } else if (isShortNumber(mobile)) {
      this.setState({ mobileError: true, numberLengthError: true });
      this.focus('mobile');
    } else if (isShortPincode(pincode)) {
      this.setState({ pincodeError: true, pincodeLengthError: true });
      this.focus('pincode');
    } else if (addingOwnAddress && !label) {
      this.setState({ otherAddressError: true });
    } else {
      return true;
    }
    return false;
  }

  focus(field: keyof typeof this.inputs) {
    this.inputs[field].current?.focus();
  }

  confirm = () => {
    if (!this.validate()) return;
    const { editAddressId } = this.props;
    this.props.onSaveButtonPress(
      editAddressId ? this.props.updateAdress(editAddressId) : this.props.addAddress(),
    );
  };

  onStatus = ({ status, message }: SeenStatus) =>
    this.setState({ failure: status === AppConstants.ERROR ? message : '' });

  changePlace = async () => {
    const { enableMap, onChangeAddress, editAddressId, navigation } = this.props;
    if (enableMap) return onChangeAddress?.();
    if (!(await this.props.checkAppLocation())) return;
    if (!editAddressId) return navigation.goBack();
    const { addressAddedBy, headerTitle, selectTitle } = this.props;
    navigation.navigate('AddressMapView', {
      screenType: 'EditAddress',
      addressId: editAddressId,
      addressAddedBy,
      headerTitle,
      selectTitle,
    });
  };

  renderFields() {
    const { state } = this;
    return (
      <>
        <FormLine
          ref={this.inputs.name}
          placeholder="Name"
          value={this.props.name}
          onChange={this.onNameChange}
          autoCapitalize="words"
          isWrong={state.nameError}
          message={REQUIRED}
        />
        <MobileLine
          ref={this.inputs.mobile}
          placeholder="Mobile Number"
          value={this.props.mobile}
          onChange={this.onMobileChange}
          isWrong={state.mobileError}
          message={state.numberLengthError ? SHORT_NUMBER : REQUIRED}
        />
        <FormLine
          ref={this.inputs.address}
          placeholder="Main Address"
          value={this.props.address}
          onChange={this.onAddressChange}
          multiline
          isWrong={state.addressError}
          message={REQUIRED}
        />
        <FormLine
          placeholder="Flat No./Block (Optional)"
          value={this.props.flat}
          onChange={this.onFlatChange}
        />
        <FormLine
          placeholder="Landmark (Optional)"
          value={this.props.landmark}
          onChange={this.onLandmarkChange}
        />
        <PincodeLine
          ref={this.inputs.pincode}
          placeholder="Pincode"
          value={this.props.pincode}
          onChange={this.onPincodeChange}
          isWrong={state.pincodeError}
          message={state.pincodeLengthError ? SHORT_PINCODE : REQUIRED}
        />
      </>
    );
  }

  override render() {
    const { enableMap, mapComponent, addingOwnAddress, label, isSaving } = this.props;
    return (
      <KeyboardScroll
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        {enableMap && mapComponent}
        <PlaceBar
          icon={Images.AddressTargetWhiteIcon}
          title={this.props.title}
          address={this.props.address}
          onChange={() => void this.changePlace()}
        />
        <WView style={styles.fields}>
          {this.renderFields()}
          {addingOwnAddress ? (
            <LabelChips
              value={label}
              onChange={this.onLabelChange}
              isWrong={this.state.otherAddressError}
            />
          ) : (
            <FormLine
              placeholder="Save as (Optional)"
              value={label}
              onChange={this.onLabelChange}
            />
          )}
          <OnStatus
            slice={addressSlice}
            field={AppConstants.ADDRESS_REQUEST_STATUS}
            do={this.onStatus}
          />
          {!!this.state.failure && <Problem text={this.state.failure} />}
          <WButton
            label="CONFIRM ADDRESS"
            onPress={this.confirm}
            isLoading={isSaving}
            containerStyle={styles.confirm}
          />
        </WView>
      </KeyboardScroll>
    );
  }
}

const styles = StyleSheet.create({
  fields: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(16) },
  confirm: {
    height: Utils.scaleSize(42),
    marginTop: Utils.scaleSize(8),
    borderRadius: Utils.scaleSize(21),
    backgroundColor: Colors.primary,
  },
});

export const AddressFormComponent = connector(AddressFormView);
