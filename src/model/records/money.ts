/** Rupees, as a number or as numeric text. */
export type Amount = number | string;
