/*
 * Shows who delivers an order, with a button to call him and one to track the parcel. The facts
 * come from courierOf, which is given both the order from the list and its loaded details. Orders
 * delivered on the network are shown even without details and with gaps marked as missing; for the
 * others, empty details count as a failure and a missing phone means that nobody is assigned yet.
 */
import { isEmptyObject } from 'es-toolkit/predicate/isEmptyObject';
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { dialPhoneCall } from '@/services/contact';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { ondcOrdersSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Images } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { MainButton, WRow, WText, WTouchable } from '@/ui/widgets';

import type { DialogProps } from '../dialogs';
import { Fact } from '../Fact';
import { getSingleONDCOrderDetails } from '../ONDCOrderActions';
import { DialogSpinner, OrderDialog } from '../OrderDialog';
import { courierOf } from './courierOf';

const connector = connect(
  (state: RootState) => {
    const fields = ondcOrdersSlice.read(state);
    return {
      order: fields[AppConstants.ORDERS_ONDC_ORDER_ITEM],
      details: fields[AppConstants.ORDERS_ONDC_SINGLE_ORDER_DETAILS],
      isLoading: fields[AppConstants.ORDERS_ONDC_ORDER_DETAILS_LOADING],
    };
  },
  { getSingleONDCOrderDetails },
);

interface CourierInfoProps extends DialogProps, ConnectedProps<typeof connector> {
  navigation: ScreenProps<'OrdersONDC'>['navigation'];
}

const MISSING = 'NA';
/**
 * Orders with these statuses lose the tracking button, even if they still have a tracking address.
 */
const ENDED = ['Cancelled', 'Completed'];

/** Who brings an order, and where he is. */
class CourierInfoView extends Component<CourierInfoProps> {
  trackOrder = (url: string) => {
    // The dialog is closed before the web view opens, so it doesn't stay open behind the
    // navigation.
    this.props.close('courier');
    this.props.navigation.navigate('WebViewScreen', { url, headerTitle: 'Track Order' });
  };

  get isOnNetwork() {
    // Read from the list's order and not from the details, so the mode is known even when loading
    // them has failed.
    return this.props.order.orderDeliveryMode === 'OnNetworkDelivery';
  }

  renderCourier() {
    const { order, details, isLoading } = this.props;
    // The spinner goes first, since details that are still loading may be empty and would
    // otherwise offer a retry.
    if (isLoading) return <DialogSpinner />;
    if (!this.isOnNetwork && isEmptyObject(details)) {
      return (
        <Failure what="The courier" onRetry={() => void this.props.getSingleONDCOrderDetails()} />
      );
    }
    const { id = '', name = '', phone = '' } = courierOf(order, details);
    // For the network a missing phone isn't taken as a missing courier: the facts appear with NA
    // in the gaps, and just the call button is left out.
    if (!this.isOnNetwork && !phone) {
      return <WText type="body">Courier Partner is not Assigned yet!</WText>;
    }
    return (
      <>
        <Fact name="Id">{id || MISSING}</Fact>
        <Fact name="Name">{name || MISSING}</Fact>
        <WRow dial={4} style={styles.phone}>
          <Fact name="Mobile">{phone || MISSING}</Fact>
          {!!phone && (
            <WTouchable
              accessibilityLabel={`Call ${phone}`}
              onPress={() => void dialPhoneCall(phone)}
            >
              {Images.CallCircle}
            </WTouchable>
          )}
        </WRow>
      </>
    );
  }

  /**
   * The title shows the pickup code whenever there is one. On the network it is announced even
   * when missing, as "PickUp Otp -NA", while other orders without a code get the plain title.
   */
  override render() {
    const { open, close, order, details } = this.props;
    const { otp, phone, trackingUrl } = courierOf(order, details);
    const hasCourier = this.isOnNetwork || phone;
    // Tracking needs a courier, an address and an order that hasn't ended; an unknown status
    // counts as not ended. The value may be an empty string instead of false, which is why the
    // foot converts it before rendering.
    const isTracked = hasCourier && trackingUrl && !ENDED.includes(order.ondcOrderStatus ?? '');
    return (
      <OrderDialog
        visible={open.includes('courier')}
        title={
          this.isOnNetwork || otp ? `Courier Info (PickUp Otp -${otp || MISSING})` : 'Courier Info'
        }
        onClose={() => close('courier')}
        foot={
          !!isTracked && (
            <MainButton label="Track Order" onPress={() => this.trackOrder(trackingUrl)} />
          )
        }
      >
        <Fact name="Order Id">{order.orderId}</Fact>
        {this.renderCourier()}
      </OrderDialog>
    );
  }
}

export const CourierInfo = connector(CourierInfoView);

const styles = StyleSheet.create({
  phone: { gap: Utils.scaleSize(8) },
});
