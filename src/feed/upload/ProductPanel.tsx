/*
 * Draws a bar that opens and closes a panel with the product fields of the upload form. The parent
 * owns `isOpen`, while `isShown` is kept here: it turns true at once on opening but false only
 * when the closing animation has ended, so the fields stay mounted while they shrink. The values
 * typed belong to the form behind `field`, not to this component.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { TextField } from '@/ui/forms';
import { PictureField, type PictureUploadProps } from '@/ui/forms/pictures';
import { WText, WTouchable } from '@/ui/widgets';

import { linkInput, type UploadFields } from './uploadForm';

interface ProductPanelProps {
  field: UploadFields;
  isOpen: boolean;
  onToggle: () => void;
  onFailure: PictureUploadProps['onFailure'];
}

/** What a seller sells with the video. */
export function ProductPanel({ field, isOpen, onToggle, onFailure }: ProductPanelProps) {
  const [isShown, setShown] = useState(isOpen);
  // The natural height of the fields, which React Native measures even inside a panel of height 0,
  // as views don't shrink by default. Multiplied by `growth` it gives the height of the panel: 200
  // measured at a growth of 0.5 makes 100.
  const [height, setHeight] = useState(0);
  // The initializer function makes the animated value once, and state keeps that same object over
  // all renders.
  const [turn] = useState(() => new Animated.Value(0));
  const [growth] = useState(() => new Animated.Value(0));
  // Setting state while rendering makes React render again at once, so the fields are there before
  // the opening starts. The check of `isShown` keeps this from looping.
  if (isOpen && !isShown) setShown(true);

  useEffect(() => {
    const move = (value: Animated.Value, duration: number) =>
      Animated.timing(value, {
        toValue: Number(isOpen),
        duration,
        easing: Easing.linear,
        useNativeDriver: false, // It can't change heights.
      });
    const moves = Animated.parallel([move(turn, 300), move(growth, 700)]);
    // A stopped animation reports `finished` as false, so reopening halfway through a closing
    // doesn't remove the fields.
    moves.start(({ finished }) => finished && !isOpen && setShown(false));
    return () => moves.stop();
  }, [isOpen, turn, growth]);

  // A turn of 45 degrees makes the plus look like a cross while the panel is open.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '45deg'] });
  return (
    <View>
      <WTouchable
        onPress={onToggle}
        aria-expanded={isOpen}
        accessibilityLabel="Add product"
        style={styles.bar}
      >
        <WText type="name" color={Colors.gray}>
          ADD PRODUCT
        </WText>
        <Animated.View style={{ transform: [{ rotate }] }}>
          {Images.PlusGraySmallIcon}
        </Animated.View>
      </WTouchable>
      <Animated.View
        style={[styles.panel, { height: Animated.multiply(growth, height), opacity: growth }]}
      >
        {isShown && (
          <View
            onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
            style={styles.fields}
          >
            <TextField {...field('productTitle')} is_icon={false} placeholder="Product Title" />
            <TextField
              {...field('productDescription')}
              is_icon={false}
              placeholder="Product Description"
            />
            <TextField {...field('buttonLink')} {...linkInput} />
            <PictureField
              {...field('productImage')}
              label="Upload Product Image"
              onFailure={onFailure}
            />
          </View>
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: Utils.scaleSize(16),
    borderRadius: 22,
    backgroundColor: Colors.lightPurple,
  },
  panel: { overflow: 'hidden' },
  fields: { gap: Utils.scaleSize(12), paddingTop: Utils.scaleSize(12) },
});
