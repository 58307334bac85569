import { File } from 'expo-file-system';

export const fileExists = (uri: string): Promise<boolean> =>
  Promise.resolve().then(() => new File(uri).exists);
