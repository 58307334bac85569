/*
 * Lets a buyer put a product into the cart and change its count. The count is not kept here:
 * presses dispatch updateValue, and the new quantity comes back with the product from the parent.
 * That quantity alone decides between the two faces.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import type { CatalogueProduct } from '@/model/records/pickup';
import type { AppDispatch } from '@/state/store';
import { Colors } from '@/ui/assets';
import { CountStepper, STEPPER_HEIGHT } from '@/ui/forms';
import { WText, WTouchable } from '@/ui/widgets';

import { updateValue } from '../CatalogueActions';

interface QuantityControlProps {
  product: CatalogueProduct;
  /** 1 keeps the product in the cart. */
  lowest?: number;
}

/** "Add" for a product that is not in the cart, else its count between "-" and "+". */
export function QuantityControl({ product, lowest }: QuantityControlProps) {
  const dispatch = useDispatch<AppDispatch>();
  const { productName, quantity } = product;
  // Missing, null, 0 and text that is no number all count as sold out, since Number() gives 0 or
  // NaN for them; "3" does not.
  const isSoldOut = !Number(product.availableQuantity);
  // Serves "Add" and "+" alike, as both raise the count by 1.
  const onPressAdd = () => dispatch(updateValue(product, 1));
  const onDecrement = () => dispatch(updateValue(product, -1, lowest));

  // An undefined quantity is treated like 0. Being sold out matters only on this branch.
  if (!quantity) {
    return (
      <WTouchable
        dial={5}
        disabled={isSoldOut}
        onPress={onPressAdd}
        accessibilityLabel={`Add ${productName}`}
        style={[styles.add, isSoldOut && styles.soldOut]}
      >
        <WText type="name" color={isSoldOut ? Colors.gray : Colors.greenReal}>
          Add
        </WText>
      </WTouchable>
    );
  }
  return (
    <CountStepper name={productName} count={quantity} onLess={onDecrement} onMore={onPressAdd} />
  );
}

const styles = StyleSheet.create({
  add: {
    height: STEPPER_HEIGHT,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.greenReal,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)',
  },
  soldOut: { borderColor: Colors.lightGray },
});
