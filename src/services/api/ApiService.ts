import { accountEndpoints } from './endpoints/accounts';

export const ApiService = {
  ...accountEndpoints,
};
