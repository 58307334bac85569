export const INDIA = { name: 'India', dial_code: '+91', code: 'IN' };

/** The zeros of the scripts that India writes in, and of full-width digits. Each has its 1 to 9 behind it. */
const ZEROS = [...'०০੦૦୦௦౦೦൦٠۰０'].map((zero) => zero.charCodeAt(0));

/** A text with the digits of other scripts as 0 to 9. */
const withPlainDigits = (text: string) =>
  text.replace(/[^\0-\x7f]/g, (sign) => {
    const code = sign.charCodeAt(0);
    const zero = ZEROS.find((first) => code >= first && code <= first + 9);
    return zero === undefined ? sign : String(code - zero);
  });

/** Without the country's code in front, however it is written. */
function localNumber(text: string, dialCode: string): string {
  const number = withPlainDigits(text).replace(/[^\d+]/g, '');
  return number.replace(new RegExp(`^(\\+|00)${dialCode.slice(1)}`), '').replace(/\+$/, '');
}

export const withDialCode = (number: string, dialCode = INDIA.dial_code): string =>
  number.includes(dialCode) ? number : dialCode + number;

/** A stored Indian number as its owner types it. */
export const withoutDialCode = (phone?: string | null) => phone?.replace(INDIA.dial_code, '') ?? '';

const isIndian = (dialCode: string) => dialCode === INDIA.dial_code;

/** What may stand before a number: the country's code, or the zero that is dialled within it. */
function prefixOf(dialCode: string): string {
  // Numbers of ten digits can begin with India's code themselves.
  const mobileBehind = isIndian(dialCode) ? '(?=[5-9]|$)' : '';
  return `(?:${dialCode.slice(1)}${mobileBehind}|0)?`;
}

/** A complete number of the country, without the code or the zero that may stand before it. */
export function mobileNumber(text: string, dialCode: string): string | undefined {
  // Indian numbers never begin with the zero that is dialled before them.
  const digits = isIndian(dialCode) ? '[1-9]\\d{9}' : '\\d{10,12}';
  const number = new RegExp(`^${prefixOf(dialCode)}(${digits})$`);
  return number.exec(localNumber(text, dialCode))?.[1];
}

/*
 * The readers below tell what a field keeps of a typed or pasted text. They never shorten a number,
 * which would make it another one: of a text that can't be read they return nothing.
 */

/** A mobile number, or what can still become one. */
export function typedNumber(text: string, dialCode: string): string | undefined {
  const number = localNumber(text, dialCode);
  const longest = isIndian(dialCode) ? 10 : 12;
  const beginning = new RegExp(`^${prefixOf(dialCode)}\\d{0,${longest}}$`);
  return mobileNumber(text, dialCode) ?? (beginning.test(number) ? number : undefined);
}

/** The digits of a PIN code, a licence or an account. */
export const typedDigits =
  (longest: number) =>
  (text: string): string | undefined => {
    const digits = withPlainDigits(text).replace(/\D/g, '');
    return digits.length > longest ? undefined : digits;
  };

/** An identity number or an e-mail address. Keyboards add blanks, and people write it in groups. */
export const typedWord =
  (longest = Infinity) =>
  (text: string): string | undefined => {
    const word = withPlainDigits(text).replace(/\s/g, '');
    return word.length > longest ? undefined : word;
  };

/** More digits would not add up exactly, nor fit where sums are shown. */
const LONGEST_AMOUNT = 9;

/** Rupees, with paise behind a point. */
export function typedAmount(text: string): string | undefined {
  const amount = withPlainDigits(text).trim();
  return new RegExp(`^(\\d{1,${LONGEST_AMOUNT}}(\\.\\d{0,2})?)?$`).test(amount)
    ? amount
    : undefined;
}

/** How many there are of something, also of a text such as "5 pcs". */
export function typedCount(text: string): string | undefined {
  const count = new RegExp(`^\\D*(\\d{0,${LONGEST_AMOUNT}})\\D*$`);
  return count.exec(withPlainDigits(text))?.[1];
}

/** A one-time code: as it is typed, in groups, or within the message that brought it. */
export function typedCode(text: string, length: number): string | undefined {
  const plain = withPlainDigits(text);
  const sent = plain.match(/\d+/g)?.find((digits) => digits.length === length);
  const typed = plain.replace(/[\s-]/g, '');
  return sent ?? (/^\d*$/.test(typed) && typed.length <= length ? typed : undefined);
}
