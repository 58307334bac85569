let count = 0;

/** Something else has come under the finger: a page, a dialog, or what lay beside what was removed. */
export const noteMove = (): void => {
  count += 1;
};

export const moveCount = (): number => count;
