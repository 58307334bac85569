import * as flags from 'country-flag-icons/string/1x1';
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { Colors } from '@/ui/assets';

const flagOf = (code = ''): string | undefined => (flags as Record<string, string>)[code];

/** The flag of a two-letter country code; a plain grey one for codes that have none. */
export function CountryFlag({ code, size = 32 }: { code?: string; size?: number }) {
  const flag = flagOf(code);
  return (
    <View style={[styles.flag, { width: size, height: size }]}>
      {flag && <SvgXml xml={flag} width={size} height={size} />}
      <View style={styles.edge} />
    </View>
  );
}

const styles = StyleSheet.create({
  edge: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderColor: 'rgba(0, 0, 0, 0.1)',
    borderRadius: 4,
  },
  flag: { overflow: 'hidden', borderRadius: 4, backgroundColor: Colors.tagLightGray },
});
