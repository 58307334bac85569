export { CameraPublisher } from './CameraPublisher';
export { LivePicture } from './LivePicture';
export type { PublisherOperations } from './types';
