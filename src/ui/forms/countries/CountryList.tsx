import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Strings } from '@/ui/assets';

import { findCountries, type Country } from './countries';
import { CountryItem } from './CountryItem';
import { ListMessage, SearchField, Separator } from '../listParts';

/** The body of a country sheet: a search field above the countries. */
export function CountryList({ onSelect }: { onSelect: (country: Country) => void }) {
  const [query, setQuery] = useState('');
  return (
    <>
      <SearchField placeholder={Strings.search_country} value={query} onChangeText={setQuery} />
      <FlatList
        data={findCountries(query)}
        keyExtractor={({ code }) => code}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.rows}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={<ListMessage>No country found</ListMessage>}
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

const styles = StyleSheet.create({ rows: { paddingHorizontal: Utils.scaleSize(20) } });
