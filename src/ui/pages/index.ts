export { BackgroundView, type BackgroundViewProps } from './BackgroundView';
export { ErrorBoundary } from './ErrorBoundary';
export { Gradually } from './Gradually';
export { Header } from './Header';
export { keyboardAwareFunc } from './keyboardAwareFunc';
export { Page, type PageProps } from './Page';
export { HIDE_PAGE_MENUS, WebPageView } from './WebPageView';
export { WebViewScreen, type WebViewScreenProps } from './WebViewScreen';
