/*
 * Lets the seller pick a weight class for the parcel and open the shipping charges. The chosen
 * weight comes from the parent and a press goes back to it, so nothing is remembered here.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/ui/assets';
import { RadioOption } from '@/ui/forms';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { Heading } from './Heading';

/** By their upper bounds, in kilograms. */
const classes = [
  { label: '0 to 3 Kgs', value: 3 },
  { label: '3.01 to 6 kgs', value: 6 },
  { label: '6.01 to 9 Kgs', value: 9 },
  { label: '9.01 to 12 kgs', value: 12 },
  { label: '12.01 to 15 Kgs', value: 15 },
];

interface ParcelWeightProps {
  /**
   * Must equal one of the upper bounds to mark an option: 6 marks '3.01 to 6 kgs', while 5 or
   * undefined marks none.
   */
  weight: number | undefined;
  /**
   * Receives the upper bound of the class, so a parcel of 4 kilograms is reported as 6.
   */
  onChoose: (weight: number) => void;
  onShowCharges: () => void;
}

export const ParcelWeight = ({ weight, onChoose, onShowCharges }: ParcelWeightProps) => (
  <WView>
    <Heading title="PARCEL WEIGHT" />
    <WRow accessibilityRole="radiogroup" style={styles.classes}>
      {classes.map(({ label, value }) => (
        <WView key={value} style={styles.half}>
          <RadioOption label={label} isChosen={weight === value} onPress={() => onChoose(value)} />
        </WView>
      ))}
    </WRow>
    <WTouchable accessibilityRole="link" onPress={onShowCharges} style={styles.charges}>
      <WText type="tag" right lines={2} style={styles.link}>
        {'VIEW SHIPPING\nCHARGES'}
      </WText>
    </WTouchable>
  </WView>
);

/**
 * Two halves fill a row and the rest wrap, which puts the five classes on three rows.
 */
const styles = StyleSheet.create({
  classes: { flexWrap: 'wrap' },
  half: { width: '50%' },
  charges: { alignSelf: 'flex-end', minHeight: 40, justifyContent: 'center' },
  link: { color: Colors.primary, textDecorationLine: 'underline' },
});
