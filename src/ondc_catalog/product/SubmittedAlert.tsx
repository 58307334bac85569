/*
 * Confirms a submission and offers two ways on, leaving visibility and both actions to its parent.
 */
import { CustomAlert } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';

interface SubmittedAlertProps {
  visible: boolean;
  /**
   * Hangs on the alert's proceed button.
   */
  onInventory: () => void;
  /**
   * Hangs on the discard button, which here discards nothing but leads to the next product; hence
   * its primary colour.
   */
  onNext: () => void;
}

/** Tells that a product waits for its approval, and leads on. */
export const SubmittedAlert = ({ visible, onInventory, onNext }: SubmittedAlertProps) => (
  <CustomAlert
    isModalVisible={visible}
    storeAlert
    storeComponent={Images.SuccessTickIcon}
    title="Catalog Submitted Successfully!"
    description="Your catalog will go live after quality checks are done. It usually takes around 10-12 hours."
    proceedText="Go to Inventory"
    onPressProceed={onInventory}
    discardTxt="Upload Catalogs"
    DiscardBtnBackgroundColor={Colors.primary}
    OnPressDiscard={onNext}
  />
);
