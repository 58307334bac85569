import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { windowSize } from '@/platform/window/window';

import { Colors, Fonts } from '../assets';

const MARGIN = 12;

/** For what spans a screen. */
export const edgeToEdge = { width: windowSize().width, marginHorizontal: -MARGIN };

/** A titled part of the gallery; scripts/gallery.mjs takes a picture of each. */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View testID={`section-${title}`} style={styles.section}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.row}>{children}</View>
    </View>
  );
}

/** For what takes a line of its own. */
export const Full = ({ children }: { children: ReactNode }) => (
  <View style={{ width: '100%' }}>{children}</View>
);

/** One thing of a section with its name under it. */
export function Specimen({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.specimen}>
      {children}
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { padding: MARGIN, backgroundColor: Colors.white },
  title: { fontFamily: Fonts.ExtraBold, fontSize: 20, color: Colors.primary, marginBottom: 10 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  specimen: { alignItems: 'center', justifyContent: 'flex-end', minWidth: 78, maxWidth: '100%' },
  name: {
    fontFamily: Fonts.Regular,
    fontSize: 9,
    color: Colors.gray,
    maxWidth: 104,
    textAlign: 'center',
    marginTop: 3,
  },
});
