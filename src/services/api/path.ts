export type PathValue = string | number;

/** The names in braces of a path such as "/accounts/detail/{userId}?page={page}". */
export type PathName<Path extends string> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? Name | PathName<Rest>
  : never;

/** Percent-encoding leaves these two as they are, and as a segment they lead to another path. */
const PATH_STEPS = ['.', '..'];

function pathSegment(text: string): string {
  if (PATH_STEPS.includes(text)) throw new Error(`"${text}" can't be part of an address`);
  return encodeURIComponent(text);
}

/** Puts the values into a path, each as one segment or query value; {now} defeats caches. */
export function fillPath(path: string, values: Record<string, unknown>): string {
  const [segments = '', query] = path.split('?');
  const fill = (part: string, encode: (text: string) => string) =>
    part.replace(/{(\w+)}/g, (_, name: string) => {
      const value = (name === 'now' ? Date.now() : values[name]) as PathValue | undefined;
      return encode(String(value ?? ''));
    });
  const filled = fill(segments, pathSegment);
  return query === undefined ? filled : `${filled}?${fill(query, encodeURIComponent)}`;
}
