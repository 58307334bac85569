/*
 * Draws a country's flag as a rounded square on a grey ground. The flag for IN is imported
 * directly, while the others come from a set that is loaded on demand. Until that set arrives, or
 * if it lacks the code, the grey ground is what shows.
 */
import indian from 'country-flag-icons/string/1x1/IN';
import { StyleSheet, View } from 'react-native';

import { loadedOnce } from '@/platform/loadedOnce';
import { SvgMarkup } from '@/platform/drawing/SvgMarkup';
import { Colors } from '@/ui/assets';

interface FlagProps {
  code: string;
  size: number;
}

/**
 * Called in LoadedFlag rather than CountryFlag, so drawing IN doesn't involve the hook.
 */
const useFlags = loadedOnce(async () => (await import('./flags')).flags);

function Picture({ picture = '', size }: { picture: string | undefined; size: number }) {
  // Splits the SVG text into its viewBox and the markup inside the svg element; the s flag lets
  // that markup span lines. Text that doesn't match, such as '', draws nothing.
  const [, viewBox, markup] = /viewBox="([^"]+)"[^>]*>(.*)<\/svg>/s.exec(picture) ?? [];
  if (!viewBox || !markup) return null;
  return <SvgMarkup markup={markup} viewBox={viewBox} width={size} height={size} />;
}

const LoadedFlag = ({ code, size }: FlagProps) => (
  <Picture picture={useFlags(false)?.[code]} size={size} />
);

/** The flag of a two-letter country code; a plain grey one for codes that have none. */
export const CountryFlag = ({ code = '', size = 32 }: Partial<FlagProps>) => (
  <View style={[styles.flag, { width: size, height: size }]}>
    {/* Every sign-in shows this one. */}
    {code === 'IN' ? (
      <Picture picture={indian} size={size} />
    ) : (
      <LoadedFlag code={code} size={size} />
    )}
    <View style={styles.edge} />
  </View>
);

const styles = StyleSheet.create({
  edge: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderColor: 'rgba(0, 0, 0, 0.1)',
    borderRadius: 4,
  },
  flag: { overflow: 'hidden', borderRadius: 4, backgroundColor: Colors.tagLightGray },
});
