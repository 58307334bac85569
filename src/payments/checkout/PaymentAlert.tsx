import { OrderLinkOffer } from '@/orders/offline/orderLinkOffer';

import { alertAfterCalls } from '@/state/alertAfterCalls';
import { CustomAlert, InvoiceAlert } from '@/ui/alerts';
import { Images, Strings } from '@/ui/assets';

import type { PaymentFlow } from './flows';

export interface PaymentOutcome {
  /**
   * "unfinished" is paid, but the server could not be told what to do; "late" is paid for an order
   * that is over.
   */
  status: 'paid' | 'failed' | 'unfinished' | 'late';
  message?: string;
}

const PLACED = 'ORDER PLACED SUCCESSFULLY';

/** For whoever has left the page by a tab, while another one covered it. */
export function tellAnywhere({ success }: PaymentFlow, { status, message }: PaymentOutcome): void {
  const isPaid = status === 'paid';
  alertAfterCalls({
    title: isPaid ? (success?.title ?? PLACED) : Strings.oops,
    message: isPaid ? success?.description : message,
  });
}

interface PaymentAlertProps {
  flow: PaymentFlow;
  outcome: PaymentOutcome;
  isVisible: boolean;
  /** Whether the seller sends the order's link to its buyer. */
  isWhatsAppChecked: boolean;
  onCheckWhatsApp: () => void;
  onClose: () => void;
  /** Leaves an unfinished order as it is. */
  onLeave: () => void;
}

/** Tells how a payment went. */
export function PaymentAlert({ flow, outcome, isVisible, onClose, ...props }: PaymentAlertProps) {
  const { status, message } = outcome;
  const common = {
    isModalVisible: isVisible,
    isShowSingleBtn: true,
    onPressSingleClose: onClose,
    description: message,
  };
  if (status !== 'paid' && status !== 'unfinished') {
    return (
      <CustomAlert
        {...common}
        storeAlert
        storeComponent={Images.ErrorImageIcon}
        title={Strings.oops}
      />
    );
  }
  if (status === 'unfinished') {
    return flow.isFollowedAgain ? (
      <CustomAlert
        {...common}
        storeAlert
        storeComponent={Images.ErrorImageIcon}
        title="error"
        isCrossCloseBtn
        handdleCrossCloseBtn={props.onLeave}
      />
    ) : (
      <InvoiceAlert {...common} isFailed singleBtnTxt="OK" />
    );
  }
  const { picture, title = PLACED, description, hasLink } = flow.success ?? {};
  return (
    <CustomAlert
      {...common}
      storeAlert
      storeComponent={picture}
      title={title}
      description={description}
      extraComponent={hasLink}
      extraFeild={
        <OrderLinkOffer
          isWhatsAppChecked={props.isWhatsAppChecked}
          onPress={props.onCheckWhatsApp}
        />
      }
    />
  );
}
