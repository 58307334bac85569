import type { UnknownAction } from 'redux';

import type { AppThunk } from './store';

/** What the store holds under a slice's root: one record, under the slice's key. */
export type Entry<Fields extends object = object> = Record<string, Fields>;

/**
 * Whose the records of a slice are. What a page is at work on is its own, so that no other page changes
 * it; what several pages show is the app's.
 */
export type Owner = 'page' | 'app';

interface SliceOptions<Fields> {
  initial: () => Fields;
  /** Fields that are the app's, though the rest is each page's own. */
  common?: readonly (keyof Fields & string)[];
  /** What a reset puts back, where it is not the initial record; false: resets change nothing. */
  reset?: (() => Fields) | false;
}

/**
 * Updates merge into the live record, which keeps its identity until the next reset: an operation
 * that read it before waiting for a server sees what others wrote meanwhile.
 */
export function defineSlice<Fields extends object>(
  owner: Owner,
  root: string,
  { initial, common = [], reset = initial }: SliceOptions<Fields>,
) {
  // Its other names leave out the end that some roots have.
  const name = root.replace(/_root$/, '');
  const key = `${name}_key`;
  const updateType = `${name}_update`;
  const resetType = `${name}_reset`;

  const entryOf = (fields: Fields): Entry<Fields> => ({ [key]: fields });
  const blank = initial();

  /** The live record, or the initial one while the state has no entry for the slice. */
  const read = (state: object): Readonly<Fields> =>
    (state as Record<string, Entry<Fields>>)[root]?.[key] ?? blank;

  return {
    owner,
    common,
    root,
    actionTypes: [updateType, resetType],

    start: () => entryOf(initial()),

    reducer(entry: Entry<Fields>, action: UnknownAction): Entry<Fields> {
      if (action.type === updateType) return entryOf(action.payload as Fields);
      if (action.type === resetType && reset) return entryOf(reset());
      return entry;
    },

    read,

    update:
      (changes: Partial<Fields>): AppThunk =>
      (dispatch, getState) => {
        try {
          const payload = Object.assign(read(getState()), changes);
          dispatch({ type: updateType, payload });
        } catch (error) {
          console.error(`Update ${root} ===> error`, error);
        }
      },

    reset: (): AppThunk => (dispatch) => {
      try {
        dispatch({ type: resetType, payload: {} });
      } catch (error) {
        console.error(`Reset ${root} ===> error`, error);
      }
    },
  };
}
