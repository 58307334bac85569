export type { RoomTrack } from './types';
export { VideoRoom } from './VideoRoom';
export { LocalVideo, RemoteVideo } from './views';
