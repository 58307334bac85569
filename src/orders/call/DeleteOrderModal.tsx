/*
 * Lays out a delete question around fixed sample texts, so nothing that it displays about the
 * order comes from props or the store. The parent supplies just the visibility and the two
 * callbacks.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { BaseModal, MainButton, WRow, WText, WView } from '@/ui/widgets';

interface DeleteOrderModalProps {
  isModalVisible: boolean;
  closeModal: () => void;
  /**
   * Called by the "Ok" button, which doesn't close the modal. Hiding it is up to the parent,
   * through `isModalVisible`.
   */
  onClickOk: () => void;
}

/** How the question looks, with an example for an order. Calls ask with `CancelOrderModal`. */
export const DeleteOrderModal = ({
  isModalVisible,
  closeModal,
  onClickOk,
}: DeleteOrderModalProps) => (
  <BaseModal
    visible={isModalVisible}
    modalTitle="DELETE ORDER"
    onClose={closeModal}
    useCustomHeight
    component={
      <WView style={styles.content}>
        <WRow dial={4} spaceBetween>
          <WText type="name">Saffron laddoo</WText>
          <WText type="name">₹330</WText>
        </WRow>
        <WText type="body">Tovi Delivery</WText>
        <WText type="body">Direct To Seller</WText>
        <WText type="body" lines={0}>
          Flat 4, Neem House, Lotus Avenue
        </WText>
        <WText type="heading" center lines={2}>
          {'Do you want to\ncancel this order?'}
        </WText>
        <MainButton label="Ok" onPress={onClickOk} />
      </WView>
    }
  />
);

const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(8), padding: Utils.scaleSize(20) },
});
