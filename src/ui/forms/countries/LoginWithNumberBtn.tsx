import { StyleSheet, TextInput, View } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images, Strings, textSize, TextStyles } from '@/ui/assets';
import { WText, WTouchable } from '@/ui/widgets';

import { CommonStyles } from '../CommonStyles';
import { CountryFlag } from './CountryFlag';

interface LoginWithNumberBtnProps {
  /** Two-letter country code. */
  selectedCountry: string;
  selectedCountryCode?: string;
  mobileNumber: string;
  onChangeText: (text: string) => void;
  onFlagPress: () => void;
  /** The keyboard's own button was pressed. */
  onSubmit?: () => void;
}

/** Enlarged further by the phone's setting, ten digits wouldn't fit. */
const GROWTH = 1.2;

/**
 * Entry of a mobile number behind its country's flag and dial code. Its caller shortens the text:
 * cut by the field, a number that is pasted with blanks would lose its last digits.
 */
export const LoginWithNumberBtn = ({
  selectedCountry,
  selectedCountryCode,
  mobileNumber,
  onChangeText,
  onFlagPress,
  onSubmit,
}: LoginWithNumberBtnProps) => (
  <View style={[CommonStyles.roundedButton, styles.box]}>
    <WTouchable
      style={styles.country}
      onPress={() => onFlagPress()}
      accessibilityLabel={`${Strings.select_country}, ${selectedCountryCode ?? ''}`}
    >
      <CountryFlag code={selectedCountry} />
      <WText
        type="body"
        fontSize={textSize(14)}
        maxFontSizeMultiplier={GROWTH}
        color={Colors.gray}
        margin={[0, 4]}
      >
        {selectedCountryCode}
      </WText>
      {Images.RewardDownArrowIcon}
    </WTouchable>
    <View style={styles.separator} />
    <TextInput
      accessibilityLabel={Strings.enter_mobile_no}
      value={mobileNumber}
      onChangeText={onChangeText}
      placeholder={Strings.enter_mobile_no}
      placeholderTextColor={Colors.gray}
      keyboardType="numeric"
      autoComplete="tel"
      returnKeyType="done"
      onSubmitEditing={onSubmit}
      // The placeholder is longer than a number.
      maxFontSizeMultiplier={mobileNumber ? GROWTH : 1.1}
      underlineColorAndroid={Colors.transparent}
      style={styles.number}
    />
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    height: Utils.scaleSize(45),
    paddingVertical: 0,
    paddingHorizontal: Utils.scaleSize(16),
    borderRadius: Utils.scaleSize(23),
  },
  country: { flexDirection: 'row', alignItems: 'center' },
  separator: {
    width: 1,
    height: 20,
    marginHorizontal: Utils.scaleSize(10),
    backgroundColor: Colors.tagLightGray,
  },
  number: {
    ...TextStyles.label,
    fontSize: textSize(15),
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
