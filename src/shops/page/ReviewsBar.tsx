import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WTouchable } from '@/ui/widgets';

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

const SIZE = Utils.scaleSize(24);

const styles = StyleSheet.create({
  add: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: Colors.white },
});
