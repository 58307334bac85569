/*
 * Shows a birth date as a row that opens a date sheet when pressed. The date itself belongs to the
 * caller, as text: `dateOf` turns it into a Date for the sheet, and a picked Date goes back
 * through `onChange` as text in the same form. Only whether the sheet is open is kept here.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images, Strings, textSize } from '@/ui/assets';
import { ChosenText, DateTimeSheet, FIELD_HEIGHT } from '@/ui/forms';
import { WTouchable, WView } from '@/ui/widgets';

interface BirthDateFieldProps {
  /** "DD/MM/YYYY" */
  value: string | null;
  onChange: (date: string) => void;
}

/**
 * A function, not a constant, so that the limit moves on when the app stays open past midnight.
 */
const yesterday = () => dayjs().subtract(1, 'day').toDate();

/** The wheel starts at the known date. */
function dateOf(text: string | null): Date {
  // Null, or text of another shape, gives no match. `year` is then undefined and the sheet starts
  // at yesterday, the latest date it is given.
  const [, day, month, year] = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(text ?? '') ?? [];
  // Months count from zero in a Date: "05/03/1990" becomes new Date(1990, 2, 5), which is 5 March.
  return year ? new Date(Number(year), Number(month) - 1, Number(day)) : yesterday();
}

export function BirthDateField({ value, onChange }: BirthDateFieldProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <WTouchable
        onPress={() => setOpen(true)}
        accessibilityLabel={value ? `${Strings.dob}, ${value}` : Strings.dob}
        style={styles.row}
      >
        <WView dial={5} style={styles.icon}>
          {Images.BirthdayCakeIcon}
        </WView>
        <WView flex style={styles.text}>
          <ChosenText text={value} placeholder={Strings.dob} style={styles.date} />
        </WView>
        {Images.CalenderIcon}
      </WTouchable>
      <DateTimeSheet
        visible={isOpen}
        mode="date"
        value={dateOf(value)}
        maximumDate={yesterday()}
        onChange={(date) => onChange(dayjs(date).format('DD/MM/YYYY'))}
        onDone={() => setOpen(false)}
      />
    </>
  );
}

/** In line with the text fields above. */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: FIELD_HEIGHT,
    paddingLeft: Utils.scaleSize(6),
    paddingRight: Utils.scaleSize(18),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: FIELD_HEIGHT / 2,
    backgroundColor: Colors.lighterGray,
  },
  icon: { width: Utils.scaleSize(32) },
  text: { marginHorizontal: Utils.scaleSize(8) },
  date: { fontSize: textSize(14) },
});
