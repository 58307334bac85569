/*
 * Asks for a product's expiry and manufacturing dates, each as a month and a year stored in
 * separate fields. The expiry offers all months; the manufacturing date offers, for the current
 * year, none that are still to come.
 */
import { useEffect } from 'react';

import { FutureYearOptions, MonthOptions, pastYearOptions } from '../../options';
import { MonthYearField } from '../fields/MonthYearField';
import type { ProductPart } from './productPart';

export const ExpiryDate: ProductPart = ({ field }) => {
  const month = field('expiry_month');
  const year = field('expiry_year');
  return (
    <MonthYearField
      title="Expiry Date*"
      month={month.value}
      year={year.value}
      years={FutureYearOptions}
      onMonth={month.onChange}
      onYear={year.onChange}
    />
  );
};

export const ManufacturerDate: ProductPart = ({ field }) => {
  const { value: month, onChange: setMonth } = field('manufacturer_month');
  const year = field('manufacturer_year');
  const today = new Date();
  const isThisYear = Number(year.value) === today.getFullYear();
  // getMonth counts from 0: in March it is 2, and slice(0, 3) keeps January to March. In January
  // one month is left, so the list is never empty.
  const months = isThisYear ? MonthOptions.slice(0, today.getMonth() + 1) : MonthOptions;
  const latest = months.at(-1)!.value;

  // The month may have been chosen for an earlier year.
  useEffect(() => {
    // Comparing texts works because months have two digits: "11" > "03" sets "03", after which the
    // condition no longer holds.
    if (month > latest) setMonth(latest);
  }, [month, latest, setMonth]);

  return (
    <MonthYearField
      title="Manufacturer Date*"
      month={month}
      year={year.value}
      months={months}
      years={pastYearOptions(today.getFullYear())}
      onMonth={setMonth}
      onYear={year.onChange}
    />
  );
};
