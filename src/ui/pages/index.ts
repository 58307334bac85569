export { BackgroundView, type BackgroundViewProps } from './BackgroundView';
export { Page, type PageProps } from './Page';
export { HIDE_PAGE_MENUS, WebPageView } from './WebPageView';
export { WebViewScreen, type WebViewScreenProps } from './WebViewScreen';
