import type { Country } from '@/ui/forms';

export const INDIA: Country = { name: 'India', dial_code: '+91', code: 'IN' };

const longest = ({ code }: Country) => (code === INDIA.code ? 10 : 12);

/** A complete number of the country, without the code or the zero that may stand before it. */
export function mobileNumber(text: string, country: Country): string | undefined {
  const dialCode = country.dial_code.slice(1);
  const number = new RegExp(`^(?:\\+?${dialCode}|0)?(\\d{10,${longest(country)}})$`);
  return number.exec(text.replace(/[^\d+]/g, ''))?.[1];
}

/** What the field keeps of a typed or pasted text; nothing of another country's number. */
export function typedNumber(text: string, country: Country): string | undefined {
  const digits = text.replace(/\D/g, '');
  const isForeign = text.trim().startsWith('+') && digits.length >= 10;
  return mobileNumber(text, country) ?? (isForeign ? undefined : digits.slice(0, longest(country)));
}
