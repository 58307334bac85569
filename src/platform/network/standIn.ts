const address = process.env.EXPO_PUBLIC_TOVI_SANDBOX;

// There is no location yet while the app is built.
const ownOrigin = () => globalThis.location?.origin;

/** Where the stand-in servers answer, in a build that talks to them. */
export const standInOrigin = address === 'same-origin' ? ownOrigin() : address;
