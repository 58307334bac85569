/*
 * Defines the two paged call lists, all calls and missed ones, and the request that opens or
 * closes a shop for calls. Loading a list passes an agent's id and a subject through query, which
 * adds the token; send then picks the endpoint by the subject, and read takes the rows and the
 * page count from the reply. Everything is kept in myAgentsSlice.
 */
import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import { ApiService, type ReplyOf } from '@/services/api';
import { pagedList, request, type Outcome } from '@/state/requests';
import { myAgentsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';

/** Whose calls are listed: those that a buyer made, or that a shop or its agent received. */
export type CallLogSubject = 'buyer' | 'vendor' | 'agent';

interface CallLogQuery {
  token: string | undefined;
  agentId: string;
  subject: CallLogSubject;
}

/**
 * The keys match CallLogSubject, so a new subject needs a pair here.
 */
const endpoints = {
  buyer: { all: ApiService.CallLogsAllCallsUserApi, some: ApiService.CallLogsMissedCallsUserApi },
  vendor: {
    all: ApiService.VendorCallLogsAllCallsApi,
    some: ApiService.VendorCallLogsMissedCallsApi,
  },
  agent: { all: ApiService.CallLogsAllCallsApi, some: ApiService.CallLogsMissedCallsApi },
};

/**
 * Both lists share these loading flags and the status, so the slice can't tell which of them is
 * loading. Rows, page and page count are kept apart for each list.
 */
const callLists = {
  loading: AppConstants.MY_AGENTS_CALLS_REQUEST_LOADING,
  loadingMore: AppConstants.MY_AGENTS_CALLS_FOOTER_LOADING,
  refreshing: AppConstants.MY_AGENTS_CALLS_PULL_TO_REFRESH,
  status: AppConstants.MY_AGENTS_REQUEST_STATUS,
  success: { message: 'Call history.' },
  query: (
    { token }: LoginRecord,
    _state: RootState,
    agentId: string,
    subject: CallLogSubject,
  ): CallLogQuery => ({ token, agentId, subject }),
  read: ({ data }: ReplyOf<'CallLogsAllCallsApi'>) => ({
    rows: data?.docs,
    pages: data?.totalPages,
  }),
} as const;

/** A buyer's list holds all his calls; those of shops and agents the calls that were answered. */
export const callLogs = pagedList(myAgentsSlice, {
  ...callLists,
  rows: AppConstants.MY_AGENTS_CALLS_DATA,
  page: AppConstants.MY_AGENTS_CALLS_PAGE,
  pages: AppConstants.MY_AGENTS_CALLS_TOTAL_PAGE,
  // The subject only chooses the endpoint and is taken out of what is sent.
  send: ({ subject, ...query }) => endpoints[subject].all(query),
});

export const { load: getCallLogs } = callLogs;

export const missedCallLogs = pagedList(myAgentsSlice, {
  ...callLists,
  rows: AppConstants.MY_AGENTS_MISSED_CALLS_DATA,
  page: AppConstants.MY_AGENTS_MISSED_CALLS_PAGE,
  pages: AppConstants.MY_AGENTS_MISSED_CALLS_TOTAL_PAGE,
  send: ({ subject, ...query }) => endpoints[subject].some({ ...query, callStatus: 'missed' }),
});

/** Opens or closes the seller's own shop for calls: "online" or "offline". */
export const updateStoreCallingStatus = (status: string, callback?: (outcome: Outcome) => void) =>
  request(myAgentsSlice, {
    status: AppConstants.MY_AGENTS_REQUEST_STATUS,
    send: ({ token, _id: storeId = '' }) =>
      ApiService.updateVendorStoreCallingStatus({ token, status, storeId }),
    success: { message: 'Store status updated successfully.' },
    // The callback hears of a success only; a caller that waits for it learns nothing of a
    // failure.
    callback: (outcome) => outcome === AppConstants.SUCCESS && callback?.(outcome),
  });
