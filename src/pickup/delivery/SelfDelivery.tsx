/*
 * Lets a seller who delivers himself move an order on and prove its arrival. Choices go into the
 * store first, and updateSelfDelieryOrderStatus then reads them from there and sends them. The
 * order's own status, passed in by the parent, decides what is offered: first "Out For Delivery",
 * then the photo together with "Order Delivered", which stays locked until the photo is on the
 * order.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { FileField } from '@/model/records/files';
import type { OrderRecord } from '@/model/records/orders';
import { optionOf } from '@/services/options';
import { Utils } from '@/services/utils';
import { updateUserPickUpOrderUIConstraints, userPickUpOrderSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { addressOf } from '@/state/uploads';
import { DropDownInput } from '@/ui/forms';
import { WView } from '@/ui/widgets';

import { updateSelfDelieryOrderStatus } from './DeliveryActions';
import { ProofPhoto } from './ProofPhoto';

const {
  USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_IMAGE_PROOF: PROOF,
  USER_PICK_UP_GET_ORDER_DETAIL_ORDER_STATUS: STEP,
} = AppConstants;

const connector = connect(
  (state: RootState) => {
    const fields = userPickUpOrderSlice.read(state);
    return {
      photo: fields[PROOF],
      step: fields[STEP],
      isSaving: fields[AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_ORDER_STATUS_LOADING],
    };
  },
  { updateSelfDelieryOrderStatus, updateUserPickUpOrderUIConstraints },
);

interface SelfDeliveryProps extends ConnectedProps<typeof connector> {
  order: Partial<OrderRecord>;
}

/**
 * The values double as keys of the courier statuses in DeliveryActions, so both places must change
 * together. "as const" keeps them literal, which types the step.
 */
const OUT = { label: 'Out For Delivery', value: 'Out For Delivery' } as const;
const DELIVERED = { label: 'Order Delivered', value: 'Order Delivered' } as const;

/** The seller tells how far he has brought an order, and proves its delivery by a photo. */
class SelfDeliveryView extends Component<SelfDeliveryProps> {
  /**
   * Picking the current step again sends nothing. A failed update clears the step in the store, so
   * the same choice passes this check on a second try.
   */
  onChooseStep = ({ value }: Partial<typeof OUT | typeof DELIVERED>) => {
    if (!value || value === this.props.step) return;
    // Must come before the update, which takes the step from the store and not from an argument.
    this.props.updateUserPickUpOrderUIConstraints({ [STEP]: value });
    void this.props.updateSelfDelieryOrderStatus(false);
  };

  keepPhoto = (photo: FileField) =>
    this.props.updateUserPickUpOrderUIConstraints({ [PROOF]: photo });

  /**
   * True sends the held photo instead of a step.
   */
  savePhoto = () => void this.props.updateSelfDelieryOrderStatus(true);

  override render() {
    const { order, photo, step, isSaving } = this.props;
    const { deliveryVendorStatus: status, productDeliveryImage: stored } = order;
    const isOut = status === 'parcel_picked_up';
    // The proof counts once the order carries a photo and no newly uploaded one is still held.
    // Take an order that is out: without a photo the dropdown is disabled; an upload alone changes
    // nothing; saving puts the photo on the order and empties the held one, which unlocks "Order
    // Delivered". Before any status exists, no proof is asked for.
    const isProven = Boolean(stored) && !addressOf(photo);
    return (
      <WView style={styles.block}>
        {isOut && (
          <ProofPhoto
            title="Upload Order Delivered Proof"
            stored={stored}
            value={photo}
            onChange={this.keepPhoto}
            isSaving={isSaving}
            onSave={this.savePhoto}
          />
        )}
        <DropDownInput
          placeholder="Update Status"
          categories={[isOut ? DELIVERED : OUT]}
          value={optionOf(step)}
          disabled={isSaving || (Boolean(status) && !isProven)}
          onChange={this.onChooseStep}
        />
      </WView>
    );
  }
}

export const SelfDelivery = connector(SelfDeliveryView);

const styles = StyleSheet.create({ block: { gap: Utils.scaleSize(12) } });
