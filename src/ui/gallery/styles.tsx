import { StyleSheet, Text, View } from 'react-native';

import { Colors, Fonts } from '../assets';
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

const FACES = ['Regular', 'SemiBold', 'Bold', 'ExtraBold'] as const;
const SIZES = [10, 14, 20];

export function Typefaces() {
  return (
    <Section title="Texts">
      {FACES.map((face) => (
        <View key={face} style={styles.face}>
          {SIZES.map((fontSize) => (
            <Text key={fontSize} style={{ fontFamily: Fonts[face], fontSize }}>
              {face} {fontSize}: ₹1,250 paid to Tovi
            </Text>
          ))}
        </View>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  swatch: {
    width: 70,
    height: 36,
    borderRadius: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.gray,
  },
  face: { width: '100%' },
});
