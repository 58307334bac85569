/*
 * Checks how the coin actions change the wallet in a real store while the API is mocked. Each test
 * queues replies on the mocks, dispatches an action and compares what the reward and home slices
 * then hold. Some tests hold a reply back by hand to make answers arrive out of order.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import {
  homeSlice,
  rewardSlice,
  updateRewardUIConstraints,
  updateUserUIConstraints,
} from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';

import {
  collectAllWalletData,
  collectByActivity,
  earnByActivity,
  getWalletData,
  readWalletAnew,
} from './CoinActions';

// Only the four endpoints used here exist. They return undefined unless a test queues a reply.
jest.mock('@/services/api', () => ({
  ApiService: {
    WalletApi: jest.fn(),
    CollectAllApi: jest.fn(),
    CollectByActivityApi: jest.fn(),
    EarnCoinApi: jest.fn(),
  },
}));

const list = [{ _id: 'videoView', totalAmount: 5 }];

let store: ToviStore;
/**
 * Gathers the wallet from two slices: the badge is kept in the home slice and has to agree with
 * the waiting coins in the reward slice.
 */
const wallet = () => {
  const reward = rewardSlice.read(store.getState());
  return {
    list: reward[AppConstants.REWARD_DATA],
    coins: reward[AppConstants.REWARD_TOTAL_COINS],
    waiting: reward[AppConstants.REWARD_COINS_TO_BE_REDEEMED],
    badge: homeSlice.read(store.getState())[AppConstants.REDEEM_COINS_COUNTS],
  };
};

beforeEach(() => {
  // A new store for each test keeps wallets apart. The account is needed as well, since
  // earnByActivity sends nothing for a guest.
  store = createToviStore();
  store.dispatch(
    updateUserUIConstraints({ [AppConstants.USER_DATA]: { _id: 'account-meera', token: 'T' } }),
  );
});

it.each([
  ['WalletApi', () => getWalletData()],
  ['CollectAllApi', collectAllWalletData],
  ['CollectByActivityApi', () => collectByActivity('videoView')],
  ['EarnCoinApi', () => earnByActivity('videoView', 'video-1')],
] as const)('%s brings the whole wallet, and a failure leaves it', async (name, operation) => {
  // The row's name picks the mock that its operation is expected to call, so the four actions
  // share one set of checks.
  const endpoint = ApiService[name] as jest.Mock;
  endpoint.mockResolvedValueOnce({ data: { list, totalAmount: 100, totalRedeemAvailable: 5 } });
  await store.dispatch(operation());
  const full = { list, coins: 100, waiting: 5, badge: 5 };
  expect(wallet()).toEqual(full);

  // A reply without a list counts as a failure: its totals of 7 must not replace the earlier 100
  // and 5.
  endpoint.mockResolvedValueOnce({ data: { totalAmount: 7, totalRedeemAvailable: 7 } });
  await store.dispatch(operation());
  expect(wallet()).toEqual(full);

  // An empty list is a valid wallet, unlike a missing one, and totals that are left out become 0.
  endpoint.mockResolvedValueOnce({ data: { list: [] } });
  await store.dispatch(operation());
  expect(wallet()).toEqual({ list: [], coins: 0, waiting: 0, badge: 0 });
});

it('keeps the newest wallet when an older one arrives late', async () => {
  // Assigned inside the promise below, which runs its function at once, so the test can choose
  // when the reply comes.
  let arrive!: (reply: object) => void;
  const collected = new Promise<object>((resolve) => (arrive = resolve));
  jest.mocked(ApiService.CollectByActivityApi).mockReturnValueOnce(collected);
  const late = store.dispatch(collectByActivity('videoView'));
  const all = { list: [], totalAmount: 8, totalRedeemAvailable: 0 };
  jest.mocked(ApiService.CollectAllApi).mockResolvedValueOnce({ data: all });
  // Starts second but finishes first, so its 8 coins are the newest wallet.
  await store.dispatch(collectAllWalletData());
  // The action that started first is answered last; its 5 coins must be dropped in both slices.
  arrive({ data: { list, totalAmount: 5, totalRedeemAvailable: 3 } });
  await late;
  expect(wallet()).toEqual({ list: [], coins: 8, waiting: 0, badge: 0 });
});

it('reads the wallet anew after a purchase, whatever was read before it', async () => {
  let arrive!: (reply: object) => void;
  const read = jest.mocked(ApiService.WalletApi);
  read.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  const earlier = store.dispatch(getWalletData());
  read.mockResolvedValueOnce({ data: { list: [], totalAmount: 3 } });
  // Has to send a request of its own. If it joined the pending read, this await would never end,
  // because that read is answered only on the next line.
  await store.dispatch(readWalletAnew());
  arrive({ data: { list, totalAmount: 503 } });
  // Waits for the older read too, so that its 503 coins would have had their chance to overwrite
  // the 3.
  await earlier;
  expect(wallet()).toMatchObject({ list: [], coins: 3 });
});

it('ends the sign of a pulled list, and shows no other sign beneath it', async () => {
  const { REWARD_REQUEST_LOADING, REWARD_REQUEST_PULL_TO_REFRESH } = AppConstants;
  store.dispatch(updateRewardUIConstraints({ [REWARD_REQUEST_PULL_TO_REFRESH]: true }));
  // The failure is a resolved Error, not a rejection, and the pull sign must end all the same.
  jest.mocked(ApiService.WalletApi).mockResolvedValueOnce(new Error());
  const ended = store.dispatch(getWalletData('redeem'));
  // Checked before awaiting, while the request is still under way, because that is when a second
  // sign could show.
  expect(rewardSlice.read(store.getState())[REWARD_REQUEST_LOADING]).toBe(false);
  await ended;
  expect(rewardSlice.read(store.getState())[REWARD_REQUEST_PULL_TO_REFRESH]).toBe(false);
});

it('reports for the account that is signed in, and nothing for a guest', async () => {
  // The reset clears the calls counted in the tests above, so the count at the end covers this
  // test alone.
  const earn = jest.mocked(ApiService.EarnCoinApi).mockReset();
  earn.mockResolvedValue({});
  await store.dispatch(earnByActivity('sharedVideo', 'video-1'));
  expect(earn).toHaveBeenCalledWith({
    token: 'T',
    activity: 'sharedVideo',
    activityId: 'video-1',
    userId: 'account-meera',
    isCredited: true,
  });
  // User data without an _id stands for a guest.
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: {} }));
  await store.dispatch(earnByActivity('sharedVideo', 'video-1'));
  // Still one call, so the second dispatch never reached the API.
  expect(earn).toHaveBeenCalledTimes(1);
});
