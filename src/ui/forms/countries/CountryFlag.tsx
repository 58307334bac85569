import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { Colors } from '@/ui/assets';

type Flags = Readonly<Record<string, string | undefined>>;

let flags: Flags | undefined;

/** All flags together weigh more than any screen, so they load when the first one is shown. */
async function loadFlags(): Promise<Flags> {
  flags ??= await import('country-flag-icons/string/1x1');
  return flags;
}

function useFlag(code = ''): string | undefined {
  const [loaded, setLoaded] = useState(flags);
  useEffect(() => {
    if (!loaded) loadFlags().then(setLoaded, () => undefined);
  }, [loaded]);
  return loaded?.[code];
}

/** The flag of a two-letter country code; a plain grey one for codes that have none. */
export function CountryFlag({ code, size = 32 }: { code?: string; size?: number }) {
  const flag = useFlag(code);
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
