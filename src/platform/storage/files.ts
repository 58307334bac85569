import { File } from 'expo-file-system';

export const fileExists = (uri: string): Promise<boolean> =>
  Promise.resolve().then(() => new File(uri).exists);

/** Frees the room of a copy that a picker made. */
export function deleteFile(uri: string): void {
  const file = new File(uri);
  if (file.exists) file.delete();
}
