/*
 * Wraps a SectionList that puts products under category headings and draws each as a ProductRow.
 * Row props are taken out and handed to every row alike; what remains goes to the list itself.
 * Those remaining props are spread last, so a caller can replace defaults such as the key or the
 * separator.
 */
import { SectionList, StyleSheet, View, type SectionListProps } from 'react-native';

import type { CatalogueProduct, CatalogueSection } from '@/model/records/pickup';
import { Utils } from '@/services/utils';
import { rowByRow } from '@/ui/lists';
import { WText } from '@/ui/widgets';

import { ProductRow, type ProductRowProps } from './ProductRow';

/**
 * renderItem is left out because the rows are fixed here, and product because each row gets it
 * from its item. contentContainerStyle is merged with the own style, not replaced.
 */
interface ProductSectionsProps
  extends
    Omit<ProductRowProps, 'product' | 'lowest'>,
    Omit<SectionListProps<CatalogueProduct, CatalogueSection>, 'renderItem'> {
  headingOf?: (categoryName: string) => string;
}

/**
 * Keys come from the product's _id, which therefore must not repeat within a section.
 */
const keyOf = ({ _id }: CatalogueProduct) => _id;
const nameOf = (name: string) => name;

export const SectionHeading = ({ children }: { children: string }) => (
  <WText type="title" lines={2} accessibilityRole="header" style={styles.heading}>
    {children}
  </WText>
);

/** Products under the names of their categories. It takes the props of a `SectionList` besides. */
export const ProductSections = ({
  onPress,
  hasControl,
  isCartLine,
  headingOf = nameOf,
  contentContainerStyle,
  ...list
}: ProductSectionsProps) => (
  <SectionList
    keyExtractor={keyOf}
    stickySectionHeadersEnabled={false}
    keyboardShouldPersistTaps="handled"
    {...rowByRow}
    renderSectionHeader={({ section }) => (
      <SectionHeading>{headingOf(section.categoryName)}</SectionHeading>
    )}
    renderItem={({ item }) => (
      <ProductRow
        product={item}
        onPress={onPress}
        hasControl={hasControl}
        isCartLine={isCartLine}
      />
    )}
    ItemSeparatorComponent={Gap}
    contentContainerStyle={[styles.content, contentContainerStyle]}
    {...list}
  />
);

/**
 * Defined once outside the component, so its identity stays the same and separators aren't mounted
 * anew on each render.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: Utils.scaleSize(14) },
  heading: { marginTop: Utils.scaleSize(14), marginBottom: Utils.scaleSize(8) },
  gap: { height: Utils.scaleSize(10) },
});
