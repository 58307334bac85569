/*
 * Puts calls through between buyers and shops and checks sound and picture, the choice of whom to
 * call, ringing, busy and unanswered calls, and the lists of past calls. The tests drive two or
 * more pages at once and end with expectQuiet where no call should be left. Time limits are passed
 * by moving a page's clock, while the lost connection is waited out in real time. Changes to the
 * browser itself are made before the call that should meet them.
 */
import type { WebSocketRoute } from '@playwright/test';

import {
  answer,
  ASHA,
  end,
  expectMoving,
  expectQuiet,
  expectTalk,
  picture,
  ring,
  startCall,
  talk,
  test,
} from '../helpers/devices';
import { closeAlert, deliver, expect, press } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';

test('a buyer and a shop see and hear each other, and either can hang up', async ({
  shop,
  buyer,
}) => {
  await talk(buyer, shop);
  // A call starts with sound alone; the camera stays closed until someone turns it on.
  expect(await buyer.evaluate(() => window.openDevices())).toEqual(['audio']);

  await press(buyer, 'Turn camera on');
  await press(shop, 'Turn camera on');
  await expectMoving(shop, 'Meera Talvadi');
  await expectMoving(buyer, 'Asha Sweets');
  await press(shop, 'Flip camera');
  await expectMoving(buyer, 'Asha Sweets');
  await press(buyer, 'Turn camera off');
  await expect(picture(shop, 'Meera Talvadi')).toHaveCount(0);
  await press(buyer, 'Mute');
  // Muting has to release the microphone, not just silence it: with the camera off too, no device
  // stays open.
  await expect.poll(() => buyer.evaluate(() => window.openDevices())).toEqual([]);
  await end(shop).click();
  await expectQuiet(shop, buyer);

  await talk(buyer, shop);
  await end(buyer).click();
  await expectQuiet(shop, buyer);
});

test('an open alert makes room for a call, and comes back after it', async ({ shop, buyer }) => {
  const alert = shop.getByRole('alertdialog', { name: 'No UPI App is available' });
  await openRoute(shop, 'SellerDetails', { vendorId: 'account-gopal' });
  await shop.getByRole('button', { name: /^Pay / }).click();
  await expect(alert).toBeVisible();
  await talk(buyer, shop);
  await expect(alert).toBeHidden();
  await end(shop).click();
  await expectQuiet(shop, buyer);
  // The press waits for the button, so it passes only if the alert has come back after the call.
  await press(shop, 'OK');
  await expect(alert).toBeHidden();
});

test('the buttons of a call stay in view on phones held sideways', async ({ shop, buyer }) => {
  for (const page of [shop, buyer]) await page.setViewportSize({ width: 640, height: 270 });
  await ring(buyer, shop);
  // A ratio of 1 asks for the whole button, so one that is cut off at the edge fails.
  await expect(answer(shop)).toBeInViewport({ ratio: 1 });
  await expect(end(buyer)).toBeInViewport({ ratio: 1 });
  await answer(shop).click();
  await expectTalk(buyer, shop);
  await expect(end(shop)).toBeInViewport({ ratio: 1 });
  await expect(shop.getByRole('button', { name: 'ORDER', exact: true })).toBeInViewport({
    ratio: 1,
  });
});

test('a shop that has refused its camera answers without a warning, and hears of it when it wants one', async ({
  shop,
  buyer,
}) => {
  // An init script runs before the page's own code at the next load, hence the reload after it.
  // The original query is kept, bound to its object, and still answers for other permissions than
  // the camera.
  await shop.addInitScript(() => {
    const query = navigator.permissions.query.bind(navigator.permissions);
    navigator.permissions.query = (asked) =>
      String(asked.name) === 'camera'
        ? Promise.resolve({ state: 'denied' } as PermissionStatus)
        : query(asked);
  });
  await shop.reload();
  await talk(buyer, shop);
  const warning = shop.getByText('Camera permission is required to access the video call feature.');
  await expect(warning).toBeHidden();
  await expect(shop.getByRole('button', { name: 'Mute', exact: true })).toBeVisible();
  await press(shop, 'Turn camera on');
  await expect(warning).toBeVisible();
  await press(shop, 'Open Settings');
  await press(shop, 'OK');
  await end(shop).click();
  await expectQuiet(shop, buyer);
});

test('a buyer whose device has no microphone hears of it', async ({ buyer }) => {
  // These replacements live in the loaded page, and a reload would drop them. The permission reads
  // as not yet decided, so the lack of a microphone shows itself when the page asks for the device
  // and gets a NotFoundError.
  await buyer.evaluate(() => {
    navigator.permissions.query = async () => ({ state: 'prompt' }) as PermissionStatus;
    navigator.mediaDevices.getUserMedia = async () => {
      throw new DOMException('', 'NotFoundError');
    };
  });
  await startCall(buyer);
  await closeAlert(buyer, 'This device has no microphone');
});

test('a buyer chooses whom of a shop to call, and can think better of it', async ({
  device,
  sandbox: { town, traffic },
}) => {
  const { seller } = town;
  // A second account tied to the seller by agentVendor makes the buyer's page ask whom to call. It
  // is in the town before the buyer dials.
  const ravi = { ...seller, _id: 'ravi', name: 'Ravi', role: 'agent', agentVendor: seller._id };
  town.accounts.push(ravi as typeof seller);
  const shop = await device(seller);
  const buyer = await device(town.buyer, ASHA);
  const choose = async () => {
    await startCall(buyer);
    await press(buyer, `Call ${seller.name}`);
  };
  // The shop already rings while the reply is held, so the buyer closes a call that the page has
  // no answer about yet. The late reply must not disturb the next call.
  const call = traffic.hold('POST /calls/call');
  await choose();
  await expect(answer(shop)).toBeVisible();
  await press(buyer, 'Close');
  await expectQuiet(buyer, shop);
  await deliver(buyer, call);

  await choose();
  await answer(shop).click();
  await expectTalk(buyer, shop);
});

test('a shop is not called any more once its page has closed', async ({
  buyer,
  shop,
  sandbox: { traffic },
}) => {
  // The answer about whom to call is held until the buyer has left the shop's page. When it comes,
  // it must not start a call.
  const asking = traffic.hold('/getActiveAgentList');
  await startCall(buyer);
  await openRoute(buyer, 'Shop');
  await deliver(buyer, asking);
  await expectQuiet(buyer, shop);
  expect(traffic.to('POST /calls/call')).toEqual([]);
});

test('each page asks whom of its own shop to call', async ({ device, sandbox: { town } }) => {
  const { seller } = town;
  town.accounts.push({ ...seller, _id: 'ravi', name: 'Ravi', agentVendor: seller._id });
  const buyer = await device(town.buyer);
  const ravi = buyer.getByRole('button', { name: 'Call Ravi' });
  const kusum = buyer.getByRole('button', { name: 'Call Kusum Ranikhet' });
  const open = async (vendorId: string, number: string) => {
    await openRoute(buyer, 'SellerDetails', { vendorId });
    await buyer.getByRole('button', { name: number }).first().click();
    await buyer.getByText('IN APP CALL').click();
  };
  await open(seller._id, '+91 5100000001');
  await expect(ravi).toBeVisible();
  await open('account-gopal', '+91 5100000002');
  await expect(kusum).toBeVisible();
  await expect(ravi).toBeHidden();
  // The number isn't pressed this time: the page of the first shop still shows its choice, with
  // Ravi and without the other shop's Kusum.
  await openRoute(buyer, 'SellerDetails', { vendorId: seller._id });
  await expect(ravi).toBeVisible();
  await expect(kusum).toBeHidden();
});

test('a call that nobody answers ends after 30 s, and the next one connects at once', async ({
  shop,
  buyer,
}) => {
  await ring(buyer, shop);
  await buyer.clock.fastForward(30_000);
  await expect(buyer.getByText('Seller Not Responding To In-App Call.')).toBeVisible();
  await expectQuiet(shop, buyer);

  await press(buyer, 'Close');
  await talk(buyer, shop);
  await press(shop, 'Turn camera on');
  await expectMoving(buyer, 'Asha Sweets');
});

test('a shop that is in a call is busy for others, who see so for 5 s', async ({
  shop,
  buyer,
  device,
  sandbox: { town },
}) => {
  // A third account, neither the buyer nor the shop that are talking.
  const other = await device(
    town.accounts.find(({ userId }) => userId === 'dev')!,
    ASHA,
  );
  await talk(buyer, shop);

  await startCall(other);
  const busy = other.getByText('User is busy with someone else, please try again later.');
  await expect(busy).toBeVisible();
  await expect(end(other)).toBeDisabled();
  await other.clock.fastForward(5000);
  await expect(busy).toBeHidden();
  await expectQuiet(other);
  await expectTalk(buyer, shop);
});

test('of two phones of a shop that answer together, one gets the call', async ({
  buyer,
  device,
  sandbox: { town, traffic },
}) => {
  const phones = [await device(town.seller), await device(town.seller)];
  // The buyer's one does so, too.
  await expect.poll(() => traffic.to('/user/updateDeviceToken').length).toBe(3);
  await startCall(buyer);
  for (const phone of phones) await expect(answer(phone)).toBeVisible();
  // A click would wait until the button stands still, and one phone may stop ringing before.
  await Promise.all(phones.map((phone) => answer(phone).dispatchEvent('click')));
  await expectTalk(buyer);
  // A phone in the call shows one end button and the other none. Sorted, the counts are [0, 1]
  // whoever wins; unsorted, the place of the 1 tells which phone has to hang up.
  const ends = () => Promise.all(phones.map((phone) => end(phone).count()));
  await expect.poll(async () => (await ends()).sort()).toEqual([0, 1]);
  await end(phones[(await ends()).indexOf(1)]!).click();
  await expectQuiet(buyer, ...phones);
});

test('a shop declines by keyboard, and a buyer hangs up at once; both are in the lists', async ({
  shop,
  buyer,
  sandbox: { town },
}) => {
  // Empties the town's own array in place, so that the lists at the end hold just the two calls of
  // this test.
  town.calls.length = 0;
  await startCall(buyer);
  await expect(answer(shop)).toBeVisible();
  for (const key of ['Escape', 'Tab', 'Enter']) await shop.keyboard.press(key);
  await expectQuiet(shop, buyer);

  await ring(buyer, shop);
  await end(buyer).click();
  await expectQuiet(buyer);
  await buyer.clock.fastForward(2000);
  await expect(answer(shop)).toHaveCount(0);

  await openRoute(buyer, 'DrawerCallHistory');
  // Neither call was answered, so both have no duration. Of the two, one stands among the shop's
  // missed calls and none among the received ones.
  await expect(buyer.getByText('Duration: 00:00')).toHaveCount(2);
  await openRoute(shop, 'DrawerCallLogs');
  await expect(shop.getByText('YOU HAVE NOT RECEIVED ANY CALLS YET')).toBeVisible();
  await shop.getByRole('tab', { name: 'MISSED CALLS' }).click();
  await expect(shop.getByText('Meera Talvadi')).toHaveCount(1);
});

test("answering opens the shop's closed app, and closing it again ends the call", async ({
  device,
  sandbox: { origins, town },
}) => {
  const closed = await device(town.seller);
  // The shop's device has to be registered before its page closes, as the call must reach it
  // without an open page.
  await expect.poll(() => [...town.sessions.values()][0]?.deviceToken).toBeTruthy();
  await closed.close();
  const buyer = await device(town.buyer, ASHA);
  await startCall(buyer);
  await expect(buyer.getByText('Calling...')).toBeVisible();

  // Same context, so the new page is still signed in. The handler set on it never responds, which
  // leaves that file loading for good while the call is answered.
  const shop = await closed.context().newPage();
  // A call doesn't wait for the page that a link opens.
  await shop.route(/OtherUserProfile-/, () => undefined);
  await shop.goto(`${origins[0]}/users?id=dev`);
  await answer(shop).click();
  await expectTalk(buyer, shop);
  await shop.close();
  await expectQuiet(buyer);
});

test('a call outlives a connection that is lost for five seconds', async ({ shop, buyer }) => {
  // Keeps both ends of each connection, the page's and the server's, so that the cut closes the
  // two.
  const sockets: WebSocketRoute[] = [];
  let isCut = false;
  const lose = (socket: WebSocketRoute) => socket.close({ code: 3000 });
  await buyer.routeWebSocket(/./, (socket) => {
    if (isCut) void lose(socket);
    else sockets.push(socket, socket.connectToServer());
  });
  // Makes the page open its sockets through the route.
  await buyer.reload();
  await talk(buyer, shop);
  await press(shop, 'Turn camera on');
  await expectMoving(buyer, 'Asha Sweets');

  // A heartbeat may fall into the cut.
  const offline = buyer.getByRole('alertdialog', { name: 'No internet connection.' });
  await buyer.addLocatorHandler(offline, () => press(buyer, 'Got it!'));
  // Set before the sockets are closed, since the page may try again at once and such a socket must
  // be closed as well. After the wait it is cleared before the page goes online, so the first new
  // attempt gets through.
  isCut = true;
  await buyer.context().setOffline(true);
  await Promise.all(sockets.map(lose));
  // The shop changes something during the cut. The buyer can learn of it only once the connection
  // is back, which the vanished picture proves.
  await press(shop, 'Turn camera off');
  await buyer.waitForTimeout(5000);
  isCut = false;
  await buyer.context().setOffline(false);

  await expect(picture(buyer, 'Asha Sweets')).toHaveCount(0);
  await press(buyer, 'Turn camera on');
  await expectMoving(shop, 'Meera Talvadi');
  await end(buyer).click();
  await expectQuiet(shop, buyer);
});
