/*
 * Lists a person's pages as a buyer and opens the one that is pressed. The rows come from the
 * entries table, and each press goes through onPressEntry: log the event if there is one, find the
 * device's place if the entry needs it, then navigate. The spinner state belongs to the middle
 * step. Sellers also get a greeting that leads to their profile, and everybody gets a way to the
 * dashboard.
 */
import { Component, type ReactElement } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { checkAppLocation } from '@/location/AddressActions';
import { getCurrentLocation } from '@/location/SearchAddressActions';
import { AppConstants } from '@/model/constants';
import { backToShop, navigate, type Destination, type ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { isSellerRole, signedIn } from '@/state/signedIn';
import type { RootState } from '@/state/store';
import { Colors, Fonts, Images, Strings } from '@/ui/assets';
import { Line, ListRow } from '@/ui/lists';
import { Page } from '@/ui/pages';
import { WSpinner, WText, WTouchable, WView } from '@/ui/widgets';

import { Greeting } from './Greeting';

interface Entry {
  title: string;
  icon: ReactElement;
  /**
   * The arguments of the analytics call, spread into it. Entries without it, such as the events
   * page, open without being logged.
   */
  event?: Parameters<typeof firebaseAnalyticsAction>;
  /**
   * The arguments of navigate: a route name, with params where the route takes them.
   */
  to: Destination;
  /** Its list goes by where the device is. */
  needsPlace?: boolean;
}

const ZONE = 'buyer_zone';

/**
 * The rows appear in this order. The title is also the React key and the accessibility label, so
 * no two entries may share one.
 */
const entries: Entry[] = [
  {
    title: Strings.videosHeader,
    icon: Images.VideosIcon,
    event: ['side_menu_1_videos', ZONE],
    to: ['DrawerMyVideos'],
  },
  {
    title: Strings.favSellerHeader,
    icon: Images.FevSellerImages,
    event: ['side_menu_1_favourite_seller', ZONE],
    to: ['DrawerFavoriteSeller'],
    needsPlace: true,
  },
  {
    title: Strings.callHistory,
    icon: Images.CallIconImagesIcon,
    event: ['side_menu_2_call_history'],
    to: ['DrawerCallHistory', { fromMenu: true }],
  },
  {
    title: Strings.myEvents,
    icon: Images.DrawerMyEventsIcon,
    to: ['DrawerMyEvents', { tab: 0 }],
  },
  {
    title: Strings.addressesHeader,
    icon: Images.AddressIcon,
    event: ['side_menu_1_addresses', ZONE],
    to: ['DrawerMyAddress'],
  },
  {
    title: AppConstants.UPLOAD_TAB_LABEL,
    icon: Images.Upload,
    event: ['side_menu_1_upload', ZONE],
    to: ['DrawerUpload'],
  },
  {
    title: Strings.helpDeskHeader,
    icon: Images.HelpIcon,
    event: ['side_menu_1_help_desk', ZONE],
    to: ['DrawerHelpDesk'],
  },
  { title: 'CONTACT US', icon: Images.ContactUsIcon, to: ['DrawerContactUs'] },
];

const connector = connect((state: RootState) => ({ user: signedIn(state) }), {
  checkAppLocation,
  firebaseAnalyticsAction,
  getCurrentLocation,
});

interface State {
  /**
   * True while the device is being asked for its place. It belongs to the whole page, so each
   * entry with needsPlace would show the spinner at once; at present there is one.
   */
  isLocating: boolean;
}

/** The pages that an account has as a buyer. */
class SellerZoneView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'SellerZone'>,
  State
> {
  override state: State = { isLocating: false };

  /**
   * Handed to the page as onFocus, so it runs again when somebody comes back and not just on
   * mount.
   */
  init = () => backToShop(this.props.navigation);

  onPressEntry = async ({ event, to, needsPlace }: Entry) => {
    // Logged before the place is looked up, so the event counts the press even when no page opens
    // after it.
    if (event) this.props.firebaseAnalyticsAction(...event);
    // Most entries skip locate and navigate at once. 'DrawerFavoriteSeller' waits for it and opens
    // only if it gives true.
    if (!needsPlace || (await this.locate())) navigate(...to);
  };

  /** Whether the press still counts once the device has said where it is, or that it can't. */
  async locate() {
    // A refusal here ends the press before the spinner has shown.
    if (!(await this.props.checkAppLocation())) return false;
    this.setState({ isLocating: true });
    // The result isn't used. The wait is there so that the lookup is over before the list opens.
    await this.props.getCurrentLocation();
    // Cleared before the focus is looked at, so the spinner stops whether or not the page opens.
    this.setState({ isLocating: false });
    // The lookup takes time, and somebody may have gone to another page meanwhile. Then this is
    // false, and they aren't pulled away from where they are.
    return this.props.navigation.isFocused();
  }

  onClickProfile = () => {
    const name = 'myProfileTap';
    this.props.navigation.navigate('ProfileTab');
    this.props.firebaseAnalyticsAction('buyer_zone_my_profile', name);
  };

  openDashboard = () => this.props.navigation.navigate('SellerDashBoard');

  /**
   * An arrow function, since it is passed bare to entries.map and still needs this. The press
   * handler is async, so its promise is dropped with void.
   */
  renderEntry = (entry: Entry) => (
    <WView key={entry.title} backgroundColor={Colors.lightPurple}>
      <ListRow onPress={() => void this.onPressEntry(entry)} accessibilityLabel={entry.title}>
        <WView dial={5} style={styles.icon}>
          {entry.icon}
        </WView>
        <WView flex>
          <WText type="name" color={Colors.primary}>
            {entry.title}
          </WText>
        </WView>
        {entry.needsPlace && this.state.isLocating ? (
          <WSpinner color={Colors.primary} />
        ) : (
          Images.RightArrowIcon
        )}
      </ListRow>
      <Line />
    </WView>
  );

  override render() {
    // The same user decides whether the greeting is shown and fills it: a role that isSellerRole
    // turns down gets the list alone.
    const { user } = this.props;
    return (
      <Page
        title={Strings.buyer_zone}
        hasMenu
        onFocus={this.init}
        top={<WView dial={5}>{Images.BuyerZoneTopIcon}</WView>}
      >
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
          {isSellerRole(user) && <Greeting user={user} onPress={this.onClickProfile} />}
          {entries.map(this.renderEntry)}
          <WTouchable dial={5} onPress={this.openDashboard} style={styles.back}>
            <WText type="name" fontFamily={Fonts.ExtraBold} color={Colors.primary}>
              BACK TO SELLER ZONE
            </WText>
          </WTouchable>
        </ScrollView>
      </Page>
    );
  }
}

export const SellerZone = connector(SellerZoneView);

/**
 * The space below the list keeps its last button clear of the screen's lower edge when scrolled to
 * the end.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: Utils.scaleSize(45) },
  icon: { width: Utils.scaleSize(24) },
  back: { height: Utils.scaleSize(55), backgroundColor: '#fff8c6' },
});
