/*
 * Shows a box for the day and one for the start time, each opening a wheel in a sheet. The
 * parent's form holds both values; only which sheet is open is kept here. The clock is read anew
 * at each render, and both the limits of the wheels and the values filled in on closing follow
 * from it.
 */
import dayjs from 'dayjs';
import { useState } from 'react';

import { Images } from '@/ui/assets';
import { ChoiceBox, DateTimeSheet, type Field } from '@/ui/forms';

import { clockTime, dayOf } from './eventTimes';

interface StartFieldsProps {
  date: Field<Date | string>;
  /** "HH:mm:ss" */
  startTime: Field<string>;
  /** The time is chosen by itself: another day keeps it, and a closed wheel alone chooses none. */
  isTimeApart?: boolean;
}

const timeOf = (moment: Date) => dayjs(moment).format('HH:mm:ss');

/** The day and the time of day at which an event begins: neither can have passed. */
export function StartFields({ date, startTime, isTimeApart = false }: StartFieldsProps) {
  // One value for both sheets, so they cannot be open together; undefined means that both are
  // closed.
  const [open, setOpen] = useState<'date' | 'time'>();
  const now = new Date();
  const today = dayOf(now);
  const day = date.value ? dayjs(date.value).toDate() : undefined;
  // Placed on today's date whatever day is chosen, so it can be compared with `now`: at 15:00, a
  // held "14:00:00" comes before it. Without a held time it is `now` itself.
  const time = startTime.value ? dayjs(`${today}T${startTime.value}`).toDate() : now;

  const chooseDay = (chosen: Date) => {
    date.onChange(chosen);
    if ((!isTimeApart && dayOf(chosen) > today) || time < now) startTime.onChange('');
  };

  const finishDay = () => {
    setOpen(undefined);
    // Closing the sheet without a pick chooses today. A held moment before now, such as today at
    // 00:00, is replaced with the present one.
    if (!day || day < now) chooseDay(now);
  };

  const finishTime = () => {
    setOpen(undefined);
    if (!isTimeApart && !startTime.value) startTime.onChange(timeOf(now));
  };

  return (
    <>
      <ChoiceBox
        boxRef={date.ref}
        placeholder="Date"
        text={dayOf(date.value, 'DD-MM-YYYY')}
        left={Images.CalenderSmallIcon}
        isError={date.isError}
        problem={date.isError.message}
        isOpen={false}
        onPress={() => setOpen('date')}
      />
      <ChoiceBox
        boxRef={startTime.ref}
        placeholder="Start Time"
        text={clockTime(startTime.value)}
        left={Images.ClockSmallIcon}
        isError={startTime.isError}
        problem={startTime.isError.message}
        isOpen={false}
        onPress={() => setOpen('time')}
      />
      <DateTimeSheet
        mode="date"
        visible={open === 'date'}
        value={day ?? now}
        minimumDate={dayjs(now).startOf('day').toDate()}
        onChange={chooseDay}
        onDone={finishDay}
      />
      <DateTimeSheet
        mode="time"
        visible={open === 'time'}
        value={time}
        minimumDate={day && dayOf(day) <= today ? now : undefined}
        onChange={(chosen) => startTime.onChange(timeOf(chosen))}
        onDone={finishTime}
      />
    </>
  );
}
