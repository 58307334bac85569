import { AppConstants } from '@/model/constants';

/** What became of a server operation, or a signal for the screen that watches it. */
export interface RequestStatus {
  [AppConstants.STATUS]?: string | undefined;
  [AppConstants.MESSAGE]?: string | undefined;
  /** What became of an order, a payment or another change: told even if its page closes first. */
  isOutcome?: boolean | undefined;
}

export const unsetStatus = (): RequestStatus => ({
  [AppConstants.STATUS]: undefined,
  [AppConstants.MESSAGE]: undefined,
});

export const emptyStatus = (): RequestStatus => ({
  [AppConstants.STATUS]: AppConstants.EMPTY,
  [AppConstants.MESSAGE]: '',
});

export const blankStatus = (): RequestStatus => ({
  [AppConstants.STATUS]: '',
  [AppConstants.MESSAGE]: '',
});
