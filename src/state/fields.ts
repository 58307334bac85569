import type { AppThunk } from './store';

/** What the shared mechanisms need of a slice. */
export interface SliceOf<Fields extends object> {
  read(state: object): Readonly<Fields>;
  update(changes: Partial<Fields>): AppThunk;
}

/** The names of the fields that can hold any value of a type. */
export type FieldFor<Fields, Value> = {
  [Name in keyof Fields]-?: [Value] extends [Fields[Name]] ? Name : never;
}[keyof Fields];
