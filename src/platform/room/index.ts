export type { ParticipantState, RoomTrack } from './types';
export { VideoRoom } from './VideoRoom';
export { LocalVideo, RemoteVideo } from './views';
