import { File } from 'expo-file-system';

/** A file of the device as the value of a form field: `form.append('file', await formFile(…))`. */
export async function formFile(uri: string, name: string, type: string): Promise<Blob> {
  const file = { uri, name, type };
  // XMLHttpRequest sends a file by its address, `fetch` by its content, which must not be copied
  // with the other fields.
  Object.defineProperty(file, 'bytes', { value: () => new File(uri).bytes() });
  return file as unknown as Blob;
}
