/*
 * Draws the saved addresses as a scrolling list and carries out what is pressed on a card. The
 * addresses and loading flags come from the store through `connector`; the component itself keeps
 * just the delete question and whether the last request failed. A press either runs `choose`,
 * which stores the address for the flow named by `from`, or `makeDefault`, which sends it to the
 * server, and both then tell the parent. `isVideoCall` switches the rest: in a call, editing is
 * left to the parent and deleting is not offered. Request outcomes return through the status in
 * the address slice, which `OnStatus` hands to `onStatus`.
 */
import { Component, createRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { SavedAddress } from '@/model/records/locations';
import { RefreshControl } from '@/platform/scrolling/RefreshControl';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { logout } from '@/session/signOut';
import {
  addressSlice,
  deviceSlice,
  shopAddressSlice,
  updateAddOrderUIConstraints,
  updateAddressUIConstraints,
  updateCataloguesUIConstraints,
  updateUserPickUpOrderUIConstraints,
} from '@/state/slices';
import { OnStatus, type SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomAlert } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { WText, WView } from '@/ui/widgets';

import { addDefaultAddress, deleteAddress, getAddress, NOT_FOUND } from '../AddressActions';
import { shareAddress } from '../call/shareAddress';
import { dropPlaceLookups } from '../SearchAddressActions';
import { AddressList, type AddressType } from './AddressList';
import { CustomAddress } from './CustomAddress';
import { GuestView } from './GuestView';
import { currentAddresses, editedFields, enteredFields } from './savedAddress';

function mapStateToProps(state: RootState) {
  const address = addressSlice.read(state);
  return {
    addresses: address[AppConstants.ADDRESS_DATA],
    chosenId: address[AppConstants.ADDRESS_ID],
    isLoading: address[AppConstants.ADDRESS_REQUEST_LOADING],
    addres_search_loading: address[AppConstants.ADDRESS_SEARCH_LOADER],
    shop_addres_search_loading:
      shopAddressSlice.read(state)[AppConstants.SHOP_ADDRESS_SEARCH_LOADER],
    isGuest: deviceSlice.read(state)[AppConstants.DEVICE_IS_LOGIN_SKIPPED],
  };
}

/**
 * The object form binds each action to the store's dispatch, so calling one through `this.props`
 * runs it, while calling the import of the same name would only create it.
 */
const connector = connect(mapStateToProps, {
  addDefaultAddress,
  deleteAddress,
  dropPlaceLookups,
  getAddress,
  logout,
  shareAddress,
  updateAddOrderUIConstraints,
  updateAddressUIConstraints,
  updateCataloguesUIConstraints,
  updateUserPickUpOrderUIConstraints,
});

/**
 * The route's params may be undefined as a whole, so that case is removed before a single field
 * can be picked from them.
 */
type ChangeAddressParams = NonNullable<ScreenProps<'ChangeAddress'>['route']['params']>;

interface AddressComponentProps extends Pick<ChangeAddressParams, 'addressAddedBy'> {
  /** What the address is for; without it, a call or the address book itself. */
  from?: string;
  isVideoCall?: boolean;
  showNewList?: boolean;
  hideBtns?: boolean;
  /** An address that was just added, which is brought into view. */
  addedId?: string | undefined;
  /**
   * Only `navigate` is asked for, so that pages other than MyAddress, such as `ChangeAddress`, can
   * hand in their own navigation.
   */
  navigation: Pick<ScreenProps<'MyAddress'>['navigation'], 'navigate'>;
  /**
   * Called after both `choose` and `makeDefault`, once the address or its fields have been written
   * to the store.
   */
  onSelectAddress?: (address: SavedAddress) => void;
  onAddNewAddress: () => void;
  /** During a call: the address to edit is in the store. */
  onSelectSearchedAddress?: (addressId: string) => void;
  onPressLater?: () => void;
}

/**
 * Maps a free text to one of the three icon sets, whatever its case: 'Work' gives 'work', while
 * 'Office' gives 'other'. The default replaces only undefined, so a missing tag counts as 'home'
 * and an empty one as 'other'.
 */
const typeOf = (tag = 'home'): AddressType => {
  const type = tag.toLowerCase();
  return type === 'home' || type === 'work' ? type : 'other';
};

interface State {
  /** The address book is not known. */
  hasFailed: boolean;
  isDeleteModalVisible: boolean;
  /**
   * Set together with the modal's flag. It keeps its value after the modal closes, so it means
   * something only while the question is open.
   */
  selectedId: string;
}

/** The user's saved addresses, to choose from and to keep in order. */
class AddressComponentView extends Component<
  AddressComponentProps & ConnectedProps<typeof connector>,
  State
> {
  override state: State = { hasFailed: false, isDeleteModalVisible: false, selectedId: '' };

  /**
   * Stays null for a guest, for whom no list is drawn, hence the optional call in `showAdded`.
   */
  private readonly list = createRef<FlatList<SavedAddress>>();

  override componentDidMount() {
    // A call asks for them when it begins, which can have failed long ago.
    if (this.props.isVideoCall && !this.props.addresses.length) this.refresh();
  }

  /** Stores the address where the flow that asked for it looks for it. */
  store(address: SavedAddress) {
    // Each flow reads the address from its own slice, so a new value of `from` needs its own case
    // here; an unlisted value, or none, ends in `shareAddress`.
    switch (this.props.from) {
      case AppConstants.OFFLINE_ORDER:
        return this.props.updateAddOrderUIConstraints({
          [AppConstants.ADD_ORDER_CUSTOMER_ADDRESS]: address,
        });
      case 'UserPickUpOrder':
        return this.props.updateUserPickUpOrderUIConstraints({
          [AppConstants.USER_PICK_UP_ORDER_DROP_ADDRESS]: address,
        });
      case 'Microwebsite':
        return this.props.updateCataloguesUIConstraints({
          [AppConstants.SELLER_CATALOG_DELIVERY_ADDRESS]: address,
        });
      default:
        return this.props.shareAddress(address);
    }
  }

  /**
   * Look-ups are dropped before the fields go in: a reply still on its way belongs to an earlier
   * place and could otherwise fill in that place afterwards.
   */
  enter(fields: ReturnType<typeof enteredFields>) {
    this.props.dropPlaceLookups();
    this.props.updateAddressUIConstraints(fields);
  }

  /**
   * The order matters: the parent may navigate at once, as `ChangeAddress` does, to a page that
   * reads the address from the store.
   */
  choose = (address: SavedAddress) => {
    this.store(address);
    this.props.onSelectAddress?.(address);
  };

  /**
   * Does not go through `store`, so the slice of a waiting order is left alone. The request isn't
   * awaited: the parent is told of the address before the server has answered.
   */
  makeDefault = (address: SavedAddress) => {
    this.enter(enteredFields(address));
    void this.props.addDefaultAddress(address._id);
    this.props.onSelectAddress?.(address);
  };

  /**
   * The fields are entered first for both ways on, because neither receives the address itself:
   * the parent in a call and the confirm page both get just its id.
   */
  edit = (address: SavedAddress) => {
    const { isVideoCall, addressAddedBy, navigation } = this.props;
    this.enter(editedFields(address));
    if (isVideoCall) return this.props.onSelectSearchedAddress?.(address._id);
    navigation.navigate('AddressDetailsConfirm', {
      addressId: address._id,
      screenType: 'EditAddress',
      addressAddedBy,
    });
  };

  askToDelete = ({ _id }: SavedAddress) =>
    this.setState({ isDeleteModalVisible: true, selectedId: _id });

  closeDeleteModal = () => this.setState({ isDeleteModalVisible: false });

  delete = () => {
    void this.props.deleteAddress(this.state.selectedId);
    this.closeDeleteModal();
  };

  refresh = () => void this.props.getAddress();

  /** The servers add at the end. */
  showAdded = () => {
    // Runs whenever the content's height changes, since scrolling before the new row is laid out
    // would stop short of it. With addresses a, b, c it scrolls for an `addedId` of c but not of
    // b, and until the reloaded list holds the new address it does nothing.
    const { addedId, addresses } = this.props;
    if (addedId && addresses.at(-1)?._id === addedId) this.list.current?.scrollToEnd();
  };

  /**
   * Only the first '+91' of the number is changed, so '+9198' is shown as '+91-98'. In a call the
   * search flags are held at false, which keeps the pencil in place of the spinner, and a missing
   * `onDeletePress` hides the delete button.
   */
  renderAddress = ({ item: address }: { item: SavedAddress }) => {
    const { isVideoCall } = this.props;
    return (
      <AddressList
        addressType={typeOf(address.tag)}
        title={address.tag || 'Other'}
        name={address.contactName ?? ''}
        number={(address.contactPhone ?? '').replace('+91', '+91-')}
        titleDetails={address.address_line1 ?? ''}
        otherDetails={address.address_line2 ?? ''}
        flag={address.status === 'Default'}
        videoFlag={address._id === this.props.chosenId}
        isVideoCall={isVideoCall}
        showNewList={this.props.showNewList}
        hideBtns={this.props.hideBtns}
        addres_search_loading={!isVideoCall && this.props.addres_search_loading}
        shop_addres_search_loading={!isVideoCall && this.props.shop_addres_search_loading}
        onPress={() => this.makeDefault(address)}
        onPressFromVideo={() => this.choose(address)}
        onEditPress={() => this.edit(address)}
        onDeletePress={isVideoCall ? undefined : () => this.askToDelete(address)}
      />
    );
  };

  onStatus = ({ status, message }: SeenStatus) => {
    // The status is emptied when its alert is closed.
    if (status === AppConstants.EMPTY) return;
    // `NOT_FOUND` arrives as an error but stands for an empty address book, so it must lead to the
    // plain text and not to a retry. The flag is read only by `renderEmpty`: a failure while
    // addresses are on screen leaves them there. The next status that is not empty sets it anew.
    this.setState({ hasFailed: status === AppConstants.ERROR && message !== NOT_FOUND });
  };

  /**
   * While the first load is running this stays blank, so that the user isn't told there are no
   * addresses before the answer is in.
   */
  renderEmpty() {
    if (this.state.hasFailed) return <Failure what="The list" onRetry={this.refresh} />;
    return (
      <WView flex dial={5}>
        {!this.props.isLoading && (
          <WText type="label" color={Colors.gray}>
            No Address Added!
          </WText>
        )}
      </WView>
    );
  }

  override render() {
    const { isGuest, addresses, isLoading, from } = this.props;
    if (isGuest) {
      return (
        <GuestView onLogin={() => void this.props.logout()} onLater={this.props.onPressLater} />
      );
    }
    // `renderAddress` is always the same function, so the list can't see that `chosenId` or a
    // loading flag has changed. Passing all props as `extraData` makes it redraw the rows then;
    // without it, marks and spinners could go stale.
    return (
      <WView flex>
        <CustomAddress onAddNewAddress={this.props.onAddNewAddress} />
        {(from === 'UserPickUpOrder' || from === AppConstants.OFFLINE_ORDER) && (
          <WText type="name" accessibilityRole="header" style={styles.heading}>
            Select Address
          </WText>
        )}
        <FlatList
          ref={this.list}
          data={currentAddresses(addresses)}
          keyExtractor={({ _id }) => _id}
          renderItem={this.renderAddress}
          extraData={this.props}
          onContentSizeChange={this.showAdded}
          ListEmptyComponent={this.renderEmpty()}
          refreshControl={
            <RefreshControl
              refreshing={isLoading}
              onRefresh={this.refresh}
              colors={[Colors.primary]}
              tintColor={Colors.primary}
            />
          }
          contentContainerStyle={styles.list}
        />
        <OnStatus
          slice={addressSlice}
          field={AppConstants.ADDRESS_REQUEST_STATUS}
          do={this.onStatus}
        />
        <CustomAlert
          isModalVisible={this.state.isDeleteModalVisible}
          alertType={AppConstants.DELETE}
          storeAlert
          storeComponent={Images.ErrorImageIcon}
          title="Sure you want to delete ?"
          proceedText="Delete"
          onPressProceed={this.delete}
          discardTxt="Cancel"
          OnPressDiscard={this.closeDeleteModal}
        />
      </WView>
    );
  }
}

/**
 * `flexGrow` stretches short content to the full height of the list, which gives the flexible view
 * of `renderEmpty` its room.
 */
const styles = StyleSheet.create({
  heading: { marginTop: Utils.scaleSize(10), marginHorizontal: Utils.scaleSize(14) },
  list: { flexGrow: 1, paddingVertical: Utils.scaleSize(6) },
});

export const AddressComponent = connector(AddressComponentView);
