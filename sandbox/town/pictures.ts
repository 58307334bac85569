/** The address of a picture of one thing, such as "sari" or "birthday-cake". */
export const picture = (thing: string): string => `/files/pictures/${thing}.png`;

/** The same on a wide ground, beside a few words; pictures of one thing are 48 wide and high. */
export const banner = (thing: string, width: number, ...lines: string[]): string =>
  `${picture(thing)}?${new URLSearchParams({ width: String(width), words: lines.join('|') }).toString()}`;
