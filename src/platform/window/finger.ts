/** What a finger can press without missing it. */
export const FINGER = 44;
