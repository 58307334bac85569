/*
 * Builds the accounts of those who sell: shop owners, one seller without shop details, and agents
 * who take calls. A row of `shops` holds what is special to a shop; `openShop` adds the phone,
 * address and open state, and `person` the fields common to accounts. At both steps the more
 * special values are spread last and win. Postcode and position are looked up by area, so shops of
 * one area agree on them.
 */
import { person, type Account } from '../people/accounts';
import { picture } from '../pictures';
import { areas, TOWN, type AreaName } from '../places';

/**
 * A row that lacks a name or an area doesn't compile, even where an account could do without.
 * `openShop` takes `area`, `street` and `logo` out of the row and turns them into the address and
 * the pictures.
 */
interface Shop extends Partial<Account> {
  userName: string;
  name: string;
  storeName: string;
  mainCategory: string;
  area: AreaName;
  street: string;
  /** What its logo shows. */
  logo: string;
}

/** The other shops have none. */
export const ASHA_FSSAI_LICENSE = '10012022000123';

/** Where a shop delivers: areas of one kind, with commas between them. */
export interface ServiceArea {
  reachType: string;
  reachValue: string;
}

/**
 * The states are words, and 'offline' is as truthy as 'online', so they have to be compared.
 */
const ONLINE = 'online';
const OFFLINE = 'offline';

/**
 * Shops that don't set their own `vendorPermissions` hold this same object, so a change within it
 * would reach them together.
 */
const VIDEO_CALLS = { toviDelivery: true, toviPayment: true, callType: 'video' } as const;
const PHONE_CALLS = { toviDelivery: true, toviPayment: true, callType: 'audio' } as const;

/** With this a shop takes calls and orders. */
export const opened: Partial<Account> = {
  storeStatus: ONLINE,
  callingStatus: ONLINE,
  vendorPermissions: VIDEO_CALLS,
  walletBalance: 500,
};

/**
 * The order counts: a row's index gives the shop its phone number and its number in the address,
 * so a new row belongs at the end. The last row sets a `role` of its own, which replaces the
 * 'vendor' that `openShop` passes to `person`.
 */
const shops: Shop[] = [
  {
    userName: 'asha',
    name: 'Asha Devrukar',
    storeName: 'Asha Sweets',
    mainCategory: 'Sweets & Snacks',
    area: 'Old Bazaar',
    street: 'Mint Lane',
    logo: 'candy',
    fssaiLicense: ASHA_FSSAI_LICENSE,
    storeOffer: '10% off on all boxes above 1 kg',
    description:
      'Milk sweets and savouries, made every morning in our own kitchen behind the shop. We pack gift boxes for weddings and festivals: call us and choose over video what goes into yours.',
    videoPath: '/files/videos/sweets.mp4',
    storeImages: [picture('cookie'), picture('lollipop'), picture('birthday-cake')],
  },
  {
    userName: 'gopal',
    name: 'Gopal Ranikhet',
    storeName: 'Gopal Book Depot',
    mainCategory: 'Books & Stationery',
    area: 'Station Road',
    street: 'Signal Street',
    logo: 'books',
    storeOffer: 'Free covers with every set of school books',
    websiteOrderServiceability: { freeDelivery: true, panIndiaDelivery: false },
  },
  {
    userName: 'nazneen',
    name: 'Nazneen Qadri',
    storeName: 'Nazneen Saree House',
    mainCategory: 'Fashion',
    area: 'Old Bazaar',
    street: 'Weavers Street',
    logo: 'sari',
    storeOffer: 'New silks from the weavers every Friday',
    websiteOrderServiceability: {
      freeDelivery: false,
      panIndiaDelivery: true,
      panIndiaDeliveryCharges: 99,
    },
  },
  {
    userName: 'bhaskar',
    name: 'Bhaskar Tawde',
    storeName: 'Green Basket',
    mainCategory: 'Fruits & Vegetables',
    area: 'Lake Colony',
    street: 'Lotus Avenue',
    logo: 'leafy-green',
    websiteOrderServiceability: { freeDelivery: true, panIndiaDelivery: true },
    vendorPermissions: PHONE_CALLS,
  },
  {
    userName: 'imran',
    name: 'Imran Shorapur',
    storeName: 'Shorapur Hardware',
    mainCategory: 'Home & Kitchen',
    area: 'Station Road',
    street: 'Goods Yard Lane',
    logo: 'toolbox',
    storeStatus: OFFLINE,
  },
  {
    userName: 'leela',
    name: 'Leela Chandragiri',
    storeName: 'Leela Flowers',
    mainCategory: 'Gifts & Flowers',
    area: 'Lake Colony',
    street: 'Boat House Road',
    logo: 'bouquet',
    callingStatus: OFFLINE,
  },
  {
    userName: 'omkar',
    name: 'Omkar Bhimtal',
    storeName: 'Omkar Mobiles',
    mainCategory: 'Electronics',
    area: 'Old Bazaar',
    street: 'Clock Tower Road',
    logo: 'mobile-phone',
    storeOffer: 'Old phones taken in exchange',
  },
  {
    userName: 'yusuf',
    name: 'Yusuf Karimnagri',
    storeName: 'Karim Tea House',
    mainCategory: 'Grocery',
    area: 'Station Road',
    street: 'Signal Street',
    logo: 'teapot',
  },
  {
    userName: 'padma',
    name: 'Padma Velnadu',
    storeName: 'Padma Toys',
    mainCategory: 'Gifts & Flowers',
    area: 'Old Bazaar',
    street: 'Mint Lane',
    logo: 'teddy-bear',
  },
  {
    userName: 'harbir',
    name: 'Harbir Dhanola',
    storeName: 'Dhanola Sports',
    mainCategory: 'Fashion',
    area: 'Lake Colony',
    street: 'Boat House Road',
    logo: 'cricket-game',
  },
  {
    userName: 'sushila',
    name: 'Sushila Panhala',
    storeName: 'Panhala Kirana',
    mainCategory: 'Grocery',
    area: 'Lake Colony',
    street: 'Lotus Avenue',
    logo: 'shopping-cart',
    // A buyer listed it, and its owner has not signed up yet.
    role: 'semivendor',
    customerListedSeller: true,
    createdBy: 'account-meera',
    nickName: 'Corner shop',
    storeStatus: OFFLINE,
    callingStatus: OFFLINE,
    isProfileComplete: false,
  },
];

function openShop({ area, street, logo, ...details }: Shop, index: number): Account {
  // The first shop gets 5100000001 and the eleventh 5100000011. A seller below has 5100000099 as a
  // fixed number, which the 99th shop would get too.
  const mobile = String(5_100_000_001 + index);
  const { pincode, latitude, longitude } = areas[area];
  // `opened` has to come before `details`, or it would put shops that are marked offline back
  // online. Those shops still get its wallet balance of 500. Spreading `TOWN` puts city, state and
  // country into the address.
  return person(details.userName, 'vendor', mobile, {
    photo: picture(logo),
    storeLogo: picture(logo),
    whatsAppNumber: mobile,
    upiId: `${details.userName}@tovibank`,
    ...opened,
    storeAddress: {
      address1: `Shop ${index + 1}`,
      address2: `${street}, ${area}`,
      ...TOWN,
      pincode,
      latitude,
      longitude,
      contactPersonName: details.name,
      contactPersonMobile: mobile,
    },
    ...details,
  });
}

/** Takes calls for a shop, beside its owner. */
const callTaker = (
  userName: string,
  name: string,
  mobile: string,
  shop: string,
  callingStatus = ONLINE,
) => person(userName, 'agent', mobile, { name, agentVendor: `account-${shop}`, callingStatus });

/**
 * `map` passes the index as the second argument, which `openShop` needs. Agents are given the user
 * name of their shop, and `callTaker` puts `account-` in front to match the owner's `_id`. A shop
 * may have several agents, as the first two show; the last one replaces the default and starts
 * offline.
 */
export const sellers: Account[] = [
  ...shops.map(openShop),
  person('tovi_ravi', 'semivendor', '5100000099', { isNew: true, isProfileComplete: false }),
  callTaker('kusum', 'Kusum Ranikhet', '5200000001', 'gopal'),
  callTaker('anil', 'Anil Barsana', '5200000002', 'gopal'),
  callTaker('zoya', 'Zoya Firdausi', '5200000003', 'nazneen', OFFLINE),
];
