import { pickBy } from 'es-toolkit/object/pickBy';

import type { PlainRecord } from './plainRecords';

type Notes<Note> = Partial<Record<string, Note>>;

/**
 * What the device has to remember of several orders, in one record. Other tabs write there, too, so it
 * is read anew before each change.
 */
export function notebook<Note>(record: PlainRecord) {
  let last: Promise<void> = Promise.resolve();

  /** What the device has no room for. */
  let unwritten: Notes<Note> = {};

  /** A record that can't be read holds nobody up. */
  const readStored = async (): Promise<Notes<Note>> => {
    try {
      return JSON.parse((await record.get()) ?? '{}') as Notes<Note>;
    } catch {
      return {};
    }
  };

  const read = async (): Promise<Notes<Note>> => {
    const notes = { ...(await readStored()), ...unwritten };
    return pickBy(notes, (note) => note !== undefined);
  };

  const change = (name: string, note: Note | undefined) => {
    const changing = last.then(async () => {
      unwritten = { ...unwritten, [name]: note };
      await record.set(JSON.stringify(await read()));
      unwritten = {};
    });
    last = changing.catch(() => undefined);
    return last;
  };

  return {
    read: () => last.then(read),
    write: (name: string, note: Note) => change(name, note),
    remove: (name: string) => change(name, undefined),
  };
}
