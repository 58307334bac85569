/** A browser does it all by itself. */
export const holdCall = () => (): void => undefined;
