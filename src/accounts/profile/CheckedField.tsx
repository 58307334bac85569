/*
 * Wraps a text field for an email or username and shows an error when the server says it is taken.
 * Each change goes trimmed to the form, clears the last verdict and, if `isNew` agrees, starts a
 * check. The verdict comes back through the store as `isTaken`.
 */
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { checkDataSlice, updateCheckDataUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { TextField, type TextFieldProps } from '@/ui/forms';

import { checkUserData } from './CheckDataActions';

const { CHECK_DATA_FOR_EMAIL, CHECK_DATA_FOR_USERNAME, CHECK_DATA_ON_BLUR } = AppConstants;

const kinds = {
  email: { flag: CHECK_DATA_FOR_EMAIL, message: 'This email already exists' },
  username: { flag: CHECK_DATA_FOR_USERNAME, message: 'This username is already taken' },
} as const;

interface CheckedFieldProps extends TextFieldProps {
  kind: keyof typeof kinds;
  onChange: (text: string) => void;
  /** Whether the server is to be asked for a text. */
  isNew: (text: string) => boolean;
}

const connector = connect(
  (state: RootState, { kind }: CheckedFieldProps) => ({
    isTaken: checkDataSlice.read(state)[kinds[kind].flag],
  }),
  { checkUserData, update: updateCheckDataUIConstraints },
);

/** A text that an account has for itself alone. While it is typed, the server tells if it is free. */
export const CheckedField = connector(function CheckedField({
  kind,
  isNew,
  isTaken,
  checkUserData,
  update,
  onChange,
  isError,
  ...field
}: CheckedFieldProps & ConnectedProps<typeof connector>) {
  const { flag, message } = kinds[kind];
  // The text is handed to the form before the check starts, because `checkUserData` compares its
  // answer with the stored text. Clearing the flag matters too: otherwise the verdict on "ravi"
  // would still stand under "ravi1" until a new answer came.
  const change = (typed: string) => {
    const text = typed.trim();
    const isChecked = isNew(text);
    onChange(text);
    update({ [flag]: false, [CHECK_DATA_ON_BLUR]: isChecked });
    if (isChecked) checkUserData(kind, text);
  };
  // An error that the form found itself goes before the message that the text is taken.
  return (
    <TextField
      {...field}
      onChange={change}
      onBlur={() => update({ [CHECK_DATA_ON_BLUR]: false })}
      autoCapitalize="none"
      isError={isTaken && !isError?.status ? { status: true, message } : isError}
    />
  );
});
