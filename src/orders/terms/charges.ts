import type { DeliveryCost } from '@/model/records/orders';

/** The servers send both tables as one list. */
const LIGHT_ROWS = 50;

export const chargeTables = (charges: readonly DeliveryCost[]) => [
  { title: '0 TO 6 KGS', rows: charges.slice(0, LIGHT_ROWS) },
  { title: '6.01 TO 15 KGS', rows: charges.slice(LIGHT_ROWS) },
];

/** "1.01 to 2.5 km": each row begins where the one before has ended. The last one may have no end. */
export function distanceText({ minDistance = 0, maxDistance }: Partial<DeliveryCost>): string {
  const start = (minDistance / 1000 + 0.009).toFixed(2);
  return maxDistance ? `${start} to ${maxDistance / 1000} km` : `${start} km`;
}
