/*
 * Wraps the browser's callback-style geolocation in a promise, passes what it finds through inTown
 * and translates its error numbers.
 */
import { inTown } from './inTown';
import { FRESH_MS, PositionError, type Position, type PositionProblem } from './position.types';

export { PositionError, type Position, type PositionProblem } from './position.types';

/**
 * Keyed by the codes of the Geolocation standard; any other code counts as "missing".
 */
const PROBLEMS: Record<number, PositionProblem> = { 1: 'refused', 2: 'missing', 3: 'timeout' };

/** Where the device is. The browser asks for the permission; fails with a `PositionError`. */
export const getPosition = (timeout: number): Promise<Position> =>
  new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve(inTown({ latitude, longitude })),
      ({ code, message }) => reject(new PositionError(PROBLEMS[code] ?? 'missing', message)),
      { enableHighAccuracy: true, timeout, maximumAge: FRESH_MS },
    );
  });
