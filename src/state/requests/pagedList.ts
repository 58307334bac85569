import { uniqBy } from 'es-toolkit/array/uniqBy';
import { isEqual } from 'es-toolkit/predicate/isEqual';
import { shallowEqual } from 'react-redux';

import type { LoginRecord } from '@/model/records/accounts';

import type { FieldFor, SliceOf } from '../fields';
import { signedIn } from '../signedIn';
import type { AppThunk, RootState } from '../store';
import { request, type RequestOptions } from './request';
import { forget, isAwaited } from './running';

type ListField<Fields> = {
  [Name in keyof Fields]-?: NonNullable<Fields[Name]> extends readonly unknown[] ? Name : never;
}[keyof Fields];

interface PagedListOptions<
  Fields extends object,
  Rows extends ListField<Fields>,
  Args extends unknown[],
  Query extends object,
  Reply extends object,
> extends Pick<
  RequestOptions<Fields, Reply>,
  'status' | 'success' | 'announce' | 'fallback' | 'writeFailure'
> {
  rows: Rows;
  /** The last page that arrived, counted from 1; 0 while none has. */
  page: FieldFor<Fields, number>;
  /** The number of pages. A list without it ends with an empty page. */
  pages?: FieldFor<Fields, number>;

  loading?: FieldFor<Fields, boolean>;
  loadingMore?: FieldFor<Fields, boolean>;
  refreshing?: FieldFor<Fields, boolean>;

  /** New rows also come by themselves, in front: those that are there when page 1 arrives stay. */
  isLive?: boolean;

  /** The rows belong to the record that the first argument names: nobody takes them for another's. */
  isOfRecord?: boolean;
  /** What is asked for: search, filters, page size. Without an answer the list is emptied. */
  query: (account: LoginRecord, state: RootState, ...args: Args) => Query | undefined;
  send: (request: Query & { page: number }) => Promise<Reply>;
  read: (reply: Reply) => { rows: Fields[Rows] | undefined; pages?: number | null | undefined };
  /** What a page writes besides its rows. */
  write?: (reply: Reply, query: Query) => Partial<Fields>;
}

export interface ListView<Row> {
  rows: readonly Row[];
  isLoading: boolean;
  isLoadingMore: boolean;
  isRefreshing: boolean;
  /** The server answered that there is nothing; false while that is not known. */
  isEmpty: boolean;
  /** There is nothing to show because the first page did not come. */
  hasFailed: boolean;
}

/** What a list's pages are asked for with, from the first to the last. */
interface Asked<Query> {
  query: Query;
  record: unknown;
  /** The page that was asked for last. */
  page?: number;
  hasAllPages?: boolean;
  /** The next page that came last had only rows that are there. */
  isRepetition?: boolean;
}

const NO_ROWS: never[] = [];

/** Of a list whose record is not the one that was asked about last. */
const UNKNOWN: ListView<never> = {
  rows: NO_ROWS,
  isLoading: true,
  isLoadingMore: false,
  isRefreshing: false,
  isEmpty: false,
  hasFailed: false,
};

/** Rows move on to the next page when others come in before them, and arrive twice. */
const withoutRepeats = <Row>(rows: Row[]) =>
  uniqBy(rows, (row) => {
    const { _id, id = row } = row as { _id?: unknown; id?: unknown };
    return _id ?? id;
  });

/**
 * A list that arrives page by page. Rows stay until the first page of what was asked for last is
 * there; a page that failed is asked for again by the next `loadMore`. Lists that share a field for
 * their rows (a list and its search, say) are one list whose `query` tells them apart.
 */
export function pagedList<
  Fields extends object,
  const Rows extends ListField<Fields>,
  Args extends unknown[],
  Query extends object,
  Reply extends object,
>(slice: SliceOf<Fields>, options: PagedListOptions<Fields, Rows, Args, Query, Reply>) {
  type Row = NonNullable<Fields[Rows]> extends readonly (infer One)[] ? One : never;
  type Page = AppThunk<Promise<Reply | undefined>>;

  const asked = new WeakMap<object, Asked<Query>>();
  const rowsOf = (fields: Readonly<Fields>) => (fields[options.rows] ?? NO_ROWS) as Row[];
  const rowsIn = (reply: Reply) => (options.read(reply).rows ?? NO_ROWS) as Row[];
  const pageOf = (fields: Readonly<Fields>) => Number(fields[options.page] ?? 0);
  const changes = (entries: Record<PropertyKey, unknown>) => entries as Partial<Fields>;

  /** What is known once a page is there, and these rows with it. */
  const arrived = (reply: Reply, page: number, question: Asked<Query>, rows: Row[]) => {
    const { pages } = options.read(reply);
    question.hasAllPages = options.pages ? page >= (pages ?? 0) : !rowsIn(reply).length;
    return {
      ...options.write?.(reply, question.query),
      ...changes({ [options.rows]: rows, [options.page]: page }),
      ...(options.pages && changes({ [options.pages]: pages ?? 0 })),
    };
  };

  const fetchPage = (
    page: number,
    question: Asked<Query>,
    loading: typeof options.loading,
  ): Page => {
    question.page = page;
    question.isRepetition = false;
    return request(slice, {
      ...options,
      loading,
      fills: options.rows,
      send: () => options.send({ ...question.query, page }),
      write(reply, fields) {
        const newRows = rowsIn(reply);
        const known = rowsOf(fields);
        const joined = withoutRepeats([...known, ...newRows]);
        question.isRepetition = page > 1 && joined.length === known.length;
        return arrived(reply, page, question, page > 1 || options.isLive ? joined : newRows);
      },
      writeFailure: (reply, fields) => ({
        ...options.writeFailure?.(reply, fields),
        // Without a page, the rows still answer what was asked before.
        ...(pageOf(fields) ? {} : changes({ [options.rows]: [] })),
      }),
    });
  };

  /** Tells a next page from a refresh, for lists that have one flag for both. */
  const awaitsMore = (fields: Readonly<Fields>) =>
    isAwaited(fields, options.rows) && Number(asked.get(fields)?.page) > 1;

  const clear = (): AppThunk => (dispatch, getState) => {
    const fields = slice.read(getState());
    const flags = forget(fields, options.rows);
    asked.delete(fields);
    dispatch(slice.update(changes({ ...flags, [options.rows]: [], [options.page]: 0 })));
  };

  const loadWith =
    (loading: typeof options.loading) =>
    (...args: Args): Page =>
    async (dispatch, getState) => {
      const query = options.query(signedIn(getState()), getState(), ...args);
      if (!query) {
        dispatch(clear());
        return undefined;
      }

      const fields = slice.read(getState());
      let question = asked.get(fields);
      if (options.isOfRecord && question && question.record !== args[0]) {
        // Another record is on show by now.
        if (loading !== options.loading) return undefined;
        dispatch(clear());
        question = undefined;
      }
      if (!question || !isEqual(question.query, query) || !rowsOf(fields).length) {
        question = { query, record: args[0] };
        dispatch(slice.update(changes({ [options.page]: 0 })));
        asked.set(slice.read(getState()), question);
      }
      return dispatch(fetchPage(1, question, loading));
    };

  const loadMore = (): Page => async (dispatch, getState) => {
    const fields = slice.read(getState());
    const question = asked.get(fields);
    const isBusy =
      isAwaited(fields, options.rows) || (options.loadingMore && fields[options.loadingMore]);
    if (!question || question.hasAllPages || isBusy) return undefined;
    const reply = await dispatch(fetchPage(pageOf(fields) + 1, question, options.loadingMore));
    // The list is as long as before, and wouldn't ask again. A server that names no last page could
    // repeat it for ever.
    return options.pages && question.isRepetition ? dispatch(loadMore()) : reply;
  };

  const lastViews = new WeakMap<object, ListView<Row>>();

  return {
    /** Asks for the first page: when the list opens, or its search, tab or filter changed. */
    load: loadWith(options.loading),
    /** The same after the user pulled the list down, or changed a row. */
    refresh: loadWith(options.refreshing),
    /** The same without any sign of it. */
    loadQuietly: loadWith(undefined),
    /**
     * Reads all pages that are there anew, when nobody asked for it: the list keeps its place, and a failure
     * changes nothing.
     */
    renew: (): Page => async (dispatch, getState) => {
      const fields = slice.read(getState());
      const question = asked.get(fields);
      if (!question?.page || !pageOf(fields)) return undefined;
      // One that is on its way is dropped, and comes with these.
      const last = question.page;
      const rows: Row[] = [];
      let page = 0;
      const send = async (): Promise<Reply> => {
        page += 1;
        const reply = await options.send({ ...question.query, page });
        const newRows = rowsIn(reply);
        rows.push(...newRows);
        return newRows.length && page < last ? send() : reply;
      };
      return dispatch(
        request(slice, {
          fills: options.rows,
          send,
          success: options.success,
          write: (reply) => arrived(reply, page, question, withoutRepeats(rows)),
        }),
      );
    },
    /** Empties the list, and drops the reply that is on its way. */
    clear,

    /** Asks for the next page, unless one is on its way or all are there. */
    loadMore,

    /** What a screen draws: the same object until something in it changes. */
    view(state: object, ...args: Args | []): ListView<Row> {
      const fields = slice.read(state);
      const isOfOther = options.isOfRecord && args[0] !== asked.get(fields)?.record;
      if (isOfOther) return UNKNOWN;
      const rows = rowsOf(fields);
      const isKnown = !rows.length && asked.has(fields);
      const isUp = (flag: typeof options.loading) => Boolean(flag && fields[flag]);
      const view = {
        rows,
        isLoading: isUp(options.loading),
        isLoadingMore: isUp(options.loadingMore) && awaitsMore(fields),
        isRefreshing: isUp(options.refreshing) && !awaitsMore(fields),
        isEmpty: isKnown && pageOf(fields) > 0,
        hasFailed: isKnown && !pageOf(fields) && !isAwaited(fields, options.rows),
      };
      const last = lastViews.get(fields);
      if (last && shallowEqual(view, last)) return last;
      lastViews.set(fields, view);
      return view;
    },
  };
}
