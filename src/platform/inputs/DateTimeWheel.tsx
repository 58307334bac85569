/*
 * Shows a date picker or a pair of wheels for hour and minute, depending on the mode. It holds no
 * state: each turn is merged into the current value, brought within the limits and given to
 * onChange, and the parent passes the result back as the new value.
 */
import WheelPicker, { DatePicker } from '@quidone/react-native-wheel-picker';
import { StyleSheet, View } from 'react-native';

import { dayOf, withDay, within, withTime, type DateTimeWheelProps } from './DateTimeWheel.types';

/**
 * The remainder is 0 at midnight and noon, where 12 takes its place: 0 reads "12 AM", 12 "12 PM"
 * and 13 "1 PM".
 */
const HOURS = Array.from({ length: 24 }, (_, hour) => ({
  value: hour,
  label: `${hour % 12 || 12} ${hour < 12 ? 'AM' : 'PM'}`,
}));

const MINUTES = Array.from({ length: 60 }, (_, minute) => ({
  value: minute,
  label: String(minute).padStart(2, '0'),
}));

/** Wheels on which a person turns to a day or a time. */
export function DateTimeWheel(props: DateTimeWheelProps) {
  const { mode, value, minimumDate, maximumDate, onChange } = props;
  // The time wheels offer every hour and minute, so limits apply only here: with a minimum of
  // 10:30, turning 11:15 to 10 gives 10:30, not 10:15.
  const choose = (date: Date) => onChange(within(date, props));

  if (mode === 'date') {
    return (
      <View style={styles.row}>
        <DatePicker
          date={dayOf(value)}
          minDate={minimumDate && dayOf(minimumDate)}
          maxDate={maximumDate && dayOf(maximumDate)}
          onDateChanged={({ date }) => choose(withDay(value, date))}
        />
      </View>
    );
  }
  const hours = value.getHours();
  const minutes = value.getMinutes();
  return (
    <View style={styles.row}>
      <WheelPicker
        width={100}
        data={HOURS}
        value={hours}
        onValueChanged={({ item }) => choose(withTime(value, item.value, minutes))}
      />
      <WheelPicker
        width={100}
        data={MINUTES}
        value={minutes}
        onValueChanged={({ item }) => choose(withTime(value, hours, item.value))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
});
