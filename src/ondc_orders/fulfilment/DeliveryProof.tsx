/*
 * Shows the delivery photo of one order in a dialog, with its data held in the ONDC orders slice.
 * A newly picked photo goes into the slice, updateDeliveryImage then saves without being handed
 * anything, and the dialog closes before the parent hears of a change. Failures that ProofPhoto
 * reports go another way: they become an error status in the slice, for whatever watches that
 * field.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { FileField } from '@/model/records/files';
import { ProofPhoto } from '@/pickup/delivery/ProofPhoto';
import { ondcOrdersSlice, updateOrdersONDCUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Photo } from '@/ui/cards';
import { WView } from '@/ui/widgets';

import type { DialogProps } from '../dialogs';
import { Fact } from '../Fact';
import { updateDeliveryImage } from '../ONDCOrderActions';
import { OrderDialog } from '../OrderDialog';

const { ORDERS_ONDC_ORDER_DELIVERY_IMAGE: PHOTO } = AppConstants;

const connector = connect(
  (state: RootState) => {
    const fields = ondcOrdersSlice.read(state);
    return {
      order: fields[AppConstants.ORDERS_ONDC_ORDER_ITEM],
      photo: fields[PHOTO],
      isSaving: fields[AppConstants.ORDERS_ONDC_ORDER_DELIVERY_IMAGE_UPDATE_LOADING],
    };
  },
  { updateDeliveryImage, updateOrdersONDCUIConstraints },
);

interface DeliveryProofProps extends DialogProps, ConnectedProps<typeof connector> {}

/** The photo that proves a delivery; the seller can replace it until the order is completed. */
class DeliveryProofView extends Component<DeliveryProofProps> {
  /**
   * Writes the photo to the slice under PHOTO; it comes back as the photo prop, so the component
   * keeps no copy of its own.
   */
  keep = (photo: FileField) => this.props.updateOrdersONDCUIConstraints({ [PHOTO]: photo });

  close = () => this.props.close('proof');

  /**
   * Closes the dialog whether or not the save worked. onChanged runs only on a truthy result, so a
   * failed save is not passed on as a change.
   */
  onUpdateDeliveryImage = async () => {
    const isSaved = await this.props.updateDeliveryImage();
    this.close();
    if (isSaved) this.props.onChanged();
  };

  onFailure = (message: string) =>
    this.props.updateOrdersONDCUIConstraints({
      [AppConstants.ORDERS_ONDC_REQUEST_STATUS]: { status: AppConstants.ERROR, message },
    });

  override render() {
    const { open, order, photo, isSaving } = this.props;
    // A Completed order gets the stored picture alone, so of the callbacks above only close can
    // still run for it.
    const { orderId, ondcOrderStatus, productDeliveryImage: stored } = order;
    return (
      <OrderDialog
        visible={open.includes('proof')}
        title="Upload Order Delivered Proof"
        isBusy={isSaving}
        onClose={this.close}
      >
        <Fact name="Order Id">{orderId}</Fact>
        {ondcOrderStatus === 'Completed' ? (
          <WView dial={5}>
            <Photo uri={stored} style={styles.photo} />
          </WView>
        ) : (
          <ProofPhoto
            stored={stored}
            value={photo}
            onChange={this.keep}
            isSaving={isSaving}
            onSave={() => void this.onUpdateDeliveryImage()}
            onFailure={this.onFailure}
          />
        )}
      </OrderDialog>
    );
  }
}

export const DeliveryProof = connector(DeliveryProofView);

const styles = StyleSheet.create({ photo: { width: 90, height: 90, borderRadius: 10 } });
