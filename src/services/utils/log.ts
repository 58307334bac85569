import { AppConstants } from '@/model/constants';

import { EnvironmentConfig } from '../config';

/** The debug log: silent but in builds whose mode is alpha. */
export function log(first: unknown, ...rest: unknown[]): void {
  if (EnvironmentConfig.mode === AppConstants.ALPHA) console.log(first, rest);
}
