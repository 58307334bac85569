/*
 * Shows a search field above the countries that match it and hands a pressed country, whole, to
 * its caller. The search text is the state it keeps itself; closing the sheet around it is left to
 * the caller.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Images, Strings } from '@/ui/assets';
import { Line, RowList } from '@/ui/lists';

import { findCountries, useCountries, type Country } from './countries';
import { CountryItem } from './CountryItem';
import { NoCountries } from './NoCountries';
import { SearchInput } from '../fields/SearchInput';

/** The body of a country sheet: a search field above the countries. */
export function CountryList({ onSelect }: { onSelect: (country: Country) => void }) {
  // Undefined until the countries are loaded. The list then has no data, and its empty component
  // shows a spinner; once they are there, an empty result means that nothing matched.
  const countries = useCountries();
  const [query, setQuery] = useState('');
  // The country codes can serve as row keys because they are the keys of the source object, so
  // none occurs twice.
  return (
    <>
      <SearchInput
        placeholder={Strings.search_country}
        value={query}
        onChangeText={setQuery}
        onClear={() => setQuery('')}
        icon={Images.SearchGrayIcon}
        style={styles.search}
      />
      <RowList
        data={countries && findCountries(countries, query)}
        keyExtractor={({ code }) => code}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.rows}
        ItemSeparatorComponent={Line}
        ListEmptyComponent={<NoCountries isLoading={!countries} />}
        renderItem={({ item, index }) => (
          <CountryItem
            code={item.code}
            dialCode={item.dial_code}
            name={item.name}
            index={index}
            onSelectCountry={() => onSelect(item)}
          />
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  search: { margin: Utils.scaleSize(12) },
  rows: { paddingHorizontal: Utils.scaleSize(20) },
});
