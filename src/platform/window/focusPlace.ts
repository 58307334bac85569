/** Phones know by themselves where a screen reader was on a page. */
export const noteFocus = () => (): void => undefined;
