const PAGE_SIZE = 10;

/** One page of a list; pages count from 1, and callers send 0 for the first one too. */
export function paged<Item>(list: Item[], page: number | string = 1, limit = PAGE_SIZE) {
  const start = (Math.max(Number(page), 1) - 1) * limit;
  return {
    docs: list.slice(start, start + limit),
    totalDocs: list.length,
    totalPages: Math.ceil(list.length / limit),
  };
}
