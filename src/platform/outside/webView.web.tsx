import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { isWebAddress, useWebAddress } from '../network/webAddress';
import type { HtmlFrameProps, WebPageProps } from './webView.types';

const FRAME = { position: 'relative', flex: 1, minHeight: 0, border: 0, width: '100%' } as const;
const APART = 'allow-scripts allow-popups allow-popups-to-escape-sandbox';

/** The origin of pages that are kept apart, as their messages name it. */
const NO_ORIGIN = 'null';

/** Pages keep their origin with its storage, but one of the app's own would share the app's. */
function originOf(url: string): string {
  const { origin } = new URL(url);
  return origin === window.location.origin ? NO_ORIGIN : origin;
}

const rightsOf = (url: string) =>
  `${APART} allow-forms allow-modals allow-downloads` +
  (originOf(url) === NO_ORIGIN ? '' : ' allow-same-origin');

/** Hears the messages that the frame's page sends while it shows a page of the origin. */
function useMessages(origin: string, onMessage?: (message: string) => void) {
  const frame = useRef<HTMLIFrameElement>(null);
  const hear = useEffectEvent((event: MessageEvent) => {
    const isFromFrame = event.source && event.source === frame.current?.contentWindow;
    if (isFromFrame && event.origin === origin) onMessage?.(String(event.data));
  });

  // A short text speaks up before other effects run.
  useLayoutEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);
  return frame;
}

/** A web page, which may use scripts and storage of its own. */
export function WebPage({ url, onMessage, onLoad, onError, loader, style }: WebPageProps) {
  const isAllowed = useWebAddress(url, onError);
  const frame = useMessages(isWebAddress(url) ? originOf(url) : '', onMessage);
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
      {loader}
      {isAllowed && (
        <iframe
          ref={frame}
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

const ESCAPE = 'Escape';

/**
 * Gives the page the phone's way to send messages, and opens its links beside the app. A dialog
 * around it hears no key that is pressed in there.
 */
const BRIDGE = `<!doctype html><base target="_blank"><script>
ReactNativeWebView = { postMessage: (message) => parent.postMessage(message, '*') };
onkeydown = ({ key, repeat }) => {
  if (key === '${ESCAPE}' && !repeat) parent.postMessage(key, '*');
};
</script>`;

export function HtmlFrame({ html, onMessage, onLoad, style }: HtmlFrameProps) {
  const frame = useMessages(NO_ORIGIN, (message) => {
    if (message !== ESCAPE) onMessage?.(message);
    else document.dispatchEvent(new KeyboardEvent('keyup', { key: ESCAPE }));
  });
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
