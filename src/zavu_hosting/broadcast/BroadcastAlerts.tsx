import { AppConstants } from '@/model/constants';
import { eventSlice, vendorEventSlice } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import { CustomAlert, failureAlert, StatusAlert } from '@/ui/alerts';
import { Colors } from '@/ui/assets';

interface BroadcastAlertsProps {
  /** The servers have taken the event off the air. */
  isRedFlag: boolean;
  onEnd: () => void;
}

/** What the host is asked and told. */
export function BroadcastAlerts({ isRedFlag, onEnd }: BroadcastAlertsProps) {
  const alertFor = (status: SeenStatus) =>
    status.status === AppConstants.CONFIRMATION
      ? {
          title: AppConstants.STOP_ZAVU_STREAM,
          alertType: AppConstants.ZAVU_PAUSE,
          onPressProceed: onEnd,
        }
      : failureAlert(status);

  return (
    <>
      <StatusAlert
        slice={vendorEventSlice}
        field={AppConstants.VENDOR_ZAVU_EVENT_REQUEST_STATUS}
        alertFor={alertFor}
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
      />
    </>
  );
}
