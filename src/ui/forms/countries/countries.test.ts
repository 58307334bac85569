import { findCountries } from './countries';

it.each([
  ['', 'India'],
  ['+', 'India'],
  ['+91', 'India'],
  ['383', 'Kosovo'],
  ['united k', 'United Kingdom'],
])('finds by %j, among others, %s', (query, name) => {
  expect(findCountries(query).map((country) => country.name)).toContain(name);
});
