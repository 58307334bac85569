/** Stands for a missing picture of somebody. An emoji has the length of two letters. */
export const firstLetter = (name = ''): string => [...name][0] ?? '';
