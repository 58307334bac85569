import { isConnected } from '@/platform/network/network';

/** Acts each time that so many milliseconds have passed, if there is a connection then. Gives the way to stop it. */
export function repeatOnline(interval: number, act: () => void): () => void {
  let isStopped = false;
  const timer = setInterval(async () => {
    if ((await isConnected()) && !isStopped) act();
  }, interval);
  return () => {
    isStopped = true;
    clearInterval(timer);
  };
}
