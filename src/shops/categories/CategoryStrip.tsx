/*
 * Shows the categories in a row that scrolls sideways and marks the chosen one with a coloured
 * border, a filled label and a dot between the two. It keeps no state: a tap goes out through
 * onSelect, and the mark moves once the parent passes the new label back. The grid builds on the
 * props type declared here.
 */
import { FlatList, StyleSheet } from 'react-native';

import type { CategoryOption } from '@/model/records/shops';
import { Utils } from '@/services/utils';
import { Colors, textSize } from '@/ui/assets';
import { circle, WText, WTouchable, WView } from '@/ui/widgets';

import { CategoryDisc } from './CategoryDisc';

export interface CategoriesProps {
  /**
   * Labels may repeat without a clash of keys, since each key starts with the index: '0 All', '1
   * Fashion'.
   */
  categories: readonly CategoryOption[];
  /** The label of the chosen category. */
  selected: string;
  /**
   * Gets the whole category, because the parent needs its value for the store and its label for
   * the mark.
   */
  onSelect: (category: CategoryOption) => void;
}

/** The categories in a row that scrolls sideways. */
export const CategoryStrip = ({ categories, selected, onSelect }: CategoriesProps) => (
  <FlatList
    horizontal
    data={categories}
    extraData={selected}
    keyExtractor={({ label }, index) => `${index} ${label}`}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.strip}
    renderItem={({ item }) => {
      // Depends on a prop from outside the data, which is why the list also gets `selected` as
      // extraData: without it, rows could keep an old mark while the categories stay the same.
      const isSelected = item.label === selected;
      return (
        <WTouchable
          dial={2}
          onPress={() => onSelect(item)}
          selected={isSelected}
          style={styles.category}
        >
          {isSelected && <WView style={styles.dot} />}
          <CategoryDisc
            category={item}
            size={DISC}
            style={[styles.disc, isSelected && styles.selectedDisc]}
          />
          <WText
            type="tag"
            fontSize={textSize(10)}
            center
            style={[styles.label, isSelected && styles.selectedLabel]}
          >
            {item.label}
          </WText>
        </WTouchable>
      );
    }}
  />
);

/**
 * Sets both the size of the disc and the top of the dot, so the two move together. It must stand
 * above the styles, which read it as soon as they are created, whereas the component reads it only
 * when it renders.
 */
const DISC = Utils.scaleSize(40);

/**
 * Before scaling, the disc spans 3 to 43 and the label starts at 48, after the gap of 5. The dot
 * starts at 40, so its top lies behind the disc, which is drawn later.
 */
const styles = StyleSheet.create({
  strip: { paddingRight: Utils.scaleSize(70) },
  category: {
    gap: Utils.scaleSize(5),
    paddingTop: Utils.scaleSize(3),
    paddingBottom: Utils.scaleSize(8),
    paddingHorizontal: Utils.scaleSize(5),
  },
  disc: { borderWidth: 1, borderColor: Colors.lightGray },
  selectedDisc: { borderColor: Colors.primary },
  /** Ties the chosen picture to its label. */
  dot: {
    position: 'absolute',
    top: DISC,
    ...circle(13),
    backgroundColor: Colors.primary,
  },
  label: {
    width: Utils.scaleSize(62),
    paddingHorizontal: Utils.scaleSize(3),
    paddingVertical: Utils.scaleSize(1),
    borderRadius: Utils.scaleSize(10),
    overflow: 'hidden',
    backgroundColor: Colors.lightPurple,
  },
  selectedLabel: { backgroundColor: Colors.primary, color: Colors.white },
});
