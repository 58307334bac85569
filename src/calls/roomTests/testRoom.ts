import type { CallRoom } from '../room/CallRoom';

/** Joins the room that the build's settings name, if they do. */
export function joinTestRoom(room: CallRoom | null): void {
  const name = process.env.EXPO_PUBLIC_TOVI_TEST_ROOM;
  if (name) void room?.connect(name, process.env.EXPO_PUBLIC_TOVI_TEST_ROOM_TOKEN);
}
