import { Component, type ReactNode } from 'react';

import { telemetry } from '@/platform/telemetry/telemetry';

interface ErrorBoundaryProps {
  /** Stands in for what can't be drawn; `onRetry` draws that anew. */
  fallback: (onRetry: () => void) => ReactNode;
  children: ReactNode;
}

interface State {
  hasFailed: boolean;
}

/** A mistake in what it holds leaves the rest of the app as it is. React has logged it by then. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, State> {
  override state: State = { hasFailed: false };

  static getDerivedStateFromError = (): State => ({ hasFailed: true });

  override componentDidCatch(error: Error) {
    telemetry.crashes.recordError(error);
  }

  retry = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? this.props.fallback(this.retry) : this.props.children;
  }
}
