import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import type { ValuesOf } from '@/state/forms';
import { Images } from '@/ui/assets';
import { FormLine, IndianCode, mobileInput, pincodeInput, type FieldsOf } from '@/ui/forms';
import { WRow, WTouchable, WView } from '@/ui/widgets';

import type { storeForm } from './storeForm';

interface StoreFieldsProps {
  field: FieldsOf<ValuesOf<typeof storeForm>>;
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
export const StoreFields = ({ field, onContacts, onWebSearch }: StoreFieldsProps) => (
  <>
    <FormLine {...field('name')} placeholder="Name" autoCapitalize="words" />
    <Helped
      icon={<Image source={Images.AddStoreContactListIcon} style={styles.contacts} />}
      label="Choose a contact"
      onPress={onContacts}
    >
      <FormLine {...field('nickName')} placeholder="Nickname" autoCapitalize="words" />
    </Helped>
    <Helped icon={Images.AddStoreGoogleSearchIcon} label="Search the web" onPress={onWebSearch}>
      <FormLine
        {...field('number')}
        {...mobileInput()}
        placeholder="Mobile No."
        prefix={<IndianCode />}
      />
    </Helped>
    <FormLine {...field('address')} placeholder="Address" multiline />
    <FormLine {...field('shopNumber')} placeholder="Shop No./Block (Optional)" />
    <FormLine {...field('landmark')} placeholder="Landmark (Optional)" />
    <FormLine {...field('pincode')} {...pincodeInput} placeholder="Pincode" />
  </>
);

const styles = StyleSheet.create({
  helped: { gap: Utils.scaleSize(10) },
  help: { width: 44, height: 44 },
  contacts: { width: Utils.scaleSize(26), height: Utils.scaleSize(26) },
});
