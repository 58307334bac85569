import { loadAsync, type FontSource } from 'expo-font';

export const loadFaces = (faces: Record<string, FontSource>): Promise<void> => loadAsync(faces);

/** A page within the app can't read the files of a phone's app: it shows the system's font. */
export const faceRule = (_family: string, _weight: number, _face: FontSource): string => '';
