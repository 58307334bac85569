/** Milliseconds by which the servers' clock is ahead of the device's. */
let lead = 0;

/** Replies tell the time. While a browser hides it, the device's clock counts. */
export function noteServerTime(reply: Pick<Response, 'headers'>): void {
  const time = Date.parse(reply.headers.get('Date') ?? '');
  if (time) lead = time - Date.now();
}

/** The time by the servers' clock, in milliseconds: a device's own can be minutes off. */
export const serverNow = (): number => Date.now() + lead;
