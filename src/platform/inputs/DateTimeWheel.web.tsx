import type { ChangeEvent } from 'react';

import {
  dayOf,
  timeOf,
  withDay,
  within,
  withTime,
  type DateTimeWheelProps,
} from './DateTimeWheel.types';

const STYLE = {
  display: 'block',
  boxSizing: 'border-box',
  width: 'calc(100% - 32px)',
  margin: '24px 16px',
  padding: 12,
  border: '1px solid #cecece',
  borderRadius: 8,
  background: '#fff',
  font: '18px NunitoSans-Regular, system-ui, sans-serif',
  textAlign: 'center',
} as const;

/** The browser's own field for a day or a time. */
export function DateTimeWheel(props: DateTimeWheelProps) {
  const { mode, value, minimumDate, maximumDate, onChange } = props;
  const textOf = mode === 'date' ? dayOf : timeOf;
  /** A limit of another day leaves every time open. */
  const limit = (date?: Date) =>
    date && (mode === 'date' || dayOf(date) === dayOf(value)) ? textOf(date) : undefined;

  const choose = ({ target }: ChangeEvent<HTMLInputElement>) => {
    if (!target.value || !target.validity.valid) return;
    const [hours = 0, minutes = 0] = target.value.split(':').map(Number);
    const date = mode === 'date' ? withDay(value, target.value) : withTime(value, hours, minutes);
    onChange(within(date, props));
  };

  return (
    <input
      type={mode}
      aria-label={mode === 'date' ? 'Date' : 'Time'}
      style={STYLE}
      // Left to the browser while a person types, since half a year is a year too.
      defaultValue={textOf(value)}
      min={limit(minimumDate)}
      max={limit(maximumDate)}
      onClick={({ currentTarget }) => currentTarget.showPicker()}
      onChange={choose}
      onBlur={({ target }) => (target.value = textOf(value))}
    />
  );
}
