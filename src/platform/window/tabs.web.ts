/** Browsers have none where the app comes over an open connection. */
const locks = () => navigator.locks as LockManager | undefined;

/** Says that this tab is at work on something, until the result is called or the tab is gone. */
export function takeUp(name: string): () => void {
  let letGo = (): void => undefined;
  const end = new Promise<void>((resolve) => (letGo = resolve));
  void locks()?.request(name, { mode: 'shared' }, () => end);
  return letGo;
}

/** Does something unless a tab is at work on it, and has it to itself until then. */
export async function unlessTaken(name: string, act: () => Promise<void>): Promise<void> {
  const manager = locks();
  if (!manager) return act();
  await manager.request(name, { ifAvailable: true }, (lock) => (lock ? act() : undefined));
}
