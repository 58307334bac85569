/*
 * Heads the reviews with a SectionBar and places a round add button at its right when hasButton is
 * set; whether the viewer may add a review is decided by the caller.
 */
import { StyleSheet } from 'react-native';

import { Colors, Images } from '@/ui/assets';
import { circle, WTouchable } from '@/ui/widgets';

import { SectionBar } from './SectionBar';

interface ReviewsBarProps {
  hasButton: boolean;
  onAdd: () => void;
}

export const ReviewsBar = ({ hasButton, onAdd }: ReviewsBarProps) => (
  <SectionBar title="REVIEWS">
    {hasButton && (
      <WTouchable dial={5} onPress={onAdd} accessibilityLabel="Add a review" style={styles.add}>
        {Images.PurplePlusIcon}
      </WTouchable>
    )}
  </SectionBar>
);

const styles = StyleSheet.create({
  add: { ...circle(24), backgroundColor: Colors.white },
});
