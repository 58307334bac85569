import { Component, type ReactNode } from 'react';

import { telemetry } from '@/platform/telemetry/telemetry';

interface ErrorBoundaryProps {
  /**
   * Stands in for what can't be drawn; `onRetry` draws that anew. It is stuck when that fails at once,
   * since the store still holds what it stumbles over.
   */
  fallback: (onRetry: () => void, isStuck: boolean) => ReactNode;
  children: ReactNode;
}

interface State {
  hasFailed: boolean;
  isStuck: boolean;
}

/** A mistake in what it holds leaves the rest of the app as it is. React has logged it by then. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, State> {
  override state: State = { hasFailed: false, isStuck: false };

  static getDerivedStateFromError = (): Partial<State> => ({ hasFailed: true });

  override componentDidCatch(error: Error) {
    telemetry.crashes.recordError(error);
  }

  retry = () =>
    this.setState({ hasFailed: false }, () =>
      this.setState(({ hasFailed }) => ({ isStuck: hasFailed })),
    );

  override render() {
    const { hasFailed, isStuck } = this.state;
    return hasFailed ? this.props.fallback(this.retry, isStuck) : this.props.children;
  }
}
