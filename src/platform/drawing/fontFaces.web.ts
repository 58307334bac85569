/** A browser shows texts in a face of its own until it has these. */
export async function loadFaces(faces: Record<string, unknown>): Promise<void> {
  for (const [family, address] of Object.entries(faces)) {
    document.fonts.add(new FontFace(family, `url(${String(address)})`, { display: 'swap' }));
  }
}

/** Gives a face to the texts of a page within the app, which knows none of the app's own. */
export const faceRule = (family: string, weight: number, address: unknown): string =>
  `@font-face { font-family: "${family}"; font-weight: ${weight}; src: url("${String(address)}"); }`;
