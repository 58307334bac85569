export { OnStatus } from './OnStatus';
export { watchStatus, type SeenStatus } from './statusFeed';
