/** What devices tell the other one in their room. The service passes it on with the sender's id. */
export type RoomSignal =
  | { event: 'offer' | 'answer'; description: RTCSessionDescriptionInit; isCameraOn: boolean }
  | { event: 'candidate'; candidate: RTCIceCandidateInit }
  | { event: 'camera'; isCameraOn: boolean };

/** The first thing that a device sends, also after a lost connection. */
export interface RoomEntry {
  event: 'join';
  room: string;
  token: string;
  /** Made anew for each time that a device enters. */
  id: string;
}

export type RoomMessage =
  | { event: 'joined' }
  /** Another device has come in, or come back: it waits for an offer. */
  | { event: 'arrived'; from: string }
  | { event: 'left'; from: string }
  | (RoomSignal & { from: string });

/** How the service closes the connection of a device that it doesn't let in. */
export const REFUSED = 4403;

/** How it closes those of a room whose call is over. */
export const ENDED = 4410;
