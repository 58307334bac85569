/*
 * Plays one agent account from signing in by mobile number and code, through an in-app call and an
 * order, to signing out. Two pages act in turn: the test's own belongs to the agent, the other to
 * a buyer who opens the store's page and dials. The order is checked on the screen and then in the
 * town, where it stands under account-gopal although the agent signed in as account-kusum.
 */
import { answer, end, test } from '../helpers/devices';
import { expect, press } from '../helpers/fixtures';

test('an agent signs in, takes a call for the shop and an order in it, and signs out', async ({
  device,
  page: agent,
  sandbox: { town },
}) => {
  const { mobile } = town.accounts.find(({ _id }) => _id === 'account-kusum')!;
  await agent.goto('/');
  await agent.getByText('SELLER', { exact: true }).click();
  await agent.getByPlaceholder('Enter Mobile No').fill(mobile!);
  await press(agent, 'LOGIN AS SELLER');
  await agent.getByLabel('One-time code').fill('123456');
  await press(agent, 'VERIFY');
  await expect(agent.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await press(agent, 'My shop');
  await expect(agent.getByText('Books & Stationery')).toBeVisible();
  await press(agent, 'Back');

  const buyer = await device(town.buyer, '/stores?id=account-gopal');
  await press(buyer, 'Call +91 5100000002');
  await buyer.getByText('IN APP CALL').click();
  await press(buyer, 'Call Kusum Ranikhet');
  await answer(agent).click();
  await expect(buyer.getByText('CHOOSE ADDRESS')).toBeVisible();
  await buyer.clock.fastForward(2000);
  await press(buyer, 'CHOOSE ADDRESS');
  await buyer.getByText('Flat 4, Neem House').click();

  await press(agent, 'ORDER');
  await agent.getByPlaceholder('Enter Product Name').fill('Atlas');
  await agent.getByPlaceholder('Price').fill('250');
  await press(agent, 'Select weight');
  await agent.getByText('2 kg', { exact: true }).click();
  await press(agent, 'Place Order');
  await press(agent, 'YES');
  await press(buyer, 'YES');
  await expect(agent.getByText('Order placed successfully.')).toBeVisible();
  // The message on the agent's screen is awaited first, because this look at the town is taken
  // once and not retried. Orders without an orderRoomId are passed over.
  expect(town.orders.find(({ orderRoomId }) => orderRoomId)).toMatchObject({
    orderAmount: 250,
    vendorId: { _id: 'account-gopal' },
  });
  await press(agent, 'Ok');
  await end(agent).click();

  await press(agent, 'Menu');
  await press(agent, 'LOGOUT');
  await agent.getByRole('dialog').getByRole('button', { name: 'LOGOUT' }).click();
  await expect(agent.getByPlaceholder('Enter Mobile No')).toBeVisible();
});
