/*
 * Shows every image under its name, bitmaps as they are and drawings with their size. The two
 * kinds are told apart by whether the entry holds a React element.
 */
import { isValidElement, type ReactElement } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Colors } from '../assets';
import { allImages } from '../assets/images';
import type { Drawing } from '../assets/images/drawing';
import { Section, Specimen } from './Section';

type Entry = [name: string, image: ReactElement<{ drawing: Drawing }> | ImageSourcePropType];

/** What is drawn in white alone is made for coloured grounds. */
const isWhite = (name: string, { markup }: Drawing) =>
  name.includes('White') || !/(fill|stroke)="(?!#fff"|none|rgba)/.test(markup);

function Icon({ entry: [name, image] }: { entry: Entry }) {
  if (!isValidElement(image)) {
    return (
      <Specimen name={name}>
        <Image source={image} style={styles.bitmap} resizeMode="contain" />
      </Specimen>
    );
  }
  const { drawing } = image.props;
  // Rounded for the caption only; a drawing 23.6 wide reads as 24 and keeps its true size.
  const size = `${Math.round(drawing.width)}×${Math.round(drawing.height)}`;
  // The dark ground goes behind a drawing with White in its name, or with no fill or stroke
  // besides #fff, none and rgba colours. One fill of another colour is enough for the light
  // ground.
  return (
    <Specimen name={`${name} ${size}`}>
      <View style={[styles.ground, isWhite(name, drawing) && styles.dark]}>{image}</View>
    </Specimen>
  );
}

export function Icons() {
  const entries = allImages() as Entry[];
  return (
    <Section title="Icons">
      {entries.map((entry) => (
        <Icon key={entry[0]} entry={entry} />
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  bitmap: { width: 140, height: 140 },
  ground: { padding: 8, borderRadius: 6 },
  dark: { backgroundColor: Colors.primary },
});
