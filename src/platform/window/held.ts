/** What a restart of the app would cut off, such as a payment. */
const held = new Set<symbol>();

export const isHeld = (): boolean => held.size > 0;

/** Something is under way until the result is called. */
export function hold(): () => void {
  const key = Symbol();
  held.add(key);
  return () => void held.delete(key);
}

/** Nothing of it can go on. */
export const letGo = (): void => held.clear();
