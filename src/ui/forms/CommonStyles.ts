/*
 * Holds shared flex styles and a light grey box that a field puts first in its style array, so
 * that its own later entries can override them.
 */
import { StyleSheet } from 'react-native';

export const CommonColors = { lighterGray: '#F1F1F1' } as const;

export const CommonStyles = StyleSheet.create({
  centerAlignRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  centerAlign: { alignItems: 'center', justifyContent: 'center' },
  roundedButton: {
    width: '90%',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 15,
    backgroundColor: CommonColors.lighterGray,
  },
});
