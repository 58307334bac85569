/*
 * Shows the saved addresses as a page of their own and leads from there to the map where a new one
 * is placed. The store tells whether somebody is signed in and whether they are a seller; the
 * first decides if the book is fetched, the second if the page has a menu.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { backToShop, type ScreenProps } from '@/services/navigation';
import { isSellerRole, signedIn } from '@/state/signedIn';
import type { RootState } from '@/state/store';
import { Strings } from '@/ui/assets';
import { Page } from '@/ui/pages';

import { checkAppLocation, getAddress } from '../AddressActions';
import { AddressAlert } from './AddressAlert';
import { AddressComponent } from './AddressComponent';

function mapStateToProps(state: RootState) {
  const user = signedIn(state);
  return { isSignedIn: Boolean(user.token), isSeller: isSellerRole(user) };
}

const connector = connect(mapStateToProps, { checkAppLocation, getAddress });

/** The user's address book. */
class MyAddressView extends Component<ConnectedProps<typeof connector> & ScreenProps<'MyAddress'>> {
  /**
   * A guest has no book to fetch, so only the way back to the shop is set up. The result of
   * backToShop has to be returned, as it is handed on to the page that runs this.
   */
  init = () => {
    if (this.props.isSignedIn) void this.props.getAddress();
    return backToShop(this.props.navigation);
  };

  openShop = () => this.props.navigation.navigate('Shop');

  addNewAddress = async () => {
    // The map opens only after this check has passed; otherwise the user stays on the book.
    if (!(await this.props.checkAppLocation())) return;
    this.props.navigation.navigate('AddressMapView', {
      screenType: 'AddNewAddress',
      addressAddedBy: 'buyer',
      headerTitle: 'ADD DELIVERY ADDRESS',
      selectTitle: 'SELECT DELIVERY LOCATION',
    });
  };

  override render() {
    return (
      <Page title={Strings.myAddressHeader} hasMenu={!this.props.isSeller} onFocus={this.init}>
        <AddressComponent
          navigation={this.props.navigation}
          addressAddedBy="buyer"
          onAddNewAddress={() => void this.addNewAddress()}
          onPressLater={this.openShop}
        />
        <AddressAlert />
      </Page>
    );
  }
}

export const MyAddress = connector(MyAddressView);
