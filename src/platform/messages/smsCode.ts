/**
 * Gives the text of each message that is meant for this app, until the result is called. Only
 * Android lets an app read one; elsewhere the keyboard offers the code.
 */
export const watchCodeMessages = (_listener: (message: string) => void): (() => void) => {
  return () => undefined;
};
