/*
 * Plays calls between two devices while something else wants the screen: an update alert, or the
 * field for a one-time code. In both cases the server's reply that would bring it up is held until
 * the two are talking and delivered then, so that the interruption surely falls into the call. It
 * has to stay hidden until one side hangs up and show itself after that.
 */
import {
  answer,
  ASHA,
  end,
  expectQuiet,
  expectTalk,
  startCall,
  talk,
  test,
} from '../helpers/devices';
import { deliver, expect, press } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';

for (const isHardUpdate of ['false', 'true'] as const) {
  const kind = isHardUpdate === 'true' ? 'a forced' : 'an optional';
  test(`${kind} update waits until a call is over`, async ({
    device,
    sandbox: { town, traffic },
  }) => {
    const buyer = await device(town.buyer, ASHA);
    await expect(buyer.getByText('REVIEWS')).toBeVisible();
    // The buyer's page is already up, so the new settings are meant for the shop, which opens
    // next.
    Object.assign(town.settings, { androidVersion: '1.0.3', isHardUpdate });
    // The seller's first page asks for them as well.
    const settings = [traffic.hold('/settings'), traffic.hold('/settings')];
    const shop = await device(town.seller);
    await expect.poll(() => [...town.sessions.values()].at(-1)?.deviceToken).toBeTruthy();
    const alert = shop.getByText(town.settings.message!);
    await talk(buyer, shop);
    for (const reply of settings) await deliver(shop, reply);
    await expectTalk(buyer, shop);
    await expect(alert).toBeHidden();
    await end(buyer).click();
    await expect(alert).toBeVisible();

    await startCall(buyer);
    await expect(buyer.getByText('Calling...')).toBeVisible();
    // A forced update keeps the shop blocked: the buyer hears it ring, but no answer button
    // appears there. An optional one lets the second call through, and NO still puts it away
    // afterwards.
    if (isHardUpdate === 'true') {
      await expect(answer(shop)).toHaveCount(0);
      return;
    }
    await answer(shop).click();
    await expectTalk(buyer, shop);
    await end(shop).click();
    await press(shop, 'NO');
    await expectQuiet(shop, buyer);
    await expect(alert).toBeHidden();
  });
}

test('a code that is sent during a call is asked for once that is over', async ({
  shop,
  buyer,
  sandbox: { traffic },
}) => {
  const code = shop.getByLabel('One-time code');
  await openRoute(shop, 'DrawerBecomeBuddy');
  await press(shop, 'APPLY NOW');
  await shop.getByLabel('Mobile Number').fill('5000009999');
  await shop.getByLabel('Instagram link').fill('https://tovi.example/asha');
  await shop.getByLabel('Why you want to be a tovi buddy').fill('I sing');
  // Held before the form is sent, or the reply could open the field for the code before the call
  // has begun.
  const sending = traffic.hold('/request-otp-v2');
  await press(shop, 'APPLY NOW');
  await talk(buyer, shop);
  await deliver(shop, sending);
  await expect(code).toBeHidden();
  await end(shop).click();
  await expect(code).toBeVisible();
});
