/*
 * Sends a report about an item with the reason kept in the report slice. The outcome goes back
 * into that slice, and the optional callback is told of success only.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import type { FlagReport } from '@/services/api/endpoints/videos';
import { request } from '@/state/requests';
import { reportSlice, updateReportUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

interface ReportTarget {
  /** The `_id`, not the public id. */
  id: string;
  type: FlagReport['flagType'];
}

/** Sends the reason chosen in the `ReportModal`, which shows why a report failed. */
export const reportVideo =
  ({ id, type }: ReportTarget, callback?: (outcome: 'success') => void): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const reason = reportSlice.read(getState())[AppConstants.REPORT_REASON];
    // An empty reason ends here with an error status in the store: nothing is sent and the
    // callback isn't called.
    if (!reason) {
      const message = 'Please specify the reason to proceed.';
      const status = { status: AppConstants.ERROR, message };
      dispatch(updateReportUIConstraints({ [AppConstants.REPORT_REQUEST_STATUS]: status }));
      return;
    }
    const reply = await dispatch(
      request(reportSlice, {
        loading: AppConstants.REPORT_REQUEST_LOADING,
        status: AppConstants.REPORT_REQUEST_STATUS,
        once: `report ${type} ${id}`,
        // Uses the reason read at the start, so a later change in the store doesn't alter this
        // report.
        send: ({ token }) =>
          ApiService.FlagApi({ token, eventId: id, flagType: type, message: reason }),
        success: { success: true },
        announce: AppConstants.SUCCESS,
        // Empties the reason so that the next report doesn't begin with this one.
        write: () => ({ [AppConstants.REPORT_REASON]: '' }),
      }),
    );
    if (reply) callback?.(AppConstants.SUCCESS);
  };
