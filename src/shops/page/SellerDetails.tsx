/*
 * Shows one shop with its contacts, media and reviews, and adapts the actions to an owner, a buyer
 * or a guest. Each focus runs init, which starts reading the shop and its reviews. The shop
 * arrives through the shopping slice, which has room for a single shop, so
 * getDerivedStateFromProps copies a matching one into the state and the page renders from that
 * copy. Pages stacked on each other thus keep their own shop, and hold puts it back into the slice
 * when one of them returns to view.
 */
import { Component, createRef } from 'react';
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { ReviewRecord, StorePageData, StoreRecord } from '@/model/records/shops';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import { deviceSlice, shoppingSlice, updateShoppingUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomLoader, StatusAlert } from '@/ui/alerts';
import { Colors, Strings } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { Line, PagedList } from '@/ui/lists';
import { Gradually, Page, type PageProps } from '@/ui/pages';
import { Toast, WText } from '@/ui/widgets';

import { askToSignIn } from '@/session/askToSignIn';
import { editListedShop, SHOP_PAGE } from '../listing/AddNewStoreActions';
import { GetVendorReviews, shopReviews } from '../reviews/ReviewActions';
import { RatingPopup, ReviewedCard } from '../reviews';
import { getVendorDetails } from '../ShopDetailActions';
import { logoOf } from '../shopFacts';
import { AccountSetting } from './AccountSetting';
import { ContactSection } from './ContactSection';
import { MediaSlider } from './MediaSlider';
import { ReviewsBar } from './ReviewsBar';
import { shareShop } from './shareShop';
import { ShopCard } from './ShopCard';
import { ShopAddress, ShopDescription } from './ShopTexts';

const connector = connect(
  (state: RootState, { route }: ScreenProps<'SellerDetails'>) => {
    const device = deviceSlice.read(state);
    const viewerId = signedIn(state)._id;
    // Only the first row is compared with the viewer, so hasReviewed is true just when the
    // viewer's own review stands there. The Boolean(viewerId) test matters without reviews: a
    // missing id would otherwise equal the missing reviewBy.
    const [newest] = shopReviews.view(state, route.params?.vendorId ?? '').rows;
    return {
      held: shoppingSlice.read(state)[AppConstants.SHOPPING_VENDOR_DETAILS],
      hasReviewed: Boolean(viewerId) && newest?.reviewBy === viewerId,
      viewerId,
      isGuest: device[AppConstants.DEVICE_IS_LOGIN_SKIPPED],
      isBuyer: device[AppConstants.DEVICE_LOGIN_SCREEN_TYPE] === 'buyer',
    };
  },
  {
    askToSignIn,
    editListedShop,
    firebaseAnalyticsAction,
    getVendorDetails,
    loadReviews: GetVendorReviews,
    refreshReviews: shopReviews.refresh,
    updateShoppingUIConstraints,
  },
);

type Props = ConnectedProps<typeof connector> & ScreenProps<'SellerDetails'>;

interface State {
  /** What is known of the shop: the store holds the one that was read last, which can be another page's. */
  known: StorePageData;
  reviewModalVisible: boolean;
  /** An answer has come, be it without the shop. */
  isAnswered: boolean;
}

/** Buyers can correct the shops that buyers listed. */
const isListed = ({ role, customerListedSeller }: StoreRecord) =>
  role === 'semivendor' && Boolean(customerListedSeller);

/** A shop's page, on which a buyer decides to call. Its seller sees it with a way to change it. */
class SellerDetailsView extends Component<Props, State> {
  /**
   * An empty known means that no matching shop has been seen yet, and the shop getter then gives
   * undefined.
   */
  override state: State = { known: {}, reviewModalVisible: false, isAnswered: false };

  /**
   * Runs before each render. Returning null leaves known as it is: if page A is covered by page B
   * and the slice now holds B's shop, A goes on showing its own.
   */
  static getDerivedStateFromProps({ held, route }: Props): Partial<State> | null {
    return held.shopDetails?._id === route.params?.vendorId ? { known: held } : null;
  }

  private readonly toast = createRef<Toast>();

  /**
   * Compares the objects themselves, not ids: the slice is emptied only if it still holds the very
   * data this page took from it. Data that another page has put there since is left alone.
   */
  override componentWillUnmount() {
    if (this.shop && this.props.held === this.state.known) this.hold({});
  }

  /** What can be done with a shop takes the one on show from the store. */
  hold(shop = this.state.known) {
    this.props.updateShoppingUIConstraints({ [AppConstants.SHOPPING_VENDOR_DETAILS]: shop });
  }

  openCatalogue = () => {
    const { vendorId, shop } = this;
    this.props.navigation.navigate('SellerCatalogues', { vendorId, shop });
  };

  get vendorId() {
    return this.props.route.params?.vendorId ?? '';
  }

  get shop(): StoreRecord | undefined {
    return this.state.known.shopDetails;
  }

  get isOwner() {
    const { route, viewerId } = this.props;
    // Either sign is enough: with fromSellerZone set on the route, the ids aren't compared.
    return Boolean(route.params?.fromSellerZone || (viewerId && viewerId === this.vendorId));
  }

  /**
   * Clearing isAnswered first brings the loader back on a retry. If a shop is already known, it
   * stays on show during the read.
   */
  readShop = () => {
    this.setState({ isAnswered: false });
    void this.props.getVendorDetails(this.vendorId, () => this.setState({ isAnswered: true }));
  };

  /**
   * Also serves as the retry after a failure. The known shop is put back before the read, so the
   * slice doesn't keep another page's shop until the answer comes.
   */
  init = () => {
    if (this.shop) this.hold();
    this.readShop();
    void this.props.loadReviews(this.vendorId);
  };

  refresh = () => {
    // Another shop can be on show by now. Back in view, this one is read anyway.
    if (!this.props.navigation.isFocused()) return;
    this.readShop();
    void this.props.refreshReviews(this.vendorId);
  };

  share = () => void shareShop(this.vendorId);

  /**
   * The toast is mounted only together with the shop, hence the optional call on its ref.
   */
  showToast = (message: string) => this.toast.current?.ShowToastFunction(message);

  /**
   * The record is handed to editListedShop before navigating, as the route itself carries just the
   * id and the screen type.
   */
  editShopDetails(shop: StoreRecord) {
    this.props.editListedShop(shop);
    this.props.navigation.navigate('AddNewStore', { vendorId: shop._id, screenType: SHOP_PAGE });
  }

  /**
   * EDIT is offered to owners and for shops listed by buyers. A viewer who isn't the owner goes to
   * the listing form and returns early, so the seller event is logged for owners only.
   */
  onEdit = (shop: StoreRecord) => {
    if (!this.isOwner) return this.editShopDetails(shop);
    const name = 'seller_edit-store_profile';
    this.props.firebaseAnalyticsAction(name, 'storeProfile', shop._id, name);
    this.props.navigation.navigate('StoreProfile', { shopDetails: shop });
  };

  onVideoPress = (path: string) => {
    const name = 'store_profile_shop_video_watch';
    this.props.firebaseAnalyticsAction(name, 'sellerDetails', path, name);
  };

  /**
   * Guests are sent to sign in before anything else, so for them the popup stays closed and no
   * event is logged.
   */
  onAddReview = () => {
    if (this.props.isGuest) return this.props.askToSignIn();
    const name = 'Store_profile_add_review_tap';
    this.setState({ reviewModalVisible: true });
    this.props.firebaseAnalyticsAction(name, 'sellerDetails', this.vendorId, name);
  };

  closeReview = () => this.setState({ reviewModalVisible: false });

  rightButton(shop: StoreRecord): PageProps {
    // The header has one right-hand action, and editing goes before sharing. Owners therefore get
    // their share action through ShopCard instead.
    if (this.isOwner || isListed(shop)) {
      return { rightBtnTxt: 'EDIT', onPressHeaderRight: () => this.onEdit(shop) };
    }
    // A semivendor's page shows no share icon here, nor does any page whose viewer has no id.
    const isShared = this.props.viewerId && shop.role === 'vendor';
    return isShared ? { showShareIcon: true, onPressHeaderRight: this.share } : {};
  }

  /**
   * freeDelivery stands beside the shop in the page data, not in the shop record. Visitors lose
   * the heart only if it and customerListedSeller are both set; either one alone keeps it.
   */
  renderShop(shop: StoreRecord) {
    const { isBuyer, hasReviewed } = this.props;
    const { isOwner } = this;
    return (
      <>
        <ShopCard
          shop={shop}
          hasHeart={!isOwner && !(this.state.known.freeDelivery && shop.customerListedSeller)}
          onShare={isOwner ? this.share : undefined}
          onViewProducts={isOwner || isBuyer ? this.openCatalogue : undefined}
        />
        <ContactSection shop={shop} isOwner={isOwner} showToast={this.showToast} />
        <ShopAddress shop={shop} />
        <MediaSlider shop={shop} onVideoPress={this.onVideoPress} />
        <ShopDescription shop={shop} />
        <ReviewsBar hasButton={!isOwner && !hasReviewed} onAdd={this.onAddReview} />
      </>
    );
  }

  /**
   * Each card gets refresh, so a change made there can bring the shop and the reviews up to date
   * together.
   */
  renderReview = ({ item }: ListRenderItemInfo<ReviewRecord>) => (
    <ReviewedCard item={item} vendorId={this.vendorId} onRefresh={this.refresh} />
  );

  /**
   * The shop is the header of the review list, so both scroll as one and an empty list still shows
   * the shop. The toast and the popup are siblings of the list and don't scroll with it.
   */
  renderPage(shop: StoreRecord) {
    const { navigation } = this.props;
    return (
      <>
        <PagedList
          source={shopReviews}
          args={[this.vendorId]}
          onRefresh={this.readShop}
          renderItem={this.renderReview}
          ItemSeparatorComponent={Line}
          showsVerticalScrollIndicator={false}
          ListHeaderComponent={this.renderShop(shop)}
          empty={
            <WText type="label" center style={styles.nothing}>
              No Reviews Added!
            </WText>
          }
          ListFooterComponent={
            this.isOwner ? (
              <AccountSetting onDelete={() => navigation.navigate('AccountDelete')} />
            ) : undefined
          }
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

  override render() {
    // A known shop wins over everything else, so a later read that brings nothing doesn't replace
    // the page with a failure. Without one, isAnswered separates a read still running, which shows
    // the loader, from one that ended without the shop.
    const { shop } = this;
    return (
      <Page
        title={shop?.storeName?.toUpperCase() ?? ''}
        hasMenu={this.isOwner}
        showLagerLabel
        onFocus={this.init}
        {...(shop && this.rightButton(shop))}
      >
        {shop ? (
          <Gradually standIn={<CustomLoader />}>{this.renderPage(shop)}</Gradually>
        ) : this.state.isAnswered ? (
          <Failure what="This shop" onRetry={this.init} />
        ) : (
          <CustomLoader />
        )}
        <StatusAlert slice={shoppingSlice} field={AppConstants.SHOPPING_REQUEST_STATUS} />
      </Page>
    );
  }
}

export const SellerDetails = connector(SellerDetailsView);

/**
 * The large bottom padding leaves free space below the last review or the account section.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: Utils.scaleSize(100) },
  nothing: { padding: Utils.scaleSize(24), color: Colors.gray },
});
