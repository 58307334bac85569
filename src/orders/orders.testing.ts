import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { updateUserUIConstraints } from '@/state/slices';
import { createToviStore } from '@/state/store';

type Endpoint = keyof typeof ApiService;

/** Lets an endpoint, of the mocked ones, give these replies one after another. */
export function answer(name: Endpoint, ...replies: object[]): jest.Mock {
  const mock = (ApiService[name] as unknown as jest.Mock).mockReset();
  replies.forEach((reply) => mock.mockResolvedValueOnce(reply));
  return mock;
}

/** The store of a seller who is signed in. */
export function sellerStore() {
  const store = createToviStore();
  store.dispatch(
    updateUserUIConstraints({
      [AppConstants.USER_DATA]: { _id: 'kusum', token: 'T', agentVendor: 'gopal', mobile: '51' },
    }),
  );
  return store;
}

export const HOME = {
  address_line1: '',
  address_line2: 'Lotus Avenue',
  city: 'Sundarpur',
  state: 'X',
};

export const rows = (...prices: string[]) =>
  prices.map((price, index) => ({ index, product_description: `Sweet ${index}`, price }));
