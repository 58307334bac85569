/*
 * Lays out the text fields of the shop form, two of them with a helping button beside them. It
 * owns no values: the field function, called with a field's name, returns the props that tie an
 * input to the form. The contacts button and the web search come from the page, which also adds
 * the category.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import type { ValuesOf } from '@/state/forms';
import { Images } from '@/ui/assets';
import { FormLine, IndianCode, mobileInput, pincodeInput, type FieldsOf } from '@/ui/forms';
import { WRow, WTouchable, WView } from '@/ui/widgets';

import type { storeForm } from './storeForm';

interface StoreFieldsProps {
  /**
   * Typed from storeForm itself, so a field name that the form does not have fails to compile.
   */
  field: FieldsOf<ValuesOf<typeof storeForm>>;
  /**
   * Passed in ready made, so this component needs to know nothing of contacts or of how a chosen
   * one is written.
   */
  contactsButton: ReactNode;
  onWebSearch: () => void;
}

/** A field with the button that fills it in. */
const Helped = ({ children, button }: { children: ReactNode; button: ReactNode }) => (
  <WRow style={styles.helped}>
    <WView flex>{children}</WView>
    {button}
  </WRow>
);

/** What a buyer tells of a shop. */
export const StoreFields = ({ field, contactsButton, onWebSearch }: StoreFieldsProps) => (
  <>
    <FormLine {...field('name')} placeholder="Name" autoCapitalize="words" />
    <Helped button={contactsButton}>
      <FormLine {...field('nickName')} placeholder="Nickname" autoCapitalize="words" />
    </Helped>
    <Helped
      button={
        <WTouchable
          dial={5}
          onPress={onWebSearch}
          accessibilityLabel="Search the web"
          style={styles.search}
        >
          {Images.AddStoreGoogleSearchIcon}
        </WTouchable>
      }
    >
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

/**
 * The top offset moves the search button down within its row without shifting the input beside it.
 */
const styles = StyleSheet.create({
  helped: { gap: Utils.scaleSize(10) },
  search: { top: 8, width: 44, height: 44 },
});
