import type { CallPayload } from '@/state/records/calls';

import { openParams, params, service } from '../endpoint';

const { get } = service('base_url');
const calls = service('call_base_url');

export const callEndpoints = {
  CreateCall: calls.post('/call', params<CallPayload>()),
  HeartBeatCall: calls.post('/call/heartbeat', params<CallPayload>()),
  DisconnectCall: calls.post('/call/disconnect', params<{ id: string }>()),
  DeleteCallLog: calls.del('/call/deletecalllog', openParams()),

  // `agentId` is whoever asks: an agent, a shop or a buyer.
  CallLogsAllCallsApi: get('/user/calls?page={page}&agentId={agentId}&callStatus=disconnect'),
  CallLogsMissedCallsApi: get('/user/calls?page={page}&agentId={agentId}&callStatus={callStatus}'),
  VendorCallLogsAllCallsApi: get(
    '/user/calls?page={page}&vendorId={agentId}&callStatus=disconnect',
  ),
  VendorCallLogsMissedCallsApi: get(
    '/user/calls?page={page}&vendorId={agentId}&callStatus={callStatus}',
  ),
  CallLogsAllCallsUserApi: get('/user/calls?page={page}&userId={agentId}'),
  CallLogsMissedCallsUserApi: get(
    '/user/calls?page={page}&userId={agentId}&callStatus={callStatus}',
  ),
};
