/*
 * Renders the two dialogs around confirming an offline order: the question about courier charges,
 * and the alert that reports how an attempt went. Nothing is stored here; the parent decides
 * through props when each dialog is visible and what its buttons do. The courier's price is split
 * into what the wallet covers and what must be paid now, while alertOf turns the attempt into the
 * alert's title, text and extra parts.
 */
import { AppConstants } from '@/model/constants';
import type { Amount } from '@/model/records/money';
import { EXISTING_ORDER, existingOrderAlert } from '@/orders/offline/existingOrder';
import { OrderLinkOffer } from '@/orders/offline/orderLinkOffer';
import type { Attempt } from '@/orders/offline/placeOrder';
import { courierPayment, rupees } from '@/orders/rules';
import { CustomAlert, type CustomAlertProps } from '@/ui/alerts';
import { Images } from '@/ui/assets';

import { ExtraChargesAlert } from '../ExtraChargesAlert';

interface ConfirmAlertsProps {
  isAskedForCharges: boolean;
  /** What the courier takes. */
  charge: Amount | undefined;
  isCreating: boolean;
  onConfirm: () => void;
  onCancel: () => void;
  outcome: Attempt | undefined;
  isWhatsAppChecked: boolean;
  onWhatsAppPress: () => void;
  onPress: () => void;
}

function alertOf(props: ConfirmAlertsProps): CustomAlertProps {
  // The empty default matters because this runs on each render, also without an outcome. The
  // status is then undefined and the default branch is taken, but nobody sees it, as the alert is
  // visible only with an outcome.
  const { outcome: { status, message } = {} } = props;
  switch (status) {
    case AppConstants.SUCCESS:
      return {
        storeAlert: true,
        storeComponent: Images.PackageBlueIcon,
        title: 'Order Placed Successfully.',
        extraComponent: true,
        extraFeild: (
          <OrderLinkOffer
            isWhatsAppChecked={props.isWhatsAppChecked}
            onPress={props.onWhatsAppPress}
          />
        ),
      };
    case AppConstants.ERROR:
      return { title: 'error', description: message };
    default:
      // A status that is neither success nor error means an order exists already. The spread
      // stands last, so its fields win over the two above it.
      return {
        storeAlert: true,
        description: EXISTING_ORDER,
        ...existingOrderAlert(props.onPress),
      };
  }
}

/** What the seller is asked and told before the order goes out. */
export function ConfirmAlerts(props: ConfirmAlertsProps) {
  const { isCreating } = props;
  const charge = rupees(props.charge);
  // With a charge of 80 of which 30 is due now, the lines read 50, 30 and 80; the first two add up
  // to the third.
  const dueNow = courierPayment(charge);
  return (
    <>
      <ExtraChargesAlert
        isModalVisible={props.isAskedForCharges}
        picture={Images.UserPickUpOrderAlreayExistsIcon}
        charges={[
          { label: 'To be deducted from wallet', amount: charge - dueNow },
          {
            label: 'To be paid now through payment gateway',
            amount: dueNow,
            isDue: true,
          },
          { label: 'Total shipping charges', amount: charge },
        ]}
        proceedText={isCreating ? 'PLEASE WAIT...' : 'CONFIRM'}
        onPressProceed={props.onConfirm}
        OnPressDiscard={props.onCancel}
      />
      <CustomAlert
        {...alertOf(props)}
        isModalVisible={Boolean(props.outcome)}
        isOutcome={props.outcome?.isOutcome}
        isShowSingleBtn
        onPressSingleClose={props.onPress}
      />
    </>
  );
}
