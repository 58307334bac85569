/*
 * Plays a payment that arrives while its payer is being asked about it, with the order request and
 * the system alert mocked.
 */
import { Alert } from 'react-native';

import type { OrderRecord } from '@/model/records/orders';
import { ApiService } from '@/services/api';
import { store } from '@/state/store';

import { followPayments, isHeldUp } from './earlierPayments';
import { paymentNotes } from './paymentNotes';

test('a payment that arrives while its payer is asked about it is told after that', async () => {
  const data = { _id: 'order-7', orderId: 'tovi_100007', orderStatus: 'drafted' } as OrderRecord;
  jest.spyOn(ApiService, 'singleOrderDetail').mockImplementation(async () => ({ data }));
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  await paymentNotes.write(data._id, { kind: 'User', payer: undefined, at: Date.now() });

  expect(await store.dispatch(isHeldUp('User', 'order'))).toBe(true);
  // The mocked request hands out this same object, so later reads see the order as paid.
  data.orderStatus = 'payment-completed';
  // `isHeldUp` has taken the payment up until its alert closes, so this pass skips it and no
  // second alert appears.
  await store.dispatch(followPayments());
  expect(alert).toHaveBeenCalledTimes(1);

  const [, question, [ok] = []] = alert.mock.lastCall!;
  expect(question).toMatch(/may still be under way/);
  const told = new Promise<string | undefined>((resolve) =>
    alert.mockImplementation((_title, text) => resolve(text)),
  );
  // Closing the question lets go of the payment and follows it again.
  ok!.onPress!();
  expect(await told).toBe('It was for order 100007.');
});
