/*
 * Holds the past calls with which a town begins. Towns work on a clone of their beginning, so
 * calls made in one don't show up in the next. The missed call has no start or end; call-2 has
 * both, 10 seconds after it was created and 165 seconds later.
 */
import type { CallLogEntry } from '@/model/records/calls';

type CallStatus = 'disconnect' | 'missed' | 'reject';

/** One call, with the `_id`s of the accounts. */
export interface LoggedCall extends Omit<CallLogEntry, 'userId' | 'vendorId'> {
  _id: string;
  userId: string;
  vendorId: string;
  agentId: string;
  /** None while it is going on. */
  callStatus?: CallStatus;
}

/**
 * The seller answers in person, so agent and vendor are the same.
 */
const toAsha = { userId: 'account-meera', vendorId: 'account-asha', agentId: 'account-asha' };

/** Newest first. */
export const calls: LoggedCall[] = [
  {
    ...toAsha,
    _id: 'call-3',
    callStatus: 'missed',
    createdAt: '2026-11-24T05:32:00.000Z',
  },
  {
    ...toAsha,
    _id: 'call-2',
    callStatus: 'disconnect',
    createdAt: '2026-11-20T08:01:10.000Z',
    callStartAt: '2026-11-20T08:01:20.000Z',
    callEndAt: '2026-11-20T08:04:05.000Z',
  },
  {
    ...toAsha,
    _id: 'call-1',
    callStatus: 'disconnect',
    createdAt: '2026-11-02T11:15:30.000Z',
    callStartAt: '2026-11-02T11:15:41.000Z',
    callEndAt: '2026-11-02T11:20:00.000Z',
    isReward: true,
    rPoint: 5,
  },
];
