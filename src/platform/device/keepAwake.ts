import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

let count = 0;

/** Keeps the display on until the result is called. Browsers may refuse it. */
export function keepAwake(): () => void {
  const tag = `tovi_${++count}`;
  const started = activateKeepAwakeAsync(tag).catch(() => undefined);
  return () => void started.then(() => deactivateKeepAwake(tag)).catch(() => undefined);
}
