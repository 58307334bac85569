import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { circle, WRow, WText, WView } from '@/ui/widgets';

/** An entry of a history that is about a person or an event. */
export const PicturedEntry = ({ photo, children }: { photo?: string; children: ReactNode }) => (
  <WRow style={styles.entry}>
    <Photo uri={photo} style={styles.photo} />
    <WView flex style={styles.texts}>
      {children}
    </WView>
  </WRow>
);

/** "You have earned ₹5 for this call" */
export const Earned = ({ amount, what }: { amount?: number; what: string }) => (
  <WText type="body" lines={0}>
    {'You have earned '}
    <WText type="name" color={Colors.greenType1}>
      ₹{amount || 0}
    </WText>
    {` for this ${what}`}
  </WText>
);

const styles = StyleSheet.create({
  entry: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(14) },
  photo: circle(48),
  texts: { gap: Utils.scaleSize(3) },
});
