/*
 * Shows a sheet that asks for the reason of a report, with the choice, the busy flag and the
 * failure all read from the report slice instead of local state. A choice is written to that
 * slice, while the submit button calls the `onSubmit` it was given, so the sending happens outside
 * this component. Closing resets the slice first and tells the parent second.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { reportSlice, resetReportState, updateReportUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { DIMMED } from '@/ui/alerts';
import { Strings } from '@/ui/assets';
import { FieldAlert, RadioList } from '@/ui/forms';
import { Line } from '@/ui/lists';
import { BaseModal, MainButton, WText, WView } from '@/ui/widgets';

/**
 * Each text is both the option in the list and the `message` that the report sends, so rewording
 * one changes what the server receives.
 */
const reasons = [
  'Spam or misleading content',
  'Nudity or sexual activity',
  'Hate speech or symbols',
  'Scam or fraud',
  'Violence or dangerous organisations',
  'Intellectual property violation',
  'Suicide or self injury',
  'Sale of illegal or regulated goods',
];

const connector = connect(
  (state: RootState) => {
    // A message is passed on with the status ERROR alone; with another status `failure` is
    // undefined and no alert is drawn.
    const report = reportSlice.read(state);
    const { status, message } = report[AppConstants.REPORT_REQUEST_STATUS];
    return {
      reason: report[AppConstants.REPORT_REASON],
      isSending: report[AppConstants.REPORT_REQUEST_LOADING],
      failure: status === AppConstants.ERROR ? message : undefined,
    };
  },
  { resetReportState, updateReportUIConstraints },
);

interface ReportModalProps extends ConnectedProps<typeof connector> {
  visible: boolean;
  /**
   * Falls back to `Strings.report_video` even if `userReport` is set, so a report of a person
   * needs its title passed in.
   */
  modalTitle?: string;
  /** Speaks of a person instead of a video. */
  userReport?: boolean;
  onClose?: () => void;
  /** Sends the report, by `reportVideo`. */
  onSubmit: () => void;
}

/** Asks why something is reported. */
function ReportSheet({
  modalTitle = Strings.report_video,
  userReport,
  ...props
}: ReportModalProps) {
  const { visible, reason, isSending, failure, onSubmit } = props;

  const choose = (chosen: string) =>
    props.updateReportUIConstraints({ [AppConstants.REPORT_REASON]: chosen });

  const close = () => {
    // With its record gone, a report that is refused from now on is told of wherever its sender is.
    props.resetReportState();
    // Comes after the reset, so a parent that hides the sheet here leaves no old reason behind for
    // the next opening.
    props.onClose?.();
  };

  return (
    <BaseModal
      visible={visible}
      modalTitle={modalTitle}
      onClose={close}
      backgroundColor={DIMMED}
      useCustomHeight
      component={
        <ScrollView contentContainerStyle={styles.content}>
          <WText type="name" lines={0}>
            {userReport ? Strings.report_user_title : Strings.report_video_title}
          </WText>
          <WText type="note" lines={0}>
            {userReport ? Strings.report_user_sub_title : Strings.report_video_sub_title}
          </WText>
          <RadioList options={reasons} value={reason} onChange={choose} />
          <Line />
          {!!failure && <FieldAlert>{failure}</FieldAlert>}
          <WView>
            <MainButton label={Strings.submit} onPress={onSubmit} isLoading={isSending} />
          </WView>
        </ScrollView>
      }
    />
  );
}

export const ReportModal = connector(ReportSheet);

const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(8), padding: Utils.scaleSize(16) },
});
