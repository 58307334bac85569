/*
 * Shows a month and a year in one box and lets both be changed in a sheet with two scrolling
 * columns. The field itself remembers just whether the sheet is open. Month and year belong to the
 * caller, who hears of a press through onMonth or onYear and has to pass the new value back for
 * the mark to move. Done merely closes the sheet: there is nothing left to confirm, and no way to
 * undo.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { SelectOption } from '@/model/records/forms';
import { Utils } from '@/services/utils';
import { DIMMED } from '@/ui/alerts';
import { Colors, Images, Strings } from '@/ui/assets';
import { ChoiceBox, Titled } from '@/ui/forms';
import { ModalLayer, WRow, WText, WTouchable } from '@/ui/widgets';

import { MonthOptions } from '../../options';

interface ColumnProps<Value> {
  /**
   * Labels serve as keys, so they must differ within one list.
   */
  options: readonly SelectOption<Value>[];
  /**
   * Left to the caller because the columns compare differently: months as texts, years as numbers.
   */
  isChosen: (value: Value) => boolean;
  onChoose: (value: Value) => void;
}

/**
 * Used both for the height of an entry and for the distance to scroll. The two must stay equal, or
 * the column opens beside the chosen entry.
 */
const ENTRY_HEIGHT = 44;

/**
 * Serves months and years alike; Value is a string for the one and a number for the other.
 */
function Column<Value>({ options, isChosen, onChoose }: ColumnProps<Value>) {
  const column = useRef<ScrollView>(null);
  // Runs on layout, when the entries have their place, and not on a choice, so a press does not
  // move the list under the finger.
  const showChosen = () => {
    // The place times the height gives the offset: the fourth entry has place 3 and starts at 3 ×
    // 44 = 132.
    const place = options.findIndex(({ value }) => isChosen(value));
    column.current?.scrollTo({ y: place * ENTRY_HEIGHT, animated: false });
  };
  return (
    <ScrollView
      ref={column}
      onLayout={showChosen}
      accessibilityRole="radiogroup"
      showsVerticalScrollIndicator={false}
    >
      {options.map(({ label, value }) => {
        const isMarked = isChosen(value);
        return (
          <WTouchable
            key={label}
            accessibilityRole="radio"
            checked={isMarked}
            accessibilityLabel={label}
            onPress={() => onChoose(value)}
            style={[styles.entry, isMarked && styles.marked]}
          >
            {isMarked ? Images.RoundCheckedBoxIcon : Images.RoundUnCheckedBoxIcon}
            <WText type="name" style={styles.text}>
              {label}
            </WText>
          </WTouchable>
        );
      })}
    </ScrollView>
  );
}

interface MonthYearFieldProps {
  title: string;
  /** "01" to "12" */
  month: string;
  /**
   * May be a text such as "2025"; it is turned into a number before it is compared with the
   * options.
   */
  year: number | string;
  /**
   * A caller can pass a shorter list, for example to leave out months still to come.
   */
  months?: readonly SelectOption[];
  years: readonly SelectOption<number>[];
  /** Each choice is reported at once. */
  onMonth: (month: string) => void;
  onYear: (year: number) => void;
}

/** A date without its day, chosen in a sheet. */
export function MonthYearField({
  title,
  month,
  year,
  months = MonthOptions,
  years,
  onMonth,
  onYear,
}: MonthYearFieldProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Titled title={title}>
      <ChoiceBox text={`${month} / ${year}`} isOpen={isOpen} onPress={() => setOpen(true)} />
      <ModalLayer visible={isOpen} animationType="slide" label={title}>
        <View style={styles.backdrop}>
          <View style={styles.panel}>
            <WTouchable style={styles.done} onPress={() => setOpen(false)}>
              <WText type="name" color={Colors.primary}>
                {Strings.done}
              </WText>
            </WTouchable>
            <WRow flex style={styles.columns}>
              <Column options={months} isChosen={(one) => one === month} onChoose={onMonth} />
              <Column options={years} isChosen={(one) => one === Number(year)} onChoose={onYear} />
            </WRow>
          </View>
        </View>
      </ModalLayer>
    </Titled>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: DIMMED },
  panel: {
    height: '50%',
    borderTopLeftRadius: Utils.scaleSize(20),
    borderTopRightRadius: Utils.scaleSize(20),
    backgroundColor: Colors.white,
  },
  done: { alignSelf: 'flex-end', padding: Utils.scaleSize(14) },
  columns: { gap: Utils.scaleSize(16), paddingHorizontal: Utils.scaleSize(16) },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Utils.scaleSize(8),
    height: ENTRY_HEIGHT,
    borderBottomWidth: 1,
    borderBottomColor: Colors.orderExpiredGrayColor,
  },
  marked: { borderBottomColor: Colors.primary },
  text: { flex: 1 },
});
