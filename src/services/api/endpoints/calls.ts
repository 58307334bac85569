/*
 * Splits the work between two services: creating and ending calls and deleting log entries go to
 * the call service, while pages of the log are read from the main one.
 */
import type { CallData, CallLogEntry, CallPayload } from '@/model/records/calls';

import { openParams, params, service, type Page } from '../endpoint';

const { get } = service('base_url');
const calls = service('call_base_url');

interface CallLogs {
  data: Page<CallLogEntry>;
}

/**
 * The log functions take the same agentId and differ in the query name it is sent under: { page:
 * 1, agentId: 'u1' } becomes page=1&userId=u1 in CallLogsAllCallsUserApi, which also sets no
 * callStatus.
 */
export const callEndpoints = {
  CreateCall: calls.post('/call', params<CallPayload>()).answers<{ data: CallData }>(),
  HeartBeatCall: calls.post('/call/heartbeat', params<CallPayload>()),
  DisconnectCall: calls.post('/call/disconnect', params<{ id: string }>()),
  DeleteCallLog: calls.del('/call/deletecalllog', openParams()),

  // `agentId` is whoever asks: an agent, a shop or a buyer.
  CallLogsAllCallsApi: get(
    '/user/calls?page={page}&agentId={agentId}&callStatus=disconnect',
  ).answers<CallLogs>(),
  CallLogsMissedCallsApi: get(
    '/user/calls?page={page}&agentId={agentId}&callStatus={callStatus}',
  ).answers<CallLogs>(),
  VendorCallLogsAllCallsApi: get(
    '/user/calls?page={page}&vendorId={agentId}&callStatus=disconnect',
  ).answers<CallLogs>(),
  VendorCallLogsMissedCallsApi: get(
    '/user/calls?page={page}&vendorId={agentId}&callStatus={callStatus}',
  ).answers<CallLogs>(),
  CallLogsAllCallsUserApi: get('/user/calls?page={page}&userId={agentId}').answers<CallLogs>(),
  CallLogsMissedCallsUserApi: get(
    '/user/calls?page={page}&userId={agentId}&callStatus={callStatus}',
  ).answers<CallLogs>(),
};
