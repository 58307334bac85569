/*
 * Joins a country button and a number input in one rounded box. Both are driven by the caller, who
 * holds the country and the number and learns of presses and typing through callbacks. The country
 * code picks the flag and also the length limit: 10 characters for exactly 'IN', 12 for anything
 * else.
 */
import { StyleSheet, TextInput, View } from 'react-native';

import { windowSize } from '@/platform/window';
import { Utils } from '@/services/utils';
import { Colors, Fonts, Strings } from '@/ui/assets';
import { WText, WTouchable } from '@/ui/widgets';

import { CommonStyles } from './CommonStyles';
import { CountryFlag } from './countries/CountryFlag';
import { DownArrow } from './listParts';

interface LoginWithNumberBtnProps {
  /** Two-letter country code. */
  selectedCountry: string;
  /**
   * Only displayed and read out. It isn't put in front of the text that `onChangeText` reports.
   */
  selectedCountryCode?: string;
  /**
   * The input is controlled, so the caller must feed the reported text back here, or typing won't
   * stick.
   */
  mobileNumber: string;
  /**
   * Gets the text as entered. The numeric keyboard doesn't filter, so pasted text can bring other
   * characters.
   */
  onChangeText: (text: string) => void;
  onFlagPress: () => void;
}

/** Entry of a mobile number behind its country's flag and dial code. */
export const LoginWithNumberBtn = ({
  selectedCountry,
  selectedCountryCode,
  mobileNumber,
  onChangeText,
  onFlagPress,
}: LoginWithNumberBtnProps) => (
  <View style={[CommonStyles.roundedButton, CommonStyles.centerAlignRow, styles.box]}>
    <WTouchable
      style={styles.country}
      onPress={() => onFlagPress()}
      accessibilityLabel={`${Strings.select_country}, ${selectedCountryCode ?? ''}`}
    >
      <CountryFlag code={selectedCountry} />
      <WText
        fontFamily={Fonts.Regular}
        fontSize={Utils.scaleSize(14)}
        color={Colors.gray}
        margin={[0, 4]}
      >
        {selectedCountryCode}
      </WText>
      <View style={styles.arrow}>
        <DownArrow />
      </View>
    </WTouchable>
    <View style={styles.separator} />
    <TextInput
      accessibilityLabel={Strings.enter_mobile_no}
      value={mobileNumber}
      onChangeText={onChangeText}
      placeholder={Strings.enter_mobile_no}
      placeholderTextColor={Colors.gray}
      keyboardType="numeric"
      maxLength={selectedCountry === 'IN' ? 10 : 12}
      underlineColorAndroid={Colors.transparent}
      style={styles.number}
    />
  </View>
);

/**
 * `box` comes last in the style array, so it replaces the centring and the padding of 15 from the
 * shared styles. The input's width is worked out once, when the module loads: a window 396 wide
 * gives 180, and a later resize doesn't change it.
 */
const styles = StyleSheet.create({
  box: { justifyContent: 'space-between', padding: 5, paddingLeft: 16 },
  country: { flexDirection: 'row', alignItems: 'center' },
  arrow: { marginHorizontal: 5 },
  separator: { width: 1, height: 20, marginRight: 10, backgroundColor: Colors.gray },
  number: {
    width: windowSize().width / 2.2,
    height: Utils.scaleSize(40),
    padding: 0,
    fontFamily: Fonts.Regular,
    fontSize: Utils.scaleSize(13),
    color: Colors.appleBlack,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
