export { BackgroundView, type BackgroundViewProps } from './BackgroundView';
export { HeaderStrip } from './HeaderStrip';
export { HIDE_PAGE_MENUS, WebPageView } from './WebPageView';
export { WebViewScreen, type WebViewScreenProps } from './WebViewScreen';
