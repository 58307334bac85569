import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images, Strings, textSize } from '@/ui/assets';
import { TextField } from '@/ui/forms';
import { WText, WTouchable, WView } from '@/ui/widgets';

export const OTHER = 'Other';

const reasons = [
  'Something was broken',
  'Bad experience',
  'Found better options',
  'No longer relevant',
  OTHER,
];

interface ReasonFormProps {
  reason: string;
  otherReason: string;
  reasonError: boolean;
  otherReasonError: boolean;
  /** Why the account could not be deleted. */
  failure: string;
  onSelectReason: (reason: string) => void;
  onTextChange: (text: string) => void;
}

const Reasons = ({ reason: chosen, onSelectReason }: ReasonFormProps) => (
  <WView accessibilityRole="radiogroup">
    {reasons.map((reason) => (
      <WTouchable
        key={reason}
        onPress={() => onSelectReason(reason)}
        accessibilityRole="radio"
        checked={reason === chosen}
        accessibilityLabel={reason}
        style={styles.reason}
      >
        {reason === chosen ? Images.RoundCheckedBoxIcon : Images.RoundUnCheckedBoxIcon}
        <WText type="body" color={Colors.gray}>
          {reason}
        </WText>
      </WTouchable>
    ))}
  </WView>
);

/** What deleting the account means, and why the user wants it. */
export const ReasonForm = (props: ReasonFormProps) => (
  <WView style={styles.form}>
    <WView dial={5}>{Images.ErrorDeletionIcon}</WView>
    <WText type="heading" center lines={0} accessibilityRole="header">
      ARE YOU SURE YOU WANT TO DELETE YOUR ACCOUNT?
    </WText>
    <WText type="name">Reason for deleting account</WText>
    <Reasons {...props} />
    {props.reasonError && (
      <WText type="label" right accessibilityRole="alert" color={Colors.red}>
        {Strings.required_message}
      </WText>
    )}
    {props.reason === OTHER && (
      <TextField
        isMultiple
        is_icon={false}
        placeholder="Please help us understand your reason for deleting your account"
        value={props.otherReason}
        onChange={props.onTextChange}
        isError={{ status: props.otherReasonError, message: Strings.required_message }}
      />
    )}
    {!!props.failure && (
      <WText type="label" center lines={0} accessibilityRole="alert" color={Colors.red}>
        {props.failure}
      </WText>
    )}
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
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Utils.scaleSize(8),
    minHeight: Utils.scaleSize(29),
    paddingHorizontal: Utils.scaleSize(6),
  },
});
