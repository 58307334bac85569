import { Component, createRef } from 'react';
import { FlatList, StyleSheet, type ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { RefreshControl } from '@/platform/RefreshControl';
import { whileFocused, type ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { AppConstants } from '@/state/constants';
import type { ReviewRecord, StoreRecord } from '@/state/records/shops';
import { signedIn } from '@/state/signedIn';
import { deviceSlice, shoppingSlice, updateShoppingUIConstraints } from '@/state/slices';
import { StatusAlert } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomAlert, CustomLoader } from '@/ui/alerts';
import { Colors, Fonts, Images, Strings } from '@/ui/assets';
import { ListComponent } from '@/ui/cards';
import { nextPage } from '@/ui/nextPage';
import { HeaderStrip } from '@/ui/pages';
import { Toast, WSpinner, WText, WTouchable, WView } from '@/ui/widgets';

import { askToSignIn } from '../askToSignIn';
import { FoldedText } from '../FoldedText';
import { editListedShop, SHOP_PAGE } from '../listing/AddNewStoreActions';
import { shopReviews } from '../ReviewActions';
import { RatingPopup, ReviewedCard } from '../reviews';
import { getVendorDetails } from '../ShopDetailActions';
import { logoOf } from '../shopFacts';
import { ContactSection } from './ContactSection';
import { MediaSlider } from './MediaSlider';
import { SectionBar } from './SectionBar';
import { shareShop } from './shareShop';
import { ShopCard } from './ShopCard';

const connector = connect(
  (state: RootState) => {
    const { shopDetails, freeDelivery } =
      shoppingSlice.read(state)[AppConstants.SHOPPING_VENDOR_DETAILS];
    const device = deviceSlice.read(state);
    return {
      heldShop: shopDetails,
      hasFreeDelivery: Boolean(freeDelivery),
      reviews: shopReviews.view(state),
      viewerId: signedIn(state)._id,
      isGuest: device[AppConstants.DEVICE_IS_LOGIN_SKIPPED],
      isBuyer: device[AppConstants.DEVICE_LOGIN_SCREEN_TYPE] === 'buyer',
      isInCall: device[AppConstants.DEVICE_IS_VIDEO_CALL],
    };
  },
  {
    askToSignIn,
    clearReviews: shopReviews.clear,
    editListedShop,
    firebaseAnalyticsAction,
    getVendorDetails,
    loadMoreReviews: shopReviews.loadMore,
    loadReviews: shopReviews.load,
    refreshReviews: shopReviews.refresh,
    updateShoppingUIConstraints,
  },
);

interface State {
  reviewModalVisible: boolean;
  /** The shop could not be read. */
  hasFailed: boolean;
}

const Line = () => <WView style={styles.line} />;

/** A shop's page, on which a buyer decides to call. Its seller sees it with a way to change it. */
class SellerDetailsView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'SellerDetails'>,
  State
> {
  override state: State = { reviewModalVisible: false, hasFailed: false };

  private readonly toast = createRef<Toast>();
  private readonly paging = nextPage(() => void this.props.loadMoreReviews());
  private stopWatching?: () => void;

  override componentDidMount() {
    this.stopWatching = whileFocused(this.props.navigation, this.init);
  }

  override componentWillUnmount() {
    this.stopWatching?.();
    if (!this.shop) return;
    this.props.updateShoppingUIConstraints({ [AppConstants.SHOPPING_VENDOR_DETAILS]: {} });
    this.props.clearReviews();
  }

  get vendorId() {
    return this.props.route.params?.vendorId ?? '';
  }

  /** The store holds the shop that was read last, which may be that of another page. */
  get shop(): StoreRecord | undefined {
    const { heldShop } = this.props;
    return heldShop?._id === this.vendorId ? heldShop : undefined;
  }

  get isOwner() {
    const { route, viewerId } = this.props;
    return Boolean(route.params?.fromSellerZone || (viewerId && viewerId === this.vendorId));
  }

  readShop() {
    this.setState({ hasFailed: false });
    void this.props.getVendorDetails(this.vendorId, (outcome) =>
      this.setState({ hasFailed: outcome === AppConstants.ERROR }),
    );
  }

  init = () => {
    this.readShop();
    void this.props.loadReviews(this.vendorId);
  };

  onPullToRefresh = () => {
    this.readShop();
    void this.props.refreshReviews(this.vendorId);
  };

  goBack = () => this.props.navigation.goBack();

  share = () => void shareShop(this.vendorId);

  showToast = (message: string) => this.toast.current?.ShowToastFunction(message);

  editShopDetails(shop: StoreRecord) {
    this.props.editListedShop(shop);
    this.props.navigation.navigate('AddNewStore', {
      vendorId: shop._id,
      screenType: SHOP_PAGE,
      shopDetails: shop,
    });
  }

  onHeaderRight = (shop: StoreRecord) => {
    if (this.isOwner) {
      const name = 'seller_edit-store_profile';
      this.props.firebaseAnalyticsAction(name, 'storeProfile', shop._id, name);
      this.props.navigation.navigate('StoreProfile', { shopDetails: shop });
    } else if (shop.role === 'semivendor') {
      this.editShopDetails(shop);
    } else {
      this.share();
    }
  };

  onVideoPress = (path: string) => {
    const name = 'store_profile_shop_video_watch';
    this.props.firebaseAnalyticsAction(name, 'sellerDetails', path, name);
  };

  onAddReview = () => {
    if (this.props.isGuest) return this.props.askToSignIn();
    const name = 'Store_profile_add_review_tap';
    this.setState({ reviewModalVisible: true });
    this.props.firebaseAnalyticsAction(name, 'sellerDetails', this.vendorId, name);
  };

  closeReview = () => this.setState({ reviewModalVisible: false });

  renderHeader(shop: StoreRecord) {
    const { viewerId, navigation } = this.props;
    const { isOwner } = this;
    const isShared = Boolean(viewerId) && !isOwner && shop.role === 'vendor';
    const isEdited = isOwner || (shop.customerListedSeller && shop.role === 'semivendor');
    return (
      <HeaderStrip
        logoWithTovi={false}
        showToviIcon={false}
        showLagerLabel
        HeaderTitle={shop.storeName?.toUpperCase()}
        isShowMenuIcon={isOwner}
        onPressHeaderLeft={isOwner ? navigation.openDrawer : this.goBack}
        showRightIcon={isShared || isEdited}
        showShareIcon={isShared}
        showRightTxtButton
        rightBtnTxt="EDIT"
        onPressHeaderRight={() => this.onHeaderRight(shop)}
      />
    );
  }

  renderAddress({ storeAddress = {} }: StoreRecord) {
    const { address1 = '', address2 = '', city = '', state = '', pincode = '' } = storeAddress;
    return (
      <WView style={styles.address}>
        {Images.ShopDetailsAddressIcon}
        <WText lines={0} style={styles.text}>
          {`${address1} ${address2}, ${city}, ${state}-${pincode}`}
        </WText>
      </WView>
    );
  }

  renderReviewsBar() {
    const [first] = this.props.reviews.rows;
    const isReviewed = first && first.reviewBy === this.props.viewerId;
    return (
      <SectionBar title="REVIEWS">
        {!this.isOwner && !isReviewed && (
          <WTouchable
            dial={5}
            onPress={this.onAddReview}
            accessibilityLabel="Add a review"
            style={styles.add}
          >
            {Images.PurplePlusIcon}
          </WTouchable>
        )}
      </SectionBar>
    );
  }

  renderShop(shop: StoreRecord) {
    const { isBuyer, isInCall, hasFreeDelivery, navigation } = this.props;
    const { isOwner } = this;
    return (
      <>
        <ShopCard
          shop={shop}
          hasHeart={!isOwner && !(hasFreeDelivery && shop.customerListedSeller)}
          onShare={isOwner ? this.share : undefined}
          onViewProducts={
            isOwner || isBuyer ? () => navigation.navigate('SellerCatalogues') : undefined
          }
        />
        <ContactSection shop={shop} isOwner={isOwner} showToast={this.showToast} />
        <SectionBar title="ADDRESS" />
        {this.renderAddress(shop)}
        <MediaSlider shop={shop} isQuiet={isInCall} onVideoPress={this.onVideoPress} />
        <SectionBar title="ABOUT" />
        <WView style={styles.about}>
          <FoldedText
            text={shop.description || 'No Description Available'}
            more="...more"
            less="...less"
            style={styles.text}
          />
        </WView>
        {this.renderReviewsBar()}
      </>
    );
  }

  renderFooter() {
    return (
      <>
        {this.props.reviews.isLoadingMore && <WSpinner color={Colors.primary} />}
        {this.isOwner && (
          <>
            <SectionBar title="ACCOUNT SETTING" />
            <WTouchable
              onPress={() => this.props.navigation.navigate('AccountDelete')}
              style={styles.setting}
            >
              <WText style={styles.text}>Account Delete</WText>
              {Images.DoubleArrowBlackIcon}
            </WTouchable>
          </>
        )}
      </>
    );
  }

  renderReview = ({ item }: ListRenderItemInfo<ReviewRecord>) => (
    <ReviewedCard item={item} onRefresh={this.onPullToRefresh} />
  );

  renderPage(shop: StoreRecord) {
    const { rows, isLoading, isRefreshing } = this.props.reviews;
    return (
      <>
        {this.renderHeader(shop)}
        <FlatList
          data={rows}
          keyExtractor={({ _id }) => _id}
          renderItem={this.renderReview}
          ItemSeparatorComponent={Line}
          showsVerticalScrollIndicator={false}
          refreshControl={
            <RefreshControl refreshing={isRefreshing} onRefresh={this.onPullToRefresh} />
          }
          {...this.paging}
          ListHeaderComponent={this.renderShop(shop)}
          ListEmptyComponent={
            isLoading ? undefined : (
              <WText center style={styles.nothing}>
                No Reviews Added!
              </WText>
            )
          }
          ListFooterComponent={this.renderFooter()}
          contentContainerStyle={styles.list}
        />
        <Toast ref={this.toast} />
        <RatingPopup
          isModalVisible={this.state.reviewModalVisible}
          onCloseModal={this.closeReview}
          vendorId={this.vendorId}
          storeName={shop.storeName}
          storeImage={logoOf(shop)}
          proceedText={Strings.submit}
          reviewType="vendor"
        />
      </>
    );
  }

  renderFailure() {
    return (
      <>
        <HeaderStrip isShowMenuIcon={false} onPressHeaderLeft={this.goBack} />
        <ListComponent
          label="This shop could not be opened"
          ButtonText={Strings.try_again}
          onPress={this.init}
        />
      </>
    );
  }

  override render() {
    const { shop } = this;
    return (
      <WView flex backgroundColor={Colors.white}>
        {shop ? (
          this.renderPage(shop)
        ) : this.state.hasFailed ? (
          this.renderFailure()
        ) : (
          <CustomLoader />
        )}
        <StatusAlert
          slice={shoppingSlice}
          field={AppConstants.SHOPPING_REQUEST_STATUS}
          show={CustomAlert}
        />
      </WView>
    );
  }
}

export const SellerDetails = connector(SellerDetailsView);

const styles = StyleSheet.create({
  list: { paddingBottom: Utils.scaleSize(100) },
  address: {
    flexDirection: 'row',
    gap: Utils.scaleSize(8),
    padding: Utils.scaleSize(14),
  },
  text: {
    flexShrink: 1,
    fontFamily: Fonts.SemiBold,
    fontSize: Utils.scaleSize(12),
    color: Colors.appleBlack,
  },
  about: { padding: Utils.scaleSize(14) },
  add: {
    width: Utils.scaleSize(24),
    height: Utils.scaleSize(24),
    borderRadius: Utils.scaleSize(12),
    backgroundColor: Colors.white,
  },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: Colors.light_color },
  nothing: {
    padding: Utils.scaleSize(24),
    fontFamily: Fonts.SemiBold,
    fontSize: Utils.scaleSize(13),
    color: Colors.gray,
  },
  setting: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: Utils.scaleSize(14),
  },
});
