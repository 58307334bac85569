/*
 * Finds the device's position through Expo: permission first, then a recent or new measurement,
 * which inTown may replace. The measurement races against a timer.
 */
import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

import { inTown } from './inTown';
import { FRESH_MS, PositionError, type Position } from './position.types';

export { PositionError, type Position, type PositionProblem } from './position.types';

/** Metres within which an earlier position can serve again. */
const PRECISE = 50;

async function measure(): Promise<Position> {
  // Gives null when no known position is fresh and precise enough, and only then is a new one
  // measured.
  const recent = await getLastKnownPositionAsync({ maxAge: FRESH_MS, requiredAccuracy: PRECISE });
  const { coords } = recent ?? (await getCurrentPositionAsync({ accuracy: Accuracy.High }));
  return inTown(coords);
}

/** Where the device is. Asks for the permission first, and fails with a `PositionError`. */
export async function getPosition(timeout: number): Promise<Position> {
  const { granted } = await requestForegroundPermissionsAsync();
  if (!granted) throw new PositionError('refused', 'Tovi may not use the location.');

  let timer: ReturnType<typeof setTimeout> | undefined;
  // Made after the permission is decided, so the time a person takes to answer doesn't count.
  const tooLate = new Promise<never>((_, reject) => {
    const error = new PositionError('timeout', 'The location took too long.');
    timer = setTimeout(() => reject(error), timeout);
  });
  const position = measure().catch((error: Error) => {
    throw new PositionError('missing', error.message);
  });
  // The timer is cleared whichever side wins; a measurement that loses runs on unheeded.
  return Promise.race([position, tooLate]).finally(() => clearTimeout(timer));
}
