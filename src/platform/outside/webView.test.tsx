/*
 * Renders the page with a mock view that keeps its latest props, then calls `onHttpError` by hand
 * to see which statuses reach `onError`.
 */
import type { WebViewProps } from 'react-native-webview';
import { act, create } from 'react-test-renderer';

import { WebPage } from './webView';

/**
 * Jest lifts the mock above the imports and lets its factory use only outer variables whose names
 * start with `mock`.
 */
let mockProps: WebViewProps;
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    mockProps = props;
    return null;
  },
}));

test('a server that is away counts as a failed load, a page about a mistake does not', async () => {
  const onError = jest.fn();
  await act(async () => {
    create(<WebPage url="https://shops.example/" onError={onError} />);
  });
  const failing = [404, 500, 502, 503, 504].filter((statusCode) => {
    // Without this, the call for 502 would still count for 503.
    onError.mockClear();
    mockProps.onHttpError?.({ nativeEvent: { statusCode } } as never);
    return onError.mock.calls.length > 0;
  });
  expect(failing).toEqual([502, 503, 504]);
});
