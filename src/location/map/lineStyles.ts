/*
 * Lays out an address line: its parts align at the top, and a long title shrinks to fit.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';

export const lineStyles = StyleSheet.create({
  line: { alignItems: 'flex-start', gap: Utils.scaleSize(8) },
  title: { flexShrink: 1 },
});
