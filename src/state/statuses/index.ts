export { OnStatus } from './OnStatus';
export { seenStatus, watchStatus, type SeenStatus } from './statusFeed';
