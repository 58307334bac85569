import { useState } from 'react';

import { DIMMED } from '@/ui/alerts';
import { Images, Strings } from '@/ui/assets';
import { CountryList, mobileInput, TextField, type TextFieldProps } from '@/ui/forms';
import { BaseModal } from '@/ui/widgets';

interface MobileFieldProps extends Pick<TextFieldProps, 'isError' | 'style'> {
  /** Without its country code. */
  number: string;
  dialCode: string;
  /** The number is how the account signs in. */
  isLocked: boolean;
  onChangeNumber: (number: string) => void;
  onChangeDialCode: (dialCode: string) => void;
}

export function MobileField(props: MobileFieldProps) {
  const { number, dialCode, isLocked, onChangeNumber, onChangeDialCode, ...look } = props;
  const [isListOpen, setListOpen] = useState(false);
  return (
    <>
      <TextField
        {...look}
        icon={Images.PhoneIcon}
        isCountryPicker
        selectedCountry={dialCode}
        onCountrySelect={isLocked ? undefined : () => setListOpen(true)}
        placeholder={Strings.number_placeholder}
        value={number}
        onChange={onChangeNumber}
        {...mobileInput(dialCode)}
        editable={!isLocked}
        is_lock_icon={isLocked}
        lockIcon={Images.LockStoreInfo}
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
              onChangeDialCode(dial_code);
            }}
          />
        }
      />
    </>
  );
}
