/*
 * Draws a swatch for each entry of `Colors` and a sample line for each key of `TextStyles`. Both
 * go through the objects themselves, so a new colour or text type appears without a change here.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, TextStyles, type TextType } from '../assets';
import { WText } from '../widgets';
import { Section, Specimen } from './Section';

export function Palette() {
  return (
    <Section title="Colours">
      {Object.entries(Colors).map(([name, color]) => (
        <Specimen key={name} name={`${name} ${color}`}>
          <View style={[styles.swatch, { backgroundColor: color }]} />
        </Specimen>
      ))}
    </Section>
  );
}

/**
 * `Object.keys` is typed as plain strings; the cast lets `type` be used as a prop and as an index.
 */
export const Typefaces = () => (
  <Section title="Texts">
    {(Object.keys(TextStyles) as TextType[]).map((type) => (
      <WText key={type} type={type} style={styles.text}>
        {type} {TextStyles[type].fontSize}: ₹1,250 paid to Tovi
      </WText>
    ))}
  </Section>
);

const styles = StyleSheet.create({
  swatch: {
    width: 70,
    height: 36,
    borderRadius: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.gray,
  },
  text: { width: '100%' },
});
