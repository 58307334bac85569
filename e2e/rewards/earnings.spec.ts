/*
 * Covers the earnings of a buddy: withdrawing the balance, keeping the bank account, and applying
 * to become one. The tests set balances in the sandbox, open the rewards page at the size of a
 * phone, and hold or spoil replies at the moment where money or bank details could be doubled,
 * lost or shown wrongly. Lists of requests are read through small functions, so that they are
 * counted afresh at each check.
 */
import type { Page } from '@playwright/test';

import { reviewApplication } from '../../sandbox/api/payments/earnings';
import type { Sandbox } from '../../sandbox/server';
import { faults, type HeldReply } from '../../sandbox/traffic';
import { closeAlert, deliver, expect, press, test } from '../helpers/fixtures';
import { choose, choosePicture } from '../helpers/formFields';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

test.use({ viewport: { width: 360, height: 740 } });

const accountOf = ({ town }: Sandbox, name: string) =>
  town.accounts.find(({ userId }) => userId === name)!;

async function openRewards(page: Page, sandbox: Sandbox, buddy: string) {
  await signInBefore(page, sandbox, accountOf(sandbox, buddy));
  await page.goto('/');
  await openRoute(page, 'DrawerBuddyRewards');
}

test('a buddy withdraws all of the balance, once', async ({ page, sandbox }) => {
  const { traffic, town } = sandbox;
  const requests = () => traffic.to('withdrawRequest');
  await openRewards(page, sandbox, 'tara');
  await expect(page.getByText('₹ 450')).toBeVisible();

  await press(page, 'WITHDRAW REQUEST');
  await expect(page.getByText('SEND WITHDRAWL REQUEST FOR ₹450?')).toBeVisible();
  await press(page, 'NO');
  await press(page, 'WITHDRAW REQUEST');
  await press(page, 'YES');
  // The balance is written with a space after the sign and the withdrawals without one, so ₹ 450
  // and ₹450 can be told apart.
  await expect(page.getByText('₹ 0')).toBeVisible();
  await expect(page.getByRole('button', { name: 'WITHDRAW REQUEST' })).toBeDisabled();
  // NO has sent nothing, and YES has sent one request.
  expect(requests()).toHaveLength(1);
  await page.getByRole('tab', { name: 'WITHDRAWS' }).click();
  await expect(page.getByText('₹450')).toBeVisible();

  // Whether a withdrawal was made although its reply is lost is read from the server.
  town.earnings.accounts['account-tara']!.balance = 300;
  // The balance was changed behind the app's back, so it has to be loaded again.
  await page.reload();
  await openRoute(page, 'DrawerBuddyRewards');
  traffic.next('withdrawRequest', faults.replyLost);
  await press(page, 'WITHDRAW REQUEST');
  await press(page, 'YES');
  await expect(page.getByText('₹ 300')).toBeVisible();
  // While the message is open the old balance is still there. Closing it leads to the balance from
  // the server, where the withdrawal did take place.
  await closeAlert(page, 'Please try again');
  await expect(page.getByText('₹ 0')).toBeVisible();
  await page.getByRole('tab', { name: 'WITHDRAWS' }).click();
  await expect(page.getByText('₹300')).toBeVisible();
  // One request from the first withdrawal and one from this one: the lost reply has not caused a
  // repetition.
  expect(requests()).toHaveLength(2);

  // The old balance never stands in for the new one.
  town.earnings.accounts['account-tara']!.balance = 200;
  await page.reload();
  await openRoute(page, 'DrawerBuddyRewards');
  await expect(page.getByText('₹ 200')).toBeVisible();
  // Queued when the page has already read its balance, so the failure meets the reading after the
  // withdrawal.
  traffic.next('/liverewardtransaction/list', { status: 500, body: { message: 'Not now.' } });
  await press(page, 'WITHDRAW REQUEST');
  await press(page, 'YES');
  await expect(page.getByText('Not now.')).toBeVisible();
  await expect(page.getByText('₹ 200')).toBeHidden();
  await closeAlert(page, 'Not now.');
  await expect(page.getByText('₹ 0')).toBeVisible();
});

test('a bank account is saved whole, also by who leaves its form, or not at all', async ({
  page,
  sandbox,
}) => {
  const { traffic, town } = sandbox;
  const saves = () => traffic.to('PUT /api/v1/rewardTransaction/update');
  const fill = async () => {
    await page.getByLabel("Account Holder's Name").fill('Kabir Solanki');
    await page.getByLabel('Account Number').fill('000777888999');
    await page.getByLabel('Bank Name').fill('Solanki Bank');
    await page.getByLabel('IFSC Code').fill('SOLA0000789');
    await choose(page, 'Proof Of Bank Details', 'Passbook cover');
    await choosePicture(page, 'Upload Passbook cover');
  };
  // An account with a balance but without bank details, which is what makes the request for a
  // withdrawal ask for them.
  town.earnings.accounts['account-kabir'] = { balance: 120 };
  await openRewards(page, sandbox, 'kabir');
  await press(page, 'WITHDRAW REQUEST');
  await closeAlert(page, 'Please add bank details to proceed.');
  await press(page, 'ADD');
  await press(page, 'SAVE');
  await expect(page.getByText('Required', { exact: true })).toHaveCount(4);

  // Leaves the form while the picture is held, so the rest of the saving happens without it. The
  // upload must be held before this is called.
  const saveAndLeave = async (upload: HeldReply) => {
    await press(page, 'SAVE');
    await press(page, 'Back');
    await deliver(page, upload);
  };
  const refusal = traffic.hold('/products/upload', { status: 422, body: { message: 'Too large' } });
  await fill();
  await saveAndLeave(refusal);
  await closeAlert(page, /^Bank details: /);
  // The picture was refused, so no bank details may have been sent without it.
  expect(saves()).toHaveLength(0);

  await press(page, 'ADD');
  await fill();
  traffic.next('rewardTransaction/update', { status: 422, body: { message: 'Unknown bank' } });
  await press(page, 'SAVE');
  await closeAlert(page, 'Unknown bank');
  traffic.next('GET /api/v1/liverewardtransaction/list', {
    status: 500,
    body: { message: 'Not now.' },
  });
  // The form has kept its entries after the refusal, so it is saved again without filling it in.
  await press(page, 'SAVE');
  await expect(page.getByText('Not now.')).toBeVisible();
  // What stood there before the change doesn't show again.
  await expect(page.getByText('Add your bank details to')).toBeHidden();
  await closeAlert(page, 'Not now.');
  await expect(page.getByText('000777888999')).toBeVisible();
  // The refused attempt and the accepted one. The failed reading of the list afterwards must not
  // lead to a third.
  expect(saves()).toHaveLength(2);
  // The whole body is compared, so a missing field fails too. The account number stays text, as a
  // number would lose its leading zeros.
  expect(saves()[1]?.body).toEqual({
    accountName: 'Kabir Solanki',
    accountNumber: '000777888999',
    accountIfscCode: 'SOLA0000789',
    accountBankName: 'Solanki Bank',
    accountCancleCheque: 'Passbook cover',
    accountCancleChequeUpload: expect.stringContaining('/files/uploads/'),
  });

  await press(page, 'UPDATE');
  await page.getByLabel('Account Number').fill('000777000111');
  const upload = traffic.hold('/products/upload');
  await choosePicture(page, 'Upload Passbook cover');
  await saveAndLeave(upload);
  // This time the picture is accepted after the form was left, and the change arrives all the
  // same.
  await expect(page.getByText('000777000111')).toBeVisible();
});

test('a corrected bank account outlasts the one whose picture is still on its way', async ({
  page,
  sandbox,
}) => {
  const { traffic, town } = sandbox;
  // A locator looks its element up at each use, so this one also serves the form that is opened
  // the second time.
  const number = page.getByLabel('Account Number');
  await openRewards(page, sandbox, 'tara');
  await press(page, 'UPDATE');
  await number.fill('000777000111');
  const upload = traffic.hold('/products/upload');
  await choosePicture(page, 'Upload Cancelled Cheque');
  await press(page, 'SAVE');
  await press(page, 'Back');
  await press(page, 'UPDATE');
  await number.fill('000777000222');
  await press(page, 'SAVE');
  await deliver(page, upload);
  await expect(page.getByText('000777000222')).toBeVisible();
  // Both updates must have arrived before the record is read. An earlier look could find the right
  // number and miss that the delayed one replaces it.
  await expect.poll(() => traffic.to('rewardTransaction/update')).toHaveLength(2);
  expect(town.earnings.accounts['account-tara']?.rewardBankDetails).toMatchObject({
    accountNumber: '000777000222',
  });
});

test('an application waits for the right code, and can be made anew after a refusal', async ({
  page,
  sandbox,
}) => {
  const { traffic, town } = sandbox;
  const { buyer } = town;
  const applications = () => traffic.to('POST /api/v1/influencer');
  await signInBefore(page, sandbox, buyer);
  await page.goto('/');
  await openRoute(page, 'DrawerBecomeBuddy');
  await press(page, 'APPLY NOW');
  await expect(page.getByLabel('Full Name')).toHaveValue('Meera Talvadi');
  await page.getByLabel('Mobile Number').fill('5000009999');
  await page.getByLabel('Instagram link').fill('tovi.example/meera');
  await page.getByLabel('Why you want to be a tovi buddy').fill('Please reject me');
  await press(page, 'APPLY NOW');
  await expect(page.getByText('Please enter a valid url')).toBeVisible();
  await page.getByLabel('Instagram link').fill('https://tovi.example/meera');
  await press(page, 'APPLY NOW');

  await page.getByLabel('One-time code').fill('654321');
  await press(page, 'VERIFY');
  await closeAlert(page, 'Please enter valid OTP.');
  // A wrong code must not let the application through to the server.
  expect(applications()).toHaveLength(0);
  await page.getByLabel('One-time code').fill('123456');
  // The application arrives but its reply is lost, and the user has to be thanked nevertheless.
  traffic.next('POST /api/v1/influencer', faults.replyLost);
  await press(page, 'VERIFY');
  await expect(page.getByText('THANKS FOR APPLYING AS A TOVI BUDDY')).toBeVisible();
  await press(page, 'OK');
  // The ten digits that were typed are sent with +91 in front, while the form shows them without
  // it again below.
  expect(applications()[0]?.body).toEqual({
    name: 'Meera Talvadi',
    phone: '+915000009999',
    socialMedia: { igLink: 'https://tovi.example/meera' },
    description: 'Please reject me',
  });

  await openRoute(page, 'ToviBuddy');
  await expect(page.getByText('In Review')).toBeVisible();
  await press(page, 'OK');
  // Decides the application directly in the sandbox, after the page has shown it as being in
  // review. The route is then opened again to read the decision.
  reviewApplication(buyer, town.earnings.applications[buyer._id]!);
  await openRoute(page, 'ToviBuddy');
  await press(page, 'ReApply');
  await expect(page.getByLabel('Mobile Number')).toHaveValue('5000009999');
  // Counted here instead of assuming one, because the lost reply may have led to a repeated
  // request. The new application must add exactly one.
  const before = applications().length;
  await page.getByLabel('Why you want to be a tovi buddy').fill('I sing');
  await press(page, 'APPLY NOW');
  await expect(page.getByText('THANKS FOR APPLYING AS A TOVI BUDDY')).toBeVisible();
  expect(applications()).toHaveLength(before + 1);
});
