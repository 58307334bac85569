/*
 * Shows the countries in a sheet over the lower half of the screen, filtered by a search field.
 * The caller owns the visibility, and the sheet asks to be closed through onModalClose. A choice
 * reports the country first and then asks for the closing, while the close button and the back
 * action report no country.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, TextInput, View } from 'react-native';

import { DIMMED } from '@/ui/alerts';
import { Colors, ExtraStrings, TextStyles } from '@/ui/assets';
import { Artwork } from '@/ui/assets/images/Artwork';
import { glyph } from '@/ui/assets/images/drawing';
import { ModalLayer, WTouchable } from '@/ui/widgets';

import { CommonStyles } from '../CommonStyles';
import { findCountries, useCountries, type Country } from './countries';
import { CountryItem } from './CountryItem';
import { NoCountries } from './NoCountries';

interface CountryPickerModalProps {
  /**
   * Has to be set to false by the caller in answer to onModalClose; the sheet doesn't hide itself.
   */
  visible: boolean;
  onModalClose: () => void;
  onChangeValue?: (country: Country) => void;
}

/** A sheet with every country under a search field; a choice closes it. */
export function CountryPickerModal({
  visible,
  onModalClose,
  onChangeValue,
}: CountryPickerModalProps) {
  // Undefined while loading, which NoCountries shows as a spinner instead of its "not found" text.
  const countries = useCountries();
  const [query, setQuery] = useState('');
  // The query is cleared because the component can stay mounted while the sheet is hidden, and
  // would bring the old text back at the next opening.
  const choose = (country: Country) => {
    setQuery('');
    onChangeValue?.(country);
    onModalClose();
  };
  // The rows leave out the dial code, yet digits still search it: "91" keeps India, whose code is
  // +91.
  return (
    <ModalLayer
      visible={visible}
      animationType="slide"
      onBack={onModalClose}
      label={ExtraStrings.searchCountry}
    >
      <View style={styles.backdrop}>
        <View style={styles.sheet}>
          <View style={[CommonStyles.centerAlignRow, styles.line, styles.top]}>
            <TextInput
              accessibilityLabel={ExtraStrings.searchCountry}
              placeholder={ExtraStrings.searchCountry}
              placeholderTextColor={Colors.gray}
              value={query}
              onChangeText={setQuery}
              style={styles.search}
            />
            <WTouchable onPress={() => onModalClose()} accessibilityLabel="Close">
              {closeIcon}
            </WTouchable>
          </View>
          <FlatList
            style={styles.list}
            data={countries && findCountries(countries, query)}
            keyExtractor={({ code }) => code}
            keyboardShouldPersistTaps="handled"
            ListEmptyComponent={<NoCountries isLoading={!countries} />}
            renderItem={({ item }) => (
              <View style={styles.line}>
                <CountryItem
                  code={item.code}
                  name={item.name}
                  onSelectCountry={() => choose(item)}
                />
              </View>
            )}
          />
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * Created once for the module. It may stand below the component because it is read at render,
 * after the whole module has run.
 */
const closeIcon = <Artwork drawing={glyph('mdi:close-circle', Colors.primary, 21)} />;

/**
 * The backdrop fills the window and pushes the sheet to its bottom edge. The field takes 90% of
 * its line to leave room for the close button, and an outline width of 0 removes the focus ring
 * that browsers draw.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: DIMMED },
  sheet: {
    width: '100%',
    height: '50%',
    alignItems: 'center',
    padding: 20,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: Colors.white,
  },
  line: { width: '100%' },
  top: { justifyContent: 'space-between' },
  search: {
    ...TextStyles.body,
    fontSize: 15,
    width: '90%',
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 10,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  list: { marginTop: 10 },
});
