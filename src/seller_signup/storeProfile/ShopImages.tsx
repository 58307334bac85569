/*
 * Shows the chosen pictures as a horizontal row of tiles, with a tile for adding more at the end.
 * The component keeps no list of its own: it draws the value it is given and hands every change
 * back as a whole new array through onChange. Removing works on the array that was drawn, whereas
 * adding reads the form from the store once the picker has closed, because that array can be out
 * of date by then.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';

import type { FileField } from '@/model/records/files';
import { pickPictures } from '@/platform/media/pictures';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import type { RootState } from '@/state/store';
import { uriOf } from '@/state/uploads';
import { Colors, Images } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import type { Field } from '@/ui/forms';
import { picked } from '@/ui/forms/pictures';
import { WTouchable } from '@/ui/widgets';

import { storeProfileForm } from './shopFields';

/** The shop's pictures in a row. A press removes one, and the last tile adds more. */
export function ShopImages({ value: images, onChange }: Field<FileField[]>) {
  // The store itself is taken instead of a selected value, so the list can be read at the moment
  // it is needed and store changes cause no extra render here.
  const store = useStore<RootState>();

  // With a and b in the form, the picker can stay open while b is removed. Picking c then gives a
  // and c, where appending to the drawn array would bring b back. Picking nothing leaves the form
  // as it is.
  const add = async () => {
    const added = await picked(() => pickPictures({ quality: 0.3 }));
    // Others can have gone or come meanwhile.
    if (added) onChange([...storeProfileForm.read(store.getState()).images, ...added]);
  };

  // Pictures are told apart by position, so of two equal ones only the pressed one goes: pressing
  // the second of a, b, c leaves a and c. The position in the key also keeps equal addresses from
  // clashing. A picture without an address still gets a tile, with the dummy image, and can be
  // removed.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
    >
      {images.map((image, position) => (
        <WTouchable
          key={`${position} ${uriOf(image) ?? ''}`}
          removes
          onPress={() => onChange(images.filter((_, index) => index !== position))}
          accessibilityLabel={`Remove picture ${position + 1}`}
        >
          <Photo uri={uriOf(image) ?? EnvironmentConfig.dummyImgUrl} style={styles.tile} />
          <View style={styles.cross}>{Images.RewardDeleteIcon}</View>
        </WTouchable>
      ))}
      <WTouchable
        dial={5}
        onPress={() => void add()}
        accessibilityLabel="Add pictures"
        style={[styles.tile, styles.empty]}
      >
        {Images.PlusGraySmallIcon}
      </WTouchable>
    </ScrollView>
  );
}

/**
 * Shared by the pictures and the adding tile, so that the row keeps one height even when it holds
 * no picture.
 */
const SIDE = Utils.scaleSize(76);

const styles = StyleSheet.create({
  row: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(16) },
  tile: { width: SIDE, height: SIDE, borderRadius: 10 },
  cross: { position: 'absolute', top: -6, right: -6 },
  empty: { borderWidth: 1, borderColor: Colors.purpleBorder, backgroundColor: Colors.lightPurple },
});
