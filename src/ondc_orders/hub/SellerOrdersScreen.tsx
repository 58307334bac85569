/*
 * Shows four tiles that lead to different kinds of orders. The first two open the app's own
 * DrawerOrders screen on a given tab, the other two open a page of the seller console in a web
 * view. The signed-in user comes from the store and is needed only to build the console address.
 */
import { Component, type ReactNode } from 'react';
import { Image, StyleSheet, type ColorValue, type ImageSourcePropType } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import type { ScreenProps } from '@/services/navigation';
import { consoleAddress } from '@/services/links/sellerConsole';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import type { RootState } from '@/state/store';
import { Colors, Images, inkOn, Strings } from '@/ui/assets';
import { Page } from '@/ui/pages';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

const connector = connect((state: RootState) => ({ user: signedIn(state) }));

/**
 * Both bitmaps are 42 wide before scaling and differ in height, 50 and 45; contain fits each
 * picture into its box without distorting it.
 */
const bitmap = (source: ImageSourcePropType, height: number) => (
  <Image
    source={source}
    resizeMode="contain"
    style={{ width: Utils.scaleSize(42), height: Utils.scaleSize(height) }}
  />
);

interface TileProps {
  label: string;
  icon: ReactNode;
  color: ColorValue;
  onPress: () => void;
}

/**
 * The label doubles as the accessibility text, and inkOn derives its ink from the band's colour,
 * so a new tile needs to choose only one colour.
 */
const Tile = ({ label, icon, color, onPress }: TileProps) => (
  <WTouchable onPress={onPress} accessibilityLabel={label} style={styles.tile}>
    <WView flex dial={5}>
      {icon}
    </WView>
    <WView dial={5} style={[styles.band, { backgroundColor: color }]}>
      <WText type="name" center lines={2} color={inkOn(color)}>
        {label}
      </WText>
    </WView>
  </WTouchable>
);

/** Leads a seller to all kinds of orders. */
class SellerOrdersView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'SellerOrdersScreen'>
> {
  /**
   * Tab 0 is opened for the store's orders and tab 1 for the buyer's, so these numbers have to
   * stay in step with the tab order on DrawerOrders.
   */
  showOrders(tabIndex: number) {
    this.props.navigation.navigate('DrawerOrders', {
      fromScreen: 'SellerZone',
      customerOrders: false,
      tabIndex,
    });
  }

  /**
   * The address is built at the press, not at render, so it uses the user that the props hold at
   * that moment.
   */
  showOrdersWebView(path: string) {
    this.props.navigation.navigate('WebViewScreen', {
      url: consoleAddress(this.props.user, path),
      headerTitle: 'Seller App',
    });
  }

  override render() {
    return (
      <Page title="ORDERS" hasMenu>
        <WRow style={styles.tiles}>
          <Tile
            label={Strings.store_order}
            icon={Images.SellerDashBoardStoreOrdersLargeIcon}
            color={Colors.darkRed}
            onPress={() => this.showOrders(0)}
          />
          <Tile
            label="BUYER ORDERS"
            icon={Images.SellerDashBoardBuyerOrdersLargeIcon}
            color={Colors.yellowText}
            onPress={() => this.showOrders(1)}
          />
          <Tile
            label={Strings.website_order}
            icon={bitmap(Images.WebSiteOrderIcon, 50)}
            color={Colors.purpleButton}
            onPress={() => this.showOrdersWebView('/tovi-orders')}
          />
          <Tile
            label={Strings.ondc_order}
            icon={bitmap(Images.ONDCOrderIcon, 45)}
            color={Colors.greenReal}
            onPress={() => this.showOrdersWebView('/orders')}
          />
        </WRow>
      </Page>
    );
  }
}

export const SellerOrdersScreen = connector(SellerOrdersView);

/**
 * Two tiles of 48% fill 96% of a row and space-between leaves the other 4% between them, so the
 * third wraps and the four make two rows. A wider tile, say 51%, would put each on a row of its
 * own.
 */
const styles = StyleSheet.create({
  tiles: {
    flex: 1,
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    justifyContent: 'space-between',
    rowGap: Utils.scaleSize(24),
    paddingHorizontal: '4%',
    paddingVertical: Utils.scaleSize(24),
    backgroundColor: Colors.grayType3,
  },
  tile: {
    width: '48%',
    minHeight: Utils.scaleSize(130),
    overflow: 'hidden',
    borderRadius: 14,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)',
  },
  band: { minHeight: Utils.scaleSize(40), paddingHorizontal: 6 },
});
