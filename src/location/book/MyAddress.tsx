import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { watchBackButton } from '@/platform/window/backButton';
import { whileFocused, type ScreenProps } from '@/services/navigation';
import { isSellerRole, signedIn } from '@/state/signedIn';
import type { RootState } from '@/state/store';
import { Colors, Strings } from '@/ui/assets';
import { HeaderStrip } from '@/ui/pages';
import { WView } from '@/ui/widgets';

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
  private stopWatching?: () => void;

  override componentDidMount() {
    this.stopWatching = whileFocused(this.props.navigation, () => {
      if (this.props.isSignedIn) void this.props.getAddress();
      return watchBackButton(this.backAction);
    });
  }

  override componentWillUnmount() {
    this.stopWatching?.();
  }

  openShop = () => this.props.navigation.navigate('Shop');

  backAction = () => {
    this.openShop();
    return true;
  };

  addNewAddress = async () => {
    if (!(await this.props.checkAppLocation())) return;
    this.props.navigation.navigate('AddressMapView', {
      screenType: 'AddNewAddress',
      addressAddedBy: 'buyer',
      headerTitle: 'ADD DELIVERY ADDRESS',
      selectTitle: 'SELECT DELIVERY LOCATION',
    });
  };

  override render() {
    const { navigation, isSeller } = this.props;
    return (
      <WView flex backgroundColor={Colors.white}>
        <HeaderStrip
          HeaderTitle={Strings.myAddressHeader}
          isShowMenuIcon={!isSeller}
          onPressHeaderLeft={isSeller ? navigation.goBack : navigation.openDrawer}
        />
        <AddressComponent
          navigation={navigation}
          addressAddedBy="buyer"
          onAddNewAddress={() => void this.addNewAddress()}
          onPressLater={this.openShop}
        />
        <AddressAlert />
      </WView>
    );
  }
}

export const MyAddress = connector(MyAddressView);
