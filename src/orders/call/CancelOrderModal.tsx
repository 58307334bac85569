/*
 * Shows an order's quantity, total and address and asks whether it should be cancelled. It holds
 * no state: the parent decides when it is visible, does the deletion and hands progress and
 * failure back through props. Pressing "Yes" only calls the parent, so the question stays up until
 * the parent hides or unmounts it.
 */
import { StyleSheet } from 'react-native';

import type { OrderRecord } from '@/model/records/orders';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { BaseModal, WButton, WRow, WText, WView } from '@/ui/widgets';

import { addressText } from '../rules';

interface CancelOrderModalProps {
  isModalVisible: boolean;
  item: OrderRecord;
  isLoading: boolean;
  /** Why it could not be deleted. */
  failure?: string;
  closeModal: () => void;
  /**
   * Starts the deletion. It can't count on the modal to close itself.
   */
  onClickOk: () => void;
}

/** Asks before an order of the call is deleted. */
export function CancelOrderModal({ item, isLoading, ...props }: CancelOrderModalProps) {
  const { orderQuantity = 0, orderAmount = '', userAddress } = item;
  // "No" and the modal's own close control share one callback, so the parent handles a refusal in
  // one place. The `!!` before the failure turns an empty string into false, as React Native
  // doesn't accept bare text outside a text element.
  return (
    <BaseModal
      visible={props.isModalVisible}
      modalTitle="Cancel Order"
      onClose={props.closeModal}
      useCustomHeight
      component={
        <WView style={styles.content}>
          <WRow dial={4} spaceBetween>
            <WText type="name">ORDER DETAILS</WText>
            <WText type="name">{orderQuantity} ITEMS</WText>
          </WRow>
          <WText type="body">{`Total Amount  :   ₹${orderAmount}`}</WText>
          <WText type="body" lines={3}>
            {addressText(userAddress)}
          </WText>
          <WText type="heading" center style={styles.question}>
            CANCEL THIS ORDER?
          </WText>
          {!!props.failure && (
            <WText type="label" center lines={0} accessibilityRole="alert" color={Colors.red}>
              {props.failure}
            </WText>
          )}
          <WRow style={styles.buttons}>
            <WButton label="No" onPress={props.closeModal} containerStyle={styles.no} />
            <WButton
              label="Yes"
              isLoading={isLoading}
              onPress={props.onClickOk}
              containerStyle={styles.yes}
            />
          </WRow>
        </WView>
      }
    />
  );
}

/**
 * A radius of half the height gives round ends, 21 of 42. With `flex: 1` both buttons get the same
 * width.
 */
const button = { flex: 1, minHeight: Utils.scaleSize(42), borderRadius: Utils.scaleSize(21) };

const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(8), padding: Utils.scaleSize(20) },
  question: { marginVertical: Utils.scaleSize(10), color: Colors.primary },
  buttons: { gap: Utils.scaleSize(12) },
  no: { ...button, backgroundColor: Colors.gray },
  yes: { ...button, backgroundColor: Colors.red },
});
