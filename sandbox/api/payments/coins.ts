import { Router } from 'express';

import type { Town } from '../../town';
import { coinWallet, collectCoins, earnCoins } from '../../town/payments/coins';
import { handlersFor } from '../handlers';
import { paged } from '../paging';

export function coinsApi(town: Town): Router {
  const { signedIn } = handlersFor(town);
  const api = Router();

  api
    .route('/wallet')
    .get(signedIn((account) => ({ success: true, data: coinWallet(account) })))
    .post(
      signedIn<{ activity: string }>((account, { body }) => {
        earnCoins(account, body.activity);
        return { success: true, data: coinWallet(account) };
      }),
    )
    .put(
      signedIn((account, { query }) => {
        collectCoins(town, account, query.activity);
        return { success: true, data: coinWallet(account) };
      }),
    );

  api.get(
    '/wallet/users-coin-balance',
    signedIn((account) => ({ success: true, data: account.coins.balance })),
  );

  api.post(
    '/wallet/coin-wallet-history',
    signedIn<{ page: number; limit: number }>(({ _id }, { body }) => ({
      success: true,
      data: paged(town.coinHistories[_id] ?? [], body.page, body.limit),
    })),
  );

  return api;
}
