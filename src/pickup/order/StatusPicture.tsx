/*
 * Turns the step and the cancelled state of an order into a badge or a picture.
 */
import { Image, StyleSheet } from 'react-native';

import type { OrderRecord } from '@/model/records/orders';
import { isCancelled } from '@/orders/vocabulary';
import { CANCELLED } from '@/orders/parts/badges';
import { OrderBadge } from '@/orders/parts/OrderBadge';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';

interface StatusPictureProps {
  order: Partial<OrderRecord>;
  /** The last step reached, counted from 0; -1 for none. */
  step: number;
}

/** How far an order is, at a glance. */
export function StatusPicture({ order, step }: StatusPictureProps) {
  // This comes before the test for cancellation, so an order at step 3 shows DONE! even if
  // isCancelled holds for it too.
  if (step === 3) return <OrderBadge color={Colors.green} label="DONE!" />;
  if (isCancelled(order)) return <OrderBadge {...CANCELLED} />;
  // Steps -1 and 0 show the timer, steps 1 and 2 the bike.
  return (
    <Image
      source={step < 1 ? Images.OrderDetailTimer : Images.OrderDetailBike}
      resizeMode="contain"
      style={styles.animation}
    />
  );
}

const styles = StyleSheet.create({
  animation: { width: Utils.scaleSize(70), height: Utils.scaleSize(70) },
});
