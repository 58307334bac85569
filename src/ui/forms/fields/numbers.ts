import {
  INDIA,
  mobileNumber,
  typedAmount,
  typedCount,
  typedDigits,
  typedNumber,
  typedWord,
} from '@/services/typedNumbers';

/*
 * What makes an input a number's, whatever the input looks like:
 * `<TextField {...field('pincode')} {...pincodeInput} placeholder="Pincode" />`.
 */

export const mobileInput = (dialCode = INDIA.dial_code) =>
  ({ keyboardType: 'phone-pad', read: (text: string) => typedNumber(text, dialCode) }) as const;

export const digitsInput = (longest: number) =>
  ({ keyboardType: 'number-pad', read: typedDigits(longest) }) as const;

const PINCODE_LENGTH = 6;

export const pincodeInput = digitsInput(PINCODE_LENGTH);

export const emailInput = {
  keyboardType: 'email-address',
  autoCapitalize: 'none',
  read: typedWord(),
} as const;

/** Rupees. */
export const amountInput = { keyboardType: 'decimal-pad', read: typedAmount } as const;

export const countInput = { keyboardType: 'number-pad', read: typedCount } as const;

/** What is wrong with a number or PIN code that was typed. */
export const mobileError = (number: string) =>
  mobileNumber(number, INDIA.dial_code) ? undefined : 'Mobile number must be of 10 digit';

export const pincodeError = (pincode: string) =>
  pincode.length < PINCODE_LENGTH ? 'Please Enter Valid Pincode!' : undefined;
