/*
 * Explains what deletion means and collects the reason for it. The values live in the account
 * deletion slice, where the request reads them, so they are not handed to the owner. The owner
 * holds a ref to the form and calls check() on it before going on, and passes in the failure of an
 * earlier attempt to be shown above the fields.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { defineForm, type ValuesOf } from '@/state/forms';
import { accountDeleteSlice } from '@/state/slices';
import { Colors, Images, Strings, textSize } from '@/ui/assets';
import { FieldAlert, Form, RadioList, TextField, type Field, type FormHandle } from '@/ui/forms';
import { WText, WView } from '@/ui/widgets';

/**
 * Picking this one reveals the text field and makes it required, so the list and both comparisons
 * must share the same value.
 */
const OTHER = 'Other';

/**
 * The chosen text is itself the stored value and is sent to the server as the reason, so rewording
 * an option also changes what is sent.
 */
const reasons = [
  'Something was broken',
  'Bad experience',
  'Found better options',
  'No longer relevant',
  OTHER,
];

/**
 * Ties the form's field names to the slice's keys. The deletion request reads the same two keys,
 * so both sides must change together.
 */
const reasonForm = defineForm(accountDeleteSlice, {
  reason: AppConstants.ACCOUNT_DELETE_REASON,
  otherReason: AppConstants.ACCOUNT_DELETE_OTHER_REASON,
});

/**
 * An empty string means no error. "Other" with only spaces typed is refused, while "Bad
 * experience" passes whatever the text field holds.
 */
const findReasonErrors = ({ reason, otherReason }: ValuesOf<typeof reasonForm>) => ({
  reason: reason ? '' : Strings.required_message,
  otherReason: reason === OTHER && !otherReason.trim() ? Strings.required_message : '',
});

/**
 * The message stands below the list, and only while the field's error status is set.
 */
const Reasons = ({ value, onChange, isError }: Omit<Field<string>, 'ref'>) => (
  <>
    <RadioList
      label="Reason for deleting account"
      options={reasons}
      value={value}
      onChange={onChange}
    />
    {isError.status && <FieldAlert>{isError.message}</FieldAlert>}
  </>
);

interface ReasonFormProps {
  /**
   * Goes on to Form, which gives the owner its check().
   */
  ref?: Ref<FormHandle>;
  /** Why the account could not be deleted. */
  failure: string;
}

/** What deleting the account means, and why the user wants it. */
export const ReasonForm = ({ ref, failure }: ReasonFormProps) => (
  <WView style={styles.form}>
    <WView dial={5}>{Images.ErrorDeletionIcon}</WView>
    <WText type="heading" center lines={0} accessibilityRole="header">
      ARE YOU SURE YOU WANT TO DELETE YOUR ACCOUNT?
    </WText>
    {!!failure && (
      <WText type="label" center lines={0} accessibilityRole="alert" color={Colors.red}>
        {failure}
      </WText>
    )}
    <WText type="name">Reason for deleting account</WText>
    <Form ref={ref} of={reasonForm} errorsOf={findReasonErrors}>
      {(field) => (
        <>
          <Reasons {...field('reason')} />
          {field('reason').value === OTHER && (
            <TextField
              {...field('otherReason')}
              isMultiple
              is_icon={false}
              placeholder="Please help us understand your reason for deleting your account"
            />
          )}
        </>
      )}
    </Form>
    <WText type="label" fontSize={textSize(12)} center lines={0} color={Colors.red}>
      Account once deleted cannot be reactivated
    </WText>
    <WText type="body" center lines={0} color={Colors.gray}>
      Account deletion will also delete entire user history including earned coins, uploaded videos,
      saved events, order history & reward history
    </WText>
  </WView>
);

const styles = StyleSheet.create({
  form: { gap: Utils.scaleSize(7) },
});
