/** The id of the shop that a message of the web shop asks for, if it does: the page is not ours. */
export function shopIn(message: string): string | undefined {
  try {
    const { type, id } = (JSON.parse(message) ?? {}) as Record<string, unknown>;
    return type === 'store' && typeof id === 'string' ? id : undefined;
  } catch {
    return undefined;
  }
}
