const busy = new Map<string, number>();

/** Says that somebody is at work on something, until the result is called. */
export function takeUp(name: string): () => void {
  busy.set(name, (busy.get(name) ?? 0) + 1);
  let isOver = false;
  return () => {
    if (!isOver) busy.set(name, busy.get(name)! - 1);
    isOver = true;
  };
}

/** Does something unless somebody is at work on it, and has it to itself until then. */
export async function unlessTaken(name: string, act: () => Promise<void>): Promise<void> {
  if (busy.get(name)) return;
  const letGo = takeUp(name);
  await act().finally(letGo);
}
