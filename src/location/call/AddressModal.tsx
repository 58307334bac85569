import { Component } from 'react';
import { Dimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { SavedAddress } from '@/model/records/locations';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import { addressSlice, updateAddressUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { BaseModal, WView } from '@/ui/widgets';

import type { SaveReply } from '../AddressActions';
import { AddressComponent } from '../book/AddressComponent';
import { AddressFormComponent } from '../form/AddressFormComponent';
import { StillMap } from '../map/StillMap';
import { currentAddressFields, newAddressFields } from '../places';
import { getUserCurrentLocation } from '../SearchAddressActions';
import { SearchAddressComponent } from './SearchAddressComponent';

function mapStateToProps(state: RootState) {
  return {
    region: addressSlice.read(state)[AppConstants.ADDRESS_CURRENT_REGION],
    user: signedIn(state),
  };
}

const connector = connect(mapStateToProps, { getUserCurrentLocation, updateAddressUIConstraints });

interface AddressModalProps {
  visible: boolean;
  modalTitle: string;
  /** The host changes it, in answer to the calls below. */
  modalType: 'choose' | 'add' | 'search';
  onClose: () => void;
  isVideoCall?: boolean;
  navigation: Pick<ScreenProps<'VideoCallScreen'>['navigation'], 'navigate' | 'goBack'>;
  onSelectAddress: (address: SavedAddress) => void;
  onAddNewAddress: () => void;
  /** The form can follow: a place was found, or a saved address is to be changed. */
  onSelectSearchedAddress: () => void;
  onSaveButtonPress: () => void;
  /** Another place is wanted. */
  onChangeAddress: () => void;
}

const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

interface State {
  /** The saved address that is changed or was just added; '' while a new one is entered. */
  editedId: string;
}

/** The delivery address of a video call: chosen, searched for or completed. */
class AddressModalView extends Component<
  AddressModalProps & ConnectedProps<typeof connector>,
  State
> {
  override state: State = { editedId: '' };

  /** The save that the form waits for. */
  private saving?: Promise<SaveReply | undefined>;

  override componentDidMount() {
    // Nobody has asked for it yet, so a location that can't be had is no matter for an alert.
    void this.props.getUserCurrentLocation((status, point, place) => {
      if (status !== AppConstants.SUCCESS) return;
      const { latitude, longitude } = point;
      this.props.updateAddressUIConstraints(currentAddressFields(latitude, longitude, place));
    });
  }

  /** What was typed is still there after a save that failed. */
  finishOnceSaved = async (saving: Promise<SaveReply | undefined>) => {
    this.saving = saving;
    const reply = await saving;
    if (!reply || this.saving !== saving) return;
    if (reply.addedId) this.setState({ editedId: reply.addedId });
    this.props.onSaveButtonPress();
  };

  close = () => {
    this.saving = undefined;
    this.props.onClose();
  };

  /** A new address takes nothing from the one that was entered before. */
  add = () => {
    this.setState({ editedId: '' });
    this.props.updateAddressUIConstraints(newAddressFields(this.props.user, '', ''));
    this.props.onAddNewAddress();
  };

  edit = (editedId: string) => {
    this.setState({ editedId });
    this.props.onSelectSearchedAddress();
  };

  renderChooser() {
    const { isVideoCall, navigation } = this.props;
    return (
      <AddressComponent
        isVideoCall={isVideoCall}
        navigation={navigation}
        addedId={this.state.editedId}
        onSelectAddress={this.props.onSelectAddress}
        onAddNewAddress={this.add}
        onSelectSearchedAddress={this.edit}
      />
    );
  }

  renderForm() {
    const { navigation, region } = this.props;
    return (
      <WView style={{ maxHeight: Dimensions.get('window').height * 0.8 }}>
        <AddressFormComponent
          navigation={navigation}
          addingOwnAddress
          editAddressId={this.state.editedId}
          addressAddedBy="buyer"
          enableMap
          mapComponent={
            <WView style={{ height: Utils.scaleSize(150) }}>
              <StillMap region={region} />
            </WView>
          }
          onChangeAddress={this.props.onChangeAddress}
          onSaveButtonPress={(saving) => void this.finishOnceSaved(saving)}
        />
      </WView>
    );
  }

  /** The sheet keeps clear of the phone's bars already. */
  renderSearch() {
    return (
      <SafeAreaInsetsContext value={NO_INSETS}>
        <SearchAddressComponent
          isEditing={Boolean(this.state.editedId)}
          onSelectSearchedAddress={this.props.onSelectSearchedAddress}
          onBackPress={this.close}
        />
      </SafeAreaInsetsContext>
    );
  }

  renderContent() {
    switch (this.props.modalType) {
      case 'choose':
        return this.renderChooser();
      case 'add':
        return this.renderForm();
      case 'search':
        return this.renderSearch();
    }
  }

  override render() {
    const { visible, modalTitle, modalType } = this.props;
    return (
      <BaseModal
        visible={visible}
        modalTitle={modalTitle}
        onClose={this.close}
        isFullScreen={modalType === 'search'}
        useCustomHeight={modalType === 'add'}
        component={this.renderContent()}
      />
    );
  }
}

export const AddressModal = connector(AddressModalView);
