/*
 * Disturbs the requests, the connection or the session behind a call, and checks that neither side
 * is left ringing or alone. Faults are set on the sandbox's traffic before the step whose request
 * they should meet, and a held request is let go later with deliver. Time limits are passed by
 * moving a page's clock.
 */
import { faults } from '../../sandbox/traffic';
import {
  answer,
  end,
  expectQuiet,
  expectTalk,
  ring,
  startCall,
  talk,
  test,
} from '../helpers/devices';
import { deliver, expect, press } from '../helpers/fixtures';

const CALL = 'POST /calls/call';

test.describe('while the request of a call is on its way', () => {
  for (const [fault, name] of [
    [{ acts: true }, 'is answered late'],
    [{}, 'arrives late'],
  ] as const) {
    test(`closing the call ends it, though the request ${name}`, async ({
      shop,
      buyer,
      sandbox,
    }) => {
      const call = sandbox.traffic.hold(CALL, fault);
      await startCall(buyer);
      await expect.poll(() => sandbox.traffic.to(CALL)).toHaveLength(1);
      // With acts the server has already handled the request, so the shop rings and can answer
      // while the buyer still waits for the reply. Without it the shop knows nothing of the call
      // yet.
      if ('acts' in fault) await answer(shop).click();
      await press(buyer, 'Close');
      await expectQuiet(buyer, shop);
      await deliver(buyer, call);
      await expectQuiet(buyer, shop);
      expect(sandbox.town.calls.every(({ callStatus }) => callStatus)).toBe(true);
    });
  }
});

test('a call whose reply is lost rings no more, and nobody sits alone', async ({
  shop,
  buyer,
  sandbox: { traffic },
}) => {
  traffic.next(CALL, faults.replyLost);
  traffic.next(CALL, faults.refused);
  await startCall(buyer);
  await expect(buyer.getByText(/Something Went Wrong/)).toBeVisible();
  await expectQuiet(buyer, shop);
});

test('an answer, the address and the end of a call get through, though each is lost at first', async ({
  shop,
  buyer,
  sandbox: { traffic },
}) => {
  await ring(buyer, shop);
  traffic.next(CALL, faults.refused);
  await answer(shop).click();
  await expectTalk(buyer, shop);

  await press(shop, 'ORDER');
  await press(buyer, 'CHOOSE ADDRESS');
  traffic.next(CALL, faults.errorPage);
  await buyer.getByText('Flat 4, Neem House').click();
  await expect(shop.getByPlaceholder('Price')).toBeVisible();

  traffic.next(CALL, faults.refused);
  await end(buyer).click();
  await expectQuiet(buyer, shop);
});

test('a shop that loads its page anew while it rings can still answer', async ({ shop, buyer }) => {
  await ring(buyer, shop);
  await shop.reload();
  await answer(shop).click();
  await expectTalk(buyer, shop);
});

test('hanging up is heard by the shop once the connection is back', async ({ shop, buyer }) => {
  await talk(buyer, shop);
  await buyer.context().setOffline(true);
  await expect(buyer.getByText('No Connection').last()).toBeVisible();
  // The session test below awaits a heartbeat after the same 13 s; here they must not bring up the
  // dialog during a call.
  await buyer.clock.fastForward(13_000);
  await expect(buyer.getByText('No internet connection.')).toHaveCount(0);
  await end(buyer).click();
  await press(buyer, 'Got it!');
  await buyer.context().setOffline(false);
  await expectQuiet(buyer, shop);
});

test('the screen says that the other side has left', async ({ shop, buyer }) => {
  await talk(buyer, shop);
  // Offline first, so that the closing page can't tell the shop of the end itself.
  await buyer.context().setOffline(true);
  await buyer.close();
  await expect(shop.getByText('The other side has left')).toBeVisible();
});

test('a session that is over ends no call, and signs out after it', async ({
  shop,
  buyer,
  sandbox: { town, traffic },
}) => {
  await talk(buyer, shop);
  // Deleting from a Map while looping over it is allowed. The buyer's sessions stay, so the shop
  // alone is signed out.
  for (const [token, { account }] of town.sessions) {
    if (account === town.seller) town.sessions.delete(token);
  }
  await shop.clock.fastForward(13_000);
  await expect.poll(() => traffic.to('heartbeat').length).toBeGreaterThan(0);
  // The same 5 s pass twice: during the call they must change nothing, and after it the shop is
  // back at the sign-in form.
  await shop.clock.fastForward(5000);
  await expectTalk(buyer, shop);
  await end(buyer).click();
  await expectQuiet(buyer, shop);
  await shop.clock.fastForward(5000);
  await expect(shop.getByPlaceholder('Enter Mobile No')).toBeVisible();
});
