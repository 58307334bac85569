/*
 * Goes through the lists of blocked users and of followers, searches them and changes them from
 * the result. What the lists show is compared with the sandbox's own records of who is blocked and
 * who is followed.
 */
import { closeAlert, expect, press, test } from './fixtures';
import { openRoute } from './openRoute';
import { signInBefore } from './storedAccount';

test('a user finds somebody among the blocked, and ends it once it is not refused', async ({
  page,
  sandbox,
}) => {
  const { blocked, buyer } = sandbox.town;
  blocked.meera = ['tara', 'dev', 'farida'];
  await signInBefore(page, sandbox, buyer);
  await page.goto('/');
  await openRoute(page, 'BlockedUserList');
  await expect(page.getByText('Dev Kesaria')).toBeVisible();
  await page.getByPlaceholder('Search Users...').fill('tara');
  await expect(page.getByText('Dev Kesaria')).toBeHidden();

  // The first attempt is refused and has to leave the user in the list, so that the second tap
  // finds the button again.
  sandbox.traffic.next('DELETE /', { status: 409, body: { message: 'Not now.' } });
  await press(page, 'UNBLOCK');
  await closeAlert(page, 'Not now.');
  await press(page, 'UNBLOCK');
  // The search for somebody else had hidden this user. Once the unblocked one is gone, the rest of
  // the list shows again.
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
  // The wheel scrolls what is under the pointer, so the pointer is moved onto the list first.
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 3000);
  await expect(page.getByText('Charu Panchgani')).toBeAttached();

  // Part of a surname in small letters is enough to tell two people with the same first name
  // apart.
  await page.getByPlaceholder('Search Followers').fill('ishaan tir');
  await expect(page.getByText('Ishaan Tirthan')).toBeVisible();
  await expect(page.getByText('Ishaan Bellary')).toBeHidden();
  await press(page, 'Follow');
  await expect(page.getByRole('button', { name: 'Following', exact: true })).toBeVisible();
  // Polled, because the button may change before the server has recorded it.
  await expect.poll(() => follows.meera).toContain('ishaan_tirthan');

  await page.getByRole('tab', { name: 'FOLLOWING' }).click();
  await expect(page.getByText('Asha Devrukar')).toBeVisible();
});
