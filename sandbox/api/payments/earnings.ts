import { Router } from 'express';

import type {
  BankAccountRecord,
  BuddyApplication,
  CallRewardEntry,
  DeliveryChargeEntry,
} from '@/model/records/earnings';

import type { Account, Town } from '../../town';
import {
  rewardAccountOf,
  rewardRules,
  type Owned,
  type StoredApplication,
} from '../../town/payments/earnings';
import type { TownEvent } from '../../town/watching/events';
import { handlersFor, originOf, Refusal, withoutOrigin } from '../handlers';
import { paged } from '../paging';
import { findShop } from '../shops/shops';

const REVIEW_MS = 60_000;

/** An accepted applicant is a buddy from the next sign-in on. */
export function reviewApplication(account: Account, application: StoredApplication) {
  if (/reject/i.test(application.description)) {
    application.status = 'Rejected';
    application.remark = 'Please tell us more about what you want to show.';
  } else {
    application.status = 'Approved';
    account.role = 'influencer';
  }
}

/** What a buddy earns with another minute on air. */
export function rewardStream({ earnings }: Town, host: Account, event: TownEvent) {
  const { currentSlotId = event._id, title, imageLink } = event;
  const now = new Date().toISOString();
  const today = earnings.streams
    .filter(
      ({ owner, eventEndTime }) => owner === host._id && eventEndTime?.startsWith(now.slice(0, 10)),
    )
    .reduce((sum, { amount = 0 }) => sum + amount, 0);
  if (host.role !== 'influencer' || today >= rewardRules.dailyLimit) return;
  let reward = earnings.streams.find(({ _id }) => _id === currentSlotId);
  if (!reward) {
    const eventId = { title, imageLink };
    reward = { _id: currentSlotId, owner: host._id, eventId, amount: 0, eventStartTime: now };
    earnings.streams.unshift(reward);
  }
  reward.amount = (reward.amount ?? 0) + rewardRules.perMinuteLive;
  reward.eventEndTime = now;
  rewardAccountOf(earnings, host._id).balance += rewardRules.perMinuteLive;
}

export function earningsApi(town: Town): Router {
  const { signedIn } = handlersFor(town);
  const { earnings } = town;
  const api = Router();

  const personOf = (id: string | undefined) => {
    const { name, photo } = town.accounts.find(({ _id }) => _id === id) ?? {};
    return { name, photo };
  };

  const ownPage = <Entry extends object>(
    entries: Owned<Entry>[],
    { _id }: Account,
    page: string | undefined,
  ) => {
    const own = entries.filter(({ owner }) => owner === _id);
    return paged(
      own.map(({ owner: _, ...entry }) => entry),
      page,
    );
  };

  const callRewardsOf = (shopId: string): CallRewardEntry[] =>
    [...town.calls, ...earnings.calls]
      .filter(({ vendorId, isReward }) => vendorId === shopId && isReward)
      .map(({ userId, agentId, ...call }) => ({
        ...call,
        userId: personOf(userId),
        agentId: personOf(agentId),
      }));

  const walletCharges = (): Owned<DeliveryChargeEntry>[] =>
    town.walletMovements
      .filter(({ paymentType }) => paymentType === 'deliverycharge')
      .map(({ _id, shopId, amount, createdAt, orderId }) => {
        const order = town.orders.find((one) => one._id === orderId);
        const userId = personOf(order?.userId?._id);
        return { _id, owner: shopId, amount, createdAt, orderId: order?.orderId, userId };
      });

  const withdraw = signedIn((account) => {
    const rewards = rewardAccountOf(earnings, account._id);
    const { balance, rewardBankDetails } = rewards;
    if (!rewardBankDetails) throw new Refusal('Please add bank details to proceed.', 422);
    if (!balance || balance < rewardRules.withdrawMinLimit) {
      throw new Refusal('Your balance is too low for a withdrawal.', 422);
    }
    earnings.withdrawals.unshift({
      _id: town.newId('withdrawal'),
      owner: account._id,
      status: 'PENDING',
      userId: { rewardBankDetails },
      amount: balance,
      updatedAt: new Date().toISOString(),
    });
    rewards.balance = 0;
    return { success: true, message: 'Your request has been created successfully.' };
  });

  const withdrawals = signedIn((account, { query }) => ({
    success: true,
    message: 'withdraw list has been getting successfully.',
    data: {
      ...ownPage(earnings.withdrawals, account, query.page),
      rewardPoints: rewardRules.perCall,
      callRewardDailyLimit: 20,
    },
  }));

  for (const service of ['/rewardTransaction', '/liverewardtransaction']) {
    api.get(`${service}/withdrawRequest`, withdraw);
    api.get(`${service}/withdrawHistory`, withdrawals);
  }

  api.get(
    '/rewardTransaction/list',
    signedIn((seller) => {
      const { storeName, storeLogo, mainCategory, storeAddress } = findShop(town, seller._id);
      const { balance: rPointBalance, ...rewards } = rewardAccountOf(earnings, seller._id);
      const { withdrawMinLimit } = rewardRules;
      const shop = { storeName, storeLogo, mainCategory, storeAddress };
      return {
        success: true,
        message: 'User has been updated successfully.',
        data: { ...shop, ...rewards, rPointBalance, withdrawMinLimit },
      };
    }),
  );

  api.get(
    '/liverewardtransaction/list',
    signedIn(({ _id, name, userName, photo }) => {
      const { balance: zavuPointBalance, ...rewards } = rewardAccountOf(earnings, _id);
      const { withdrawMinLimit, dailyLimit: zavuWithdrawDailyLimit } = rewardRules;
      const limits = { withdrawMinLimit, zavuWithdrawDailyLimit };
      return {
        success: true,
        message: 'User has been updated successfully.',
        data: { name, userName, photo, ...rewards, zavuPointBalance, ...limits },
      };
    }),
  );

  api.get(
    '/rewardTransaction/earnHistory',
    signedIn((_seller, { query }) => ({
      success: true,
      message: 'Earn history has been getting successfully.',
      data: paged(callRewardsOf(query.vendorId ?? ''), query.page),
    })),
  );

  api.get(
    '/liverewardtransaction/earnHistory',
    signedIn((buddy, { query }) => ({
      success: true,
      message: 'Earn history has been getting successfully.',
      data: ownPage(earnings.streams, buddy, query.page),
    })),
  );

  api.get(
    '/order/deliveryorderslist',
    signedIn((seller, { query }) => ({
      success: true,
      message: 'Orders delivery list has been getting successfully.',
      data: ownPage([...walletCharges(), ...earnings.charges], seller, query.page),
    })),
  );

  api.put(
    '/rewardTransaction/update',
    signedIn<BankAccountRecord>((account, request) => {
      const details = withoutOrigin(request.body, originOf(request));
      rewardAccountOf(earnings, account._id).rewardBankDetails = details;
      return { success: true, message: 'User has been updated successfully.' };
    }),
  );

  api
    .route('/influencer')
    .get(
      signedIn(({ _id }) => {
        const application = earnings.applications[_id];
        if (!application) throw new Refusal('No Request found for the user.', 404);
        return application;
      }),
    )
    .post(
      signedIn<BuddyApplication>((account, { body }) => {
        const earlier = earnings.applications[account._id];
        if (earlier && earlier.status !== 'Rejected') {
          return { success: true, message: 'Your request already in system.' };
        }
        const application: StoredApplication = { ...body, status: 'InReview' };
        earnings.applications[account._id] = application;
        setTimeout(() => reviewApplication(account, application), REVIEW_MS).unref();
        return { success: true, message: 'Your request has been received.' };
      }),
    );

  return api;
}
