import { reloadAppAsync } from 'expo';

/** Starts the app anew from its entry point, with a fresh store. */
export const restart = (): Promise<void> => reloadAppAsync();

export const canRestart = async (): Promise<boolean> => true;
