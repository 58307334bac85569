/*
 * Draws the buttons at the foot of an order for the kind it is given: a review, a contact button
 * with a question above it, or cancelling beside contacting the customer. It decides nothing about
 * the order itself; footOf in the caller picks the kind.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images, Strings } from '@/ui/assets';
import { MainButton, SideButton, WRow, WText, WView } from '@/ui/widgets';

import type { Foot } from './orderRules';

interface OrderFootProps {
  kind: Foot;
  /** Whom the contact button reaches. */
  isCustomer: boolean;
  /**
   * Reaches whichever side isCustomer names, whereas onContactCustomer is for the customer alone.
   */
  onContact: () => void;
  onContactCustomer: () => void;
  onReview: () => void;
  onCancel: () => void;
  isCancelling: boolean;
  /** The courier has been asked for. */
  isPickupButtonDisable: boolean;
}

/**
 * Shared by two kinds of foot, so that the label for the customer is the same in both.
 */
const contactLabel = (isCustomer: boolean) =>
  isCustomer ? Strings.contact_customer : Strings.contact_seller;

/** What can be done with an order as it stands. */
export function OrderFoot({ kind, isCancelling, isPickupButtonDisable, ...props }: OrderFootProps) {
  if (kind === 'review') {
    return (
      <MainButton label={Strings.submit_review} color={Colors.green} onPress={props.onReview} />
    );
  }
  if (kind === 'contact') {
    return (
      <>
        <WRow dial={5} style={styles.question}>
          {Images.AddAgentDescriptionIcon}
          <WText type="body">{Strings.facing_issue_with_order}</WText>
        </WRow>
        <MainButton
          label={contactLabel(props.isCustomer)}
          icon={Images.PhoneWhite}
          onPress={props.onContact}
        />
      </>
    );
  }
  // Every kind other than the two above ends here, so a new Foot needs its own branch before this
  // point. Cancelling is blocked while a cancellation runs and also once the courier has been
  // asked for, but the customer can still be reached.
  return (
    <WRow style={styles.buttons}>
      <WView flex>
        <SideButton
          label={isCancelling ? 'Loading...' : 'CANCEL'}
          color={Colors.red}
          disabled={isCancelling || isPickupButtonDisable}
          onPress={props.onCancel}
        />
      </WView>
      <WView flex={2}>
        <SideButton label={contactLabel(true)} onPress={props.onContactCustomer} />
      </WView>
    </WRow>
  );
}

const styles = StyleSheet.create({
  question: { gap: Utils.scaleSize(6) },
  buttons: { gap: Utils.scaleSize(10) },
});
