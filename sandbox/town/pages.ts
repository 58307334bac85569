/**
 * Holds short titled texts by name and gives the path under which each one is found. The check
 * with satisfies makes sure that every entry has a title and a text, yet keeps the exact names,
 * which pageAddress accepts as its argument. A misspelt or removed page therefore fails to compile
 * wherever it is asked for.
 */
interface Page {
  title: string;
  text: string;
}

/** The operator's texts that the app shows in a web view. */
export const pages = {
  terms: {
    title: 'Terms & Conditions',
    text: 'Shops sell their own goods through Tovi. An order is a contract between you and the shop.',
  },
  privacy: {
    title: 'Privacy Policy',
    text: 'We keep your number, your addresses and your orders, and show a shop only what it needs to serve you.',
  },
  faq: {
    title: 'Questions and answers',
    text: 'How do I order? Call a shop, say what you want, and confirm the order that the shop puts together.',
  },
  return: {
    title: 'Returns',
    text: 'Tell the shop within a day if something is wrong with what you got.',
  },
  delivery: {
    title: 'Delivery',
    text: 'Our couriers bring parcels of up to 15 kg from any shop of the town to your door.',
  },
  disclaimer: {
    title: 'Disclaimer',
    text: 'Pictures show examples. Ask the shop to show you the goods themselves.',
  },
  demo: {
    title: 'How it works',
    text: 'Find your shop on the map, add its number, and have its parcels brought to you.',
  },
  tracking: {
    title: 'Your parcel',
    text: 'The courier is on the way through the Old Bazaar.',
  },
  invoice: {
    title: 'Invoice',
    text: 'Asha Sweets thanks you for your order.',
  },
  giftBox: {
    title: 'Gift box, 1 kg',
    text: 'Twelve kinds of sweets from Asha Sweets, packed while you watch. Call the shop to order it.',
  },
  silks: {
    title: 'Five silks',
    text: 'From the weavers to the shop, every Friday. Call to see them unfolded.',
  },
  books: {
    title: 'School books',
    text: 'For all classes, with covers that last. Call with your list, and we pack it.',
  },
  bear: {
    title: 'Cotton bear',
    text: 'Stitched by hand and washable. Call the shop to choose yours.',
  },
} satisfies Record<string, Page>;

/**
 * The name goes into the path unchanged, so renaming a key changes its address: 'tracking' gives
 * '/files/pages/tracking'. The result has no host and no query, which lets callers append their
 * own, such as an id for a parcel.
 */
export const pageAddress = (name: keyof typeof pages): string => `/files/pages/${name}`;
