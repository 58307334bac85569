/*
 * Shows a product's pictures and lets the seller change, add or remove them. Their order carries
 * meaning: the first is the front and, in a package, the second is the back. These fixed places
 * get a large tile with a button to change them, the rest a small one that can be removed. Changes
 * are dispatched to the store through chooseImage or uploadImages, and the list shown is read back
 * through the field.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Utils } from '@/services/utils';
import type { AppDispatch } from '@/state/store';
import { Colors } from '@/ui/assets';
import { FieldAlert } from '@/ui/forms';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { AddImage } from '../../images/AddImage';
import { chooseImage } from '../../images/chooseImage';
import { ProductImage, SMALL_TILE } from '../../images/ProductImage';
import { MOST_IMAGES, TOO_MANY_IMAGES, uploadImages } from '../../productImages';
import { hasSection } from '../../sections';
import { kindOf, type ProductPart } from './productPart';

/**
 * The place of a side here is the place of its picture in product_images.
 */
const sides = ['Front Image*', 'Back Image*'];

/** The pictures that were uploaded. Those of the package's sides can be changed, the others removed. */
export const UploadedImages: ProductPart = ({ field }) => {
  const dispatch = useDispatch<AppDispatch>();
  // Set when a press on the add button meets a full list; removing a picture clears it.
  const [isFull, setFull] = useState(false);
  const { ref, value: images } = field('product_images');
  const isPackaged = hasSection(kindOf(field), 'packaged');
  // Without a package the second picture is one of the removable ones. With a package and four
  // pictures, the small tiles are "Image 3" and "Image 4".
  const fixed = isPackaged ? sides : sides.slice(0, 1);

  // Looks at the limit before the picker opens, so nobody chooses a photo in vain.
  const add = () => {
    if (images.length < MOST_IMAGES) void dispatch(chooseImage());
    else setFull(true);
  };
  // Goes by place, so the pictures behind the removed one move up. The button exists behind the
  // fixed places alone, which keeps front and back where they are.
  const remove = (index: number) => {
    dispatch(uploadImages(images.filter((_, place) => place !== index)));
    setFull(false);
  };

  return (
    <View ref={isPackaged && !images[1] ? undefined : ref} collapsable={false} style={styles.part}>
      <WText type="heading" accessibilityRole="header">
        Uploaded Images
      </WText>
      <WRow style={styles.tiles}>
        {fixed.map((side, place) => (
          <WView key={side} dial={2}>
            <ProductImage image={images[place]} label={side} />
            <WText type="note">{side}</WText>
            <WTouchable
              onPress={() => void dispatch(chooseImage(place))}
              accessibilityLabel={`Change: ${side}`}
            >
              <WText type="label" color={Colors.primary}>
                CHANGE
              </WText>
            </WTouchable>
          </WView>
        ))}
      </WRow>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <WRow style={styles.tiles}>
          {images.map(
            (image, place) =>
              place >= fixed.length && (
                <ProductImage
                  key={place}
                  image={image}
                  label={`Image ${place + 1}`}
                  size={SMALL_TILE}
                  onRemove={() => remove(place)}
                />
              ),
          )}
          <AddImage label="Add an image" size={SMALL_TILE} onPress={add} />
        </WRow>
      </ScrollView>
      {isFull && <FieldAlert>{TOO_MANY_IMAGES}</FieldAlert>}
    </View>
  );
};

const styles = StyleSheet.create({
  part: { gap: Utils.scaleSize(10) },
  tiles: { gap: Utils.scaleSize(12) },
});
