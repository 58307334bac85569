interface Focusable {
  focus(): void;
}

export const focusControl = (field: Focusable): void => field.focus();

/** Phones' screen readers know of no wrong fields: they read the text that says what is wrong. */
export const markControl = (_field: Focusable | null | undefined, _isWrong: boolean): void =>
  undefined;
