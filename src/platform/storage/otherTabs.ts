/** A phone runs the app once. */
export const watchRecord = (_key: string, _listener: () => void) => (): void => undefined;
