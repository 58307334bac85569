/*
 * Runs chooseRoutes through a table of situations, once as Android and once as iOS, and compares
 * both answers in a single assertion. The helpers build a full Situation from the few fields that
 * matter to a case.
 */
import { Platform } from 'react-native';

import type { LoginRecord } from '@/model/records/accounts';

import { chooseRoutes, type RouteChoice, type Situation } from './chooseRoutes';

// Pins the running version, so that 3.1.2 in a case means this version and 3.1.3 another one.
jest.mock('@/platform/device/appVersion', () => ({ appVersion: '3.1.2' }));

/**
 * The extra fields are spread last, so a case can override each default.
 */
const signedIn = (user_data: LoginRecord, more: Partial<Situation> = {}): Situation => ({
  user_data,
  user_logged_in_from_apple: false,
  isLogin: true,
  isLoginSkipped: false,
  isLoading: false,
  is_device_internet_connected: true,
  ...more,
});
/**
 * An empty record, since nobody is signed in.
 */
const nobody = (more: Partial<Situation>) => signedIn({}, { isLogin: false, ...more });

/**
 * Holds the four fields that lacksProfile asks for. With one of them empty, a buyer on Android
 * would get 'buyerProfile'.
 */
const known = { name: 'Meera', userName: 'meera', phone: '+915000000001', mobile: '5000000001' };
const vendor = signedIn({ role: 'vendor' });
/**
 * Names no iosVersion. On iOS, undefined is compared with 3.1.2, so the same record means no
 * maintenance there.
 */
const maintenance = (androidVersion: string) => ({ maintenanceFlag: true, androidVersion });

/**
 * Title, situation, answer on Android, and the answer on iOS where it differs.
 */
const cases: [string, Situation, RouteChoice, RouteChoice?][] = [
  ['an offline device', { ...vendor, is_device_internet_connected: false }, 'offline'],
  ['a start', { ...vendor, isLoading: true }, 'loading'],
  ['maintenance', { ...vendor, extra_data: maintenance('3.1.2') }, 'maintenance', 'postLogin'],
  [
    'maintenance that is asked about again',
    { ...vendor, isLoading: true, extra_data: maintenance('3.1.2') },
    'maintenance',
    'loading',
  ],
  ['maintenance of another version', { ...vendor, extra_data: maintenance('3.1.3') }, 'postLogin'],
  ['nobody', nobody({}), 'preLogin'],
  ['a guest', nobody({ isLoginSkipped: true }), 'postLogin'],
  ['a new seller', signedIn({ role: 'semivendor' }), 'sellerProfile'],
  [
    'a seller who signs up later',
    signedIn({ role: 'semivendor', isProfileSkip: true }),
    'postLogin',
  ],
  ['an old shop without a profile', vendor, 'postLogin'],
  ['a new buyer', signedIn({ role: 'user' }), 'buyerProfile'],
  ['a buyer whose data are known', signedIn({ role: 'user', ...known }), 'postLogin'],
  [
    'a buddy who skipped the profile',
    signedIn({ role: 'influencer', isProfileSkip: true }),
    'buyerProfile',
    'postLogin',
  ],
  [
    'a buyer from Apple',
    signedIn({ role: 'user' }, { user_logged_in_from_apple: true }),
    'buyerProfile',
    'postLogin',
  ],
];

it.each(cases)('%s', (_who, situation, onAndroid, onIos = onAndroid) => {
  const choiceOn = (os: 'android' | 'ios') => {
    // Works because chooseRoutes reads Platform.OS at each call, not once when its module loads.
    jest.replaceProperty(Platform, 'OS', os);
    return chooseRoutes(situation);
  };
  expect([choiceOn('android'), choiceOn('ios')]).toEqual([onAndroid, onIos]);
  jest.restoreAllMocks();
});
