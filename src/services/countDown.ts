/**
 * Tells each second how many are left, at last 0. Goes by the clock, since phones stop timers in
 * the background; a clock that is set back makes the wait no longer. Gives the way to stop it.
 */
export function countDown(seconds: number, tell: (secondsLeft: number) => void): () => void {
  let left = seconds * 1000;
  let checkedAt = Date.now();
  const timer = setInterval(() => {
    const now = Date.now();
    left -= Math.max(0, now - checkedAt);
    checkedAt = now;
    const secondsLeft = Math.max(0, Math.round(left / 1000));
    if (!secondsLeft) clearInterval(timer);
    tell(secondsLeft);
  }, 1000);
  return () => clearInterval(timer);
}
