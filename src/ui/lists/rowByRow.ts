/** Lets a list draw a row at a time: more at once would hold up the finger that scrolls. */
export const rowByRow = {
  initialNumToRender: 4,
  maxToRenderPerBatch: 1,
  updateCellsBatchingPeriod: 16,
  windowSize: 5,
  /** Keeps a `FlatList` from taking the same `renderItem` for another. */
  strictMode: true,
};
