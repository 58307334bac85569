import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { useWebAddress } from './webAddress';
import type { HtmlFrameProps, WebPageProps } from './webView.types';

const FRAME = { flex: 1, minHeight: 0, border: 0, width: '100%' } as const;
const APART = 'allow-scripts allow-popups allow-popups-to-escape-sandbox';

/** Pages keep their storage, but one of the app's own origin would share the app's. */
const rightsOf = (url: string) =>
  `${APART} allow-forms allow-modals allow-downloads` +
  (new URL(url).origin === window.location.origin ? '' : ' allow-same-origin');

/** A web page, which may use scripts and storage of its own. */
export function WebPage({ url, onLoad, onError, style }: WebPageProps) {
  const isAllowed = useWebAddress(url, onError);
  const fail = useEffectEvent(() => onError?.());

  // A frame says nothing of a page that it cannot load.
  useEffect(() => {
    if (!isAllowed) return undefined;
    const question = new AbortController();
    const { signal } = question;
    fetch(url, { method: 'HEAD', mode: 'no-cors', credentials: 'omit', signal }).catch(
      () => signal.aborted || fail(),
    );
    return () => question.abort();
  }, [url, isAllowed]);

  return (
    <View style={[{ flex: 1 }, style]}>
      {isAllowed && (
        <iframe
          title="Web page"
          src={url}
          sandbox={rightsOf(url)}
          referrerPolicy="no-referrer"
          onLoad={onLoad}
          style={FRAME}
        />
      )}
    </View>
  );
}

/** Gives the page the phone's way to send messages, and opens its links beside the app. */
const BRIDGE = `<!doctype html><base target="_blank"><script>
ReactNativeWebView = { postMessage: (message) => parent.postMessage(message, '*') };
</script>`;

export function HtmlFrame({ html, onMessage, onLoad, style }: HtmlFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source && source === frame.current?.contentWindow) onMessage?.(String(data));
  });

  // A short text speaks up before other effects run.
  useLayoutEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        ref={frame}
        title="Text"
        srcDoc={BRIDGE + html}
        sandbox={APART}
        onLoad={onLoad}
        style={FRAME}
      />
    </View>
  );
}
