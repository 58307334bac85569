import type { ReactElement } from 'react';

/** A picture that another device sends into the room. */
export interface RoomTrack {
  participantId: string;
  trackId: string;
}

export interface RoomOptions {
  roomName: string;
  accessToken: string;
  /** Whether this device's camera is on from the beginning. */
  enableVideo: boolean;
}

/** How it stands with the other device. Its sound arrives only once it is connected. */
export type ParticipantState = 'connecting' | 'connected' | 'left';

export interface VideoRoomProps {
  /** The address of the call service, which brings the devices of a room together. */
  service: string;
  onRoomDidConnect: () => void;
  /** The device has left the room, or its room was closed. */
  onRoomDidDisconnect: (error?: Error) => void;
  onRoomDidFailToConnect: (error: Error) => void;
  onParticipantStateChange: (state: ParticipantState) => void;
  onParticipantAddedVideoTrack: (track: RoomTrack) => void;
  onParticipantRemovedVideoTrack: (track: RoomTrack) => void;
}

/** One stay of this device in a room. It joins with the microphone on. */
export interface Stay {
  /** Has to be drawn while the stay lasts, where there is one. */
  view?: ReactElement;
  /** Both resolve with the state that results: a refused device stays off. */
  setAudio: (isOn: boolean) => Promise<boolean>;
  setVideo: (isOn: boolean) => Promise<boolean>;
  flip: () => void;
  leave: () => void;
}

/** What a screen does with its room, by the room's ref. */
export interface RoomOperations {
  /** Joins with the microphone on. Events tell how it goes; a room joined before is left. */
  connect: (options: RoomOptions) => void;
  /** Leaves the room and frees the microphone and the camera, as taking the room away does too. */
  disconnect: () => void;
  setLocalAudioEnabled: (enabled: boolean) => Promise<boolean>;
  setLocalVideoEnabled: (enabled: boolean) => Promise<boolean>;
  flipCamera: () => void;
}

export interface StreamViewProps {
  stream: MediaStream;
  /** Set for this device's own picture. */
  isMirrored?: boolean;
  label: string;
}
