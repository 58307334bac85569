/*
 * Handles a customer who already has an open order: the wording of the alert and the way to that
 * order. Who made the order decides which page opens. In both known cases the shop's list is
 * opened first and the order's page after it, so that the page comes to lie above the list.
 */
import { StyleSheet } from 'react-native';

import type { OrderRecord } from '@/model/records/orders';
import { onNavigate, type ScreenProps } from '@/services/navigation';
import { Colors, Images } from '@/ui/assets';
import { WText } from '@/ui/widgets';

import { openOrders, shopsLists } from '../openOrders';
import { isMadeByBuyer, isMadeBySeller } from '../rules';

type Navigation = Pick<ScreenProps<'CreateOrder'>['navigation'], 'dispatch' | 'goBack'>;

/** Ends the making of an order on the list that holds it. */
export const openSellersOrders = (navigation: Navigation, tabIndex = 0) =>
  openOrders(navigation, { ...shopsLists, tabIndex });

/** Opens the order that keeps its customer from another one. */
export function openExistingOrder(navigation: Navigation, order: Partial<OrderRecord>) {
  // The order is partial, so its id may be missing; the pages then get an empty one.
  const { _id: id = '' } = order;
  // Orders made by the buyer are on tab 1 of the list, those made by the seller on tab 0, the
  // default.
  if (isMadeByBuyer(order)) {
    openSellersOrders(navigation, 1);
    onNavigate('UserPickUpOrderDetails', { orderId: id, ...shopsLists });
  } else if (isMadeBySeller(order)) {
    openSellersOrders(navigation);
    onNavigate('OrderPayment', {
      id,
      store_orders: false,
      screen: '',
      agent_id: '',
      fromScreen: shopsLists.fromScreen,
    });
  } else {
    // With neither maker recognised there is no page to choose, so the seller just leaves the
    // form.
    navigation.goBack();
  }
}

/** What the alerts about such an order have in common. */
export const existingOrderAlert = (onOpen: () => void) => ({
  storeComponent: Images.UserPickUpOrderAlreayExistsIcon,
  extraComponent: true,
  extraFeild: (
    <WText type="label" lines={0} center>
      {'Kindly '}
      <WText type="label" accessibilityRole="link" onPress={onOpen} style={styles.link}>
        click here
      </WText>
      {
        ' to view the order \n and \n  please wait for the current order to be completed before placing a new order'
      }
    </WText>
  ),
});

export const EXISTING_ORDER = 'YOU ALREADY HAVE A ZAVU ORDER WITH THIS CUSTOMER';

const styles = StyleSheet.create({
  link: { color: Colors.primary, textDecorationLine: 'underline' },
});
