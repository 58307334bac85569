export { OnStatus } from './OnStatus';
export { failureAlert, StatusAlert } from './StatusAlert';
export { watchStatus, type SeenStatus } from './statusFeed';
