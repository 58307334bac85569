/** The running pictures by their tracks, and this device's own under `OWN`. */
export interface Picture {
  stream: MediaStream;
  /** People expect to see themselves as in a mirror. */
  isMirrored?: boolean;
}

export const OWN = 'own';

const pictures = new Map<string, Picture>();
const listeners = new Set<() => void>();

export const pictureOf = (trackId: string): Picture | undefined => pictures.get(trackId);

export function setPicture(trackId: string, picture: Picture | undefined): void {
  if (picture) pictures.set(trackId, picture);
  else pictures.delete(trackId);
  listeners.forEach((listener) => listener());
}

export function watchPictures(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
