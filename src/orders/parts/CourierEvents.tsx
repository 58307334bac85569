import { useEffect, useState } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { webEngageEventsLog } from '@/analytics';
import type { OrderRecord } from '@/model/records/orders';

import { hasReached } from '../vocabulary';

const events = [
  ['courier_assigned', 'Courier assigned'],
  ['parcel_picked_up', 'Parcel picked up'],
  ['parcel_delivered', 'Parcel delivered'],
] as const;

const connector = connect(null, { webEngageEventsLog });

interface CourierEventsProps extends ConnectedProps<typeof connector> {
  order: Partial<OrderRecord>;
  /** Leaves out that a courier was found. */
  withoutSearch?: boolean;
}

/** Records each step of an order's delivery once, when its page first shows it. Draws nothing. */
function CourierEventsView({ order, withoutSearch, webEngageEventsLog: log }: CourierEventsProps) {
  const [logged] = useState(() => new Set<string>());
  useEffect(() => {
    for (const [step, event] of events) {
      const isLeftOut = withoutSearch && step === 'courier_assigned';
      if (isLeftOut || logged.has(event) || !hasReached(order, step)) continue;
      logged.add(event);
      log(event);
    }
  });
  return null;
}

export const CourierEvents = connector(CourierEventsView);
