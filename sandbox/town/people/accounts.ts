import type { LoginRecord, UserRole } from '@/model/records/accounts';
import type { StoreRecord } from '@/model/records/shops';

import { noCoins, type Coins } from '../payments/coins';
import { picture } from '../pictures';

export const COUNTRY_CODE = '+91';

/** A person's account; a seller's is his shop's record too. */
export type Account = Omit<LoginRecord, 'token'> &
  Partial<StoreRecord> & {
    _id: string;
    userId: string;
    role: UserRole;
    phone: string;
    mainCategory?: string;
    coins: Coins;
    blockCreateEvent?: boolean;
  };

/** A complete account, but for what the details say. */
export function person(
  userName: string,
  role: UserRole,
  mobile: string,
  details: Partial<Account>,
): Account {
  return {
    _id: `account-${userName}`,
    userId: userName,
    userName,
    role,
    countryCode: COUNTRY_CODE,
    mobile,
    phone: COUNTRY_CODE + mobile,
    loginType: 'phone',
    isNew: false,
    isProfileComplete: true,
    isProfileSkip: false,
    isSMS: true,
    isWhatsApp: true,
    isEmail: false,
    coins: noCoins(),
    ...details,
  };
}

// No mobile number of India begins with a 5, so nobody is called by mistake.
export const buyers: Account[] = [
  person('meera', 'user', '5000000001', {
    name: 'Meera Talvadi',
    email: 'meera@tovi.example',
    photo: picture('woman-medium-dark'),
    gender: 'female',
    dob: '14/03/1994',
    coins: { balance: 2400, waiting: { follow: 3 }, earned: { signUp: 500, follow: 12 } },
  }),
  person('dev', 'user', '5000000002', {
    name: 'Dev Kesaria',
    email: 'dev@tovi.example',
    photo: picture('man-medium-dark'),
    gender: 'male',
  }),
  person('farida', 'user', '5000000003', {
    name: 'Farida Mirwani',
    photo: picture('woman-curly-hair-medium'),
    gender: 'female',
  }),
  person('tovi_jeet', 'user', '5000000004', { isProfileComplete: false }),
  person('tara', 'influencer', '5000000005', {
    name: 'Tara Nilgiri',
    email: 'tara@tovi.example',
    photo: picture('woman-artist-medium-dark'),
    gender: 'female',
  }),
  person('kabir', 'influencer', '5000000006', {
    name: 'Kabir Solanki',
    blockCreateEvent: true,
  }),
  // His number is that of his sign-in only: he has yet to prove one for deliveries.
  person('neel', 'user', '5000000007', {
    name: 'Neel Varkala',
    mobile: '',
    coins: { balance: 5000, waiting: { signUp: 500 }, earned: { signUp: 500 } },
  }),
];

const FIRST_NAMES = ['Ishaan', 'Revati', 'Tejas', 'Mrinal', 'Ojas', 'Charu'];
const LAST_NAMES = ['Bellary', 'Panchgani', 'Murshidi', 'Tirthan'];

/** People who only watch videos. */
export const fans: Account[] = LAST_NAMES.flatMap((lastName, row) =>
  FIRST_NAMES.map((firstName, column) =>
    person(
      `${firstName}_${lastName}`.toLowerCase(),
      'user',
      String(5_000_001_000 + row * FIRST_NAMES.length + column),
      { name: `${firstName} ${lastName}` },
    ),
  ),
);
