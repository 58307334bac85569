import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';

import { FormLine } from '@/location/form/FormLine';
import { MobileLine, PincodeLine } from '@/location/form/NumberLines';
import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { WRow, WTouchable, WView } from '@/ui/widgets';

import type { FormErrors, StoreField, StoreForm } from './storeForm';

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
        <MobileLine {...line('number', 'Mobile No.')} />
      </Helped>
      <FormLine {...line('address', 'Address')} multiline />
      <FormLine {...line('shopNumber', 'Shop No./Block (Optional)')} />
      <FormLine {...line('landmark', 'Landmark (Optional)')} />
      <PincodeLine {...line('pincode', 'Pincode')} />
    </>
  );
}

const styles = StyleSheet.create({
  helped: { gap: Utils.scaleSize(10) },
  help: { width: 44, height: 44 },
  contacts: { width: Utils.scaleSize(26), height: Utils.scaleSize(26) },
});
