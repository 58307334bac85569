export interface FormProblem {
  fieldName: string;
  message: string;
}

type FormValues = Record<string, unknown>;

type FormResult =
  | { status: true; message: 'Success' }
  /** The required names themselves when the form holds no field at all. */
  | { status: false; response: FormProblem[] | string[] };

const EMAIL =
  /^(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-zA-Z\d-]+\.)+[a-zA-Z]{2,})$/;

/** A field that nobody has filled in can hold null. */
type Text = string | null | undefined;

const lengthOf = (text: Text) => text?.length ?? 0;

const validateEmail = (text?: Text): boolean => EMAIL.test(text ?? '');

const validateMobile = (text?: Text): boolean => lengthOf(text) >= 10 && lengthOf(text) <= 15;

const validatePassword = (text?: Text): boolean => lengthOf(text) >= 6;

const UNMATCHED = 'Password is not matched.';

/** What is wrong with a field's form; fields without a rule are always right. */
const formatRules: Record<string, (value: Text, values: FormValues) => FormProblem[]> = {
  email: (value) =>
    validateEmail(value) ? [] : [{ fieldName: 'email', message: 'Email address is not valid.' }],
  mobile_number: (value) =>
    validateMobile(value)
      ? []
      : [{ fieldName: 'mobile_number', message: 'Mobile number is not valid.' }],
  password: (value) =>
    validatePassword(value)
      ? []
      : [{ fieldName: 'password', message: 'Password at least 6 characters' }],
  confirm_password: (value, { password }) =>
    value === password
      ? []
      : [
          { fieldName: 'password', message: UNMATCHED },
          { fieldName: 'confirm_password', message: UNMATCHED },
        ],
};

async function validate(
  required: string[],
  values: FormValues,
): Promise<{ status: boolean; response: FormProblem[] | string[] }> {
  if (Object.keys(values).length === 0) return { status: false, response: required };
  const missing = required
    .filter((fieldName) => !values[fieldName])
    .map((fieldName) => ({ fieldName, message: 'Required' }));
  const malformed = Object.entries(values).flatMap(
    ([name, value]) => formatRules[name]?.(value as Text, values) ?? [],
  );
  const response = [...missing, ...malformed];
  return { status: response.length === 0, response };
}

async function isValidForm(required: string[], values: FormValues): Promise<FormResult> {
  const { status, response } = await validate(required, values);
  return status ? { status, message: 'Success' } : { status, response };
}

/** Short form of a large count: 1500 is 1.5k. */
function convertCounts(count: number): number | string {
  const size = Math.abs(count);
  if (size <= 999) return count;
  return `${count < 0 ? '-' : ''}${Number((size / 1000).toFixed(1))}k`;
}

async function isObjectEmpty(record: object): Promise<{ status: boolean; names: string[] }> {
  const names = Object.keys(record);
  return { status: names.length === 0, names };
}

const isDataArray = (value: unknown): boolean =>
  typeof (value as ArrayLike<unknown> | null | undefined)?.length === 'number';

/** Puts the separator after each group that a further digit follows. */
function grouped(text: string, separator: string, lengths: number[]): string {
  let rest = text.replace(/\D/g, '');
  const groups = lengths.flatMap((length) => {
    if (rest.length <= length) return [];
    const group = rest.slice(0, length);
    rest = rest.slice(length);
    return group;
  });
  return [...groups, rest].join(separator);
}

interface NavigationHistory {
  entries: unknown[];
  index: number;
  push: (route: string) => void;
}

function resetAndPushRoot(history: NavigationHistory, route: string): void {
  history.entries = [];
  history.index = -1;
  history.push(route);
}

/** Form validation, and the short forms of numbers and texts. */
export const Helper = {
  isValidForm,
  validate,
  validateEmail,
  validateMobile,
  validatePassword,
  convertCounts,
  isDataArray,
  isObjectEmpty,
  compare: (a: { name: string }, b: { name: string }) =>
    a.name < b.name ? -1 : Number(a.name > b.name),
  mergeObject: <Target extends object, Source extends object>(target: Target, source: Source) =>
    Object.assign(target, source),
  resetAndPushRoot,
  MakeCardMask: (text: string) => grouped(text, '-', [4, 4, 4, 4]),
  MakeDateMask: (text: string) => grouped(text, '/', [2]),
  /** The first hyphen comes with the third digit, so that typing goes on behind it. */
  MakePhoneNumberMask: (text: string) => grouped(text, '-', [3, 3, 4]).replace(/^\d{3}$/, '$&-'),
};
