import { inTime, unanswered } from './inTime';

const PHONE_NUMBER = /phone|mobile|whatsapp/i;

/**
 * Servers say null for what is unset. Such members count as missing, and lists hold none. Phone numbers
 * are texts, also those that came as numbers.
 */
export function withoutNulls<Json>(json: Json): Json {
  if (typeof json !== 'object' || json === null) return json;
  if (Array.isArray(json)) {
    return json.filter((entry) => entry !== null).map(withoutNulls) as Json;
  }
  const given: Partial<Json> = {};
  for (const name in json) {
    const value = json[name];
    if (value === null) continue;
    const isNumber = typeof value === 'number' && PHONE_NUMBER.test(name);
    given[name] = (isNumber ? String(value) : withoutNulls(value)) as typeof value;
  }
  return given as Json;
}

export const readJson = <Reply>(reply: { json: () => Promise<unknown> }): Promise<Reply> =>
  inTime(() => reply.json().then((json) => withoutNulls(json as Reply), unanswered));
