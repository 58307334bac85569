/*
 * Draws one product of an order as a row with its number, a name field, a price field, a remove
 * button and a message about missing fields. The row keeps no state: both fields show what `item`
 * carries, and an edit goes through `change` to `onChange` as a whole item. The parent therefore
 * has to store that item and pass it back, or the typed text doesn't stay on the screen.
 */
import { StyleSheet } from 'react-native';

import type { InventoryItem } from '@/model/records/orders';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { amountInput } from '@/ui/forms';
import { WRow, WText, WTextInput, WTouchable, WView } from '@/ui/widgets';

import { missingText } from './goodsForm';

interface InventoryFormProps {
  item: InventoryItem;
  /** The row's place in the list, from 1. */
  count: number;
  /** The number of rows: the only one can't be removed. */
  inventory_count: number;
  /** Whether the row says what it lacks. */
  isChecked: boolean;
  onChange: (item: InventoryItem) => void;
  /**
   * Gets the item's own index, not `count`: the two differ once an earlier row has been removed.
   */
  onRemove: (index: number) => void;
}

/** One product of an order, with its price. */
export function InventoryForm({ item, count, ...props }: InventoryFormProps) {
  const { index, product_description = '', price } = item;
  // An empty string stands for no message. It is turned into a boolean before it is rendered,
  // because React Native takes strings only inside text elements.
  const message = props.isChecked ? missingText(item) : '';
  // Hands over the complete row, with the edited field last so that it wins over the old value.
  // Typing 25 as the price of row 2, Fudge, sends index 2, Fudge, '25' and an emptied error
  // message.
  const change = (changes: Partial<InventoryItem>) =>
    props.onChange({ index, product_description, price, error_message: '', ...changes });
  return (
    <WView style={styles.row}>
      <WRow dial={4} style={styles.fields}>
        <WText type="label" style={styles.number}>
          {count}.
        </WText>
        <WTextInput
          placeholderName="Enter Product Name"
          value={product_description}
          onChangeText={(text) => change({ product_description: text })}
          inputContainerStyle={styles.box}
        />
        <WRow style={styles.price}>
          <WTextInput
            placeholderName="Price"
            value={price ? String(price) : ''}
            {...amountInput}
            onChangeText={(text) => change({ price: text })}
            component={() => (
              <WText type="label" style={styles.rupee}>
                ₹
              </WText>
            )}
            inputContainerStyle={styles.box}
          />
        </WRow>
        {props.inventory_count > 1 && (
          <WTouchable
            removes
            onPress={() => props.onRemove(index)}
            accessibilityLabel={`Remove product ${count}`}
          >
            {Images.RemoveBtnIcon}
          </WTouchable>
        )}
      </WRow>
      {!!message && (
        <WText type="tag" lines={0} accessibilityRole="alert" style={styles.message}>
          {message}
        </WText>
      )}
    </WView>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: Utils.scaleSize(4) },
  fields: { gap: Utils.scaleSize(6) },
  number: { minWidth: Utils.scaleSize(14) },
  box: {
    minHeight: Utils.scaleSize(36),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: Utils.scaleSize(8),
    backgroundColor: Colors.white,
  },
  price: { width: Utils.scaleSize(96) },
  rupee: { marginLeft: Utils.scaleSize(8), color: Colors.gray },
  message: {
    marginTop: Utils.scaleSize(2),
    marginLeft: Utils.scaleSize(20),
    color: Colors.darkRed,
  },
});
