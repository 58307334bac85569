/*
 * Shows where the shop is, or a button to share it while no place is chosen. Both branches call
 * the same `onPress`, so choosing and changing take one way. The field's error stands below either
 * branch, so it can appear with a place or without.
 */
import { StyleSheet, View } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { FieldAlert, type Field } from '@/ui/forms';
import { MainButton, WRow, WText, WTouchable, WView } from '@/ui/widgets';

/**
 * `ref` goes to the outer `View`. There `collapsable={false}` keeps Android from flattening that
 * view away, so the ref still has a native view to measure or scroll to.
 */
interface PlaceLineProps extends Pick<Field<unknown>, 'ref' | 'isError'> {
  /** Missing until a place is chosen. */
  place: { city: string; state: string } | undefined;
  /**
   * Serves "Share Shop Location" and "Change" alike, so it must cope with a place that is already
   * set.
   */
  onPress: () => void;
}

/** The shop's place, with the way to the map where it is chosen. */
export const PlaceLine = ({ ref, isError, place, onPress }: PlaceLineProps) => (
  <View ref={ref} collapsable={false}>
    {place ? (
      <WRow dial={4} style={styles.place}>
        {Images.LocationBlueIcon}
        <WView flex>
          <WText type="name">{place.city}</WText>
          <WText type="note" lines={3}>
            {place.state}
          </WText>
        </WView>
        <WTouchable dial={5} onPress={onPress} style={styles.change}>
          <WText type="label" color={Colors.red}>
            Change
          </WText>
        </WTouchable>
      </WRow>
    ) : (
      <MainButton label="Share Shop Location" icon={Images.LocationIconImage} onPress={onPress} />
    )}
    {isError.status && <FieldAlert>{isError.message}</FieldAlert>}
  </View>
);

/**
 * The gap scales with the screen, while the 44 by 44 minimum doesn't, so "Change" keeps its touch
 * area on small screens.
 */
const styles = StyleSheet.create({
  place: { gap: Utils.scaleSize(10) },
  change: { minWidth: 44, minHeight: 44 },
});
