import type { Page } from '@/services/api/endpoint';

/** Reads one page of a history of earnings, charges or withdrawals. */
export const readHistory = <Entry>({ data }: { data?: Page<Entry> }) => ({
  rows: data?.docs,
  pages: data?.totalPages,
});

export const EARNINGS = { message: 'Earn history has been getting successfully.' };
export const WITHDRAWALS = { message: 'withdraw list has been getting successfully.' };
