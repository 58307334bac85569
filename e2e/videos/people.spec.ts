/*
 * Visits the pages of other people as a buyer, who follows, reports, blocks and unblocks them and
 * is reminded of their events. What the page shows, such as a button or a number of followers, is
 * set against the town's lists. Some tests change these lists directly or hold a reply, so that a
 * page is out of date or covered when something happens to it. Opening a route stands for a notice
 * that brings another page on top.
 */
import type { Page } from '@playwright/test';

import { faults } from '../../sandbox/traffic';
import { closeAlert, deliver, expect, goBack, press, scrollTo, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';
import { videosBy } from '../helpers/videosBy';

const person = (page: Page, name: string) => page.getByRole('heading', { name });
/**
 * The number is a part of the button's name, so finding the button already checks the count.
 */
const followers = (page: Page, count: number) =>
  page.getByRole('button', { name: `${count} Followers` });

test('a follow counts on the page of a person, and agrees with his video and his followers', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto(`/videos?id=${videosBy(sandbox, 'asha')[0]?.videoId}`);
  await press(page, 'Profile of Asha Devrukar');
  await expect(followers(page, 1)).toBeVisible();
  await press(page, 'FOLLOW');
  // The buyer is the second follower, so 1 has become 2, and the list behind the button has to
  // name him.
  await followers(page, 2).click();
  await expect(page.getByText('meera', { exact: true })).toBeVisible();
  await goBack(page);
  await expect(page.getByRole('button', { name: 'FOLLOWING', exact: true })).toBeVisible();

  // A notice brings another person's video, from which one comes back to where one was.
  await openRoute(page, 'SingleVideoScreen', { video_id: videosBy(sandbox, 'tara')[0]?.videoId });
  await press(page, 'Profile of Tara Nilgiri');
  await expect(followers(page, 25)).toBeVisible();
  // Two steps back, as two pages were put on top: the video and the profile of its maker.
  await goBack(page);
  await goBack(page);
  await expect(person(page, 'Asha Devrukar')).toBeVisible();
  await press(page, 'Back');
  // Nothing was pressed on this video. Its button has to show the follow that was made on the
  // profile.
  await expect(page.getByRole('button', { name: 'Followed' })).toBeVisible();
});

test('a viewer is reminded of an event that a person saved', async ({ page, sandbox }) => {
  const { buyer, events, reminders } = sandbox.town;
  await signInBefore(page, sandbox, buyer);
  await page.goto('/user/tara');
  sandbox.traffic.next('/user/notifyMe', faults.errorPage);
  // The saved events are asked for together with the profile, so their failure is announced before
  // the tab is opened. TRY AGAIN waits inside the tab.
  await closeAlert(page, 'Please try again');
  await page.getByRole('tab', { name: 'SAVED EVENTS' }).click();
  await press(page, 'TRY AGAIN');
  // Reminders are kept under the id of an account, as in account-tara, whereas follows and blocked
  // users are kept under the user id, as in tara.
  const saved = events.find(({ _id }) => reminders['account-tara']?.includes(_id));
  await page.getByText(saved?.title ?? '').click();
  await press(page, 'NOTIFY ME');
  await expect(page.getByText('You will get notification.')).toBeVisible();
  await press(page, 'GOT IT');
  expect(reminders[buyer._id]).toEqual([saved?._id]);
});

test('a viewer reports a person and blocks him, which leaves the page', async ({
  page,
  sandbox,
}) => {
  const { blocked } = sandbox.town;
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/user/tara');
  await press(page, 'Options');
  await page.getByRole('menuitem', { name: 'REPORT' }).click();
  // Sent without a reason at first, which the page has to stop by itself. The log holds a single
  // report afterwards, so this press made no request.
  await press(page, 'SUBMIT');
  await expect(page.getByText('Please specify the reason to proceed.')).toBeVisible();
  await page.getByRole('radio', { name: 'Scam or fraud' }).click();
  await press(page, 'SUBMIT');
  await closeAlert(page, 'Thanks for reporting, We will review and update soon.');
  const reports = sandbox.traffic.to('/events/flagEvent');
  expect(reports).toMatchObject([{ body: { eventId: 'account-tara', flagType: 'user' } }]);

  // Two replies are queued for one address and used in this order: the first press is refused, and
  // the second blocks the person but loses its reply. The loop takes the same way through the menu
  // for both, and its first check shows that the refusal left the profile open.
  sandbox.traffic.next('POST /api/v1/isblock', { status: 409, body: { message: 'Not now.' } });
  sandbox.traffic.next('POST /api/v1/isblock', faults.replyLost);
  for (const outcome of ['Not now.', 'User has been blocked successfully.']) {
    await expect(person(page, 'Tara Nilgiri')).toBeVisible();
    await press(page, 'Options');
    await page.getByRole('menuitem', { name: 'BLOCK' }).click();
    await press(page, 'YES');
    await closeAlert(page, outcome);
  }
  await expect(person(page, 'Tara Nilgiri')).toBeHidden();
  expect(blocked.meera).toEqual(['tara']);
});

test('a person who is gone leaves nothing to see, one who does not load can be tried again', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  sandbox.traffic.next('/accounts/detail/tara', faults.errorPage);
  await openRoute(page, 'OtherUserProfile', { user_id: 'tara' });
  await closeAlert(page, 'Please try again');
  await press(page, 'TRY AGAIN');
  await expect(person(page, 'Tara Nilgiri')).toBeVisible();

  // This page opens over the profile that has just loaded. Closing the alert has to take it away
  // again, which brings the person beneath back into view.
  await openRoute(page, 'OtherUserProfile', { user_id: 'nobody' });
  await closeAlert(page, "This user doesn't exist!!!");
  await expect(person(page, 'Tara Nilgiri')).toBeVisible();
});

test('a user finds somebody among the blocked, and ends it once it is not refused', async ({
  page,
  sandbox,
}) => {
  const { blocked, buyer } = sandbox.town;
  // Set before the app loads, so the list shows three people. The search leaves one of them, and
  // the other two have to be blocked still at the end.
  blocked.meera = ['tara', 'dev', 'farida'];
  await signInBefore(page, sandbox, buyer);
  await page.goto('/');
  await openRoute(page, 'BlockedUserList');
  await expect(page.getByText('Dev Kesaria')).toBeVisible();
  await page.getByPlaceholder('Search Users...').fill('tara');
  await expect(page.getByText('Dev Kesaria')).toBeHidden();

  sandbox.traffic.next('DELETE /', { status: 409, body: { message: 'Not now.' } });
  await press(page, 'UNBLOCK');
  await closeAlert(page, 'Not now.');
  sandbox.traffic.next('DELETE /', faults.replyLost);
  // Who presses again just as others come under the finger means the same person.
  await page.evaluate(async () => {
    // Both clicks run inside the page, because a round trip from the test could miss the moment.
    // The search leaves one button; the loop looks again at each frame until their number changes,
    // and then clicks whichever comes first. That second click must not unblock the next person.
    // The buttons are queried at every call, since the list is drawn anew.
    const buttons = () => document.querySelectorAll<HTMLElement>('[aria-label="UNBLOCK"]');
    buttons()[0]?.click();
    while (buttons().length === 1) await new Promise(requestAnimationFrame);
    buttons()[0]?.click();
  });
  await expect(page.getByText('Dev Kesaria')).toBeVisible();
  await expect(page.getByText('Tara Nilgiri')).toBeHidden();
  expect(blocked.meera).toEqual(['dev', 'farida']);
});

test('a user looks through the followers of somebody, and follows one of them', async ({
  page,
  sandbox,
}) => {
  const { buyer, follows } = sandbox.town;
  await signInBefore(page, sandbox, buyer);
  await page.goto('/');
  await openRoute(page, 'Follow', { userId: 'tara', screen: 'other_user_profile' });
  await expect(page.getByText('Ishaan Bellary')).toBeVisible();
  // Somebody far down has to be reachable by scrolling, not just the followers who are shown at
  // first.
  await scrollTo(page, page.getByText('Charu Panchgani'));

  // Two followers share a first name. With the beginning of the second name added, one of them
  // stays and the other has to go.
  await page.getByPlaceholder('Search Followers').fill('ishaan tir');
  await expect(page.getByText('Ishaan Tirthan')).toBeVisible();
  await expect(page.getByText('Ishaan Bellary')).toBeHidden();
  await press(page, 'Follow');
  await expect(page.getByRole('button', { name: 'Following', exact: true })).toBeVisible();
  // The button may change before the request has come to its end, so the town's list is polled.
  await expect.poll(() => follows.meera).toContain('ishaan_tirthan');

  await page.getByRole('tab', { name: 'FOLLOWING' }).click();
  await expect(page.getByText('Asha Devrukar')).toBeVisible();
});

test('a profile shows what there is of a person, whichever way his id is written', async ({
  page,
  sandbox,
}) => {
  const { town, traffic } = sandbox;
  await signInBefore(page, sandbox, town.buyer);
  await page.goto('/');
  // Written in capitals, the id has to lead to the same person, and the page shows it as it is
  // stored.
  await openRoute(page, 'OtherUserProfile', { user_id: 'TARA' });
  await expect(page.getByText('@tara')).toBeVisible();
  await press(page, 'Back');

  // A success without a person in it. The page stays open and shows NA for what it does not know,
  // where an error would bring an alert.
  traffic.next('/accounts/detail/dev', { body: { success: true } });
  await openRoute(page, 'OtherUserProfile', { user_id: 'dev' });
  await expect(page.getByText('NA', { exact: true }).first()).toBeVisible();
});

test('nobody can follow, block or report himself on the page that others see', async ({
  page,
  sandbox,
}) => {
  const { buyer } = sandbox.town;
  await signInBefore(page, sandbox, buyer);
  // In capitals here, too: the page has to recognise the buyer's own id however the address writes
  // it.
  await page.goto(`/user/${buyer.userId.toUpperCase()}`);
  // The heading is waited for first. No buttons are found on a page that is still loading either,
  // so the count of zero would prove nothing without it.
  await expect(person(page, 'Meera Talvadi')).toBeVisible();
  // The pattern is tied to both ends, so it finds Options, FOLLOW and FOLLOWING but not the button
  // that counts the followers.
  await expect(page.getByRole('button', { name: /^(Options|FOLLOW(ING)?)$/ })).toHaveCount(0);
});

test('whom one blocks is told on his own page, which a notice covers meanwhile', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await openRoute(page, 'OtherUserProfile', { user_id: 'tara' });
  await press(page, 'Options');
  await page.getByRole('menuitem', { name: 'BLOCK' }).click();
  // Held so that the next profile can cover this one before the blocking is answered.
  const blocking = sandbox.traffic.hold('POST /api/v1/isblock');
  await press(page, 'YES');
  await openRoute(page, 'OtherUserProfile', { user_id: 'asha' });
  await expect(person(page, 'Asha Devrukar')).toBeVisible();
  await deliver(page, blocking);
  // Shown here, the message would seem to be about the person on the screen. It waits until Back
  // uncovers the page it belongs to, and closing it there leads away from that page to the shops.
  await expect(page.getByText('User has been blocked successfully.')).toBeHidden();
  await press(page, 'Back');
  await closeAlert(page, 'User has been blocked successfully.');
  await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();
  await expect(person(page, 'Tara Nilgiri')).toBeHidden();
});

test('a follow from elsewhere shows on the next visit, and a press in a reload breaks nothing', async ({
  page,
  sandbox,
}) => {
  const { buyer, follows } = sandbox.town;
  const following = page.getByRole('button', { name: 'FOLLOWING', exact: true });
  await signInBefore(page, sandbox, buyer);
  await page.goto('/');
  await openRoute(page, 'OtherUserProfile', { user_id: 'asha' });
  await expect(page.getByRole('button', { name: 'FOLLOW', exact: true })).toBeVisible();
  await followers(page, 1).click();
  // Written straight into the town while the list of followers covers the profile, as if the
  // follow came from another device. The button can change on the way back if the profile is
  // loaded again.
  follows[buyer.userId] = ['asha'];
  await goBack(page);
  await expect(following).toBeVisible();

  await followers(page, 2).click();
  // Going back starts a reload, and holding it lets the press on FOLLOWING fall in the middle. The
  // count goes from 2 to 1 while the reload still waits. Once that is delivered, opening another
  // tab shows that the page still works.
  const reload = sandbox.traffic.hold('/accounts/detail/asha');
  await goBack(page);
  await following.click();
  await expect(followers(page, 1)).toBeVisible();
  await deliver(page, reload);
  await page.getByRole('tab', { name: 'SAVED EVENTS' }).click();
  await expect(page.getByText('No Saved Events')).toBeVisible();
});
