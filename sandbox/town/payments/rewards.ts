/*
 * Turns two tables of short tuples into the full records of the reward store. Coupons and products
 * are mapped apart, because they fill different fields, and are then joined with the coupons in
 * front. A row holds what differs, and the mapping adds the rest. The array is built once, when
 * the module loads, so its importers share the same objects.
 */
import type { RewardItem } from '@/model/records/rewards';

import { picture } from '../pictures';

/**
 * Makes four fields required whatever RewardItem says of them, so a mapping that forgets a
 * `coinPrice` doesn't compile.
 */
type Reward = Required<Pick<RewardItem, 'brandName' | 'coinPrice' | 'name' | 'type'>> & RewardItem;

/**
 * The labels are for the reader alone: TypeScript checks the order of types, so a brand written
 * before the name would still compile.
 */
type Coupon = [name: string, brandName: string, thing: string, coinPrice: number];

/**
 * A row's place gives its `_id`, starting from `coupon-1`. A row put in the middle shifts the ids
 * of those after it.
 */
const coupons: Coupon[] = [
  ['₹100 off on orders above ₹499', 'Asha Sweets', 'cookie', 500],
  ['A free cup of masala tea', 'Canal Side Canteen', 'teacup-without-handle', 150],
  ['20% off on school books', 'Lake Colony Books', 'books', 400],
  ['Two cinema tickets for the price of one, on all days but Saturday', 'Roxy', 'ticket', 900],
  ['₹50 off on garlands', 'Marigold', 'bouquet', 250],
  ['A free haircut for children', 'Station Road Salon', 'scissors', 600],
  ['10% off on running shoes', 'Longstride', 'running-shoe', 800],
  ['One dosa free with two', 'Madras Griddle', 'pancakes', 300],
  ['₹200 off on a bicycle repair', 'Spoke & Chain', 'bicycle', 700],
  ['A month of yoga classes', 'Lotus Studio', 'lotus', 12_500],
  ['Free delivery for a week', 'Tovi', 'delivery-truck', 350],
  ['₹75 off on toys', 'Stitched Bear', 'teddy-bear', 450],
  ['A kilo of mangoes', 'Orchard Cart', 'mango', 1100],
];

/**
 * `thing` becomes the background picture here, while a coupon's becomes its logo. A
 * `shippingCharge` of 0 is a real value, not a gap.
 */
type Product = [
  name: string,
  brandName: string,
  thing: string,
  coinPrice: number,
  regularPrice: number,
  shippingCharge: number,
];

/**
 * The place of a row decides more than its `_id`. The desk clock at index 3 becomes `product-4`,
 * gets its media as plain strings because 3 is odd, and is returnable because 3 divides by 3. The
 * bear at index 4 gets objects with a video and isn't returnable.
 */
const products: Product[] = [
  ['Steel cup with a straw, 750 ml', 'Ghatside', 'cup-with-straw', 1500, 599, 49],
  ['Enamel tea pot', 'Second Boil', 'teapot', 1200, 899, 0],
  [
    'Canvas backpack with a rain cover and two side pockets',
    'Longstride',
    'backpack',
    2400,
    1899,
    99,
  ],
  ['Desk clock', 'Half Past', 'alarm-clock', 1800, 749.5, 59],
  ['Hand-stitched bear', 'Stitched Bear', 'teddy-bear', 900, 450, 39],
  ['Set of six clay lamps', 'Marigold', 'diya-lamp', 400, 180, 29],
  ['Umbrella', 'Ghatside', 'umbrella', 1000, 399, 49],
  ['Pot for herbs', 'Green Sill', 'potted-plant', 700, 299, 79],
  ['Headphones', 'Quiet Lane', 'headphone', 24_000, 3499, 99],
  ['Notebook, 200 pages', 'Lake Colony Books', 'notebook', 300, 120, 25],
  ['Cricket bat', 'Cover Drive', 'cricket-game', 9500, 2250, 149],
  ['Honey from the hills, 500 g', 'Orchard Cart', 'honey-pot', 1100, 420, 45],
  ['Kite with 200 m of line', 'Lake Colony Kites', 'kite', 250, 99, 25],
];

/**
 * A function, since the brand goes into the markup; the steps below are the same for each coupon,
 * so a constant is enough there.
 */
const terms = (brandName: string) => `
  <ul>
    <li>Valid in all shops of <b>${brandName}</b> and in their orders by phone.</li>
    <li>Can't be combined with other offers, nor paid out.</li>
    <li>Questions? Write to <a href="mailto:support@tovi.example">support@tovi.example</a>.</li>
  </ul>`;

const steps = `
  <ol>
    <li>Unlock the coupon and copy its code.</li>
    <li>Call the shop, and name the code before you pay.</li>
    <li>The shop takes the discount off your bill.</li>
  </ol>`;

/** All that the reward store has, each kind in the order in which it is listed. */
export const rewards: Reward[] = [
  ...coupons.map(([name, brandName, thing, coinPrice], index) => ({
    _id: `coupon-${index + 1}`,
    type: 'coupon' as const,
    name,
    brandName,
    brandLogo: picture(thing),
    coinPrice,
    expiresOn: '31 Dec 2027',
    offerDetails: terms(brandName),
    redeemSteps: steps,
  })),
  ...products.map(([name, brandName, thing, coinPrice, regularPrice, shippingCharge], index) => ({
    _id: `product-${index + 1}`,
    type: 'product' as const,
    name,
    brandName,
    brandLogo: picture('shopping-bags'),
    bgImage: picture(thing),
    coinPrice,
    regularPrice,
    shippingCharge,
    // The servers know both forms.
    mediaList:
      index % 2
        ? [picture(thing), picture('wrapped-gift')]
        : [{ url: picture(thing) }, { type: 'video', url: '/files/videos/sweets.mp4' }],
    productDescription: `<p><b>${name}</b> by ${brandName}.</p><p>Made in small numbers and checked by hand. Comes in a box that can be reused.</p>`,
    deliveryDetails: '5 to 7 days',
    isReturnable: index % 3 === 0,
    isDelivery: true,
    isOriginal: true,
    isSecure: true,
  })),
];
