import { useState } from 'react';
import { FlatList, StyleSheet, TextInput, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { windowSize } from '@/platform/window/window';
import { DIMMED } from '@/ui/alerts';
import { Colors, ExtraStrings, Fonts } from '@/ui/assets';
import { ModalLayer, WTouchable } from '@/ui/widgets';

import { CommonStyles } from '../CommonStyles';
import { findCountries, useCountries, type Country } from './countries';
import { CountryItem } from './CountryItem';
import { NoCountries } from './NoCountries';

interface CountryPickerModalProps {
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
  const countries = useCountries();
  const [query, setQuery] = useState('');
  const choose = (country: Country) => {
    setQuery('');
    onChangeValue?.(country);
    onModalClose();
  };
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
              <Svg width={25} height={25} viewBox="0 0 24 24">
                <Path d={CLOSE} fill={Colors.primary} fillRule="evenodd" />
              </Svg>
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

/** A disc with a cross cut out of it. */
const CLOSE =
  'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20m4.9 13.5-1.4 1.4L12 13.4l-3.5 3.5-1.4-1.4 3.5-3.5-3.5-3.5 1.4-1.4 3.5 3.5 3.5-3.5 1.4 1.4-3.5 3.5z';

const { width } = windowSize();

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
  line: { width: width * 0.9 },
  top: { justifyContent: 'space-between' },
  search: {
    width: width * 0.8,
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 10,
    fontFamily: Fonts.Regular,
    fontSize: 15,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  list: { marginTop: 10 },
});
