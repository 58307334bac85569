import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, textSize } from '@/ui/assets';
import { circle, WRow, WText, WView } from '@/ui/widgets';

interface OrderStatusBarProps {
  /** The last step reached, counted from 0; -1 for none. */
  index?: number;
  isBuyer?: boolean;
  /** Shows the steps of a pick-up; `isCustomer` then takes the place of `isBuyer`. */
  userPickUp?: boolean;
  isCustomer?: boolean;
}

const labels = {
  customer: ['Pick Up\nInitiated', 'Couier\nAssigned', 'Order\nPicked Up', 'Order\nDelivered'],
  pickUpShop: ['Order\nReceived', 'Pick Up\nInitiated', 'Order\nPicked Up', 'Order\nDelivered'],
  buyer: ['Receive\nOrder', 'Make\nPayment', 'Order\nPicked Up', 'Order\nCompleted'],
  shop: ['Create\nOrder', 'Receive\nPayment', 'Dispatch\nOrder', 'Order\nCompleted'],
};

const colorOf = (isReached: boolean) => (isReached ? Colors.green : Colors.light_color);

/** How far an order has come, in four steps. */
export const OrderStatusBar = memo(function OrderStatusBar({
  index = 0,
  isBuyer = false,
  userPickUp = false,
  isCustomer = false,
}: OrderStatusBarProps) {
  const viewer = userPickUp ? (isCustomer ? 'customer' : 'pickUpShop') : isBuyer ? 'buyer' : 'shop';
  const steps = labels[viewer];
  const progress = [`Step ${index + 1} of ${steps.length}`, steps[index]?.replace('\n', ' ')];

  /** Half of the line between two steps; nothing stands before the first and after the last. */
  const halfLine = (isReached: boolean, isOuter: boolean) => (
    <WView
      flex
      backgroundColor={isOuter ? Colors.transparent : colorOf(isReached)}
      style={styles.line}
    />
  );

  return (
    <WRow accessible role="group" accessibilityLabel={progress.filter(Boolean).join(': ')}>
      {steps.map((label, step) => {
        const isReached = step <= index;
        // The line that leaves the first step is half green from the start.
        const isLeft = step < index || (step === 0 && isReached);
        return (
          <WView key={label} flex>
            <WRow dial={5}>
              {halfLine(isReached, step === 0)}
              <WView dial={5} style={[styles.ring, { borderColor: colorOf(isReached) }]}>
                <WView
                  backgroundColor={isReached ? Colors.primary : Colors.light_color}
                  style={styles.dot}
                />
              </WView>
              {halfLine(isLeft, step === steps.length - 1)}
            </WRow>
            <WText
              type="label"
              center
              lines={0}
              // Larger, a word would break in two.
              maxFontSizeMultiplier={1}
              fontSize={textSize(14)}
              color={Colors.primary}
            >
              {label}
            </WText>
          </WView>
        );
      })}
    </WRow>
  );
});

const styles = StyleSheet.create({
  line: { height: Utils.scaleSize(3) },
  ring: { ...circle(20), borderWidth: 3 },
  dot: circle(8),
});
