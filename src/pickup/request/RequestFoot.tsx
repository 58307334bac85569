/*
 * Draws the foot of the request page: the main button and, above it, a spinner while the delivery
 * cost is being estimated or a line saying why there is no cost. The loading flag comes from the
 * order slice, the address and the estimate from the form, and the label and callbacks from the
 * page. Spinner and line exclude each other.
 */
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { isKnown } from '@/location/regions';
import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { userPickUpOrderSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Strings } from '@/ui/assets';
import { MainButton, WRow, WSpinner, WText, WTouchable } from '@/ui/widgets';

import { pickUpForm } from './pickUpForm';

const connector = connect((state: RootState) => {
  const { address, estimate } = pickUpForm.read(state);
  // Without a zipcode hasNoPrice is false, so the button stays enabled and the page can ask for
  // the missing address when it is pressed. The estimate is an object, so a delivery that costs
  // nothing still counts as having a price.
  return {
    isEstimating: Boolean(
      userPickUpOrderSlice.read(state)[AppConstants.USER_PICK_UP_ORDER_DELIVERY_ESTIMATE_LOADING],
    ),
    hasNoPrice: Boolean(address.zipcode) && !estimate,
    isOnMap: isKnown(address.region),
  };
});

interface RequestFootProps extends ConnectedProps<typeof connector> {
  label: string;
  isLoading: boolean;
  onPress: () => void;
  /** Asks for the delivery cost again. */
  onEstimate: () => void;
}

/** The way on, once the delivery cost is known. */
export const RequestFoot = connector(function RequestFoot(props: RequestFootProps) {
  // Trying again is offered only when the address has a known region; otherwise the line just says
  // that it is not on the map. The line is also held back while an order is being sent, when
  // isLoading is set.
  const { label, isLoading, isEstimating, hasNoPrice, isOnMap } = props;
  return (
    <>
      {isEstimating && (
        <WRow dial={5} style={styles.line}>
          <WSpinner color={Colors.primary} />
          <WText type="label">Estimating Delivery Cost....</WText>
        </WRow>
      )}
      {hasNoPrice && !isEstimating && !isLoading && (
        <WRow dial={5} style={styles.line}>
          <WText type="label" lines={2} style={styles.text}>
            {isOnMap ? 'No delivery cost for this address.' : 'This address is not on the map.'}
          </WText>
          {isOnMap && (
            <WTouchable onPress={props.onEstimate}>
              <WText type="name" color={Colors.primary}>
                {Strings.try_again}
              </WText>
            </WTouchable>
          )}
        </WRow>
      )}
      <MainButton
        label={label}
        color={Colors.green}
        isLoading={isLoading}
        disabled={isEstimating || hasNoPrice}
        onPress={props.onPress}
      />
    </>
  );
});

const styles = StyleSheet.create({
  line: { gap: Utils.scaleSize(10), minHeight: 24 },
  text: { flexShrink: 1 },
});
