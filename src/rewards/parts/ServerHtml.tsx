import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { HtmlFrame } from '@/platform/outside/webView';
import { useInView } from '@/services/navigation/useInView';
import { Utils } from '@/services/utils';
import { Colors, framedFont } from '@/ui/assets';
import { WSpinner, WView } from '@/ui/widgets';

/** A small page around a text. It tells how tall it is, again and again: it may get its width late. */
const pageOf = (html: string, ground: string) => `<!doctype html>
<title>Messaging</title>
<meta http-equiv="content-type" content="text/html; charset=utf-8">
<meta name="viewport" content="width=device-width, user-scalable=no">
<style>
  ${framedFont}
  body { display: flow-root; margin: 0; background: ${ground}; color: ${Colors.appleBlack}; }
  small { display: block; font-size: 14px; line-height: 1.4; overflow-wrap: anywhere; }
  small > :first-child { margin-top: 0; }
  small > :last-child { margin-bottom: 0; }
</style>
<script>
  const tell = () => ReactNativeWebView.postMessage(String(document.body.scrollHeight));
  addEventListener('load', () => new ResizeObserver(tell).observe(document.body));
</script>
<small>${html}</small>`;

interface ServerHtmlProps {
  html: string;
  /** The colour under the text. */
  ground?: string;
}

/** A formatted text from a server, as tall as it needs to be. */
export function ServerHtml({ html, ground = Colors.white }: ServerHtmlProps) {
  const isInView = useInView();
  const [height, setHeight] = useState(0);
  return (
    <WView style={styles.text}>
      {!height && <WSpinner color={Colors.primary} />}
      {/* Browsers don't lay out a frame without a height. */}
      <WView style={{ height: height || 1 }}>
        {isInView && (
          <HtmlFrame
            html={pageOf(html, ground)}
            onMessage={(message) => setHeight(Number(message) || 0)}
          />
        )}
      </WView>
    </WView>
  );
}

const styles = StyleSheet.create({ text: { minHeight: Utils.scaleSize(24) } });
