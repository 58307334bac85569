import { StyleSheet, View } from 'react-native';

import { loadedOnce } from '@/platform/loadedOnce';
import { Colors } from '@/ui/assets';

const useFlags = loadedOnce(() => import('./flags'));

/** The flag of a two-letter country code; a plain grey one for codes that have none. */
export function CountryFlag({ code = '', size = 32 }: { code?: string; size?: number }) {
  const flags = useFlags();
  return (
    <View style={[styles.flag, { width: size, height: size }]}>
      {flags?.drawFlag(code, size)}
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
