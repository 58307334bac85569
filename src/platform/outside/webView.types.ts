import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebPageProps {
  /** Only http and https addresses load; any other counts as a failed load. */
  url: string;
  /** Runs in the page after each load, except in a browser, which lets no script into a page. */
  script?: string;
  /**
   * Gets the messages of pages of the same origin, which their scripts hand to
   * `ReactNativeWebView.postMessage` on phones and to `parent.postMessage` in a browser.
   */
  onMessage?: (message: string) => void;
  onLoad?: () => void;
  onError?: () => void;
  /**
   * Covers the page until it has loaded. In a browser the page covers it, as soon as there is
   * something to see: pictures can take long to come.
   */
  loader?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export interface HtmlFrameProps {
  /** A text from a server. It reaches neither the app's storage nor its session. */
  html: string;
  /** Gets what the page's scripts hand to `ReactNativeWebView.postMessage`. */
  onMessage?: (message: string) => void;
  onLoad?: () => void;
  style?: StyleProp<ViewStyle>;
}
