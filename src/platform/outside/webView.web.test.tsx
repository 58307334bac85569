/*
 * Shows pages in a real iframe and sends the window message events made by hand, to see which ones
 * reach `onMessage`. `show` renders into a root that is new for each test and taken down after it,
 * so no listener of an earlier page hears a later message.
 */
import { act } from 'react';
import { createRoot, type Root } from 'react-dom/client';

import { WebPage } from './webView.web';

const heard = jest.fn();
let root: Root;

beforeAll(() => {
  (globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = true;
  // The page asks for its address with `fetch` to learn whether it loads. An empty answer keeps
  // the network out of the tests.
  globalThis.fetch = async () => new Response();
});
beforeEach(() => {
  heard.mockClear();
  root = createRoot(document.body.appendChild(document.createElement('div')));
});
afterEach(() => act(() => root.unmount()));

function show(url: string) {
  act(() => root.render(<WebPage url={url} onMessage={heard} />));
  return document.querySelector('iframe')!;
}

/**
 * Built by hand because `postMessage` would set the origin and source itself, and these are what
 * the page checks.
 */
const say = (data: string, origin: string, source: Window | null) =>
  window.dispatchEvent(new MessageEvent('message', { data, origin, source }));

test('only pages of the same origin are heard, and only from the frame', () => {
  const { contentWindow } = show('https://shops.example/home');
  say('from a page that a link led to', 'https://elsewhere.example', contentWindow);
  say('from beside the frame', 'https://shops.example', window);
  say('hello', 'https://shops.example', contentWindow);
  expect(heard.mock.calls).toEqual([['hello']]);
});

test("a page of the app's own origin is kept apart from it, and heard all the same", () => {
  const frame = show(`${window.location.origin}/shops/`);
  expect(frame.getAttribute('sandbox')).not.toContain('allow-same-origin');
  // A sandboxed page without `allow-same-origin` has an opaque origin, which its messages name as
  // the text 'null'.
  say('hello', 'null', frame.contentWindow);
  expect(heard).toHaveBeenCalledTimes(1);
});
