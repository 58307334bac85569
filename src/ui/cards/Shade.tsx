import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

/** Darkens a picture towards its foot, so that white texts and marks stay legible on it. */
export const Shade = () => (
  <LinearGradient
    colors={['rgba(0, 0, 0, 0.15)', 'rgba(0, 0, 0, 0.7)']}
    pointerEvents="none"
    style={StyleSheet.absoluteFill}
  />
);

const MIDDLE = 'rgba(0, 0, 0, 0.45)';
const DARK = 'rgba(0, 0, 0, 0.6)';

const edges = {
  head: { colors: [DARK, MIDDLE, 'transparent'], locations: [0, 0.6, 1] },
  foot: { colors: ['transparent', MIDDLE, DARK], locations: [0, 0.25, 1] },
} as const;

/** Does so behind what lies on the head or the foot of a video that fills the screen. */
export const EdgeShade = ({ edge }: { edge: keyof typeof edges }) => (
  <LinearGradient {...edges[edge]} pointerEvents="none" style={styles[edge]} />
);

/** They reach under the status bar or the buttons below, and fade out beside the texts. */
const styles = StyleSheet.create({
  head: { position: 'absolute', top: -60, right: 0, bottom: -60, left: 0 },
  foot: { position: 'absolute', top: -80, right: 0, bottom: -100, left: 0 },
});
