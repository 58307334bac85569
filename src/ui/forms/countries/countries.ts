import { countries, type TCountryCode } from 'countries-list';

export interface Country {
  name: string;
  /** With its plus sign, as in "+91". */
  dial_code: string;
  /** Two letters, as in "IN". */
  code: string;
}

/** The source lists its neighbours' former codes first. */
const KOSOVO = 383;

function dialCode(code: TCountryCode): string {
  return `+${code === 'XK' ? KOSOVO : countries[code].phone[0]}`;
}

export const CountryData: readonly Country[] = (Object.keys(countries) as TCountryCode[])
  .map((code) => ({ name: countries[code].name, dial_code: dialCode(code), code }))
  .sort((one, other) => one.name.localeCompare(other.name));

/** Countries by a part of their name or of their dial code. */
export function findCountries(text: string): readonly Country[] {
  const query = text.replaceAll('+', '').trim().toLowerCase();
  const isDialCode = /^\d+$/.test(query);
  return CountryData.filter(({ name, dial_code }) =>
    isDialCode ? dial_code.includes(query) : name.toLowerCase().includes(query),
  );
}
