/*
 * Shows sample pictures of a package next to the ones uploaded for this product, and holds a
 * separate red note about additives. The first two entries of the product_images field are taken
 * as front and back, so the order of that list carries meaning. The main category picks the pair
 * of samples, and samples and uploads go through the same two-tile panel. While the back picture
 * is absent its tile becomes a button that dispatches chooseImage to the store.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useDispatch } from 'react-redux';

import { Utils } from '@/services/utils';
import type { AppDispatch } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { FieldAlert } from '@/ui/forms';
import { WRow, WText, WView } from '@/ui/widgets';

import { Bullet } from '../../Guidelines';
import { AddImage } from '../../images/AddImage';
import { chooseImage } from '../../images/chooseImage';
import { ProductImage, TILE } from '../../images/ProductImage';
import type { ProductPart } from './productPart';

/**
 * The place in the pair tells the side, front first, just as in the list of uploaded pictures.
 */
type Samples = [front: ImageSourcePropType, back: ImageSourcePropType];

/**
 * The keys must match the main category titles letter for letter, as a title without an entry
 * falls through to otherSamples.
 */
const samples: Record<string, Samples> = {
  Fashion: [Images.FashionFrontImageSample, Images.FashionBackImageSample],
  Grocery: [Images.GroceryFrontImageSample, Images.GroceryBackImageSample],
};
/**
 * Used for the remaining categories: 'Home & Kitchen' has no pair above, so it shows the health
 * samples.
 */
const otherSamples: Samples = [Images.HealthFrontImageSample, Images.HealthBackImageSample];

interface PanelProps {
  title: string;
  /**
   * An empty text counts as no problem. The double negation in Panel matters, because React Native
   * fails on a bare text, even an empty one, outside a Text.
   */
  problem?: string;
  front: ReactNode;
  back: ReactNode;
}

const Panel = ({ title, problem, front, back }: PanelProps) => (
  <WView style={styles.panel}>
    <WText type="name">{title}</WText>
    {!!problem && <FieldAlert>{problem}</FieldAlert>}
    <WRow style={styles.tiles}>
      <WView dial={2}>
        {front}
        <WText type="note">Front Image</WText>
      </WView>
      <WView dial={2}>
        {back}
        <WText type="note">Back Image</WText>
      </WView>
    </WRow>
  </WView>
);

const Sample = ({ source }: { source: ImageSourcePropType }) => (
  <Image source={source} resizeMode="contain" style={styles.sample} />
);

/** Packaged products show their package from both sides. */
export const PackageImages: ProductPart = ({ field }) => {
  const dispatch = useDispatch<AppDispatch>();
  // The ref goes on the part only while there is no back picture, and the error message needs the
  // same condition, so both go once the back arrives.
  const { ref, value, isError } = field('product_images');
  // With one picture only the front is set, with an empty list neither is. Pictures from the third
  // on play no role here.
  const [front, back] = value;
  const [frontSample, backSample] = samples[field('main_category').value] ?? otherSamples;
  return (
    <View ref={back ? undefined : ref} collapsable={false} style={styles.part}>
      <Bullet color={Colors.primary}>
        Under the guidelines, it is required to provide the ingredient and nutritional details of
        the package.
      </Bullet>
      <Bullet color={Colors.primary}>
        Please provide images of the front and back of the package (Check below sample Image).
      </Bullet>
      <Panel
        title="Sample Image"
        front={<Sample source={frontSample} />}
        back={<Sample source={backSample} />}
      />
      <Panel
        title="Uploaded Image"
        problem={isError.status && !back ? isError.message : undefined}
        front={<ProductImage image={front} label="Front Image" />}
        back={
          back ? (
            <ProductImage image={back} label="Back Image" />
          ) : (
            <AddImage label="Add the back image" onPress={() => void dispatch(chooseImage(1))} />
          )
        }
      />
    </View>
  );
};

export const AdditivesNote: ProductPart = () => (
  <WText type="body" lines={0} color={Colors.red}>
    Note* Please provide details about additives such as preservatives, artificial colors, or other
    ingredients.
  </WText>
);

const styles = StyleSheet.create({
  part: { gap: Utils.scaleSize(10) },
  panel: {
    gap: Utils.scaleSize(8),
    padding: Utils.scaleSize(10),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 10,
  },
  tiles: { justifyContent: 'space-evenly' },
  sample: { width: TILE, height: TILE },
});
