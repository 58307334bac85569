/** Phones know by themselves where a screen reader was on a page, and tell of one that opens. */
export const noteFocus = () => (): void => undefined;

export const focusHeading = (_page: unknown): void => undefined;
