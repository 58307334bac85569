const EVERY = 12_000;

/** Sends again and again, each time a while after the last one is done, until the result is called. */
export function startHeartbeat(send: (done: () => void) => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  let isStopped = false;
  const scheduleNext = () => {
    if (!isStopped) timer = setTimeout(() => send(scheduleNext), EVERY);
  };
  scheduleNext();
  return () => {
    isStopped = true;
    clearTimeout(timer);
  };
}
