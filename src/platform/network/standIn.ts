const address = process.env.EXPO_PUBLIC_TOVI_SANDBOX;

/** Where the stand-in servers answer, in a build that talks to them. */
export const standInOrigin = address === 'same-origin' ? globalThis.location.origin : address;
