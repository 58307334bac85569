import { fetchInTime } from '../network/inTime';
import { standInOrigin } from '../network/standIn';
import type { Position } from './position.types';

/** Kilometres that the courier of the stand-in servers goes. */
const REACH = 25;
const KILOMETRES_PER_DEGREE = 111.32;

function distance(one: Position, other: Position): number {
  const north = one.latitude - other.latitude;
  const east = (one.longitude - other.longitude) * Math.cos((other.latitude * Math.PI) / 180);
  return Math.hypot(north, east) * KILOMETRES_PER_DEGREE;
}

/** Where the stand-in town serves nobody, a device stands in its middle, so that it can be tried from anywhere. */
export async function inTown(position: Position): Promise<Position> {
  if (!standInOrigin) return position;
  const reply = await fetchInTime(`${standInOrigin}/ip-location`);
  const { latitude, longitude } = (await reply.json()) as Position;
  const middle = { latitude, longitude };
  return distance(position, middle) > REACH ? middle : position;
}
