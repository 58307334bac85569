/*
 * Shows the welcome page, whose banners come from the landing page slice and whose buttons lead to
 * shops, the feed, events and rewards. Mounting starts the loads, and their results come back as
 * props through the connector. Banners are told apart by their position in the list alone: the
 * first three are drawn by renderBanners, the fourth by render. Guests can look around, but adding
 * a shop or becoming a seller first asks them to sign in. The one piece of local state is whether
 * the sign-in alert is open.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, firebaseAnalyticsScreensLog } from '@/analytics';
import { getAddress } from '@/location/AddressActions';
import { noteLocation } from '@/location/device/noteLocation';
import { AppConstants } from '@/model/constants';
import { navigate, type ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { askToSignIn } from '@/session/askToSignIn';
import { getVendorPermission } from '@/session/VendorPermissionActions';
import { dynamicLinkApi } from '@/session/VisitActions';
import { isSellerRole, signedIn } from '@/state/signedIn';
import {
  deviceSlice,
  landingPageSlice,
  updateSellerProfileLoginUIConstraints,
} from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomAlert, CustomLoader } from '@/ui/alerts';
import { Images } from '@/ui/assets';
import { Artwork } from '@/ui/assets/images/Artwork';
import { scenes } from '@/ui/assets/images/scenes';
import { Failure } from '@/ui/cards';
import { Page } from '@/ui/pages';
import { WRow, WView } from '@/ui/widgets';

import { bannerImages } from './LandingActions';
import { Banner, Shortcut } from './landingParts';

const connector = connect(
  (state: RootState) => {
    const landing = landingPageSlice.read(state);
    const device = deviceSlice.read(state);
    const user = signedIn(state);
    // The seller's tabs need both a token and the login type 'seller'. With that type but an empty
    // token hasSellerTabs is false, and openTab goes to 'Shop'.
    return {
      banners: landing[AppConstants.LANDING_PAGE_BANNER_IMAGES_DATA],
      isLoading: landing[AppConstants.LANDING_PAGE_REQUEST_LOADING],
      hasFailed: landing[AppConstants.LANDING_PAGE_REQUEST_STATUS].status === AppConstants.ERROR,
      isGuest: device[AppConstants.DEVICE_IS_LOGIN_SKIPPED],
      hasSellerTabs: !!user.token && device[AppConstants.DEVICE_LOGIN_SCREEN_TYPE] === 'seller',
      role: user.role,
    };
  },
  {
    askToSignIn,
    bannerImages,
    dynamicLinkApi,
    firebaseAnalyticsAction,
    firebaseAnalyticsScreensLog,
    getAddress,
    getVendorPermission,
    noteLocation,
    updateSellerProfileLoginUIConstraints,
  },
);

type Props = ConnectedProps<typeof connector> & ScreenProps<'LandingPage'>;

interface State {
  /**
   * Set by onPressContactUs for guests and cleared by closeAlert.
   */
  isAlertModalVisible: boolean;
}

/** Welcomes people with the operator's banners and the ways into the app. */
class LandingPageView extends Component<Props, State> {
  override state: State = { isAlertModalVisible: false };

  /**
   * Nothing here is awaited: the loads run side by side and may finish in any order, so none may
   * count on the result of another.
   */
  override componentDidMount() {
    void this.props.dynamicLinkApi();
    void this.props.bannerImages();
    // Guests skip the two calls that concern an account, its addresses and its vendor permission.
    if (!this.props.isGuest) {
      void this.props.getAddress();
      this.get_vendor_permissions();
    }
    // Runs for guests as well, so it stands outside the condition above.
    void this.props.noteLocation();
    this.props.firebaseAnalyticsScreensLog('Home_Page');
  }

  get_vendor_permissions() {
    const { role } = this.props;
    // For a role that isn't a seller's no request goes out. The role is wrapped in an object
    // because isSellerRole takes a user-like record, not the bare string.
    if (isSellerRole({ role })) void this.props.getVendorPermission(role);
  }

  /** Buyers have a shop page in place of the seller's tabs. */
  openTab = (tab: 'HomeTab' | 'OrdersTab') =>
    this.props.navigation.navigate(this.props.hasSellerTabs ? tab : 'Shop');

  /**
   * Serves both the first and the third banner, so the two can't be told apart in the analytics.
   */
  openShops = () => {
    this.openTab('OrdersTab');
    this.props.firebaseAnalyticsAction('go_to_listed_shops');
  };

  addShop = () => {
    // The early return keeps guests from both the address search and the analytics event, so
    // 'Add_my_store1' counts signed-in presses only.
    if (this.props.isGuest) return this.props.askToSignIn();
    this.props.navigation.navigate('AddNewStoreSearchAutoCompleteAddress');
    this.props.firebaseAnalyticsAction('Add_my_store1');
  };

  onPressContactUs = () => {
    // Guests get the alert on this page here, whereas addShop hands them to askToSignIn. Nothing
    // is written to the store for them.
    if (this.props.isGuest) return this.setState({ isAlertModalVisible: true });
    // Both flags are written before the navigation, so the store already holds them when
    // 'SellerLoginProfile' opens.
    this.props.updateSellerProfileLoginUIConstraints({
      [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_SHOW_BACK]: true,
      [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_FROM_BECOME_VENDOR]: false,
    });
    this.props.navigation.navigate('SellerLoginProfile', {
      isBack: true,
      screenType: 'buyerDrawer',
    });
  };

  closeAlert = () => this.setState({ isAlertModalVisible: false });

  /** Earlier ones stay when they can't be loaded anew. */
  get lacksBanners() {
    // After a failed load with no banners this is true. After a failed load with four earlier
    // banners it is false and they go on showing. An empty list without a failure is false too,
    // which leaves the banners in place without pictures.
    return this.props.hasFailed && !this.props.banners.length;
  }

  renderBanners() {
    const { banners } = this.props;
    if (this.lacksBanners) {
      // The retry dispatches the same action as the mount. When isLoading turns true, the loader
      // takes the place of this card.
      return <Failure what="The banners" onRetry={() => void this.props.bannerImages()} />;
    }
    // The order of the operator's list decides which picture goes with which press. A list of two
    // leaves moreShops undefined, and that banner is still drawn and can be pressed, only without
    // a picture address.
    const [shops, ownShop, moreShops] = banners;
    return (
      <>
        <Banner banner={shops} name="Shops" height={98} onPress={this.openShops} />
        <Banner banner={ownShop} name="Add a shop" height={135} onPress={this.addShop} />
        <Banner banner={moreShops} name="More shops" height={135} onPress={this.openShops} />
      </>
    );
  }

  override render() {
    const { banners, isLoading, role } = this.props;
    // Loading swaps only the scrolled content for the loader. The alert is a sibling of that
    // choice, so it can stay open while banners load. The seller banner needs the exact role
    // 'user' and is held back along with the others when lacksBanners is true.
    return (
      <Page title="WELCOME" hasMenu showToviIconOnRight showRightIcon>
        {isLoading ? (
          <CustomLoader />
        ) : (
          <ScrollView contentContainerStyle={styles.content}>
            {this.renderBanners()}
            <WRow style={styles.shortcuts}>
              <Shortcut
                label="Feed"
                picture="emoji:film-frames"
                onPress={() => this.openTab('HomeTab')}
              />
              <Shortcut
                label="Riri Events"
                picture="emoji:video-camera"
                onPress={() => navigate('ZavuTab')}
              />
              <Shortcut
                label="Rewards"
                picture="emoji:wrapped-gift"
                onPress={() => navigate('RewardsTab')}
              />
            </WRow>
            {role === 'user' && !this.lacksBanners && (
              <Banner
                banner={banners[3]}
                name="Become a seller"
                height={110}
                onPress={this.onPressContactUs}
              />
            )}
            <WView dial={5}>
              <Artwork
                drawing={scenes.buyerZone}
                width={Utils.scaleSize(135)}
                height={Utils.scaleSize(121)}
              />
            </WView>
          </ScrollView>
        )}
        <CustomAlert
          isModalVisible={this.state.isAlertModalVisible}
          title="YOU ARE NOT SIGNED IN!"
          description="Kindly sign in to proceed"
          storeAlert
          storeComponent={Images.ErrorImageIcon}
          isShowSingleBtn
          onPressSingleClose={this.closeAlert}
        />
      </Page>
    );
  }
}

export const LandingPage = connector(LandingPageView);

const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(16) },
  shortcuts: { gap: Utils.scaleSize(10) },
});
