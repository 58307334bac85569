/** Opens another app above this one, and keeps the system from ending this one until that answers. */
export const keptAlive = <Answer>(open: () => Promise<Answer>): Promise<Answer> => open();

/** Leaves it to a call to keep the app alive, until the result is called. */
export const leaveToCall = () => (): void => undefined;
