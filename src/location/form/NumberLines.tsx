/*
 * Wraps the plain text line for mobile numbers and pincodes: what is typed or pasted is reduced
 * before it reaches the caller, so the caller's value holds the cleaned text. The checks for short
 * values go with these lines.
 */
import { StyleSheet } from 'react-native';

import { INDIA, typedNumber } from '@/accounts/signIn/mobileNumber';
import { Utils } from '@/services/utils';
import { Fonts } from '@/ui/assets';
import { WText } from '@/ui/widgets';

import { FormLine, type FormLineProps } from './FormLine';

const NUMBER_LENGTH = 10;
const PINCODE_LENGTH = 6;

export const SHORT_NUMBER = 'Mobile number must be of 10 digit';
export const SHORT_PINCODE = 'Please Enter Valid Pincode!';

/**
 * Counts characters and doesn't look at what they are, so it relies on a cleaned number. '98765'
 * is short.
 */
export const isShortNumber = (number: string) => number.length < NUMBER_LENGTH;
export const isShortPincode = (pincode: string) => pincode.length < PINCODE_LENGTH;

type NumberLineProps = Omit<FormLineProps, 'keyboardType' | 'prefix' | 'value'> & { value: string };

/** An Indian mobile number. One of another country that is pasted changes nothing. */
export const MobileLine = ({ onChange, ...line }: NumberLineProps) => (
  <FormLine
    {...line}
    onChange={(text) => onChange(typedNumber(text, INDIA) ?? line.value)}
    keyboardType="number-pad"
    prefix={<WText style={styles.dialCode}>{INDIA.dial_code}</WText>}
  />
);

/**
 * Other characters go before the cut: '122 591' becomes '122591', whereas cutting first would lose
 * the last digit.
 */
export const PincodeLine = ({ onChange, ...line }: NumberLineProps) => (
  <FormLine
    {...line}
    onChange={(text) => onChange(text.replace(/\D/g, '').slice(0, PINCODE_LENGTH))}
    keyboardType="number-pad"
  />
);

const styles = StyleSheet.create({
  dialCode: {
    marginRight: Utils.scaleSize(8),
    fontFamily: Fonts.SemiBold,
    fontSize: Utils.scaleSize(13),
  },
});
