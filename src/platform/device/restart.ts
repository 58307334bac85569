import { reloadAppAsync } from 'expo';

let clearWindow: (() => Promise<void>) | undefined;

/** An iPhone's window outlasts the script, and would keep the dialogs in it over the new start. */
export const beforeRestart = (clear: () => Promise<void>): void => {
  clearWindow = clear;
};

/** Starts the app anew from its entry point, with a fresh store. */
export async function restart(): Promise<void> {
  await clearWindow?.();
  await reloadAppAsync();
}

export const canRestart = async (): Promise<boolean> => true;
