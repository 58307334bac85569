/*
 * Turns the pick-up request status into dialogs and carries out the buyer's answers. Both
 * StatusAlert hosts in render watch the same field: alertFor answers with a question or notice,
 * refusalFor with a failure, and each returns undefined for what it does not show. Some answers
 * only write another status through ask, so one dialog leads to the next; others update or cancel
 * the order, or navigate. The isConfirming flag tells an answer to the buyer's confirmation from
 * the same status arriving for another reason.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, webEngageEventsLog } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { StoreRecord } from '@/model/records/shops';
import { existingOrderAlert } from '@/orders/offline/existingOrder';
import { cancelOrderAtOrderPayment, updateOrderStatus } from '@/orders/OrderActions';
import { userPickUpOrderSlice } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import {
  CustomAlert,
  InvoiceAlert,
  StatusAlert,
  type CloseAnd,
  type CustomAlertProps,
  type InvoiceAlertProps,
} from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';

import { ORDER_EXISTS, OUTSIDE_RADIUS } from '../../PickUpOrderActions';
import { ChargeTable, LinkText, PickUpQuestion } from './alertParts';
import { openLiveOrder } from './liveOrder';
import { pickUpPrice } from '../pickUpPrice';
import { ask, Questions, pickUpForm } from '../pickUpForm';

const { ERROR, SUCCESS, USER_PICK_UP_ORDER_REQUEST_STATUS: STATUS } = AppConstants;

/** The courier is on his way. */
const PICKED_UP = 'OrderPickedUp';

const connector = connect(
  (state: RootState) => {
    const { order, estimate } = pickUpForm.read(state);
    // pickUpPrice builds a new object on each run, so only the number is taken from it. The
    // returned fields are compared shallowly, and an equal amount causes no new render.
    return { order, limit: estimate?.message, due: pickUpPrice(state).due };
  },
  {
    ask,
    cancelOrderAtOrderPayment,
    firebaseAnalyticsAction,
    updateOrderStatus,
    webEngageEventsLog,
  },
);

interface RequestAlertsProps extends ConnectedProps<typeof connector> {
  shop: StoreRecord;
  onEnterAddress: () => void;
  /** To the choice of how to pay. */
  onProceed: () => void;
  onBack: () => void;
  /** The order is on its way, or cancelled. */
  onLeave: () => void;
}

/**
 * Makers run when a dialog is built, so they read the props of that moment. Those that place their
 * own pressable parts in the content wrap the handlers in closeAnd.
 */
type AlertMaker = (closeAnd: CloseAnd) => CustomAlertProps;

/** What the request page asks and tells, up to the courier's way to the shop. */
class RequestAlertsView extends Component<RequestAlertsProps> {
  /** The courier is being asked for. */
  private isConfirming = false;

  /**
   * Read anew at each use, and empty while the slice holds no order.
   */
  get orderId() {
    return this.props.order?._id ?? '';
  }

  /** An order that needs no payment waits for its buyer's word. */
  askForPickUp = () => this.props.ask(SUCCESS);

  ChangeOrderStatus = async () => {
    const change = { orderId: this.orderId, pickUpBy: 'User' } as const;
    // Raised before the request starts, because alertFor and refusalFor read it when a status
    // comes in during the wait. It is a plain field, as changing it needs no render.
    this.isConfirming = true;
    await this.props.updateOrderStatus(change, 'order-ready-to-pickup');
    // From here on, a PICKED_UP or an ERROR no longer counts as the answer to a confirmation.
    this.isConfirming = false;
    this.props.firebaseAnalyticsAction('User_pick_up_confirm');
    this.props.webEngageEventsLog('Pickup placed', {
      'pickup location': this.props.shop.storeAddress,
    });
  };

  /**
   * Cancels nothing yet: it only sets the status that brings up isCancelling, where YES sends the
   * request.
   */
  askToCancel = () => {
    this.props.ask(Questions.cancel);
    this.props.firebaseAnalyticsAction('User_initiated_order_cancel');
  };

  proceedCancelOrder = async () => {
    const change = { orderId: this.orderId, cancelBy: 'User' } as const;
    await this.props.cancelOrderAtOrderPayment(change, 'order-cancelled');
    this.props.firebaseAnalyticsAction('User_pick_up_order_cancelled');
  };

  /**
   * Within the body the bare name is the imported function, not this field. If there is no order,
   * it gets an empty record.
   */
  openLiveOrder = () => {
    openLiveOrder(this.props.order ?? {});
    this.props.firebaseAnalyticsAction('User_connects_zavu_order');
  };

  /**
   * onBack comes first; the other way round it would run with the live order already opened.
   */
  leaveForLiveOrder = () => {
    this.props.onBack();
    this.openLiveOrder();
  };

  noAddress: AlertMaker = () => ({
    storeComponent: Images.ErrorImageIcon,
    description: 'Please Enter The Delivery Location',
    isShowSingleBtn: true,
    singleBtnTxt: 'Enter Address',
    btnWidth: '95%',
    onPressSingleClose: this.props.onEnterAddress,
    isCrossCloseBtn: true,
    isHideAlert: true,
  });

  /**
   * The text is the message that came with the delivery estimate. Only PROCEED has a handler of
   * its own here.
   */
  beyondLimit: AlertMaker = () => ({
    storeComponent: Images.ErrorImageIcon,
    description: this.props.limit,
    proceedText: 'PROCEED',
    discardTxt: 'CANCEL',
    onPressProceed: this.props.onProceed,
  });

  outsideRadius: AlertMaker = () => ({
    storeComponent: Images.ErrorImageIcon,
    title: 'THIS SHOP IS OUTSIDE FREE DELIVERY RADIUS',
    extraFeild: <ChargeTable />,
    proceedText: 'CONTINUE',
    discardTxt: 'CHANGE ADDRESS',
  });

  /**
   * The spread stands first, so the fields below it replace those of the same name from
   * existingOrderAlert.
   */
  orderExists: AlertMaker = (closeAnd) => ({
    ...existingOrderAlert(closeAnd(this.leaveForLiveOrder)),
    title: 'YOU ALREADY HAVE A ZAVU ORDER WITH THIS SELLER',
    isShowSingleBtn: true,
    onPressSingleClose: this.openLiveOrder,
  });

  /**
   * The confirming button is part of the content, because the dialog's single button serves for
   * cancelling. A press on it goes through closeAnd before the status update begins.
   */
  isReady: AlertMaker = (closeAnd) => ({
    storeComponent: Images.UserPickUpConfirmIcon,
    description: 'PARCEL IS READY FOR PICKUP ?',
    lastWords: 'Your order is placed. Open it in My Orders once the parcel is ready for pickup.',
    extraFeild: (
      <PickUpQuestion
        shop={this.props.shop}
        onConfirm={closeAnd(() => void this.ChangeOrderStatus())}
      />
    ),
    // Both buttons are equally wide.
    contentBodyPaddingHorizontal: 0,
    isShowSingleBtn: true,
    singleBtnTxt: 'CANCEL ORDER',
    BtnBackgroundColor: Colors.darkRed,
    btnWidth: '95%',
    onPressSingleClose: this.askToCancel,
    ignoresBack: true,
  });

  /**
   * The roles are swapped against the wording: the proceed button says NO and returns to the
   * pick-up question, while the discard button says YES and cancels the order.
   */
  isCancelling: AlertMaker = () => ({
    storeComponent: Images.CrossErrorIcon,
    title: 'ARE YOU SURE YOU WANT TO CANCEL THIS ORDER?',
    description:
      'Order once cancelled cannot be reactivated\nPayments will be refunded to the payment source within 3 working days',
    proceedText: 'NO',
    onPressProceed: this.askForPickUp,
    discardTxt: 'YES',
    OnPressDiscard: () => void this.proceedCancelOrder(),
    ignoresBack: true,
  });

  isConfirmed: AlertMaker = (closeAnd) => ({
    storeComponent: Images.UserPickedUpOrderIcon,
    description: 'PICK UP CONFIRMED',
    extraFeild: (
      <LinkText
        before="To Track Your Order "
        link="Click Here"
        onPress={closeAnd(this.props.onLeave)}
      />
    ),
    isShowSingleBtn: true,
    BtnBackgroundColor: Colors.lightGreenType,
    btnWidth: '95%',
    onPressSingleClose: this.props.onLeave,
  });

  /**
   * Class fields are set from top to bottom, so this table must stay below the makers; above them
   * it would hold undefined. A status without an entry shows no dialog.
   */
  readonly alerts: Partial<Record<string, AlertMaker>> = {
    [Questions.noAddress]: this.noAddress,
    [Questions.beyondLimit]: this.beyondLimit,
    [OUTSIDE_RADIUS]: this.outsideRadius,
    [ORDER_EXISTS]: this.orderExists,
    [Questions.cancel]: this.isCancelling,
    [PICKED_UP]: this.isConfirmed,
  };

  /**
   * Picks the maker for a status. SUCCESS with due 0 gives isReady; SUCCESS with due 75 falls
   * through to the table, which has no entry for it. An ERROR without a message during a
   * confirmation puts the pick-up question again, so the buyer can retry.
   */
  alertFor = ({ status, message }: SeenStatus, _fields: object, closeAnd: CloseAnd) => {
    // An order that was paid has opened already.
    if (status === PICKED_UP && !this.isConfirming) return undefined;
    // With something left to pay, the payment page opens instead.
    const isMade = status === SUCCESS && !this.props.due;
    // Of a lost connection, the system's alert has told.
    const isOffline = status === ERROR && !message && this.isConfirming;
    const make = isMade || isOffline ? this.isReady : this.alerts[status];
    // The shared flags come first, so a maker may override them. Without a maker the result is
    // undefined.
    return make && { storeAlert: true, extraComponent: true, ...make(closeAnd) };
  };

  refusalFor = ({ status, message }: SeenStatus): InvoiceAlertProps | undefined => {
    const refusal = { isFailed: true, isShowSingleBtn: true, singleBtnTxt: 'OK' };
    if (status === Questions.noTerms) {
      const description = 'KINDLY ACCEPT ALL TERMS AND CONDITIONS TO PROCEED WITH THE ORDER';
      return { ...refusal, description };
    }
    // An ERROR without a message has no text to show here; alertFor deals with it while a
    // confirmation is running.
    if (status !== ERROR || !message) return undefined;
    // After a failed confirmation, OK leads back to the pick-up question. The flag is read while
    // the refusal is built, not at the press, when it may already be lowered.
    const onPressSingleClose = this.isConfirming ? this.askForPickUp : undefined;
    return { ...refusal, description: message, onPressSingleClose };
  };

  override render() {
    const watched = { slice: userPickUpOrderSlice, field: STATUS } as const;
    return (
      <>
        <StatusAlert {...watched} show={CustomAlert} alertFor={this.alertFor} />
        <StatusAlert {...watched} show={InvoiceAlert} alertFor={this.refusalFor} />
      </>
    );
  }
}

export const RequestAlerts = connector(RequestAlertsView);
