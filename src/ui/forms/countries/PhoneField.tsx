/*
 * Joins a number field with a modal list of countries that changes its dial code. Number and dial
 * code both belong to the caller; the open list is the state kept here.
 */
import { useState } from 'react';

import { DIMMED } from '@/ui/alerts';
import { Images, Strings } from '@/ui/assets';
import { BaseModal } from '@/ui/widgets';

import { mobileInput } from '../fields/numbers';
import { TextField, type TextFieldProps } from '../fields/TextField';
import { CountryList } from './CountryList';

/**
 * The two props left out are set by PhoneField itself, so a caller can't replace them.
 */
interface PhoneFieldProps extends Omit<TextFieldProps, 'placeholder' | 'selectedCountry'> {
  dialCode: string;
  /** Without it the dial code stays as it is. */
  onDialCode?: ((dialCode: string) => void) | undefined;
}

/** A mobile number behind the dial code of its country, which can be chosen. */
export function PhoneField({ dialCode, onDialCode, ...field }: PhoneFieldProps) {
  const [isListOpen, setListOpen] = useState(false);
  // The caller's props are spread last and win over the defaults, label included. Without
  // onDialCode the field gets no onCountrySelect, so nothing opens the list.
  return (
    <>
      <TextField
        {...mobileInput(dialCode)}
        icon={Images.PhoneIcon}
        isCountryPicker
        selectedCountry={dialCode}
        onCountrySelect={onDialCode && (() => setListOpen(true))}
        placeholder={Strings.number_placeholder}
        label="Mobile number"
        {...field}
      />
      <BaseModal
        visible={isListOpen}
        modalTitle={Strings.select_country}
        onClose={() => setListOpen(false)}
        backgroundColor={DIMMED}
        component={
          <CountryList
            onSelect={({ dial_code }) => {
              // The list is closed here because CountryList just reports the choice.
              setListOpen(false);
              onDialCode?.(dial_code);
            }}
          />
        }
      />
    </>
  );
}
