export { init_call_event, init_call_handler } from './callResume';
export { initialDeepLinkingUrl, watchDeepLinks } from './deepLinks';
export {
  getInitialNotification,
  onNotificationOpenedListener,
  watchOwnNotices,
} from './noticeTaps';
export { watchMessages } from './pushMessages';
