import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { Colors } from '@/ui/assets';

import { loadedOnce } from './loadedOnce';

/** Pictures by country code. */
type Flags = Readonly<Record<string, string | undefined>>;

const useFlags = loadedOnce<Flags>(() => import('country-flag-icons/string/1x1'));

/** The flag of a two-letter country code; a plain grey one for codes that have none. */
export function CountryFlag({ code = '', size = 32 }: { code?: string; size?: number }) {
  const flag = useFlags()?.[code];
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
