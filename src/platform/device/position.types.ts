import { NoAnswer } from '../network/inTime';

export interface Position {
  latitude: number;
  longitude: number;
}

/** "refused": the person or the system's settings forbid it; "missing": the device finds none. */
export type PositionProblem = 'refused' | 'missing' | 'timeout';

export class PositionError extends NoAnswer {
  constructor(
    readonly code: PositionProblem,
    message: string,
  ) {
    super(message);
  }
}

/** A position of the last few seconds is as good as a new one, and there at once. */
export const FRESH_MS = 10_000;
