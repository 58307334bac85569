import { useReducer } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';

import { openAddress, openAppLink } from './links';
import { isWebAddress, useWebAddress } from '../network/webAddress';
import type { HtmlFrameProps, WebPageProps } from './webView.types';

const WHATSAPP_CHAT = /^https:\/\/wa\.me\//i;

/** Web pages load in the view; the system gets links for the dialler, the mail program and chats. */
const loadsHere: WebViewProps['onShouldStartLoadWithRequest'] = ({ url, isTopFrame }) => {
  if (WHATSAPP_CHAT.test(url)) {
    void openAddress(url);
    return false;
  }
  if (isWebAddress(url) || url.startsWith('about:') || !isTopFrame) return true;
  void openAppLink(url);
  return false;
};

const settings: WebViewProps = {
  originWhitelist: ['*'],
  onShouldStartLoadWithRequest: loadsHere,
  setSupportMultipleWindows: false,
  limitsNavigationsToAppBoundDomains: true,
  allowFileAccess: false,
};

/** A phone short of memory ends a view's page, which only a new view shows again. */
function LastingWebView(props: WebViewProps) {
  const [count, renew] = useReducer((views: number) => views + 1, 1);
  return (
    <WebView
      {...settings}
      {...props}
      key={count}
      onRenderProcessGone={renew}
      onContentProcessDidTerminate={renew}
    />
  );
}

/** What stands before a server answers so while that is away. Others can be pages meant to be seen. */
const AWAY = [502, 503, 504];

const originOf = (url: string) => isWebAddress(url) && new URL(url).origin;

/** A web page, which may use scripts and storage of its own. */
export function WebPage(props: WebPageProps) {
  const { url, script, onMessage, onLoad, onError, loader, style } = props;
  const isAllowed = useWebAddress(url, onError);
  const hear: WebViewProps['onMessage'] = ({ nativeEvent }) => {
    if (originOf(nativeEvent.url) === originOf(url)) onMessage?.(nativeEvent.data);
  };
  return (
    <>
      {isAllowed && (
        <LastingWebView
          source={{ uri: url }}
          injectedJavaScript={script}
          onMessage={onMessage && hear}
          onLoad={onLoad}
          onError={onError}
          onHttpError={({ nativeEvent }) => AWAY.includes(nativeEvent.statusCode) && onError?.()}
          style={style}
        />
      )}
      {loader}
    </>
  );
}

export const HtmlFrame = ({ html, onMessage, onLoad, style }: HtmlFrameProps) => (
  <LastingWebView
    source={{ html }}
    domStorageEnabled={false}
    thirdPartyCookiesEnabled={false}
    bounces={false}
    showsVerticalScrollIndicator={false}
    showsHorizontalScrollIndicator={false}
    onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
    onLoad={onLoad}
    style={style}
  />
);
