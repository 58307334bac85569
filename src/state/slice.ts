import type { Dispatch, UnknownAction } from 'redux';

/** Slices share their names' form. The root of one ends in "_root", which its other names don't have. */
type NameOf<Root extends string> = Root extends `${infer Name}_root` ? Name : Root;

/** What the store holds under a slice's root: one record, under the slice's key. */
type SliceEntry<Root extends string, Fields> = {
  [Key in `${NameOf<Root>}_key`]: Fields;
};

type SliceAction = (dispatch: Dispatch, getState: () => object) => void;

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
export function defineSlice<const Root extends string, Fields extends object>(
  owner: Owner,
  root: Root,
  { initial, common = [], reset = initial }: SliceOptions<Fields>,
) {
  type Entry = SliceEntry<Root, Fields>;

  const name = root.replace(/_root$/, '') as NameOf<Root>;
  const key: `${NameOf<Root>}_key` = `${name}_key`;
  const updateType = `${name}_update`;
  const resetType = `${name}_reset`;

  const entryOf = (fields: Fields) => ({ [key]: fields }) as Entry;
  const liveRecord = (state: object) => (state as Record<string, Entry | undefined>)[root]?.[key];
  const unwritten = initial();

  return {
    owner,
    common,
    root,
    key,
    actionTypes: [updateType, resetType],

    start: () => entryOf(initial()),

    reducer(entry: Entry | undefined, action: UnknownAction): Entry | undefined {
      if (action.type === updateType) return entryOf(action.payload as Fields);
      if (action.type === resetType && entry && reset) return entryOf(reset());
      return entry;
    },

    /** The live record, or the initial one while the store has no entry for the slice. */
    read: (state: object): Readonly<Fields> => liveRecord(state) ?? unwritten,

    update:
      (changes: Partial<Fields>): SliceAction =>
      (dispatch, getState) => {
        try {
          const payload = Object.assign(liveRecord(getState()) ?? initial(), changes);
          dispatch({ type: updateType, payload });
        } catch (error) {
          console.error(`Update ${root} ===> error`, error);
        }
      },

    reset: (): SliceAction => (dispatch) => {
      try {
        dispatch({ type: resetType, payload: {} });
      } catch (error) {
        console.error(`Reset ${root} ===> error`, error);
      }
    },
  };
}
