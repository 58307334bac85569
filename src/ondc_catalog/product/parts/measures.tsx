/*
 * Asks for a product's net weight and for its dimensions, each with a unit beside it. Values,
 * changes and problems come through the field function that a part receives. The weight uses the
 * common ProductInput, with a lock; the three dimensions are laid out by hand because they share
 * one title, one unit and one alert.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { optionOf } from '@/services/options';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { DropDownInput, FieldAlert, TextField, TitleContext, Titled } from '@/ui/forms';
import { WRow, WView } from '@/ui/widgets';

import { DimensionUnitOptions } from '../../options';
import { ProductInput } from '../fields/ProductInput';
import type { ProductPart } from './productPart';

/** A stored item keeps its weight, if it has one: a pack of another size is a variant. */
export const NetWeight: ProductPart = ({ field }) => {
  const weight = field('product_net_weight');
  const unit = field('product_net_weight_unit');
  // A catalogue id marks the product as stored.
  const isStored = Boolean(field('catalogue_id').value);
  // Decided once, when the part first appears. Worked out on each render, the lock would close on
  // a missing weight after the first digit typed. A stored weight of '0' stays open.
  const [isWeightLocked] = useState(isStored && Number(weight.value) > 0);
  // Locked apart from the weight, so a stored item that lacks just its unit can still be given
  // one.
  const [isUnitLocked] = useState(isStored && Boolean(unit.value));
  return (
    <WRow style={styles.row}>
      <WView style={styles.wide}>
        <ProductInput name="product_net_weight" isLocked={isWeightLocked} {...weight} />
      </WView>
      <WView flex>
        <ProductInput name="product_net_weight_unit" isLocked={isUnitLocked} {...unit} />
      </WView>
    </WRow>
  );
};

/**
 * The order here is the order on screen and the order in which problems are shown. "as const"
 * keeps the names exact enough for field to accept them.
 */
const measures = [
  { name: 'hk_length', placeholder: 'Length' },
  { name: 'hk_breadth', placeholder: 'Breadth' },
  { name: 'hk_height', placeholder: 'Height' },
] as const;

export const Dimensions: ProductPart = ({ field }) => {
  const unit = field('hk_dimensions_unit');
  // There is room for one message, so the first wrong measure supplies it: with breadth and height
  // missing, the breadth's is shown.
  const wrong = measures.map(({ name }) => field(name).isError).find(({ status }) => status);
  return (
    <Titled title="Length/Breadth/Height*">
      <WRow style={styles.row}>
        {measures.map(({ name, placeholder }) => {
          // Each measure still marks its own border, so all the wrong ones can be seen beside the
          // single message.
          const { ref, value, onChange, isError } = field(name);
          return (
            <TitleContext key={name} value={placeholder}>
              <WView flex>
                <TextField
                  ref={ref}
                  value={String(value || '')}
                  onChange={onChange}
                  placeholder={placeholder}
                  keyboardType="numeric"
                  is_icon={false}
                  style={[styles.narrow, isError.status && styles.wrong]}
                  textStyle={styles.narrowText}
                />
              </WView>
            </TitleContext>
          );
        })}
        <TitleContext value="Unit">
          <DropDownInput
            categories={DimensionUnitOptions}
            value={optionOf(unit.value)}
            onChange={({ value = '' }) => unit.onChange(value)}
            placeholder="Unit"
            style={styles.unit}
            dropdownPickerStyle={styles.narrow}
          />
        </TitleContext>
      </WRow>
      {wrong && <FieldAlert>{wrong.message}</FieldAlert>}
    </Titled>
  );
};

const styles = StyleSheet.create({
  row: { gap: Utils.scaleSize(8) },
  wide: { flex: 1.4 },
  narrow: { paddingRight: 4, paddingLeft: 4 },
  narrowText: { paddingHorizontal: 3 },
  wrong: { borderColor: Colors.darkRed },
  unit: { flex: 1 },
});
