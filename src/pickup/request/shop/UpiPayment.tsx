/*
 * Offers payment to a shop through a UPI app and falls back to a dialog with the id to copy. A
 * press tries the app first; the local visibility flag follows from the outcome, and the cross,
 * the layer itself and a finished copy all clear it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { copyText } from '@/platform/outside/clipboard';
import { payByUpi } from '@/platform/outside/links';
import { Utils } from '@/services/utils';
import { DismissibleLayer } from '@/shops/DismissibleLayer';
import { Colors, Images } from '@/ui/assets';
import { WText, WTouchable, WView } from '@/ui/widgets';

interface UpiPaymentProps {
  upiId: string;
  /**
   * Passed in by the parent, so the toast does not depend on the dialog, which is closed by then.
   */
  showToast: (message: string) => void;
}

/** Pays the shop in a UPI app; where there is none, its id can be taken elsewhere. */
export function UpiPayment({ upiId, showToast }: UpiPaymentProps) {
  const [isUpiIdModalVisible, setVisible] = useState(false);

  // The result is inverted: true from payByUpi keeps the dialog hidden, false shows it. Nothing
  // changes on screen until the attempt has settled.
  const openUpiApp = async () => setVisible(!(await payByUpi(upiId)));

  const close = () => setVisible(false);

  const copyToClipboard = async () => {
    // Waits for the clipboard, so the toast never announces a copy that is still under way.
    await copyText(upiId);
    // The dialog would cover the toast.
    close();
    showToast('Copied to clipboard');
  };

  return (
    <>
      <WTouchable onPress={() => void openUpiApp()} accessibilityLabel="Pay the shop by UPI">
        {Images.UPIPaymentCircleIcon}
      </WTouchable>
      <DismissibleLayer visible={isUpiIdModalVisible} label="Pay Seller Via UPI" onClose={close}>
        <WView dial={5} style={styles.card}>
          <WTouchable onPress={close} accessibilityLabel="Close" style={styles.cross}>
            {Images.CrossIcon}
          </WTouchable>
          {Images.UPIPaymentCircleIcon}
          <WText type="heading">Pay Seller Via UPI</WText>
          <WTouchable
            dial={5}
            onPress={() => void copyToClipboard()}
            accessibilityLabel={`Copy ${upiId}`}
            style={styles.id}
          >
            <WText type="label" lines={2} style={styles.idText}>
              {upiId}
            </WText>
            {Images.CopyToClipBoardBlackIcon}
          </WTouchable>
        </WView>
      </DismissibleLayer>
    </>
  );
}

/**
 * The cross is positioned absolutely and takes no room in the card's column. The id may shrink and
 * wrap to two lines, which keeps the copy icon in the row.
 */
const styles = StyleSheet.create({
  card: {
    width: '80%',
    gap: Utils.scaleSize(12),
    padding: Utils.scaleSize(24),
    borderRadius: Utils.scaleSize(12),
    backgroundColor: Colors.white,
  },
  cross: { position: 'absolute', top: Utils.scaleSize(12), right: Utils.scaleSize(12) },
  id: {
    flexDirection: 'row',
    gap: Utils.scaleSize(10),
    minHeight: 44,
    paddingHorizontal: Utils.scaleSize(12),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 8,
  },
  idText: { flexShrink: 1 },
});
