/*
 * Checks the search on the real list of countries, by empty text, plus sign, dial code and name.
 */
import { findCountries, loadCountries } from './countries';

it.each([
  ['', 'India'],
  ['+', 'India'],
  ['+91', 'India'],
  ['383', 'Kosovo'],
  ['united k', 'United Kingdom'],
])('finds by %j, among others, %s', async (query, name) => {
  const found = findCountries(await loadCountries(), query);
  expect(found.map((country) => country.name)).toContain(name);
});
