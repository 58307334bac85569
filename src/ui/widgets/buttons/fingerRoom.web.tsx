import { StyleSheet, View } from 'react-native';

import type { FingerRoom, TouchProps } from './fingerRoom.types';
import { FINGER } from '../placement';

/**
 * Browsers know no `hitSlop`, and measuring each control would hold up long lists. An empty view
 * around the control does without.
 */
export function useFingerRoom({ hitSlop, onLayout }: TouchProps): FingerRoom {
  const edges = typeof hitSlop === 'number' && { inset: -hitSlop };
  return { onLayout, area: <View style={[styles.area, edges || styles.finger]} /> };
}

const styles = StyleSheet.create({
  area: { position: 'absolute', zIndex: -1 },
  finger: {
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: FINGER,
    minHeight: FINGER,
    transform: 'translate(-50%, -50%)',
  },
});
