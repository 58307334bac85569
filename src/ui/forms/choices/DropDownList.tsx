/*
 * Shows the options in a modal layer over the page, placed to line up with a box outside that
 * layer. Once the layer is laid out, it and the box are measured, the place goes into state, and
 * only then is the list drawn. A tap on a row goes to `onChoose`, and a tap elsewhere or the back
 * action to `onClose`.
 */
import { useContext, useRef, useState, type RefObject } from 'react';
import { FlatList, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '@/ui/assets';
import { Line } from '@/ui/lists';
import { ModalLayer } from '@/ui/widgets';

import type { Choice } from './ChoiceBox';
import { ChoiceRow, ROW_HEIGHT } from './ChoiceRow';
import { TitleContext } from '../fields/fieldParts';
import { ListMessage } from '../listParts';

/**
 * At 42 per row this shows about three and a half rows.
 */
const MOST_HEIGHT = 150;

interface DropDownListProps<Item> {
  visible: boolean;
  /** Of the box. */
  placeholder?: string;
  /** The box that the list hangs on. */
  box: RefObject<View | null>;
  /**
   * Skips the test for room below the box.
   */
  alwaysUpwards?: boolean;
  items: readonly Item[];
  /** Stands in for missing items. */
  emptyText?: string;
  chosen?: Choice | null;
  onChoose: (item: Item) => void;
  /**
   * Not called after a choice: the owner must close the list itself in `onChoose`, as
   * `DropDownInput` does.
   */
  onClose: () => void;
}

/** The open list of a drop-down, under its box or, where that has no room, above it. */
export function DropDownList<Item extends Choice>({
  visible,
  placeholder,
  box,
  alwaysUpwards,
  items,
  emptyText = 'Not Found',
  chosen,
  onChoose,
  onClose,
}: DropDownListProps<Item>) {
  const label = useContext(TitleContext) || placeholder;
  const layer = useRef<View>(null);
  // Undefined until the first measurement, which holds the list back instead of flashing it in a
  // wrong spot.
  const [place, setPlace] = useState<ViewStyle>();

  // Both measurements are relative to the window, so subtracting the layer's origin gives the
  // box's place inside the layer. Take a layer 800 high and a box at 700 with height 50. Five
  // items need min(150, 210) = 150, and 750 + 150 exceeds 800, so the list goes above with
  // `bottom` 100. One item needs 42, ends at 792 and stays below.
  const placeList = () => {
    layer.current?.measureInWindow((layerX, layerY, _width, layerHeight) => {
      box.current?.measureInWindow((x, y, width, height) => {
        const top = y - layerY;
        // An empty list still counts as one row, for its message.
        const listHeight = Math.min(MOST_HEIGHT, Math.max(1, items.length) * ROW_HEIGHT);
        const upwards = alwaysUpwards || top + height + listHeight > layerHeight;
        // Anchoring by `bottom` keeps the list against the box even if its real height differs
        // from the estimate.
        const edge = upwards ? { bottom: layerHeight - top } : { top: top + height };
        setPlace({ left: x - layerX, width, ...edge });
      });
    });
  };

  // A new item count changes the key and remounts the layer, so `onLayout` fires again although
  // the layer's size is the same. The touch area comes before the list and so lies beneath it.
  return (
    <ModalLayer visible={visible} onBack={onClose} label={label}>
      {/* Items that come while it is open need a place of their size. */}
      <View key={items.length} ref={layer} style={styles.layer} onLayout={placeList}>
        <View
          style={StyleSheet.absoluteFill}
          onStartShouldSetResponder={() => true}
          onResponderRelease={onClose}
        />
        {place && (
          <FlatList
            data={items}
            keyExtractor={({ value, label }, index) => `${index}-${value ?? label}`}
            style={[styles.list, place]}
            ItemSeparatorComponent={Line}
            ListEmptyComponent={<ListMessage>{emptyText}</ListMessage>}
            renderItem={({ item }) => (
              <ChoiceRow
                label={item.label}
                isChosen={item.value === chosen?.value}
                onPress={() => onChoose(item)}
              />
            )}
          />
        )}
      </View>
    </ModalLayer>
  );
}

/**
 * `maxHeight` must stay the constant used in the placement, or the choice between above and below
 * would rest on a wrong height.
 */
const styles = StyleSheet.create({
  layer: { flex: 1 },
  list: {
    position: 'absolute',
    maxHeight: MOST_HEIGHT,
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    backgroundColor: Colors.white,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.15)',
  },
});
