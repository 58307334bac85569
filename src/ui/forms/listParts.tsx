import { StyleSheet, View, type ColorValue } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { Utils } from '@/services/utils';
import { Colors, Fonts, Images } from '@/ui/assets';
import { WRow, WText, WTextInput } from '@/ui/widgets';

export const Separator = () => <View style={styles.separator} />;

export const DownArrow = ({ color = Colors.gray }: { color?: ColorValue }) => (
  <Svg width={12} height={8} viewBox="0 0 12 8">
    <Path
      d="M1.5 1.5 6 6l4.5-4.5"
      fill="none"
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
    />
  </Svg>
);

export const ListMessage = ({ children }: { children: string }) => (
  <WText center fontFamily={Fonts.Regular} color={Colors.gray} padding={[14, 10]}>
    {children}
  </WText>
);

interface SearchFieldProps {
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
}

export const SearchField = ({ placeholder, value, onChangeText }: SearchFieldProps) => (
  <WRow dial={4} style={styles.search}>
    {Images.SearchGrayIcon}
    <WTextInput
      placeholderName={placeholder}
      placeholderTextColor={Colors.gray}
      value={value}
      onChangeText={onChangeText}
      onSubmitEditing={() => undefined}
      returnKeyType="search"
      autoCorrect={false}
    />
  </WRow>
);

const styles = StyleSheet.create({
  separator: { height: 1, backgroundColor: Colors.lightGray },
  search: {
    height: 46,
    margin: Utils.scaleSize(12),
    paddingHorizontal: Utils.scaleSize(12),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 23,
  },
});
