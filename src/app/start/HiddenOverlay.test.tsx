/*
 * Checks the error boundary and HiddenOverlay together: a broken overlay leaves the page beside it
 * in view, and is drawn again by a timed retry.
 */
import { Text } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { ErrorBoundary } from '@/ui/pages/ErrorBoundary';

import { HiddenOverlay } from './HiddenOverlay';

it('leaves the rest in view, and gives way to the overlay once that can be drawn', () => {
  jest.useFakeTimers();
  // React reports errors that a boundary catches here, too.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  let isBroken = true;
  function RingingCall() {
    if (isBroken) throw new TypeError('No such name');
    return <Text>Meera</Text>;
  }
  let app!: ReactTestRenderer;
  act(() => {
    app = create(
      <>
        <Text>Page</Text>
        <ErrorBoundary fallback={(onRetry) => <HiddenOverlay onRetry={onRetry} />}>
          <RingingCall />
        </ErrorBoundary>
      </>,
    );
  });
  const texts = () => app.root.findAllByType(Text).map(({ props }) => props.children as unknown);
  // Long enough for a retry to run while the overlay is still broken.
  act(() => jest.advanceTimersByTime(10_000));
  expect(texts()).toEqual(['Page']);
  // Changes nothing by itself, as it is read only when the overlay is drawn.
  isBroken = false;
  // One full waiting time of HiddenOverlay, so another retry falls due.
  act(() => jest.advanceTimersByTime(3000));
  expect(texts()).toEqual(['Page', 'Meera']);
});
