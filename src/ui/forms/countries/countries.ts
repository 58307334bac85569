import { loadedOnce } from '@/platform/loadedOnce';

export interface Country {
  name: string;
  /** With its plus sign, as in "+91". */
  dial_code: string;
  /** Two letters, as in "IN". */
  code: string;
}

/** The source lists its neighbours' former codes first. */
const KOSOVO = 383;

const dialCode = (code: string, phones: readonly number[]) =>
  `+${code === 'XK' ? KOSOVO : phones[0]}`;

export async function loadCountries(): Promise<readonly Country[]> {
  const { countries } = await import('countries-list');
  return Object.entries(countries)
    .map(([code, { name, phone }]) => ({ name, dial_code: dialCode(code, phone), code }))
    .sort((one, other) => one.name.localeCompare(other.name));
}

/** Every country, once they are there. */
export const useCountries = loadedOnce(loadCountries);

/** Those of the countries with the text in their name or their dial code. */
export function findCountries(countries: readonly Country[], text: string): readonly Country[] {
  const query = text.replaceAll('+', '').trim().toLowerCase();
  const isDialCode = /^\d+$/.test(query);
  return countries.filter(({ name, dial_code }) =>
    isDialCode ? dial_code.includes(query) : name.toLowerCase().includes(query),
  );
}
