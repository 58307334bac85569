/*
 * Puts together the shop's card and the buttons for ordering there by phone or WhatsApp. Each
 * press first starts the contact and then reports it to both analytics services. UPI payment is
 * placed inside the card, and only for a shop that has a UPI id.
 */
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, webEngageEventsLog } from '@/analytics';
import type { StoreRecord } from '@/model/records/shops';
import { ShopCalls } from '@/shops/page/ShopCalls';
import { Images } from '@/ui/assets';
import { SideButton } from '@/ui/widgets';

import { takesInAppCalls, writeToShop } from './waysToShop';
import { ShopHead } from './ShopHead';
import { UpiPayment } from './UpiPayment';

/**
 * With null for the state, the component does not subscribe to the store and only gets the two
 * actions bound.
 */
const connector = connect(null, { firebaseAnalyticsAction, webEngageEventsLog });

interface ShopContactProps extends ConnectedProps<typeof connector> {
  shop: StoreRecord;
  showToast: (message: string) => void;
}

/** The shop, with the ways to order there and to pay for the goods. */
export const ShopContact = connector(function ShopContact(props: ShopContactProps) {
  const { shop, showToast } = props;
  const shopName = { 'Shop name': shop.storeName };

  // The call to make is handed in by ShopCalls through its render function. The events record the
  // press, not whether anybody was reached.
  const order = (call: () => void) => {
    call();
    props.firebaseAnalyticsAction('place_order_on_call');
    props.webEngageEventsLog('Place order on call', shopName);
  };

  const write = () => {
    writeToShop(shop);
    props.firebaseAnalyticsAction('place_order_on_whatsapp');
    props.webEngageEventsLog('Place order on whatsapp', shopName);
  };

  return (
    <>
      <ShopHead shop={shop}>
        {!!shop.upiId && <UpiPayment upiId={shop.upiId} showToast={showToast} />}
      </ShopHead>
      <ShopCalls shop={shop} hasInAppCalls={takesInAppCalls(shop)}>
        {(call) => (
          <SideButton
            label="PLACE ORDER ON CALL"
            icon={Images.PhoneBlueIcon}
            onPress={() => order(call)}
          />
        )}
      </ShopCalls>
      <SideButton
        label="PLACE ORDER ON WHATSAPP"
        icon={Images.WhatsAppNearByStoreIcon}
        onPress={write}
      />
    </>
  );
});
