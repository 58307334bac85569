/*
 * Mounts the web view screen in React's test renderer, under the app's store, and checks which
 * addresses it loads and how it acts on loading, failure and a dead web process. `show` puts the
 * mounted tree into the shared `screen`, which the helpers then read, so it has to run first in a
 * test. The tests call the handlers found in the props of `WebView` themselves, and so decide how
 * a load ends.
 */
import { Provider } from 'react-redux';
import { WebView } from 'react-native-webview';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { store } from '@/state/store';
import { CustomAlert, CustomLoader } from '@/ui/alerts';

import { WebViewScreen, type WebViewScreenProps } from '.';

let screen: ReactTestRenderer;
const navigation = { pop: jest.fn() };
const show = (props: WebViewScreenProps) =>
  act(() => {
    screen = create(
      <Provider store={store}>
        <WebViewScreen navigation={navigation} {...props} />
      </Provider>,
    );
  });
/**
 * An empty list is a valid answer here, so a test can show that no web view is mounted.
 */
const pages = () => screen.root.findAllByType(WebView);
/**
 * Looks the alert up afresh at each call, since its props change with every render. The lookup
 * throws unless there is exactly one alert.
 */
const alert = () => screen.root.findByType(CustomAlert).props;
/**
 * Handlers set state, and `act` applies the new render before the next expectation. A handler that
 * is missing throws here, so a lost web view fails the test.
 */
const run = (action: unknown) => act(() => (action as () => void)());

// All tests share `navigation.pop`, whose calls would otherwise add up from one test to the next.
beforeEach(() => jest.clearAllMocks());
afterEach(() => act(() => screen.unmount()));

it.each([
  '',
  'javascript:alert(1)',
  'file:///etc/hosts',
  'data:text/html,<p>',
  'intent://pay',
  'www',
])('refuses the address %j and leaves when that is read', (url) => {
  show({ route: { params: { url } } });
  expect(pages()).toHaveLength(0);
  expect(alert()).toMatchObject({ isModalVisible: true, description: 'Invalid URL' });
  // Closing the alert goes through `onGiveUp` to the screen's `onBack`, which pops the route
  // because no `onBack` prop is given.
  run(alert().onPressSingleClose);
  expect(navigation.pop).toHaveBeenCalledTimes(1);
});

it('covers a page until it has loaded', () => {
  show({ url: '', route: { params: { url: 'http://example.com/faq' } } });
  expect(screen.root.findAllByType(CustomLoader)).toHaveLength(1);
  const [page] = pages();
  expect(page?.props.source).toEqual({ uri: 'http://example.com/faq' });
  run(page?.props.onLoad);
  expect(screen.root.findAllByType(CustomLoader)).toHaveLength(0);
});

// Android reports the end of the web process by the first of these handlers, iOS by the second.
it.each(['onRenderProcessGone', 'onContentProcessDidTerminate'])(
  'shows a page anew that the system has ended (%s)',
  (name) => {
    show({ url: 'https://example.com' });
    const [page] = pages();
    run(page?.props[name]);
    expect(pages()).toHaveLength(1);
    // The renderer keeps one instance for a mounted element through its renders, so a different
    // one proves that the web view was mounted anew.
    expect(pages()[0] === page).toBe(false);
  },
);

// `viewZavu` keeps the alert closed, and the `onBack` prop replaces the pop.
it('says nothing of a failed load inside another screen, which takes the way back', () => {
  const onBack = jest.fn();
  show({ url: 'https://example.com', viewZavu: true, onBack });
  run(pages()[0]?.props.onError);
  expect(alert().isModalVisible).toBe(false);
  run(screen.root.findByProps({ accessibilityLabel: 'Back' }).props.onPress);
  expect(onBack).toHaveBeenCalledTimes(1);
  expect(navigation.pop).not.toHaveBeenCalled();
});

it('loads a page that has failed once more', () => {
  show({ url: 'https://example.com', viewZavu: true });
  run(pages()[0]?.props.onError);
  // The line about the failure stands in place of the web view until the retry.
  expect(pages()).toHaveLength(0);
  run(screen.root.findByProps({ label: 'TRY AGAIN' }).props.onPress);
  expect(pages()).toHaveLength(1);
  expect(screen.root.findAllByType(CustomLoader)).toHaveLength(1);
});
