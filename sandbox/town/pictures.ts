/** The address of a picture of one thing, such as "sari" or "birthday-cake". */
export const picture = (thing: string): string => `/files/pictures/${thing}.png`;
