/*
 * Shows the picture of each alert type, and a button for each kind of alert that opens it with
 * sample data. The sample records are keyed by name, and that name does three jobs: it labels the
 * button, it goes into the open list when the button is pressed, and it tells the matching alert
 * to be visible. Names therefore have to differ across all the records as well as from Popup,
 * Loader and Order, or one button would open two alerts.
 */
import { useState } from 'react';
import { Provider } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { updateShoppingUIConstraints } from '@/state/slices';
import { store } from '@/state/store';
import {
  CategoryPopup,
  CustomAlert,
  CustomLoader,
  CustomUpcomingAlert,
  InvoiceAlert,
  OrderAlert,
  type CustomAlertProps,
  type CustomUpcomingAlertProps,
  type InvoiceAlertProps,
} from '@/ui/alerts';
import { alertPicture } from '@/ui/alerts/alertPictures';
import { Colors } from '@/ui/assets';
import { WButton, WText } from '@/ui/widgets';

import { samplePicture } from './samples';
import { Section, Specimen } from './Section';

/**
 * Keys of AppConstants, not the values behind them. The const assertion keeps them as literals, so
 * a key that AppConstants lacks fails to compile.
 */
const TYPES = [
  'CANCEL',
  'VIDEO_UPLOAD_SUCCESSFULLY',
  'DELETE',
  'REJECTED',
  'VIDEO_DELETE',
  'SUCCESS_TICK',
  'BUDDY_SUCCESSFULLY_APPLIED',
  'ZAVU_PAUSE',
  'REMOVE',
  'DISALLOW_EVENTS',
  'DEACTIVATE',
  'STORE_CLOSED',
  'SHUTTER_DOWN',
  'ORDER_DELIVERY',
  'RED_FLAG',
  'HEART_COUNT',
  'FLOWER_COUNT',
  'CAKE_COUNT',
  'CRACKER_COUNT',
  'ERROR',
] as const;

/**
 * The caption is the key, while alertPicture is given the value that the key leads to.
 */
export const AlertTypes = () => (
  <Section title="Alert types">
    {TYPES.map((type) => (
      <Specimen key={type} name={type}>
        {alertPicture(AppConstants[type])}
      </Specimen>
    ))}
  </Section>
);

/**
 * A radius of 22 is half the minimum height of 44, which makes the ends fully round as long as the
 * label stays on one line.
 */
const button = { minHeight: 44, minWidth: 100, borderRadius: 22, backgroundColor: Colors.primary };
/**
 * Long enough to wrap, which shows how an alert grows with its text.
 */
const LONG = 'The shop could not be reached. Check the number that you entered and try once more.';

/**
 * Each entry holds only what sets that alert apart; visibility and handlers are added in Alerts.
 * In Extras, each extra piece comes as a pair, a flag and the element itself.
 */
const customAlerts: Record<string, CustomAlertProps> = {
  Single: { title: 'SUCCESS', description: LONG, isShowSingleBtn: true, alertType: 'Success Tick' },
  Pair: { title: 'Are you sure', description: 'You want to delete this?', alertType: 'DELETE' },
  Error: { title: 'Oops!', description: LONG, modalType: 'error', isShowSingleBtn: true },
  'Log out': { title: 'LOGOUT', description: 'You want to logout?', isLogoutAlert: true },
  Extras: {
    title: 'SHUTTER DOWN?',
    description: 'Buyers cannot call your shop while it is closed.',
    alertType: 'SHUTTER DOWN?',
    isCrossCloseBtn: true,
    showWarning: true,
    warningText: 'Orders that are under way go on as before.',
    extraComponent: true,
    extraFeild: <WText center>Closed until 9:00 AM</WText>,
    extraBottomComponent: true,
    extraBottomFeild: <WText center>Need help?</WText>,
  },
};

/**
 * Each entry turns on a different flag: isSuccess, isFailed or isSellerForm. The single button and
 * its OK text are the same for all three and are set where they are drawn.
 */
const invoiceAlerts: Record<string, InvoiceAlertProps> = {
  Sent: { isSuccess: true, title: 'SUCCESS', description: 'Your ticket was sent.' },
  Failed: { isFailed: true, title: 'Oops!', description: 'Please try again later.' },
  Pending: { isSellerForm: true, frontText: 'ORDER', title: 'Terms', description: LONG },
};

/**
 * Shared by both event alerts below. The time has no zone, and Date reads such a string as local
 * time.
 */
const event: CustomUpcomingAlertProps = {
  imgIcon: samplePicture(),
  imgSource: samplePicture('#00ffbd', '#1058fb'),
  isVerified: true,
  name: 'meera_sarees',
  mailId: 'meera@example.com',
  title: 'Festive sarees from Surat, live from the loom',
  eventTime: '2027-03-05T18:30:00',
  discardBtn: 'NOTIFY ME',
  share: 'SHARE & EARN',
  proceedText: 'GOT IT',
  isZavuScreen: true,
};

/**
 * Notice spreads the event first and then adds its message, so a change to the event shows in
 * both.
 */
const eventAlerts: Record<string, CustomUpcomingAlertProps> = {
  Event: event,
  Notice: {
    ...event,
    showNotificationMsg: true,
    notifyMessage: 'YOU WILL NOW RECEIVE NOTIFICATIONS FOR THIS EVENT.',
    message: 'You can check your saved events in your profile.',
  },
};

/**
 * Keeps the open alerts as a stack, so that one can be opened over another. Pair puts its name in
 * the list, its proceed button adds Error, and the list is then Pair, Error.
 */
export function Alerts() {
  const [open, setOpen] = useState<string[]>([]);
  const show = (name: string) => setOpen([...open, name]);
  // Drops the name that was added last, whichever alert asked for it: Pair, Error becomes Pair. A
  // name that was added twice needs two closes, and closing an empty list leaves it empty.
  const close = () => setOpen(open.slice(0, -1));
  const is = (name: string) => open.includes(name);
  // The order goes into the store before the alert opens, because OrderAlert is given no order
  // through its props.
  const placeOrder = () => {
    // The const assertion keeps the payment mode a literal type instead of widening it to string.
    const order = [{ _id: '1', orderId: 'tovi_1', orderPaymentMode: 'ToviPayment' as const }];
    store.dispatch(
      updateShoppingUIConstraints({ [AppConstants.SHOPPING_VENDOR_AGENTS_ORDERS_LIST]: { order } }),
    );
    show('Order');
  };
  return (
    <Provider store={store}>
      <Section title="Alerts">
        {[
          ...Object.keys({ ...customAlerts, ...invoiceAlerts, ...eventAlerts }),
          'Popup',
          'Loader',
        ].map((name) => (
          <WButton key={name} label={name} containerStyle={button} onPress={() => show(name)} />
        ))}
        <WButton label="Order" containerStyle={button} onPress={placeOrder} />
        {Object.entries(customAlerts).map(([name, alert]) => (
          <CustomAlert
            key={name}
            {...alert}
            isModalVisible={is(name)}
            onPressSingleClose={close}
            OnPressDiscard={close}
            handdleCrossCloseBtn={close}
            onPressProceed={() => show('Error')}
          />
        ))}
        {Object.entries(invoiceAlerts).map(([name, alert]) => (
          <InvoiceAlert
            key={name}
            {...alert}
            isShowSingleBtn
            singleBtnTxt="OK"
            isModalVisible={is(name)}
            onPressSingleClose={close}
            closeModal={close}
          />
        ))}
        {Object.entries(eventAlerts).map(([name, alert]) => (
          <CustomUpcomingAlert
            key={name}
            {...alert}
            isModalVisible={is(name)}
            closeModal={close}
            OnPressProceed={close}
          />
        ))}
        <CategoryPopup
          visible={is('Popup')}
          popupTitle="Choose a category"
          onClose={close}
          component={<WText>Grocery</WText>}
        />
        <CustomLoader isShowModalLoader isModalVisible={is('Loader')} />
        <OrderAlert
          isModalVisible={is('Order')}
          title="Order placed"
          timeText="Time left to pay:"
          checkoutTitle="PAY NOW"
          navigation={{ navigate: () => undefined }}
          firebaseAnalyticsAction={() => undefined}
          onClose={close}
        />
      </Section>
    </Provider>
  );
}
