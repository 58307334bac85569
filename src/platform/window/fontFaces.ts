/*
 * Loads the given faces through expo-font; the promise settles when loading does.
 */
import { loadAsync, type FontSource } from 'expo-font';

export const loadFaces = (faces: Record<string, FontSource>): Promise<void> => loadAsync(faces);
