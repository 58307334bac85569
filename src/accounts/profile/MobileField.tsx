import { useState } from 'react';

import { INDIA } from '@/services/typedNumbers';
import { DIMMED } from '@/ui/alerts';
import { Images, Strings } from '@/ui/assets';
import { CountryList, mobileInput, TextField, type TextFieldProps } from '@/ui/forms';
import { BaseModal } from '@/ui/widgets';

import type { ProfileFields } from './profileForm';

interface MobileFieldProps extends Pick<TextFieldProps, 'style'> {
  field: ProfileFields;
  /** The number is how the account signs in. */
  isLocked: boolean;
}

/** The mobile number, behind the dial code of its country. */
export function MobileField({ field, isLocked, style }: MobileFieldProps) {
  const [isListOpen, setListOpen] = useState(false);
  const { value: countryCode, onChange: onChangeCountryCode } = field('countryCode');
  const dialCode = countryCode || INDIA.dial_code;
  return (
    <>
      <TextField
        {...field('number')}
        {...mobileInput(dialCode)}
        icon={Images.PhoneIcon}
        isCountryPicker
        selectedCountry={dialCode}
        onCountrySelect={isLocked ? undefined : () => setListOpen(true)}
        placeholder={Strings.number_placeholder}
        label="Mobile number"
        editable={!isLocked}
        is_lock_icon={isLocked}
        lockIcon={Images.LockStoreInfo}
        style={style}
      />
      <BaseModal
        visible={isListOpen}
        modalTitle={Strings.select_country}
        onClose={() => setListOpen(false)}
        backgroundColor={DIMMED}
        component={
          <CountryList
            onSelect={({ dial_code }) => {
              setListOpen(false);
              onChangeCountryCode(dial_code);
            }}
          />
        }
      />
    </>
  );
}
