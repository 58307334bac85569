import { AppConstants } from '@/model/constants';
import { eventSlice, vendorEventSlice } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import { CustomAlert, StatusAlert } from '@/ui/alerts';
import { Colors } from '@/ui/assets';

interface BroadcastAlertsProps {
  /** The servers have taken the event off the air. */
  isRedFlag: boolean;
  /** He agrees to end it. */
  onSure: () => void;
  onEnd: () => void;
}

/** What the host is asked and told. */
export function BroadcastAlerts({ isRedFlag, onSure, onEnd }: BroadcastAlertsProps) {
  const question = ({ status }: SeenStatus) =>
    status === AppConstants.CONFIRMATION
      ? {
          title: AppConstants.STOP_ZAVU_STREAM,
          alertType: AppConstants.ZAVU_PAUSE,
          onPressProceed: onSure,
        }
      : undefined;

  return (
    <>
      <StatusAlert slice={vendorEventSlice} field={AppConstants.VENDOR_ZAVU_EVENT_REQUEST_STATUS} />
      {/* A tab that is pressed on another page asks, too. */}
      <StatusAlert
        slice={vendorEventSlice}
        field={AppConstants.VENDOR_ZAVU_EVENT_REQUEST_STATUS}
        alertFor={question}
        isAboveAll
      />
      <StatusAlert slice={eventSlice} field={AppConstants.EVENT_ZAVU_COMMENT_POST_REQUEST_STATUS} />
      <CustomAlert
        isModalVisible={isRedFlag}
        title="YOU HAVE RECEIVED 3 RED FLAGS"
        description="YOUR EVENT IS NOW BLOCKED"
        alertType={AppConstants.RED_FLAG}
        BtnBackgroundColor={Colors.alertRedBtn}
        isShowSingleBtn
        onPressSingleClose={onEnd}
        isOutcome
      />
    </>
  );
}
