import { StyleSheet, type ViewStyle } from 'react-native';

import { WView } from '@/ui/widgets';

interface PagePlacesProps {
  count: number;
  height: number;
}

/**
 * Where browsers stop between the pages of the feed. Safari counts these places: without some that
 * stay, it would run on each time that the list drops pages far from view.
 */
export const PagePlaces = ({ count, height }: PagePlacesProps) => (
  <WView pointerEvents="none" style={styles.places}>
    {Array.from({ length: count }, (_, page) => (
      <WView key={page} style={[styles.place, { height }]} />
    ))}
  </WView>
);

const stop = {
  scrollSnapAlign: 'start',
  // Even a strong swipe turns one page only, as it does on phones.
  scrollSnapStop: 'always',
} as ViewStyle;

const styles = StyleSheet.create({
  places: { position: 'absolute', top: 0, left: 0, right: 0 },
  place: stop,
});
