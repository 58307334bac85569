/*
 * Keeps the call history in one record of the app: both lists have their own page number and page
 * total, while the loading flags and the status serve the two together. So when two requests name
 * the same flag, it goes down only when the last of them ends.
 */
import { AppConstants } from '@/model/constants';
import type { CallLogEntry } from '@/model/records/calls';

import { unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';

/** The call history: all calls and missed calls. */
interface MyAgentsState {
  [AppConstants.MY_AGENTS_CALLS_DATA]: CallLogEntry[];
  [AppConstants.MY_AGENTS_MISSED_CALLS_DATA]: CallLogEntry[];
  [AppConstants.MY_AGENTS_CALLS_REQUEST_LOADING]: boolean;
  [AppConstants.MY_AGENTS_CALLS_FOOTER_LOADING]: boolean;
  [AppConstants.MY_AGENTS_CALLS_PULL_TO_REFRESH]: boolean;
  /**
   * null until a total is written, which keeps that apart from a total of 0.
   */
  [AppConstants.MY_AGENTS_CALLS_TOTAL_PAGE]: number | null;
  [AppConstants.MY_AGENTS_CALLS_PAGE]: number;
  [AppConstants.MY_AGENTS_MISSED_CALLS_TOTAL_PAGE]: number | null;
  [AppConstants.MY_AGENTS_MISSED_CALLS_PAGE]: number;
  [AppConstants.MY_AGENTS_REQUEST_STATUS]: RequestStatus;
}

export const myAgentsSlice = defineSlice('app', AppConstants.MY_AGENTS_ROOT, {
  // A reset takes lists and page numbers back together, so page 1 goes with an empty list again.
  initial: (): MyAgentsState => ({
    [AppConstants.MY_AGENTS_CALLS_DATA]: [],
    [AppConstants.MY_AGENTS_MISSED_CALLS_DATA]: [],
    [AppConstants.MY_AGENTS_CALLS_REQUEST_LOADING]: false,
    [AppConstants.MY_AGENTS_CALLS_FOOTER_LOADING]: false,
    [AppConstants.MY_AGENTS_CALLS_PULL_TO_REFRESH]: false,
    [AppConstants.MY_AGENTS_CALLS_TOTAL_PAGE]: null,
    [AppConstants.MY_AGENTS_CALLS_PAGE]: 1,
    [AppConstants.MY_AGENTS_MISSED_CALLS_TOTAL_PAGE]: null,
    [AppConstants.MY_AGENTS_MISSED_CALLS_PAGE]: 1,
    [AppConstants.MY_AGENTS_REQUEST_STATUS]: unsetStatus(),
  }),
});
export const { update: updateMyAgentUIConstraints, reset: resetMyAgentState } = myAgentsSlice;
