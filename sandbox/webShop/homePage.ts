/*
 * Renders the start page of the web shop as one HTML text: a menu of help pages, a search field,
 * the categories and a card for each shop. homePage joins the parts and passes them to webPage for
 * the frame around them. It filters nothing itself: the shops arrive already narrowed down, and
 * category and search only show what was chosen.
 */
import { escape } from 'es-toolkit/string/escape';

import type { Account } from '../town';
import type { Category } from '../town/shops/categories';
import { pageAddress, pages } from '../town/pages';
import { picture } from '../town/pictures';
import { webPage } from './page';

interface Home {
  shops: Account[];
  categories: Category[];
  /** What the shops are narrowed down to. */
  category?: string;
  search?: string;
}

/**
 * Keys of pages, in the order of the menu.
 */
const HELP = ['faq', 'delivery', 'return', 'terms', 'privacy'] as const;

const HEADER = `
<header>
  <details class="hamburgerIcon">
    <summary aria-label="Menu">☰</summary>
    <nav>${HELP.map((name) => `<a href="${pageAddress(name)}">${pages[name].title}</a>`).join('')}</nav>
  </details>
  <strong>tovi</strong>
  <nav class="navbar-controls"><a href="/">Open the app</a></nav>
</header>`;

/**
 * The title goes into the address and the label is what people read. They differ for `All`, whose
 * title is empty.
 */
const categoryLink = ({ title, icon }: Category, isChosen: boolean, label = title) => `
<a href="?category=${encodeURIComponent(title)}"${isChosen ? ' aria-current="true"' : ''}>
  <img src="${icon}" alt=""><span>${escape(label)}</span>
</a>`;

function shopCard({ _id, storeName = '', storeLogo, storeOffer, ...shop }: Account) {
  // The area is the second part of the address line: `4 Mint Lane, Old Bazaar` gives `Old Bazaar`.
  // Without an address or a comma it stays empty.
  const [, area = ''] = shop.storeAddress?.address2?.split(', ') ?? [];
  // Any other status, or none, shows as closed.
  const isOpen = shop.storeStatus === 'online';
  // The page's script reads data-shop to open the shop inside the app; elsewhere the link is
  // followed.
  return `
<a class="shop" href="/stores?id=${encodeURIComponent(_id)}" data-shop="${escape(_id)}">
  <img src="${escape(storeLogo ?? '')}" alt="">
  <span class="${isOpen ? 'open' : 'closed'}">${isOpen ? 'Open' : 'Closed'}</span>
  <h3>${escape(storeName)}</h3>
  <p>${escape(area)}</p>
  ${storeOffer ? `<p class="offer">${escape(storeOffer)}</p>` : ''}
</a>`;
}

/**
 * The form and the category links each send a query of their own, so a search drops the category
 * and a category drops the search.
 */
export const homePage = ({ shops, categories, category = '', search = '' }: Home) =>
  webPage(
    'Tovi: the shops of your town',
    'support',
    `${HEADER}
<main>
  <section class="welcome">
    <h1>Your town's shops, one video call away</h1>
    <form><input type="search" name="search" placeholder="Search shops" aria-label="Search shops" value="${escape(search)}"></form>
  </section>
  <nav class="categories" aria-label="Categories">
    ${categoryLink({ title: '', icon: picture('shopping-bags') }, !category, 'All')}
    ${categories.map((one) => categoryLink(one, one.title === category)).join('')}
  </nav>
  <h2>${escape(category) || 'All shops'}</h2>
  <section class="shops">${shops.map(shopCard).join('') || '<p>No shops found.</p>'}</section>
</main>`,
  );
