/*
 * Binds one phone input to two form fields, the number and its dial code. When locked, the input
 * is not editable and gets no handler for the code, so neither part can change.
 */
import { INDIA } from '@/services/typedNumbers';
import { Images } from '@/ui/assets';
import { PhoneField, type TextFieldProps } from '@/ui/forms';

import type { ProfileFields } from './profileFields';

interface MobileFieldProps extends Pick<TextFieldProps, 'style'> {
  field: ProfileFields;
  /** The number is how the account signs in. */
  isLocked: boolean;
}

export function MobileField({ field, isLocked, style }: MobileFieldProps) {
  // Taken apart because both fields bring a `value` and an `onChange`, and only the number's are
  // spread.
  const { value: countryCode, onChange: onChangeCountryCode } = field('countryCode');
  return (
    <PhoneField
      {...field('number')}
      dialCode={countryCode || INDIA.dial_code}
      onDialCode={isLocked ? undefined : onChangeCountryCode}
      editable={!isLocked}
      is_lock_icon={isLocked}
      lockIcon={Images.LockStoreInfo}
      style={style}
    />
  );
}
