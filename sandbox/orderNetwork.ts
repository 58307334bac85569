/*
 * Looks once a second for a session of the seller and, a minute after first finding one, puts a
 * single new order at the front of the list and pushes a notice. `dueAt` holds the progress:
 * undefined before, a time while waiting, `Infinity` when done. Without `close` the interval would
 * keep the process running.
 */
import type { Push } from './push';
import type { Town } from './town';
import { both, ondcOrder } from './town/ondc/orders';

const MINUTE = 60_000;

/** Brings the town's seller an order of the ONDC network a minute after signing in. */
export class OrderNetwork {
  private readonly clock = setInterval(() => this.watch(), 1000);
  private dueAt: number | undefined;

  constructor(
    private readonly town: Town,
    private readonly push: Push,
  ) {}

  close(): void {
    clearInterval(this.clock);
  }

  private watch() {
    const sessions = [...this.town.sessions.values()];
    if (!sessions.some(({ account }) => account === this.town.seller)) return;
    // Set only once; a new time at each check would never be reached.
    this.dueAt ??= Date.now() + MINUTE;
    if (Date.now() < this.dueAt) return;
    // `Infinity` is not nullish, so `??=` keeps it and no later check gets past the comparison.
    this.dueAt = Infinity;
    this.bring();
  }

  private bring() {
    const { ondcOrders, seller } = this.town;
    const order = ondcOrder(ondcOrders.length + 1, Date.now(), both('Created'));
    ondcOrders.unshift(order);
    const title = 'New ONDC order';
    const body = `${order.customerName} has ordered for ₹${order.quote?.price?.value}.`;
    this.push(seller, { data: { type: 'ONDC_ORDER', id: order._id, title, body } });
  }
}
