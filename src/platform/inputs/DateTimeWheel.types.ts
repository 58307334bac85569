export interface DateTimeWheelProps {
  mode: 'date' | 'time';
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Gets each choice at once. The part that was not chosen, the time or the day, stays as it was. */
  onChange: (value: Date) => void;
}

/** The nearest moment that may be chosen. */
export function within(date: Date, { minimumDate, maximumDate }: DateTimeWheelProps): Date {
  if (minimumDate && date < minimumDate) return minimumDate;
  if (maximumDate && date > maximumDate) return maximumDate;
  return date;
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The local day as "YYYY-MM-DD". */
export const dayOf = (date: Date) =>
  [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-');

/** The local time as "HH:mm". */
export const timeOf = (date: Date) =>
  `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;

export function withDay(date: Date, day: string): Date {
  const [year = 0, month = 1, dayOfMonth = 1] = day.split('-').map(Number);
  const result = new Date(date);
  result.setFullYear(year, month - 1, dayOfMonth);
  return result;
}

export function withTime(date: Date, hours: number, minutes: number): Date {
  const result = new Date(date);
  result.setHours(hours, minutes, 0, 0);
  return result;
}
