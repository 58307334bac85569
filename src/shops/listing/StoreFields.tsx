import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';

import { INDIA, typedNumber } from '@/accounts/signIn/mobileNumber';
import { FormLine } from '@/location/form/FormLine';
import { Utils } from '@/services/utils';
import { Fonts, Images } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { PINCODE_LENGTH, type FormErrors, type StoreField, type StoreForm } from './storeForm';

interface StoreFieldsProps {
  form: StoreForm;
  errors: FormErrors;
  onTextChange: (field: StoreField, text: string) => void;
  onContacts: () => void;
  onWebSearch: () => void;
}

interface HelpedProps {
  children: ReactNode;
  icon: ReactNode;
  /** What the button beside the field does. */
  label: string;
  onPress: () => void;
}

const Helped = ({ children, icon, label, onPress }: HelpedProps) => (
  <WRow style={styles.helped}>
    <WView flex>{children}</WView>
    <WTouchable dial={5} onPress={onPress} accessibilityLabel={label} style={styles.help}>
      {icon}
    </WTouchable>
  </WRow>
);

/** What a buyer tells of a shop. */
export function StoreFields({ form, errors, onTextChange, ...props }: StoreFieldsProps) {
  const line = (field: StoreField, placeholder: string) => ({
    placeholder,
    value: form[field],
    onChange: (text: string) => onTextChange(field, text),
    isWrong: field in errors,
    message: errors[field],
  });
  return (
    <>
      <FormLine {...line('name', 'Name')} autoCapitalize="words" />
      <Helped
        icon={<Image source={Images.AddStoreContactListIcon} style={styles.contacts} />}
        label="Choose a contact"
        onPress={props.onContacts}
      >
        <FormLine {...line('nickName', 'Nickname')} autoCapitalize="words" />
      </Helped>
      <Helped
        icon={Images.AddStoreGoogleSearchIcon}
        label="Search the web"
        onPress={props.onWebSearch}
      >
        <FormLine
          {...line('number', 'Mobile No.')}
          onChange={(text) => onTextChange('number', typedNumber(text, INDIA) ?? form.number)}
          keyboardType="number-pad"
          prefix={<WText style={styles.dialCode}>+91</WText>}
        />
      </Helped>
      <FormLine {...line('address', 'Address')} multiline />
      <FormLine {...line('shopNumber', 'Shop No./Block (Optional)')} />
      <FormLine {...line('landmark', 'Landmark (Optional)')} />
      <FormLine
        {...line('pincode', 'Pincode')}
        onChange={(text) =>
          onTextChange('pincode', text.replace(/\D/g, '').slice(0, PINCODE_LENGTH))
        }
        keyboardType="number-pad"
      />
    </>
  );
}

const styles = StyleSheet.create({
  helped: { gap: Utils.scaleSize(10) },
  help: { width: 44, height: 44 },
  contacts: { width: Utils.scaleSize(26), height: Utils.scaleSize(26) },
  dialCode: {
    marginRight: Utils.scaleSize(8),
    fontFamily: Fonts.SemiBold,
    fontSize: Utils.scaleSize(13),
  },
});
