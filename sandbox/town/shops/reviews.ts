/*
 * Turns short rows into the review records of two shops. Rows carry no date: their place sets it,
 * one month further back per row, so a new review belongs at the top. The lists are joined shop by
 * shop, so the whole isn't sorted by date.
 */
import type { ReviewRecord } from '@/model/records/shops';

import { picture } from '../pictures';

export interface ShopReview extends ReviewRecord {
  /** The reviewed shop. */
  reviewOn: string;
}

/** Newest first. */
const sweets: [name: string, rating: number, review: string][] = [
  [
    'Farida Mirwani',
    5,
    'Ordered a gift box over a video call. They showed me each tray, packed what I pointed at and it was at my door within the hour. The pistachio rolls did not survive the evening.',
  ],
  ['Dev Kesaria', 4, 'Fresh and not too sweet.'],
  ['Hemant Pushkarna', 5, 'The best laddoos of the Old Bazaar.'],
  ['Ritu Bageshwari', 3, 'Good taste, but the box was dented.'],
  ['Salim Narmada', 5, 'Warm samosas at six in the evening, every day.'],
  ['Gauri Tungabhadra', 4, 'Friendly on the phone.'],
  ['Naveen Sutlej', 5, 'My children ask for nothing else.'],
  ['Pallavi Kosi', 2, 'They had run out of everything by noon.'],
  ['Irfan Betwa', 4, 'Fair prices for wedding orders.'],
  ['Shanta Godavari', 5, 'As good as thirty years ago.'],
  ['Vivek Chambal', 4, 'Quick delivery.'],
  ['Amala Periyar', 5, 'They remember what I like.'],
];

const books: typeof sweets = [
  ['Meera Talvadi', 5, 'Found a school book that three other shops did not have.'],
  ['Tara Nilgiri', 4, 'Lovely notebooks.'],
];

/**
 * Months count from 0, so the first row falls in November. The twelfth asks for month 10 - 11 =
 * -1, which `Date.UTC` turns into December of the year before. The reviewer's id is made from the
 * first word of the name, so two reviewers with the same first name would share one.
 */
const reviewsOf = (shop: string, rows: typeof sweets): ShopReview[] =>
  rows.map(([name, rating, review], index) => ({
    _id: `review-${shop}-${index + 1}`,
    reviewOn: `account-${shop}`,
    reviewBy: `account-${name.split(' ')[0]?.toLowerCase()}`,
    reviewByUserData: { name, photo: picture('smiling-face') },
    rating,
    review,
    createdAt: new Date(Date.UTC(2026, 10 - index, 7, 9)).toISOString(),
  }));

export const reviews: ShopReview[] = [...reviewsOf('asha', sweets), ...reviewsOf('gopal', books)];
