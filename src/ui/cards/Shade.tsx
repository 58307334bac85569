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
