import {
  useContext,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { mapValues } from 'es-toolkit/object/mapValues';
import { shallowEqual, useDispatch, useSelector, useStore } from 'react-redux';

import { markControl } from '@/platform/window/fieldControl';
import { useWork } from '@/services/navigation/work';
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

const noError: FieldError = { status: false };

/**
 * Binds inputs to the fields of a form in the store. An error stands as long as the value it is about.
 * Of a field that did not change, an input gets the same props as before: a long form memoises them.
 */
export function Form<Values extends object>({ ref, of, errorsOf, children }: FormProps<Values>) {
  const values = useSelector(of.read, shallowEqual);
  const dispatch = useDispatch<AppDispatch>();
  const store = useStore<RootState>();
  const [checked, setChecked] = useState<{
    values?: Values;
    errors: { [Name in keyof Values]?: FieldError };
  }>({ errors: {} });
  const views = useRef<{ [Name in keyof Values]?: Revealable | null }>({});
  const reveal = useContext(RevealContext);
  const noteWork = useWork();

  const errorOf = (name: keyof Values) =>
    (checked.values?.[name] === values[name] && checked.errors[name]) || noError;

  useLayoutEffect(() => {
    for (const name of of.names) markControl(views.current[name], Boolean(errorOf(name).status));
  });

  const check = () => {
    const current = of.read(store.getState());
    const errors = errorsOf(current);
    setChecked({
      values: current,
      errors: mapValues(errors, (message) => ({ status: Boolean(message), message })),
    });
    const first = of.names.find((name) => errors[name]);
    if (first) reveal(views.current[first]);
    return !first;
  };
  useImperativeHandle(ref, () => ({ check }));

  const controls = useMemo(() => {
    const controlOf = (name: keyof Values) => ({
      ref: (view: Revealable | null) => void (views.current[name] = view),
      onChange(value: unknown) {
        noteWork();
        dispatch(of.write({ [name]: value } as Partial<Values>));
      },
    });
    return new Map(of.names.map((name) => [name, controlOf(name)]));
  }, [of, dispatch, noteWork]);

  return children((name) => ({
    ...controls.get(name)!,
    value: values[name],
    isError: errorOf(name),
  }));
}
