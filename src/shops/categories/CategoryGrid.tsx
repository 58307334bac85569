/*
 * Shows the categories in three columns below a search field. It keeps no state: typed text leaves
 * through onSearch and a tapped category through onSelect, and the parent passes the new text and
 * label back as props. The filter runs on each render, so the grid follows the text at once.
 */
import { FlatList, StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Images, Strings, textSize } from '@/ui/assets';
import { SearchInput } from '@/ui/forms';
import { WText, WTouchable, WView } from '@/ui/widgets';

import { CategoryDisc } from './CategoryDisc';
import type { CategoriesProps } from './CategoryStrip';

/**
 * Builds on the props of the strip, so that a parent can spread one set of values into both.
 */
interface CategoryGridProps extends CategoriesProps {
  /**
   * Matched with regard to case: 'Gro' finds 'Grocery' and 'gro' does not. An empty text matches
   * every label.
   */
  search: string;
  onSearch: (text: string) => void;
}

/** All categories, or those whose label holds the text that is searched for. */
export const CategoryGrid = (props: CategoryGridProps) => (
  <WView style={styles.body}>
    <SearchInput
      placeholder="Search Category"
      value={props.search}
      onChangeText={props.onSearch}
      onClear={() => props.onSearch('')}
    />
    <FlatList
      data={props.categories.filter(({ label }) => label.includes(props.search))}
      extraData={props.selected}
      numColumns={3}
      keyExtractor={({ label }, index) => `${index} ${label}`}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.grid}
      ListEmptyComponent={
        <WText type="body" center>
          {Strings.nolist}
        </WText>
      }
      renderItem={({ item }) => {
        // Compares labels, the same way as the strip, so both mark the same choice. The cover is
        // passed as a child of the disc and so gets clipped to its circle.
        const isSelected = item.label === props.selected;
        return (
          <WTouchable
            dial={2}
            onPress={() => props.onSelect(item)}
            selected={isSelected}
            style={styles.category}
          >
            <CategoryDisc category={item} size={Utils.scaleSize(50)}>
              {isSelected && (
                <WView dial={5} style={styles.cover}>
                  {Images.SelectedWhiteIcon}
                </WView>
              )}
            </CategoryDisc>
            <WText type="name" fontSize={textSize(12)} center lines={2}>
              {item.label}
            </WText>
          </WTouchable>
        );
      }}
    />
  </WView>
);

/**
 * The width of a category goes with the three columns of the list: three times 33.33% just fits
 * into a row.
 */
const styles = StyleSheet.create({
  body: { flexShrink: 1, width: '100%', gap: Utils.scaleSize(10) },
  grid: { paddingBottom: Utils.scaleSize(10) },
  category: { width: '33.33%', gap: Utils.scaleSize(3), paddingVertical: Utils.scaleSize(5) },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.5)' },
});
