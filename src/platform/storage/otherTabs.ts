/** A phone runs the app once. */
export const watchRemoval = (_key: string, _listener: () => void) => (): void => undefined;
