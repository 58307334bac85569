import { person, type Account } from './accounts';

/** Sellers with their shops. */
export const createShops = (): Account[] => [
  person('asha', 'vendor', '5100000001', {
    name: 'Asha Devrukar',
    storeName: 'Asha Sweets',
    mainCategory: 'Sweets & Snacks',
  }),
];
