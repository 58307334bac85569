/** A browser shows texts in a face of its own until it has these. */
export async function loadFaces(faces: Record<string, unknown>): Promise<void> {
  for (const [family, address] of Object.entries(faces)) {
    document.fonts.add(new FontFace(family, `url(${String(address)})`, { display: 'swap' }));
  }
}
