import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Utils } from '@/services/utils';
import type { CatalogueProduct } from '@/state/records/pickup';
import type { AppDispatch } from '@/state/store';
import { Colors } from '@/ui/assets';
import { WRow, WText, WTouchable } from '@/ui/widgets';

import { updateValue } from '../CatalogueActions';

interface StepButtonProps {
  sign: '+' | '-';
  name: string;
  onPress: () => void;
}

const StepButton = ({ sign, name, onPress }: StepButtonProps) => (
  <WTouchable dial={5} onPress={onPress} accessibilityLabel={name} style={styles.step}>
    <WText type="heading" color={Colors.white}>
      {sign}
    </WText>
  </WTouchable>
);

interface QuantityControlProps {
  product: CatalogueProduct;
  /** 1 keeps the product in the cart. */
  lowest?: number;
}

/** "Add" for a product that is not in the cart, else its count between "-" and "+". */
export function QuantityControl({ product, lowest }: QuantityControlProps) {
  const dispatch = useDispatch<AppDispatch>();
  const { _id, productName, quantity } = product;
  const onPressAdd = () => dispatch(updateValue(_id, 1));
  const onDecrement = () => dispatch(updateValue(_id, -1, lowest));

  if (!quantity) {
    return (
      <WTouchable
        dial={5}
        onPress={onPressAdd}
        accessibilityLabel={`Add ${productName}`}
        style={[styles.control, styles.add]}
      >
        <WText type="name" color={Colors.greenReal}>
          Add
        </WText>
      </WTouchable>
    );
  }
  return (
    <WRow dial={4} style={[styles.control, styles.stepper]}>
      <StepButton sign="-" name={`One ${productName} less`} onPress={onDecrement} />
      <WText type="name" center color={Colors.white} style={styles.count}>
        {quantity}
      </WText>
      <StepButton sign="+" name={`One ${productName} more`} onPress={onPressAdd} />
    </WRow>
  );
}

export const CONTROL_HEIGHT = 40;

const styles = StyleSheet.create({
  control: {
    height: CONTROL_HEIGHT,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.greenReal,
  },
  add: { backgroundColor: Colors.white, boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)' },
  stepper: { backgroundColor: Colors.greenReal },
  step: { flex: 1, height: '100%' },
  count: { minWidth: Utils.scaleSize(22) },
});
