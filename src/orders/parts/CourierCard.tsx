/*
 * Lays out the courier's picture, the caller's texts and an optional button in one row.
 * CourierCard knows nothing of the order: what it says comes in as children, and TrackButton is
 * one thing that can fill the button's place.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, inkOn, textSize } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { circle, WButton, WRow, WView } from '@/ui/widgets';

/**
 * Spread whole into WButton, so a field added here reaches it; the look set after the spread wins.
 */
interface TrackButtonProps {
  label: string;
  onPress: () => void;
}

/** Shows where an order is. */
export const TrackButton = (button: TrackButtonProps) => (
  <WButton
    {...button}
    fontSize={textSize(11)}
    color={inkOn(Colors.green)}
    containerStyle={styles.track}
  />
);

interface CourierCardProps {
  /**
   * Has to be passed even when there is no picture.
   */
  picture: string | undefined;
  /** What is said of the courier. */
  children: ReactNode;
  /** Stands beside the texts. */
  button?: ReactNode;
}

/** Who brings an order. */
export const CourierCard = ({ picture, children, button }: CourierCardProps) => (
  <WRow dial={4} style={styles.card}>
    <Photo uri={picture} style={styles.photo} />
    <WView flex style={styles.texts}>
      {children}
    </WView>
    {button}
  </WRow>
);

/**
 * The radius of the track button is half its least height, 20 of 40, which keeps its ends round at
 * that height.
 */
const styles = StyleSheet.create({
  card: {
    gap: Utils.scaleSize(10),
    padding: Utils.scaleSize(10),
    borderRadius: 12,
    backgroundColor: Colors.lightPurple,
  },
  photo: circle(44),
  texts: { gap: Utils.scaleSize(2) },
  track: {
    minHeight: 40,
    paddingHorizontal: Utils.scaleSize(10),
    borderRadius: 20,
    backgroundColor: Colors.green,
  },
});
