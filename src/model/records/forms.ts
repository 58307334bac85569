/** One choice of a drop-down or a set of buttons. */
export interface SelectOption<Value = string> {
  label: string;
  value: Value;
}
