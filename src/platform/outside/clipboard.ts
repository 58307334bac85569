/*
 * Writes to the system's clipboard; a failure is swallowed when emptying but reaches the caller
 * when copying.
 */
import { setStringAsync } from 'expo-clipboard';

/** A browser may refuse. */
export async function emptyClipboard(): Promise<void> {
  await setStringAsync('').catch(() => undefined);
}

export async function copyText(text: string): Promise<void> {
  await setStringAsync(text);
}
