import { inTime, unanswered } from './inTime';

/** Servers say null for what is unset. Such members count as missing, and lists hold none. */
export function withoutNulls<Json>(json: Json): Json {
  if (typeof json !== 'object' || json === null) return json;
  if (Array.isArray(json)) {
    return json.filter((entry) => entry !== null).map(withoutNulls) as Json;
  }
  const given: Partial<Json> = {};
  for (const name in json) {
    if (json[name] !== null) given[name] = withoutNulls(json[name]);
  }
  return given as Json;
}

export const readJson = <Reply>(reply: { json: () => Promise<unknown> }): Promise<Reply> =>
  inTime(() => reply.json().then((json) => withoutNulls(json as Reply), unanswered));
