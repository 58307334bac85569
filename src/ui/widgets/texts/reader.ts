import { useWork } from '@/services/navigation/work';

/** What a field keeps of a typed or pasted text; nothing of one that it can't read. */
export type Reader = (text: string) => string | undefined;

/** Passes on what was read. A text that can't be read changes nothing. */
export const readWith =
  (read: Reader | undefined, onChange: (text: string) => void) => (text: string) => {
    const kept = read ? read(text) : text;
    if (kept !== undefined) onChange(kept);
  };

/** The same for an input of a page, where somebody is at work from the first letter on. */
export function useTyping(read: Reader | undefined, onChange: (text: string) => void) {
  const noteWork = useWork();
  return readWith(read, (text) => {
    noteWork();
    onChange(text);
  });
}
