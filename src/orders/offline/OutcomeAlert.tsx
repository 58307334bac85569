/*
 * Builds the one alert that ends an attempt to place an order. The exported component turns its
 * props into alert content through alertOf, then adds what the cases share: visibility, the single
 * button and the cross. It holds no state, so the parent closes the alert by clearing both the
 * outcome and the missing balance.
 */
import { StyleSheet } from 'react-native';

import { AppConstants } from '@/model/constants';
import { CustomAlert, type CustomAlertProps } from '@/ui/alerts';
import { Images } from '@/ui/assets';

import { COURIER_LIMITS } from '../rules';
import { EXISTING_ORDER, existingOrderAlert } from './existingOrder';
import { OrderLinkOffer } from './orderLinkOffer';
import type { Attempt } from './placeOrder';

interface OutcomeAlertProps {
  outcome: Attempt | undefined;
  /** What the seller's wallet lacks for the courier. It goes before the outcome. */
  missingBalance: string;
  isWhatsAppChecked: boolean;
  onWhatsAppPress: () => void;
  onOpenExisting: () => void;
  onPress: () => void;
  onCross: () => void;
}

function alertOf(props: OutcomeAlertProps): CustomAlertProps {
  // The default `{}` matters because this runs on renders without an outcome too. Status is then
  // undefined and the last case supplies the content, which stays hidden as the alert isn't
  // visible.
  const { outcome: { status, message } = {}, missingBalance } = props;
  if (missingBalance) {
    return {
      storeComponent: Images.ErrorImageIcon,
      title: 'BALANCE INSUFFICIENT',
      description: missingBalance,
      singleBtnTxt: 'TOP UP WALLET',
      btnWidth: '60%',
    };
  }
  switch (status) {
    case AppConstants.SUCCESS:
      return {
        storeComponent: Images.SuccessIcon,
        title: 'Order created successfully',
        description: message,
        extraComponent: true,
        extraFeild: (
          <OrderLinkOffer
            isWhatsAppChecked={props.isWhatsAppChecked}
            onPress={props.onWhatsAppPress}
          />
        ),
      };
    // An attempt that got no answer arrives here with an empty message. The courier's limits then
    // stand in for it, aligned to the left; a message of the servers keeps the usual alignment.
    case AppConstants.ERROR:
      return {
        storeComponent: Images.ErrorImageIcon,
        title: 'Error',
        description: message || COURIER_LIMITS,
        descriptionStyle: !message && styles.limits,
        // The cross would open a list from which the seller may not have come.
        onBack: props.onPress,
      };
    // Takes whatever is neither success nor error, so a new status needs its own case above or it
    // will be shown as an existing order.
    default:
      return { title: EXISTING_ORDER, ...existingOrderAlert(props.onOpenExisting) };
  }
}

/** What became of the order, or why there can be none. */
export const OutcomeAlert = (props: OutcomeAlertProps) => (
  <CustomAlert
    {...alertOf(props)}
    isModalVisible={Boolean(props.outcome || props.missingBalance)}
    isOutcome={props.outcome?.isOutcome}
    storeAlert
    isShowSingleBtn
    onPressSingleClose={props.onPress}
    isCrossCloseBtn
    handdleCrossCloseBtn={props.onCross}
  />
);

const styles = StyleSheet.create({ limits: { textAlign: 'left' } });
