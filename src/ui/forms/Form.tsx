import { useContext, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { shallowEqual, useDispatch, useSelector, useStore } from 'react-redux';

import type { FormOf } from '@/state/forms';
import type { AppDispatch, RootState } from '@/state/store';
import type { FieldError } from '@/ui/widgets';

import type { FormErrors } from './formErrors';
import { RevealContext, type Revealable } from './FormScroll';

/** What an input needs to hold one value of a form. */
export interface Field<Value> {
  ref: (view: Revealable | null) => void;
  value: Value;
  onChange: (value: Value) => void;
  isError: FieldError;
}

export type FieldsOf<Values> = <Name extends keyof Values>(name: Name) => Field<Values[Name]>;

export interface FormHandle {
  /** Whether nothing is wrong. Otherwise the fields say what is, and the first one comes into view. */
  check: () => boolean;
}

interface FormProps<Values extends object> {
  ref?: Ref<FormHandle>;
  of: FormOf<Values>;
  /** Finds what is wrong when the form is to be sent. */
  errorsOf: (values: Values) => FormErrors<Values>;
  children: (field: FieldsOf<Values>) => ReactNode;
}

/** Binds inputs to the fields of a form in the store. An error stands as long as the value it is about. */
export function Form<Values extends object>({ ref, of, errorsOf, children }: FormProps<Values>) {
  const values = useSelector(of.read, shallowEqual);
  const dispatch = useDispatch<AppDispatch>();
  const store = useStore<RootState>();
  const [checked, setChecked] = useState<{ values?: Values; errors: FormErrors<Values> }>({
    errors: {},
  });
  const views = useRef<{ [Name in keyof Values]?: Revealable | null }>({});
  const reveal = useContext(RevealContext);

  const check = () => {
    const current = of.read(store.getState());
    const errors = errorsOf(current);
    setChecked({ values: current, errors });
    const first = of.names.find((name) => errors[name]);
    if (first) reveal(views.current[first]);
    return !first;
  };
  useImperativeHandle(ref, () => ({ check }));

  return children((name) => {
    const message = checked.errors[name];
    return {
      ref: (view) => void (views.current[name] = view),
      value: values[name],
      onChange: (value) => dispatch(of.write({ [name]: value } as unknown as Partial<Values>)),
      isError: { status: Boolean(message) && checked.values?.[name] === values[name], message },
    };
  });
}
