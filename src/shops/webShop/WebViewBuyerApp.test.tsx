/*
 * Feeds messages to the web shop's page and checks which of them open a shop in the app. A message
 * has to come from the home address and name a store with a string id.
 */
import { WebView, type WebViewMessageEvent, type WebViewProps } from 'react-native-webview';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { EnvironmentConfig } from '@/services/config';
import type { ScreenProps } from '@/services/navigation';

import { WebViewBuyerApp } from './WebViewBuyerApp';

const HOME = EnvironmentConfig.base_url_vendor_list;
let screen: ReactTestRenderer;

test.each([
  [HOME, '{"type":"store","id":"asha"}', [['SellerDetails', { vendorId: 'asha' }]]],
  ['https://elsewhere.example', '{"type":"store","id":"asha"}', []],
  [HOME, '{"type":"store","id":{}}', []],
  [HOME, '{"type":"user","id":"dev"}', []],
  [HOME, 'null', []],
  [HOME, 'hello', []],
])('a page of %s that says %s', (origin, data, moves) => {
  const navigate = jest.fn();
  const navigation = { navigate } as unknown as ScreenProps<'Shop'>['navigation'];
  const route = { key: 'Shop', name: 'Shop', params: undefined } as const;
  act(() => {
    screen = create(<WebViewBuyerApp navigation={navigation} route={route} />);
  });
  // `findByType` throws unless the web view is drawn on the first render, so `isDue` must start as
  // true.
  const { onMessage } = screen.root.findByType(WebView).props as WebViewProps;
  const nativeEvent = { url: `${origin}/page`, data };
  act(() => onMessage?.({ nativeEvent } as WebViewMessageEvent));
  expect(navigate.mock.calls).toEqual(moves);
  act(() => screen.unmount());
});
