import * as pictures from 'country-flag-icons/string/1x1';

/** The pictures of all flags by their country's code. */
export const flags: Readonly<Record<string, string | undefined>> = pictures;
