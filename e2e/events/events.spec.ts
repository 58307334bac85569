/*
 * Goes through the events as a buyer, as a visitor by link and as a guest who isn't signed in.
 * Each test prepares the stored account before the first page loads, then mixes in single failures
 * by traffic.next() or late replies by traffic.hold(), and checks that the next try works. What
 * the servers keep in the end, such as reminders, leads and waiting coins, is read from the
 * sandbox's town.
 */
import { faults } from '../../sandbox/traffic';
import { closeAlert, deliver, expect, press, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore, skipSignInBefore } from '../helpers/storedAccount';

test('a buyer looks through the events, and is reminded of one', async ({ page, sandbox }) => {
  const { buyer, reminders } = sandbox.town;
  await signInBefore(page, sandbox, buyer);
  await page.goto('/');
  // Fails the first request for the live events, so that the list has to offer another try.
  sandbox.traffic.next('/events/zavu', { status: 500, body: {} });
  await openRoute(page, 'Riri');
  await press(page, 'TRY AGAIN');
  await page.getByText('GIFT BOXES FOR').click();
  await expect(page.getByPlaceholder('Type something')).toBeVisible();
  await press(page, 'Close');

  await page.getByRole('tab', { name: 'UPCOMING' }).click();
  await page.getByText('FIVE SILKS').click();
  // After this refusal the event is opened anew from the list before the second try.
  sandbox.traffic.next('/user/notifyMe', { status: 409, body: { message: 'Not now.' } });
  await press(page, 'NOTIFY ME');
  await closeAlert(page, 'Not now.');
  await page.getByText('FIVE SILKS').click();
  await press(page, 'NOTIFY ME');
  await expect(page.getByText('YOU WILL NOW RECEIVE NOTIFICATIONS')).toBeVisible();
  // NOTIFY ME was pressed twice, but the refused try must leave nothing behind.
  expect(reminders[buyer._id]).toEqual(['event-2']);

  await press(page, 'SHARE');
  await expect(page.getByText('/event?id=event-2')).toBeVisible();
  await press(page, 'Close');
  // Polled, because nothing on the page tells when the reward for sharing has been booked.
  await expect.poll(() => buyer.coins.waiting.eventShared).toBe(10);

  // The next event isn't one of which he will be reminded.
  await page.getByText('HOW WE MAKE').click();
  await expect(page.getByRole('button', { name: 'NOTIFY ME' })).toBeVisible();
});

test('in a low window, a long title leaves room for the reminder', async ({ page, sandbox }) => {
  const { buyer, events } = sandbox.town;
  // Nine times 28 characters make a title of 252, which must not push the button out of a window
  // that is only 360 pixels high.
  events.find(({ _id }) => _id === 'event-2')!.title = 'Five silks from five towns. '.repeat(9);
  await page.setViewportSize({ width: 740, height: 360 });
  await signInBefore(page, sandbox, buyer);
  await page.goto('/event?id=event-2');
  await expect(page.getByRole('button', { name: 'NOTIFY ME' })).toBeInViewport({ ratio: 1 });
});

test('a link leads to an event that is live, to come or gone', async ({ page, sandbox }) => {
  const { buyer, reminders } = sandbox.town;
  const events = page.getByRole('tab', { name: 'UPCOMING' });
  await signInBefore(page, sandbox, buyer);

  await page.goto('/event/?id=zavu-2');
  await expect(page.getByRole('button', { name: 'Host: Tara of Lake Colony' })).toBeVisible();
  // Waits for exactly one video, so a second player beside the first would fail.
  await expect.poll(() => page.locator('video').count()).toBe(1);

  // A notice of another event comes meanwhile.
  await openRoute(page, 'EventSinglePage', { id: 'zavu-1' });
  await expect(page.getByLabel('Host: Asha Devrukar')).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByRole('button', { name: 'Host: Tara of Lake Colony' })).toBeVisible();
  // The first Close went back to the event below. Now the one from the link is closed too, and as
  // it was the first page, the way out is the list of events.
  await press(page, 'Close');
  await expect(events).toBeVisible();

  // An error page in place of an answer, first for the event and then for the reminder. Neither
  // sends the buyer away: he stays where he is and can press the same button again.
  sandbox.traffic.next('/events/list/', faults.errorPage);
  await page.goto('/event?id=event-2');
  await closeAlert(page, 'Please try again');
  await press(page, 'TRY AGAIN');
  sandbox.traffic.next('/user/notifyMe', faults.errorPage);
  await press(page, 'NOTIFY ME');
  await closeAlert(page, 'Please try again');
  await press(page, 'NOTIFY ME');
  await press(page, 'GOT IT');
  await expect(events).toBeVisible();

  // A late answer opens nothing for who has left.
  const answer = sandbox.traffic.hold('/events/list/');
  await openRoute(page, 'EventSinglePage', { id: 'zavu-2' });
  await press(page, 'Back');
  await deliver(page, answer);
  await expect(events).toBeVisible();
  await expect(page.getByPlaceholder('Type something')).toHaveCount(0);

  // An id that no event has gets no offer of another try; the alert is followed by the list.
  await page.goto('/event?id=nowhere');
  await closeAlert(page, 'This event is not available any more.');
  await expect(events).toBeVisible();
  expect(reminders[buyer._id]).toEqual(['event-2']);
});

test('a viewer leaves his contact for the host', async ({ page, sandbox }) => {
  const { buyer, eventLeads } = sandbox.town;
  await signInBefore(page, sandbox, buyer);
  await page.goto('/');
  await openRoute(page, 'Riri');
  await page.getByText('GIFT BOXES FOR').click();
  await press(page, 'CONTACT ME');
  await press(page, 'SUBMIT');
  // One mark each for name, number and message. Filling in the name clears its own and leaves the
  // other two.
  await expect(page.getByText('*required')).toHaveCount(3);
  await page.getByPlaceholder('Full Name').fill('Meera');
  await expect(page.getByText('*required')).toHaveCount(2);

  // The chosen dial code is joined to the number when it is sent: +977 and 9800000001 arrive as
  // +9779800000001.
  await press(page, 'Dial code +91');
  await page.getByPlaceholder('Search Country').fill('nepal');
  await page.getByText('+977').click();
  await page.getByPlaceholder('Enter your mobile number').fill('9800000001');
  await page.getByPlaceholder('Message').fill('Forty boxes, please');
  sandbox.traffic.next('/eventLead', { status: 422, body: { message: 'Not now.' } });
  await press(page, 'SUBMIT');
  await closeAlert(page, 'Not now.');
  // Nothing is typed again, so the form must have kept its values after the refusal. The double
  // click may send only once, which the single lead below confirms.
  await page.getByRole('button', { name: 'SUBMIT' }).dblclick();
  await closeAlert(page, 'Your response was successfully submitted');

  await expect(page.getByText('Hello from Lake Colony!').last()).toBeVisible();
  expect(eventLeads).toEqual([
    {
      name: 'Meera',
      phone: '+9779800000001',
      message: 'Forty boxes, please',
      eventId: 'zavu-1',
      currentSlotId: 'slot-zavu-1',
    },
  ]);

  // The event can end meanwhile.
  await press(page, 'CONTACT ME');
  await page.getByPlaceholder('Full Name').fill('Meera');
  // The host's end comes while the form is open. The chat below it disappears, but what the viewer
  // has typed must not.
  sandbox.events.end(sandbox.town.events.find(({ _id }) => _id === 'zavu-1')!);
  await expect(page.getByPlaceholder('Type something')).toHaveCount(0);
  await expect(page.getByPlaceholder('Full Name')).toHaveValue('Meera');
});

test('a guest is asked to sign in for a live event', async ({ page }) => {
  await skipSignInBefore(page);
  await page.goto('/');
  await openRoute(page, 'Riri');
  // From the list, a guest gets to the page for signing in instead of the event.
  await page.getByText('GIFT BOXES FOR').click();
  await expect(page.getByText('Log In / Sign Up to your Tovi account')).toBeVisible();

  await page.goto('/');
  // Opened by its id, the same event asks for the login on the spot, and CANCEL leaves the guest
  // at the event.
  await openRoute(page, 'EventSinglePage', { id: 'zavu-1' });
  await expect(page.getByText('Please login to enjoy the features.')).toBeVisible();
  await press(page, 'CANCEL');
  await expect(page.getByPlaceholder('Type something')).toBeVisible();
});
